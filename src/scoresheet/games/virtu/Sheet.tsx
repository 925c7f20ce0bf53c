import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { BandTitle } from "../../pieces/BandTitle";
import { drawing } from "../../pieces/drawing";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { ornamentPath } from "./paths";

const scrolls = drawing(ornamentPath, 253, 34, 0.75);

export function VirtuSheet() {
  const { look } = useSheet();
  return (
    <Template
      childrenExtraTop={<BandTitle title={scrolls} color={look.color1} />}
      childrenPlayersLineBehind={<PlayersFrame />}
    />
  );
}
