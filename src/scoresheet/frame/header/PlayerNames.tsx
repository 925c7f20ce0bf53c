/*
 * Draws the row of players' names with their grounds, tints and lines. PlayerNames makes one cell
 * per player and adds the lines that run across them; a cell stacks its ground, the tint, the
 * given backdrop, the name and the column's lines in that order. The letters of a name are
 * squeezed by a factor worked out from all the names, so they look alike in every column.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { groundOf } from "../../style/grounds";
import { BorderDashed, BorderView, ColumnBars } from "../bars";
import { ColumnTint } from "../ColumnTint";
import { marginInColumn } from "../marginInColumn";
import { useSheet } from "../sheet";
import { useReadable } from "../useReadable";

type PlayerNamesProps = {
  /** Under the name, in every cell. */
  behind?: ReactNode;
};

export function PlayerNames({ behind }: PlayerNamesProps) {
  const { look, layout, players } = useSheet();
  const { gapHorizontal = 0, thickness = 0 } = look;
  // Spans the players' columns only, not the first one.
  const across = { horizontal: true, size: players.length * layout.widthColumn } as const;

  return (
    <View style={[styles.names, { paddingHorizontal: gapHorizontal }]}>
      {players.map((player, column) => (
        <NameCell key={player.uuid} player={player} column={column} behind={behind} />
      ))}
      {look.border?.playersTop && <BorderView {...across} position="top" left={gapHorizontal + thickness} />}
      {look.borderDashed?.playersBottom && <BorderDashed {...across} bottom={-thickness} left={0} />}
    </View>
  );
}

type NameCellProps = PlayerNamesProps & { player: PlayerRecord; column: number };

/**
 * The vertical lines get the full height of the players' line, though the row of names is shorter
 * by the vertical gap, so they run on through that gap.
 */
function NameCell({ player, column, behind }: NameCellProps) {
  const { game, look, layout } = useSheet();
  const { backgroundColor, gapHorizontal = 0, borderRadius } = look;

  return (
    <View
      style={[
        {
          width: layout.widthColumn,
          backgroundColor: groundOf.nameColumn(backgroundColor, column),
        },
        look.playerNameContainerStyles?.(column),
      ]}
    >
      <View
        style={[
          styles.block,
          {
            left: gapHorizontal,
            right: gapHorizontal,
            backgroundColor: groundOf.name(backgroundColor, column),
            borderRadius,
          },
        ]}
      />
      {game.columnTint && (
        <ColumnTint player={player} bottom={0} height={game.columnTint.nameShare * layout.heightPlayerLine} />
      )}
      {behind}
      <PlayerName playerName={player.name} column={column} />
      <ColumnBars
        zone="playerLineVertical"
        column={column}
        stretches={[{ top: 0, size: layout.heightPlayerLine }]}
      />
    </View>
  );
}

/** Of a letter's height, on average. */
const letterWidth = 0.48;

/** Where columns are narrow, all names are drawn in narrower letters, so that more of them fit at full height. */
function squeezeOf(names: string[], fontSize: number, widthFree: number) {
  // The longest name sets the factor for everyone. The list must not be empty, since Math.max of
  // nothing is -Infinity; a name is only drawn for a player, so there is at least one.
  const longest = Math.max(...names.map((name) => name.length));
  // One or two players get no squeeze, three at most 1.5, more at most 2.
  const most = names.length < 3 ? 1 : names.length === 3 ? 1.5 : 2;
  // Ten letters at size 35 need about 10 * 0.48 * 35 = 168 points; with 80 free that is 2.1, cut
  // to 2 for four players. The lower bound of 1 keeps short names from being stretched.
  return Math.min(most, Math.max(1, (longest * letterWidth * fontSize) / widthFree));
}

/**
 * The colour is looked up by the column counted from 1, so column 0 reads textPlayerName1; an
 * empty value falls through to the colour for all names, then to the mode's.
 */
function PlayerName({ playerName, column }: { playerName: string; column: number }) {
  const { look, layout, mode, players } = useSheet();
  const { heightPlayerLine, widthColumn } = layout;
  const { border, gapHorizontal = 0 } = look;
  const count = players.length;
  const fontSize = heightPlayerLine * (look.fontSizePlayersNames?.(count) ?? 0.7);
  const names = players.map(({ name }) => name);
  const readable = useReadable();
  const widthFree = widthColumn - 2 * marginInColumn(look);
  const squeeze = squeezeOf(names, fontSize, widthFree);
  // The box is made wider by the squeeze and then scaled back around its middle: at 2, a column of
  // 100 gives a box of 200 at left -50, which shows as 100 wide in its own column.
  const width = squeeze * widthColumn;
  // Lies inside the squeezed box, so its length and offset are enlarged first: at a squeeze of 2,
  // a column of 100 and a gap of 5 it is 180 long at 10, and shows as 90 at 5.
  const underline = {
    horizontal: true,
    size: squeeze * (widthColumn - 2 * gapHorizontal),
    left: squeeze * gapHorizontal,
    position: "bottom",
  } as const;

  return (
    <View
      style={[
        styles.squeezed,
        { width, left: (widthColumn - width) / 2, transform: [{ scaleX: 1 / squeeze }] },
      ]}
    >
      <View style={[styles.name, look.playerNameViewStyles?.(count)]}>
        <FittedText
          width={squeeze * widthFree}
          minimumFontScale={0.45}
          alike={names}
          minimumAlikeScale={0.8}
          style={[
            c.textCenter,
            {
              color: readable(
                look[`textPlayerName${column + 1}`] || look.textPlayersNames || colors[mode].text,
                { zone: "name", column },
                fontSize,
              ),
              fontFamily: look.fontPlayersNames ?? look.font,
              fontSize,
              transform: [{ translateY: heightPlayerLine * (look.translateYPlayersNames?.(count) ?? 0) }],
            },
          ]}
        >
          {playerName}
        </FittedText>
      </View>
      {border?.playersBottom && <BorderView {...underline} />}
      {border?.playersBottomLarge && <BorderView {...underline} large />}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: "row" },
  block: { position: "absolute", top: 0, bottom: 0 },
  squeezed: { position: "absolute", height: "100%" },
  name: { ...u.absoluteFill, ...u.centerContent },
});
