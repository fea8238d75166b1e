/*
 * Renders a spinner on a transparent ground within the layout around it, but only once show is
 * set.
 */
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { type LottieSource, Spinner, useSpinnerSource } from "./Spinner";

interface SpinnerLoaderIconProps {
  show?: boolean;
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
  source?: LottieSource;
}

/** A spinner beside what is loading. */
export function SpinnerLoaderIcon({ show = false, size = 50, customStyle, source }: SpinnerLoaderIconProps) {
  const { ALWAYS_TRANSPARENT } = useColors();
  // Called even if a source is given or nothing is shown, since a hook must not depend on a
  // condition.
  const ownSource = useSpinnerSource();
  if (!show) return null;
  return (
    <Spinner
      source={source ?? ownSource}
      size={size}
      style={[{ backgroundColor: ALWAYS_TRANSPARENT }, customStyle]}
    />
  );
}
