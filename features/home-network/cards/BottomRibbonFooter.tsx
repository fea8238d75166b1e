/*
 * Draws an empty ribbon of fixed height, with a cap only at its top, on a solid or gradient
 * ground.
 */
import { useAppBottomTabBarHeight } from "@quarvel/frame/navigation/tab-bar";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * The offset for the tab bar leaves this height as it is and only shifts the band.
 */
const CONTENT_HEIGHT = 112;

interface BottomRibbonFooterProps {
  /** Moves it down behind the tab bar. */
  useHeightOffset?: boolean;
  useSolidBackground?: boolean;
  useMirror?: boolean;
  customStyles?: StyleProp<ViewStyle>;
}

/** The band in which the internet pages end. */
export function BottomRibbonFooter({
  useHeightOffset,
  useSolidBackground,
  useMirror,
  customStyles,
}: BottomRibbonFooterProps) {
  // Read on every render, as a hook must be, though used only with `useHeightOffset`. A bar of 80
  // gives a bottom margin of -80, which `customStyles` can still override.
  const barHeight = useAppBottomTabBarHeight();
  const backgroundColor = useColors("fixedSurfaceInverseInfo");
  const ground = useSolidBackground
    ? { type: BackgroundType.Solid, backgroundColor }
    : { type: BackgroundType.Gradient, gradientColors: Gradient.blueGradientTop.colors };
  return (
    <RibbonContainer
      {...ground}
      hasTopCap
      hasBottomCap={false}
      bottomLeftRadius={0}
      mirror={useMirror}
      style={[useHeightOffset && { marginBottom: -barHeight }, customStyles]}
      contentStyle={{ height: CONTENT_HEIGHT }}
    />
  );
}
