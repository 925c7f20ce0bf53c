import type { ReactNode } from "react";
import { View } from "react-native";
import { useDimensions } from "@/hooks";
import { BorderView } from "../bars";
import { EdgeShadow } from "../EdgeShadow";
import { useSheet } from "../sheet";

/** The band above the names, for a title or an ornament. */
export function ExtraTop({ children }: { children?: ReactNode }) {
  const { look, layout, mode } = useSheet();
  const { heightGameStatus } = useDimensions();
  const { heightExtraTop, status } = layout;
  const shadow = look.shadowBorder?.top;
  // Over the banner of a running game the shadow lies on the names' edge still.
  const lowered = { transform: [{ translateY: status ? heightGameStatus : 0 }] };

  return (
    <View style={{ height: heightExtraTop, backgroundColor: look.backgroundColor?.extraTop }}>
      {shadow && mode === "light" && <EdgeShadow opacity={shadow} from="bottom" style={lowered} />}
      {shadow && mode === "dark" && <BorderView horizontal size="screen" position="bottom" />}
      {children}
    </View>
  );
}
