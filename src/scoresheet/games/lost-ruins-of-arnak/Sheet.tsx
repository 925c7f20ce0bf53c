/*
 * Lays out one game's score sheet by handing decorations to the shared Template: a date in the
 * first cell, a thick line across the screen at the top of the players' line, and a drawn tablet
 * behind the totals. The date comes from the store's current game. Sizes, font and colours come
 * from useSheet, so the pieces follow the layout and the light or dark mode without taking props.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { language } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { dayAndMonth } from "./dayAndMonth";

export const LostRuinsOfArnakSheet = () => (
  <Template
    childrenFirstCell={<DateOfGame />}
    childrenPlayersLineAhead={<BorderView horizontal large size="screen" position="top" />}
    childrenLastLineBehind={<Tablets />}
  />
);

/** As in a diary of the expedition. */
function DateOfGame() {
  const { look, layout, mode } = useSheet();
  // Undefined while no game is current, and the cell then holds just an empty View.
  const date = useStoreCounter(({ currentGame }) => currentGame?.updatedAt);
  const { heightPlayerLine, widthFirstColumn } = layout;
  return (
    <View style={{ transform: [{ translateY: 0.04 * heightPlayerLine }] }}>
      {date &&
        dayAndMonth(new Date(date), language).map((text) => (
          <FittedText
            key={text}
            width={widthFirstColumn - 2 * scale(3)}
            height={0.36 * heightPlayerLine}
            style={[
              c.textCenter,
              {
                fontFamily: look.font,
                fontSize: 0.33 * heightPlayerLine,
                color: look.textPlayersNames ?? colors[mode].text,
              },
            ]}
          >
            {text}
          </FittedText>
        ))}
    </View>
  );
}

/** Under every total a tablet of stone, broken in another way for each player. */
function Tablets() {
  // With preserveAspectRatio "none" the 100 by 60 outline is stretched to the cell, so one path
  // serves columns of any width.
  const { look, mode } = useSheet();
  return (
    <PlayerColumns>
      {(_, column) => (
        <Svg
          aria-hidden
          width="100%"
          height="100%"
          viewBox="0 0 100 60"
          preserveAspectRatio="none"
          opacity={mode === "light" ? 0.55 : 0.1}
          style={[styles.tablet, { transform: turns[column % turns.length] }]}
        >
          <Path
            d="M12 7L31 5L36 8L55 6L88 7L93 12L92 27L94 33L92 50L85 54L62 53L57 55L40 53L14 54L7 48L8 36L6 31L8 13Z"
            fill={look.borderColor}
          />
        </Svg>
      )}
    </PlayerColumns>
  );
}

/**
 * Indexed by column % 4: column 5 gives entry 1, the left-right mirror. The empty list leaves the
 * path as drawn, and the uneven outline makes the four flips look different.
 */
const turns = [[], [{ scaleX: -1 }], [{ scaleY: -1 }], [{ scaleX: -1 }, { scaleY: -1 }]];

const styles = StyleSheet.create({ tablet: { ...u.absoluteFill } });
