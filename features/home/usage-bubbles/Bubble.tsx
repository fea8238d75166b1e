/*
 * Draws one usage bubble at the place that the layout gives it, and moves it when that place
 * changes. Bubble sets the box and handles the tap, useGlide animates from the old place to the
 * new one, and BubbleContent picks the words by state and size. Whether the bubble is expanded is
 * not kept here: it comes in with the place, and a tap only calls onPress.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { customEasing, Durations, Spacing, useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { BubbleCircle } from "./BubbleCircle";
import {
  BubbleState,
  PRIMARY_BUBBLE_DEFAULT_SIZE,
  TEXT_BUBBLE_DEFAULT_SIZE,
  type UsageBubble,
} from "./bubbles";
import type { BubblePlace } from "./layout";
import { BubbleTestIds } from "./testIds";

/**
 * Needs an entry for each bubble kind, because the color and the icon are read from it without a
 * fallback.
 */
const LOOKS = {
  mobileData: { color: "ALWAYS_QUARVEL_BLUE", Icon: MyQuarvelIcons.WirelessNetwork },
  textMessages: { color: "ALWAYS_MEDIUM_COBALT", Icon: MyQuarvelIcons.Message4 },
  hotspot: { color: "ALWAYS_COBALT", Icon: MyQuarvelIcons.Hotspot },
} as const;

const OVERLAY_OPACITY = 0.08;
const MOVE = { duration: Durations.L, easing: customEasing.efficientOutApp };

interface BubbleProps {
  bubble: UsageBubble;
  place: BubblePlace;
  onPress: () => void;
  testID?: string;
}

export function Bubble({ bubble, place, onPress, testID }: BubbleProps) {
  const colors = useColors();
  const { size, state } = place;
  const isExpanded = state === BubbleState.Expanded;
  // Drops a missing or empty part, so no stray space is left: "5" and "GB" give "5 GB", while "12"
  // without a unit stays "12".
  const figure = [bubble.value, bubble.unit].filter((part) => part !== undefined && part !== "").join(" ");
  // The place style puts the top left corner at the middle of the parent, and these margins pull
  // the bubble's own center there. A size of 100 gives margins of -50, so x and y are offsets from
  // center to center.
  const box = { width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2 };
  const glide = useGlide(place);

  // A collapsed bubble shows no words, so its label and figure are given to screen readers through
  // accessibilityLabel; in the other states the visible text serves.
  return (
    <Animated.View style={[styles.place, box, glide]}>
      <Touchable
        testID={testID}
        accessibilityLabel={state === BubbleState.Collapsed ? `${bubble.label}, ${figure}` : undefined}
        aria-expanded={isExpanded}
        hitSlop={Spacing["3XS"]}
        onPress={onPress}
        style={[styles.bubble, { borderRadius: size / 2 }]}
      >
        <BubbleCircle
          size={size}
          color={colors[LOOKS[bubble.kind].color]}
          overlayGradientColors={[colors.ALWAYS_QUARVEL_BLUE, colors.WHITE]}
          overlayGradientOpacity={OVERLAY_OPACITY}
        />
        <BubbleContent bubble={bubble} place={place} figure={figure} />
      </Touchable>
    </Animated.View>
  );
}

/** A bubble is drawn at its new size at once, and scaled from the old one. */
function useGlide({ x, y, size }: BubblePlace) {
  // The shared values start at the first place, so a new bubble stands there at once and only
  // later changes glide.
  const left = useSharedValue(x);
  const top = useSharedValue(y);
  const diameter = useSharedValue(size);
  useEffect(() => {
    left.value = withTiming(x, MOVE);
    top.value = withTiming(y, MOVE);
    diameter.value = withTiming(size, MOVE);
  }, [x, y, size, left, top, diameter]);

  // When the size goes from 60 to 120, the scale starts at 60 / 120 = 0.5, which still looks like
  // 60, and ends at 1. The moves stand before the scale, so the distances are not scaled with it.
  return useAnimatedStyle(() => ({
    transform: [{ translateX: left.value }, { translateY: top.value }, { scale: diameter.value / size }],
  }));
}

function BubbleContent({
  bubble,
  place,
  figure,
}: Pick<BubbleProps, "bubble" | "place"> & { figure: string }) {
  const { ALWAYS_WHITE: color } = useColors();
  const { Icon } = LOOKS[bubble.kind];
  // The size, not the state, chooses the larger type, the wider padding and how far the text may
  // grow.
  const isLarge = place.size >= PRIMARY_BUBBLE_DEFAULT_SIZE;
  const iconSize = place.size >= TEXT_BUBBLE_DEFAULT_SIZE ? Spacing.XL : Spacing.M;
  // The circle does not grow with the text.
  const words = { customStyle: [styles.words, { color }], maxFontSizeMultiplier: isLarge ? 1.2 : 1 };

  // A collapsed bubble has its icon alone, any other state adds the label and the figure, and the
  // expanded one also the detail, on two lines at most.
  return (
    <View style={[styles.content, isLarge && styles.roomy]}>
      <Icon testID={BubbleTestIds.bubbleIcon} color={color} width={iconSize} height={iconSize} />
      {place.state !== BubbleState.Collapsed && (
        <>
          <TextWithStyle
            {...words}
            testID={BubbleTestIds.bubbleLabel}
            styleName={isLarge ? "bodyMedium" : "bodyXxsMedium"}
            numberOfLines={1}
            text={bubble.label}
          />
          <TextWithStyle
            {...words}
            testID={BubbleTestIds.bubbleValueWithUnits}
            styleName={isLarge ? "heading2XlBold" : "bodySmMedium"}
            numberOfLines={1}
            text={figure}
          />
        </>
      )}
      {place.state === BubbleState.Expanded && (
        <TextWithStyle {...words} styleName="bodySmRegular" numberOfLines={2} text={bubble.detail} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: "50%", top: "50%" },
  bubble: { flex: 1, justifyContent: "center" },
  content: { alignItems: "center", paddingHorizontal: Spacing["2XS"] },
  roomy: { gap: Spacing["3XS"], paddingHorizontal: Spacing.L },
  words: { textAlign: "center" },
});
