/*
 * Draws the flat tab bar and the row of tab buttons that the curved bar also uses. The navigator's
 * props pass through the bar to the row, which makes one button for each route. The bar either
 * takes its place in the layout or, when the configuration says so, lies over the page and moves
 * with the home animation.
 */
import { getTabBarStyle } from "@quarvel/frame/navigation/tabs";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { BarPosition } from "@quarvel/ui/library/motion";
import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useBarAnimation } from "./barAnimation";
import { useBottomBarConfig } from "./bottomBarConfig";
import { TabBarIconWrapper } from "./TabBarIconWrapper";
import { useAppBottomTabBarHeight } from "./tabBarHeight";
import { bottomNavigationTestId } from "./tabBarTestIds";

/** The app's bottom tabs. The navigator calls this as a plain function, so the hooks live one step inside. */
export const AppTabBar = (props: BottomTabBarProps) => <FlatTabBar {...props} />;

function FlatTabBar(props: BottomTabBarProps) {
  const { uiBottomNavBackplate, uiGenericStrokeOpaque } = useColors();
  const height = useAppBottomTabBarHeight();
  // Called even when the animation is off, because hooks must run in the same order on every
  // render; the style list below decides whether it is used.
  const animation = useBarAnimation({ barPosition: BarPosition.BOTTOM });
  const { isAnimateBottomBarEnabled } = useBottomBarConfig();
  // A custom bar has to report its own height, or the navigator's screens go on with an estimate.
  // Outside such a navigator there is no callback.
  const tellHeight = useContext(BottomTabBarHeightCallbackContext);

  return (
    <Animated.View
      testID={bottomNavigationTestId}
      accessibilityRole="tablist"
      onLayout={({ nativeEvent }) => tellHeight?.(nativeEvent.layout.height)}
      style={[
        styles.bar,
        { height, backgroundColor: uiBottomNavBackplate, borderTopColor: uiGenericStrokeOpaque },
        getTabBarStyle(props),
        isAnimateBottomBarEnabled && [styles.pinned, animation],
      ]}
    >
      <TabButtons {...props} />
    </Animated.View>
  );
}

/**
 * `index` must be the place in `state.routes`, since each button compares it with `state.index` to
 * know whether it is focused.
 */
export function TabButtons(props: BottomTabBarProps) {
  return (
    <View style={styles.buttons}>
      {props.state.routes.map((route, index) => (
        <TabBarIconWrapper key={route.name} {...props} index={index} route={route} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 0.5 },
  pinned: { position: "absolute", bottom: 0, left: 0, right: 0 },
  buttons: { flexDirection: "row", paddingHorizontal: 8 },
});
