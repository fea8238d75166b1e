/*
 * Draws the hub's collapsing header, driven by the scroll position that the screen shares with it.
 * Two bands lie over the content: a fixed upper one with the small title, and a lower one with the
 * icon and the large title. As the content scrolls, the lower band moves up behind the upper one,
 * and the titles fade one after the other. All of it is computed in animated styles, so scrolling
 * needs no new render.
 */
import { type KindrelSubscriptionType, programmeIconName } from "@quarvel/features/benefits/membership";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import { View } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/**
 * Height of the open header without the safe area, which is added when the bands are placed.
 */
export const HEADER_MAX_HEIGHT = 139;
const HEADER_MIN_HEIGHT = 64;
/**
 * How far the lower band travels, and also its own height: 139 - 64 = 75. Because the two are
 * equal, it ends up exactly behind the upper band.
 */
const HEADER_SCROLL_DISTANCE = HEADER_MAX_HEIGHT - HEADER_MIN_HEIGHT;
/**
 * Halfway, at 37.5: the large title has just gone and the small one begins to show, so the two are
 * never seen together.
 */
const HEADER_MIN_HEIGHT_CENTER_POSITION = HEADER_SCROLL_DISTANCE / 2;

interface BenefitsHubHeaderProps {
  title: string;
  subscriptionType?: KindrelSubscriptionType;
  scrollY: SharedValue<number>;
}

/** Lies over the content. Its lower part slides under the upper one, which takes over the title. */
export function BenefitsHubHeader({ title, subscriptionType, scrollY }: BenefitsHubHeaderProps) {
  const styles = useStyles();
  const { ALWAYS_WHITE } = useColors();
  const { top } = useSafeAreaInsets();
  // The hub stays mounted beneath a screen opened from it. It must not set the status bar for that
  // screen, so the signs are drawn only while the hub has the focus.
  const isFocused = useIsFocused();
  // Moves one to one with the scrolling: at 30 the band stands 30 higher. Clamping holds it at 0
  // when the list is pulled down below its start, and at -75 however far the list goes on.
  const sliding = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          scrollY.value,
          [0, HEADER_SCROLL_DISTANCE],
          [0, -HEADER_SCROLL_DISTANCE],
          "clamp",
        ),
      },
    ],
  }));
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [0, HEADER_MIN_HEIGHT_CENTER_POSITION], [1, 0], "clamp"),
  }));
  // Takes over where the large title leaves off: 0 up to 37.5, 1 from 75 on.
  const appearing = useAnimatedStyle(() => ({
    opacity: interpolate(
      scrollY.value,
      [HEADER_MIN_HEIGHT_CENTER_POSITION, HEADER_SCROLL_DISTANCE],
      [0, 1],
      "clamp",
    ),
  }));
  // Shared by both titles. The bands have fixed heights, so the text must not grow with the
  // system's font size.
  const words = { text: title, maxFontSizeMultiplier: 1, customStyle: styles.title };

  // The upper band comes last so that it is painted over the lower one sliding behind it. With a
  // safe area of 47 it covers 0 to 111, and the lower band starts at 111 and ends at 186. The
  // lower band lets touches through to the content. The small title is hidden from screen readers,
  // which would otherwise meet the same title twice.
  return (
    <>
      {isFocused && <StatusBarSigns isOnDark />}
      <Animated.View
        pointerEvents="none"
        style={[styles.band, styles.expanded, { top: top + HEADER_MIN_HEIGHT }, sliding]}
      >
        <Animated.View style={[styles.programme, leaving]}>
          {subscriptionType && (
            <MyQuarvelIconByName
              name={programmeIconName(subscriptionType)}
              size={Spacing["2XL"]}
              color={ALWAYS_WHITE}
            />
          )}
          <TextWithStyle {...words} accessibilityRole="header" styleName="headingLgBold" numberOfLines={2} />
        </Animated.View>
      </Animated.View>
      <View
        aria-hidden
        style={[styles.band, styles.collapsed, { paddingTop: top, height: top + HEADER_MIN_HEIGHT }]}
      >
        <Animated.View style={[styles.centred, appearing]}>
          <TextWithStyle {...words} styleName="bodyLgMedium" numberOfLines={1} />
        </Animated.View>
      </View>
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  band: { position: "absolute", left: 0, right: 0, backgroundColor: colors.ALWAYS_GRAY_800 },
  expanded: { height: HEADER_SCROLL_DISTANCE },
  programme: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingHorizontal: Spacing.L,
    paddingBottom: Spacing.XS,
  },
  collapsed: { top: 0, justifyContent: "center" },
  centred: { alignItems: "center" },
  title: { maxWidth: "70%", color: colors.ALWAYS_WHITE },
}));
