/*
 * Adds a title band and closely set picture pairs to the shared frame. Rows 0 and 1 are those with
 * two pictures in the game's items; row 2 has a single one.
 */
import { StyleSheet } from "react-native";
import { PicturePair } from "../../frame/rows/Item";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { titlePath } from "./paths";

const title = drawing(titlePath, 71, 20, 0.75);

/** Two pictures of one row stand close together. */
export const DogLoverSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={title} />}
    childrenItems={[0, 1].map((row) => <PicturePair key={row} row={row} style={styles.pair} />)}
  />
);

const styles = StyleSheet.create({ pair: { justifyContent: "center", gap: "3%" } });
