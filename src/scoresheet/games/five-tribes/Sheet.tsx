/*
 * Draws the sheet with the shared template, its props taken from `cellPanels`.
 */
import { Template } from "../../frame/Template";
import { cellPanels } from "../../pieces/cellPanels";

export const FiveTribesSheet = () => <Template {...cellPanels} />;
