/*
 * Binds the opacity of its children to one field of the drawer's shared values, so they fade on
 * the animation's side without a React render.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { type DerivedValue, useAnimatedStyle } from "react-native-reanimated";
import type { DrawerValues } from "./geometry";

interface FadingProps {
  values: DerivedValue<DrawerValues>;
  by: "subtotalOpacityContainer" | "expandedPriceSummaryOpacity";
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of the open drawer that comes and goes with it. */
export function Fading({ values, by, testID, style, children }: FadingProps) {
  // The style is built anew when another field is chosen.
  const fade = useAnimatedStyle(() => ({ opacity: values.value[by] }), [by]);
  return (
    <Animated.View testID={testID} style={[style, fade]}>
      {children}
    </Animated.View>
  );
}
