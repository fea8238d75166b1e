/*
 * Draws the round knob and its two signs, filling whatever box the parent gives it. The state and
 * the variation choose the knob's colour, while the two animated styles handed in by the parent
 * choose which sign is seen. The knob moves nothing itself: Track slides the box around it.
 */
import { BorderRadius, useColors } from "@quarvel/ui/design-system/tokens";
import { CheckIconSvg, MinusIconSvg } from "@quarvel/ui/icons/ds";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { isOnBlue, type ToggleVariation } from "./toggleVariations";

type AnimatedViewStyle = ComponentProps<typeof Animated.View>["style"];

type KnobProps = {
  isOn: boolean;
  disabled?: boolean;
  variation?: ToggleVariation;
  /** In place of the design's own colour. */
  backgroundColor?: string;
  /** Of both signs. */
  iconColor?: string;
  /**
   * Track passes opacities here that add up to 1, so one sign fades in as the other fades out.
   */
  minusIconAnimatedStyle?: AnimatedViewStyle;
  selectedIconAnimatedStyle?: AnimatedViewStyle;
};

const ICON_SIZE = 16;

/** The round part that slides: a minus sign while off, a check mark while on. */
export function Knob({
  isOn,
  disabled = false,
  variation,
  backgroundColor,
  iconColor,
  minusIconAnimatedStyle,
  selectedIconAnimatedStyle,
}: KnobProps) {
  // The design's colour is looked up even when the caller brings one, since a hook may not be
  // skipped between renders.
  const knobColor = useColors(knobColorKey(isOn, disabled, variation));
  // Both signs stay mounted, one on top of the other; isOn does not hide either of them.
  return (
    <View style={[styles.knob, { backgroundColor: backgroundColor ?? knobColor }]}>
      <Animated.View style={[styles.layer, minusIconAnimatedStyle]}>
        <MinusIconSvg size={ICON_SIZE} color={iconColor} />
      </Animated.View>
      <Animated.View style={[styles.layer, selectedIconAnimatedStyle]}>
        <CheckIconSvg size={ICON_SIZE} color={iconColor} />
      </Animated.View>
    </View>
  );
}

/**
 * Only a disabled knob on blue departs from the usual colour, and only there does isOn matter:
 * subtle while on, disabled while off.
 */
function knobColorKey(isOn: boolean, disabled: boolean, variation: ToggleVariation | undefined) {
  if (!disabled || !isOnBlue(variation)) return "fixedIconsInverseNeutral";
  return isOn ? "fixedIconsInverseNeutralSubtle" : "fixedIconsInverseNeutralDisabled";
}

/**
 * "as const" keeps "center" a literal, which the style types demand; a widened string would be
 * refused.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  knob: { ...centred, width: "100%", height: "100%", borderRadius: BorderRadius.full, overflow: "visible" },
  layer: { ...StyleSheet.absoluteFill, ...centred },
});
