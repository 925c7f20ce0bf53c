import { Image, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { BackgroundImage } from "../../frame/backgrounds";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";

export const PharaonSheet = () => <Template backgroundCustom={<Papyrus />} />;

/** The sheet lies on papyrus; the game's picture frames it above, and fills the first cell. */
function Papyrus() {
  const { layout, mode } = useSheet();
  const { widthScreen, heightScreen, heightStatusBar, paddingScreenContainer, heightGameStatus } =
    useDimensions();
  if (mode === "dark") return null;

  const band =
    heightStatusBar +
    paddingScreenContainer / 2 +
    layout.heightExtraTop +
    (layout.status ? heightGameStatus : 0);
  const shown = [
    { width: widthScreen, height: band },
    { width: layout.widthFirstColumn, height: band + layout.heightPlayerLine },
  ];
  return (
    <>
      <Image
        aria-hidden
        source={require("../../../../assets/games/pharaon/background2.jpg")}
        resizeMode="cover"
        style={u.absoluteFill}
      />
      {shown.map((box) => (
        <View key={box.width} style={[styles.part, box]}>
          <View style={{ width: widthScreen, height: heightScreen }}>
            <BackgroundImage />
          </View>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ part: { position: "absolute", overflow: "hidden" } });
