/*
 * Draws a setting's title in the colours of the current mode, shrinking or shortening text too
 * long for its width.
 */
import { TextSkia } from "@/components/text";
import { useMode } from "@/hooks";
import { colors, sc } from "@/theme";

/**
 * Leaves out the three props that `Label` derives itself; the others can be overridden, because
 * `options` is spread last.
 */
type LabelProps = Omit<Parameters<typeof TextSkia>[0], "text" | "height" | "widthContainer"> & {
  label: string;
  width: number;
};

/** The title of a setting. */
export function Label({ label, width, ...options }: LabelProps) {
  const theme = colors[useMode()];
  return (
    <TextSkia
      text={label}
      height={sc.label.height}
      widthContainer={width}
      ellipsis="..."
      minimumFontScale={0.6}
      color={theme.labelText}
      colorOutline={theme.labelOutline}
      colorShadow={theme.labelShadow}
      accessibilityLabel={label}
      tabIndex={-1}
      {...options}
    />
  );
}
