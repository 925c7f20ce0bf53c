/*
 * Prints the worth of a slice and, where the seat has a player, wraps it in a toggle that fades a
 * tick in and out. The toggle gets the player and the cell to work on, with the worth itself as
 * its value for on.
 */
import { View } from "react-native";
import { colors } from "@/theme";
import { Toggle } from "../../cells/Toggle";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { drawing } from "../../items";
import { Fading } from "../../pieces/Fading";
import { Print } from "./Print";
import { tickPath } from "./paths";

type SliceProps = {
  /** What it is worth. */
  slice: number;
  /** The guest's cell for it. */
  cell: number;
  /** Nobody's can't be ticked. */
  playerUuid?: string;
  width: number;
  height: number;
  fontSize: number;
};

/** A kind of slices, ticked by the guest who has most of it. */
export function Slice({ slice, cell, playerUuid, width, height, fontSize }: SliceProps) {
  const { look, mode } = useSheet();
  // Built once for both outcomes, so a blank seat's number looks the same as one that can be
  // ticked.
  const number = <Print text={`${slice}`} fontSize={fontSize} width={width} height={height} />;
  if (!playerUuid) return number;

  // The tick comes before the number, so that the number is painted over it. Both get the full
  // box, which keeps them aligned.
  return (
    <View style={{ width, height }}>
      <Toggle playerUuid={playerUuid} index={cell} on={slice} label={`${slice}`}>
        {(isOn) => (
          <>
            <Fading isOn={isOn}>
              <ImageCustom
                data={drawing(tickPath, 96, 100)}
                widthContainer={width}
                heightContainer={height}
                colorSvg={look.textInputPoints ?? colors[mode].text}
              />
            </Fading>
            {number}
          </>
        )}
      </Toggle>
    </View>
  );
}
