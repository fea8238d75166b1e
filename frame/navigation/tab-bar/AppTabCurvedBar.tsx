/*
 * Draws a tab bar on top of a very large circle, of which only the topmost part shows. The bar is
 * taller than the flat one by the height of the arc, and clips the rest of the circle. While
 * mounted it announces itself through shared state, so that pages can learn that they are partly
 * covered.
 */
import { getTabBarStyle } from "@quarvel/frame/navigation/tabs";
import { BaseColor, useColors } from "@quarvel/ui/design-system/tokens";
import { BarPosition } from "@quarvel/ui/library/motion";
import { SCREEN_WIDTH, Spacing } from "@quarvel/ui/theme";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { TabButtons } from "./AppTabBar";
import { useBarAnimation } from "./barAnimation";
import { useAnnounceCurvedBar } from "./bottomBarConfig";
import { useAppBottomTabBarHeight } from "./tabBarHeight";

/** A bar whose upper edge is a wide arc. It lies over the page. */
export const AppTabCurvedBar = (props: BottomTabBarProps) => <CurvedTabBar {...props} />;

function CurvedTabBar(props: BottomTabBarProps) {
  const { uiBottomNavBackplate } = useColors();
  const height = useAppBottomTabBarHeight() + ARC_HEIGHT;
  // Applied without asking the bar configuration, unlike in the flat bar.
  const animation = useBarAnimation({ barPosition: BarPosition.BOTTOM });
  useAnnounceCurvedBar();

  return (
    <Animated.View style={[styles.bar, { height }, getTabBarStyle(props), animation]}>
      <View style={[styles.circle, { backgroundColor: uiBottomNavBackplate }]} />
      <View accessibilityRole="tablist" style={styles.buttons}>
        <TabButtons {...props} />
      </View>
    </Animated.View>
  );
}

/**
 * Must stand above `radius` and `styles`, which read it as the module loads. With a screen 400
 * wide and an arc of 16, the radius is 160000 / 128 = 1250.
 */
const ARC_HEIGHT = Spacing.M;

// The circle that rises by the arc's height between the bar's ends and its middle.
const radius = SCREEN_WIDTH ** 2 / (8 * ARC_HEIGHT);

/**
 * With those numbers the circle starts at 200 - 1250 = -1050 and is 2500 wide, which centres it on
 * the screen.
 */
const styles = StyleSheet.create({
  bar: { position: "absolute", bottom: 0, left: 0, right: 0, overflow: "hidden" },
  circle: {
    position: "absolute",
    top: Spacing["3XS"],
    left: SCREEN_WIDTH / 2 - radius,
    width: 2 * radius,
    height: 2 * radius,
    borderRadius: radius,
    boxShadow: `0px -1px ${2 * Spacing["3XS"]}px ${BaseColor.colorBlack}1a`,
  },
  buttons: { marginTop: 2 * Spacing["3XS"] + ARC_HEIGHT, paddingHorizontal: Spacing.XS },
});
