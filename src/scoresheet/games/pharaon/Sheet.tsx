/*
 * Lays a papyrus picture behind the whole sheet in light mode and lets the game's background show
 * again in two boxes on top of it. The boxes take their sizes from the header and the layout, so
 * they follow both.
 */
import { Image, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { BackgroundImage } from "../../frame/backgrounds";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

export const PharaonSheet = () => <Template backgroundCustom={<Papyrus />} />;

/** The sheet lies on papyrus; the game's picture frames it above, and fills the first cell. */
function Papyrus() {
  const { layout, mode } = useSheet();
  const { widthScreen, heightScreen } = useDimensions();
  const { names } = useHeaderEdges();
  // Stands after the hooks, since React needs the same hooks to run on every render, whichever
  // mode is on.
  if (mode === "dark") return null;

  // Each box clips a screen-sized copy of the background, which keeps the picture at one scale in
  // both. The widths serve as keys, so they have to differ.
  const shown = [
    { width: widthScreen, height: names },
    { width: layout.widthFirstColumn, height: names + layout.heightPlayerLine },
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
