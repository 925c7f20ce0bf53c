import { useDimensions } from "@/hooks";
import { scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";

export const AnachronySheet = () => <Template childrenScoresLinesAhead={<InnerLines />} />;

/** A second line within those around all fields. */
function InnerLines() {
  const { widthFirstColumn } = useSheet().layout;
  const { heightScreen } = useDimensions();
  const across = { horizontal: true, size: "screen", left: widthFirstColumn } as const;
  return (
    <>
      {/* As far as the sheet can be pulled. */}
      <BorderView vertical size={2 * heightScreen} bottom={0} left={widthFirstColumn + scale(6)} />
      <BorderView {...across} top={scale(4)} />
      <BorderView {...across} bottom={scale(6)} />
    </>
  );
}
