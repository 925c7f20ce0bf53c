import { scale } from "@/theme";

/** Of the column beside the chart when the device lies on its side. */
export const widthLegend = scale(168);
