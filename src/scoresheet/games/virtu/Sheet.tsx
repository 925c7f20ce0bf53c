import { Template } from "../../frame/Template";
import { BandTitle } from "../../pieces/BandTitle";
import { drawing } from "../../pieces/drawing";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { ornamentPath } from "./paths";

const scrolls = drawing(ornamentPath, 253, 34, 0.75);

export const VirtuSheet = () => (
  <Template childrenExtraTop={<BandTitle title={scrolls} />} childrenPlayersLineBehind={<PlayersFrame />} />
);
