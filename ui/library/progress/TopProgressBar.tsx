import { useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { ProgressBar } from "./ProgressBar";

interface TopProgressBarProps {
  /** In percent. */
  progress: number;
  color?: string;
  height?: number;
  borderRadius?: number;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A thin line at the top of a flow that tells how far it has come. */
export function TopProgressBar({
  progress,
  color,
  height,
  borderRadius,
  customStyle,
  testID,
}: TopProgressBarProps) {
  const { ALWAYS_COBALT, BLUE, GRAY_300 } = useColors();
  // Marine would vanish on a dark page.
  const ownColor = useDarkModeSelect(ALWAYS_COBALT, BLUE);
  return (
    <ProgressBar
      progress={progress / 100}
      color={color ?? ownColor}
      unfilledColor={GRAY_300}
      height={height || 3}
      borderRadius={borderRadius || 2}
      style={customStyle}
      testID={testID}
    />
  );
}
