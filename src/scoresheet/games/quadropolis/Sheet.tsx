/*
 * Adds an icon behind the inputs of each of ten rows, on top of the shared cell panels.
 */
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { CellIcon } from "../../pieces/CellIcon";
import { cellPanels } from "../../pieces/cellPanels";
import {
  energyPath,
  factoryPath,
  harborPath,
  inhabitantsPath,
  monumentPath,
  officePath,
  parkPath,
  publicServicePath,
  shopPath,
  towerBlockPath,
} from "./paths";

/**
 * All paths are drawn in a 100 by 100 box, so coeff alone sets their relative size.
 */
const icon = (path: string, coeff = 0.7) => drawing(path, 100, 100, coeff);

/** By row. */
const icons = [
  icon(towerBlockPath, 0.85),
  icon(parkPath),
  icon(shopPath),
  icon(factoryPath),
  icon(publicServicePath, 0.75),
  icon(harborPath),
  icon(officePath),
  icon(monumentPath),
  icon(inhabitantsPath, 0.75),
  icon(energyPath),
].map((icon, row) => <CellIcon key={icon.path} icon={icon} row={row} />);

/**
 * The icons are built once, when the module loads, and reused by every render.
 */
export const QuadropolisSheet = () => <Template {...cellPanels} childrenInputsBehind={icons} />;
