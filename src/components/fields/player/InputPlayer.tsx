import type { ReactNode } from "react";
import { useController, useWatch } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { limits } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { PlayerColor } from "@/core/records";
import { sc } from "@/theme";
import { ControllerTextInput } from "../ControllerTextInput";
import { FieldContainer } from "../FieldContainer";
import { type FormValues, useIsWrong } from "../form";
import { useBriefLock } from "../useBriefLock";
import { useFocus } from "../useFocus";
import { SelectorColorPlayer } from "./SelectorColorPlayer";
import { SquareButtonValue } from "./SquareButtonValue";

type InputPlayerProps = {
  /** The row's place in the form's list of players, from 0. */
  index: number;
  /** Game forms choose the placeholder; on the default players' form the row brings its own. */
  origin: "game" | "defaultPlayers";
  placeholder?: string;
  swap: (index: number, otherIndex: number) => void;
  /** The number of rows shown. */
  numberOfPlayers: number;
  autoSave?: boolean;
  disabled?: boolean;
  animDisabled?: boolean;
};

/** One player: colour, name and place at the table. */
export function InputPlayer(props: InputPlayerProps) {
  const { index, origin, swap, numberOfPlayers, autoSave, disabled, animDisabled } = props;
  const focus = useFocus();
  const rowPlaceholder = useWatch<FormValues, `players.${number}.placeholder`>({
    name: `players.${index}.placeholder`,
  });
  const ownPlaceholder = rowPlaceholder || t("InputPlayer.NamePlayerIndex", { index: index + 1 });

  return (
    <FieldContainer
      isWrong={useIsWrong(`players.${index}.name`)}
      isFocused={focus.isFocused}
      disabled={disabled}
      animDisabled={animDisabled}
    >
      <SubFieldPlayerContainer index={index} disabled={disabled} isTyping={focus.isFocused}>
        <ControllerTextInput
          nameValue={`players.${index}.name`}
          placeholder={(origin === "game" && props.placeholder) || ownPlaceholder}
          maxLength={limits.charactersMax + 1}
          autoSave={autoSave}
          disabled={disabled}
          hasIcon
          {...focus}
          swap={swap}
          index={index}
          lastIndex={numberOfPlayers - 1}
          swapDisabled={numberOfPlayers === 1}
        />
      </SubFieldPlayerContainer>
    </FieldContainer>
  );
}

type SubFieldPlayerContainerProps = {
  index: number;
  disabled?: boolean;
  isTyping: boolean;
  /** The name, which the open strip covers. */
  children: ReactNode;
};

function SubFieldPlayerContainer(props: SubFieldPlayerContainerProps) {
  const { index, disabled, isTyping, children } = props;
  const { field: color } = useController<FormValues, `players.${number}.color`>({
    name: `players.${index}.color`,
  });
  const { field: isOpen } = useController<FormValues, `players.${number}.colorSelector`>({
    name: `players.${index}.colorSelector`,
  });
  const lockStrip = useBriefLock();

  const toggle = () => {
    isOpen.onChange(!isOpen.value);
    handleHaptics();
  };
  const select = (chosen: PlayerColor) =>
    lockStrip(sc.subFieldPlayerContainer.durationClose, () => {
      color.onChange(chosen);
      isOpen.onChange(false);
      handleHaptics();
    });

  return (
    <>
      <SquareButtonValue
        index={index}
        color={color.value}
        isOpen={isOpen.value}
        onPress={toggle}
        disabled={disabled}
      />
      <View style={styles.name}>
        <View style={[styles.name, isOpen.value && (isTyping ? styles.covered : styles.away)]}>
          {children}
        </View>
        {isOpen.value && <SelectorColorPlayer index={index} color={color.value} onSelect={select} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  /** The strip is a little smaller than the name's room. */
  covered: { opacity: 0 },
  /** No key finds what can't be seen; only a name that is being typed keeps the keyboard open. */
  away: { display: "none" },
});
