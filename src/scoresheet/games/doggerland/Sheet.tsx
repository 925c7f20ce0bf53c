import { PicturePair } from "../../frame/rows/Item";
import { Template } from "../../frame/Template";

const lastRow = 7;

/** A small minus stands over the last picture. */
export const DoggerlandSheet = () => (
  <Template childrenItems={[...Array(lastRow), <PicturePair key={lastRow} row={lastRow} share={0.25} />]} />
);
