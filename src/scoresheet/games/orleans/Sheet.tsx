/*
 * Puts a banner behind each player's name and a banner's foot at the end of each column, through
 * the slots of the common Template. PlayerColumns calls back for each player, and the heights come
 * from the sheet's layout.
 */
import { StyleSheet } from "react-native";
import { scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { Banner } from "./Banner";

export const OrleansSheet = () => (
  <Template
    childrenPlayersLineBehind={<NameBanners />}
    childrenFirstCell={<BorderView horizontal thin size="100%" position="bottom" />}
    childrenLastLineAhead={<TotalBanners />}
  />
);

/** How far the banners reach above the names. */
const above = scale(12);

/**
 * With a line of 50, before scaling, the banner is 65 high and starts at -12, so it ends at 53,
 * just below the line. The style's heightExtraTop is the same 12 and should change along with
 * above.
 */
function NameBanners() {
  const { layout } = useSheet();
  return (
    <PlayerColumns style={styles.names}>
      {(player) => <Banner player={player} height={1.06 * layout.heightPlayerLine + above} />}
    </PlayerColumns>
  );
}

/** The foot of each column. */
function TotalBanners() {
  const { layout } = useSheet();
  return (
    <PlayerColumns style={styles.totals}>
      {(player) => <Banner isFoot player={player} height={0.28 * layout.heightLastLine} />}
    </PlayerColumns>
  );
}

const styles = StyleSheet.create({
  names: { top: -above },
  totals: { alignItems: "flex-end" },
});
