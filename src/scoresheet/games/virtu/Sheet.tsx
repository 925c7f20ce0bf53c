/*
 * Puts the virtu decorations into the slots of Template: a title band above, a frame behind the
 * names and a large line along the bottom that spans the screen.
 */
import { BorderView } from "../../frame/bars";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { ornamentPath } from "./paths";

const scrolls = drawing(ornamentPath, 253, 34, 0.75);

export const VirtuSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={scrolls} />}
    childrenPlayersLineBehind={<PlayersFrame />}
    childrenTemplateAhead={<BorderView horizontal large size="screen" position="bottom" />}
  />
);
