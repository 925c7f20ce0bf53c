/*
 * Hands the height that SheetPage reports on to the pad, which sizes itself by it.
 */
import { SheetPage } from "../../frame/SheetPage";
import { Pad } from "./Pad";

export const BeerAndBreadSheet = () => <SheetPage>{(height) => <Pad height={height} />}</SheetPage>;
