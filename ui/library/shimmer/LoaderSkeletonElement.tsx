import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Sweep } from "./Sweep";

interface LoaderSkeletonElementProps {
  cornerRadius?: number;
  /** Off inside a `ShimmerEffect`, whose light runs over all its blocks at once. */
  shimmer?: boolean;
  fixedHeight?: number;
  customStyle?: StyleProp<ViewStyle>;
}

/** One grey block that stands for a line or a picture to come. */
export function LoaderSkeletonElement({
  cornerRadius = BorderRadius._8,
  shimmer = true,
  fixedHeight = Space.md,
  customStyle,
}: LoaderSkeletonElementProps) {
  const backgroundColor = useColors("grays300");
  const block = {
    height: fixedHeight,
    borderRadius: cornerRadius,
    backgroundColor,
    overflow: "hidden",
  } as const;
  return (
    <View aria-hidden style={[block, customStyle]}>
      {shimmer && <Sweep />}
    </View>
  );
}
