/*
 * Draws a horizontal bar whose coloured part covers a given percentage of a grey track. The public
 * component picks a form by its variation name and hands over its props; that form clamps the
 * value, settles colours and stops, and sizes a gradient inside the backplate. The backplate can
 * also be used alone, with other children as the fill.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { Gradient } from "@quarvel/platform/gradient";
import { BorderRadius, getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useRelativeLocations } from "./relativeLocations";

type UsageIndicatorProps = {
  variation?: "gradient";
  /** How much is used, in percent. */
  value: number;
  /**
   * Without these the bar blends two palette colours, and both `locations` and
   * `hasRelativeLocations` have no effect.
   */
  gradientColors?: readonly string[];
  /** Where each colour stands, 0 to 1, along the filled part. */
  locations?: readonly number[];
  /** The places are along the whole track instead. */
  hasRelativeLocations?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

export const usageIndicatorTestIds = createIdsMap(["usageIndicatorContainer"], "usageIndicator");
export const gradientUsageIndicatorTestIds = createIdsMap(["usageIndicator"], "gradientUsageIndicator");

/**
 * Spreads the stops evenly: three colours give 0, 0.5 and 1. The divisor is at least 1, so a
 * single colour gets 0 instead of 0 / 0.
 */
const evenLocations = (count: number) =>
  Array.from({ length: count }, (_, index) => index / Math.max(count - 1, 1));

function GradientUsageIndicator({
  value,
  gradientColors,
  locations,
  hasRelativeLocations = false,
  customStyle,
}: UsageIndicatorProps) {
  const [start, end] = useColors("surfaceActive", "fixedBrandBlue");
  // `value || 0` turns NaN into 0, which Math.min and Math.max would otherwise carry into the
  // width. After that 130 becomes 100 and -5 becomes 0.
  const clampedPercent = Math.min(Math.max(value || 0, 0), 100);
  const colors = gradientColors ?? [start, end];
  // Places belong to the caller's colours by position, so they count only when both are given;
  // otherwise the colours are spread evenly.
  const places = (gradientColors && locations) ?? evenLocations(colors.length);
  // The flag goes into the hook because a hook can't be called conditionally. When it is on and
  // half is used, a place at 0.25 of the track becomes 0.25 / 0.5 = 0.5 of the fill, and places
  // from 0.5 onwards end up at 1.
  const stops = useRelativeLocations(clampedPercent, places, hasRelativeLocations && !!gradientColors);
  return (
    <UsageIndicatorBackplate customStyle={customStyle}>
      <Gradient
        testID={gradientUsageIndicatorTestIds.usageIndicator}
        colors={colors}
        locations={stops}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={{ width: `${clampedPercent}%`, height: "100%", borderRadius: BorderRadius._16 }}
      />
    </UsageIndicatorBackplate>
  );
}

const variationsMap = { gradient: GradientUsageIndicator };

/** A bar that shows how much of an allowance is used; the figures stand beside it in words. */
export function UsageIndicator(props: UsageIndicatorProps) {
  // A missing or unknown name gives the gradient form.
  const Indicator = pickVariation(variationsMap, props.variation, "gradient");
  return <Indicator {...props} />;
}

type BackplateProps = { customStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** The grey track; it clips whatever fills it. */
export function UsageIndicatorBackplate({ customStyle, children }: BackplateProps) {
  const styles = useStyles();
  // `customStyle` comes after the track's own style, so a caller can replace its height or
  // background.
  return (
    <View testID={usageIndicatorTestIds.usageIndicatorContainer} style={[styles.track, customStyle]}>
      <View style={styles.layer}>{children}</View>
    </View>
  );
}

/**
 * Made once at module level: the factory keeps its identity between renders, and the style sheet
 * is rebuilt only when the palette or the font scale changes.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  track: {
    position: "relative",
    flexGrow: 1,
    height: Space.xs,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.grays300,
    overflow: "hidden",
  },
  layer: { width: "100%", height: "100%", borderRadius: BorderRadius._16 },
}));
