/*
 * Hands the shared frame its colour names and title panel through two slots.
 */
import { Template } from "../../frame/Template";
import { ColorNames } from "./ColorNames";
import { TitlePanel } from "./TitlePanel";

export const CoffeeTradersSheet = () => (
  <Template childrenPlayersLineAhead={<ColorNames />} childrenTemplateAhead={<TitlePanel />} />
);
