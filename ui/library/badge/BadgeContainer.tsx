/*
 * Draws the pill behind a badge's content. Variants take their background and border from
 * badgeLook, except "badgeBorderNew", whose gradient ring needs two nested views and is built
 * here.
 */
import { Gradient } from "@quarvel/platform/gradient";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type BadgeVariant, badgeLook } from "./getBadgeVariants";

export type BadgeContainerProps = {
  variant: BadgeVariant;
  testID?: string;
  /**
   * Goes on the outermost view: the ring of "badgeBorderNew", the pill itself otherwise.
   */
  customStyle?: StyleProp<ViewStyle>;
  /** Inside the ring of "badgeBorderNew"; without it the whole pill shows the gradient. */
  gradientInnerBackgroundColor?: string;
  children?: ReactNode;
};

export function BadgeContainer({
  variant,
  testID = "badgeID",
  customStyle,
  gradientInnerBackgroundColor,
  children,
}: BadgeContainerProps) {
  const colors = useColors();
  // The ring is the 2 points of gradient that the outer padding leaves around the inner pill. Both
  // have the same radius constant.
  if (variant === "badgeBorderNew") {
    return (
      <Gradient
        testID={testID}
        colors={["#0057B8", "#AF29BB"]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={[styles.ring, customStyle]}
      >
        <View testID={testID} style={[styles.pill, { backgroundColor: gradientInnerBackgroundColor }]}>
          {children}
        </View>
      </Gradient>
    );
  }
  // customStyle comes last, so it wins over the look. A variant that badgeLook does not know
  // arrives here too and is drawn as the neutral filled pill.
  return (
    <View testID={testID} style={[styles.pill, badgeLook(colors, variant).container, customStyle]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    paddingVertical: Spacing["2XS"],
    paddingHorizontal: Spacing.XS,
    borderRadius: BorderRadius.XL,
  },
  ring: { alignSelf: "flex-start", padding: 2, borderRadius: BorderRadius.XL },
});
