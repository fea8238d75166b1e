/*
 * Lays a drawing of the path over the children as a native mask; without a path they stay whole in
 * a plain View.
 */
import MaskedView from "@react-native-masked-view/masked-view";
import { View } from "react-native";
import { Path, Svg } from "react-native-svg";
import type { MaskProps } from "./types";

/** Cuts its children to an outline. */
export function Mask({ path, ...rest }: MaskProps) {
  if (!path) return <View {...rest} />;
  // Only the opacity of the mask counts, so the black is never seen.
  const outline = (
    <Svg width="100%" height="100%">
      <Path d={path} fill="black" />
    </Svg>
  );
  return <MaskedView {...rest} maskElement={outline} />;
}
