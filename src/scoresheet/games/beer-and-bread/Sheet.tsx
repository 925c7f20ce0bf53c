import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { BackgroundImage } from "../../frame/backgrounds";
import { GameStatusMessage } from "../../frame/header/GameStatusMessage";
import { SheetScreen, SheetScroll } from "../../frame/SheetScreen";
import { useSheet } from "../../frame/sheet";
import { Pad } from "./Pad";

/** A pad in three blocks, as wide as the screen. */
export function BeerAndBreadSheet() {
  const { status } = useSheet().layout;
  const { heightScreen, heightBottom, heightStatusBar, heightGameStatus } = useDimensions();
  const top = heightStatusBar + (status ? heightGameStatus : 0);

  return (
    <SheetScreen>
      <BackgroundImage />
      <View style={[styles.banner, { top: heightStatusBar }]}>{status && <GameStatusMessage />}</View>
      <SheetScroll contentContainerStyle={{ paddingTop: top }}>
        <Pad height={heightScreen - heightBottom - top} />
      </SheetScroll>
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ banner: { position: "absolute", width: "100%" } });
