import { View, type ViewStyle } from "react-native";
import type { MaskProps } from "./types";

/** Cuts its children to an outline. */
export function Mask({ path, style, ...rest }: MaskProps) {
  const clip = path ? ({ clipPath: `path("${path}")` } as ViewStyle) : undefined;
  return <View {...rest} style={[style, clip]} />;
}
