/*
 * Draws one tab button and turns its presses into navigator events. Whether it is focused comes
 * from the navigator's state, and decides both the colour and the pill behind the icon. A press
 * sends an event and then navigates, unless a listener objects; the new state comes back as props
 * and starts the pill's animation. Touching the button moves a second, separate animation that
 * scales the icon, so the two never write to the same value.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Durations, Spacing } from "@quarvel/ui/theme";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { badgeDotIndicatorTestId, tabContainerTestId } from "./tabBarTestIds";
import { TabPressSpring } from "./tabPressSpring";

interface TabBarIconWrapperProps extends BottomTabBarProps {
  /**
   * The place of `route` in `state.routes`, counted over all routes, even those that the bar draws
   * elsewhere.
   */
  index: number;
  route: BottomTabBarProps["state"]["routes"][number];
}

const ICON_SIZE = 24;
/**
 * How far below its place the pill starts when its tab gains the focus.
 */
const RISE = 8;
const FOCUS_TIMING = { duration: Durations.S, easing: Easing.bezier(0.2, 0.1, 0, 1) };
const PRESS_SPRING = {
  damping: TabPressSpring.DAMPING,
  stiffness: TabPressSpring.STIFFNESS,
  mass: TabPressSpring.MASS,
  velocity: TabPressSpring.VELOCITY,
};

/** One tab: its icon on a pill that appears with the focus, its label, and a dot when something waits there. */
export function TabBarIconWrapper({ index, route, state, descriptors, navigation }: TabBarIconWrapperProps) {
  const colors = useColors();
  // A route without a descriptor still gets a button, with no icon and its name as the label.
  const options = descriptors[route.key]?.options ?? {};
  const isFocused = state.index === index;
  const color = isFocused ? colors.iconActive : colors.iconNeutralSubtle;
  const { pillStyle, pressStyle, onPressIn, onPressOut } = useTabMotion(isFocused);

  function press() {
    // Sent for the focused tab too: that is how a listener can take a second press as a wish to
    // return to the tab's first screen. `canPreventDefault` is what lets a listener stop the
    // navigation below.
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  }

  return (
    <View style={styles.container}>
      <ChoicePressable
        kind="tab"
        isOn={isFocused}
        testID={options.tabBarButtonTestID ?? tabContainerTestId}
        accessibilityLabel={options.tabBarAccessibilityLabel}
        onPress={press}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        onLongPress={() => navigation.emit({ type: "tabLongPress", target: route.key })}
        style={styles.button}
      >
        <Animated.View style={[styles.icon, pressStyle]}>
          <Animated.View
            style={[styles.pill, { backgroundColor: colors.uiBottomNavBackplateActive }, pillStyle]}
          />
          {options.tabBarIcon?.({ focused: isFocused, color, size: ICON_SIZE })}
          {!!options.tabBarBadge && (
            <View
              testID={badgeDotIndicatorTestId}
              style={[
                styles.dot,
                { backgroundColor: colors.surfaceActive, borderColor: colors.uiBottomNavBackplate },
              ]}
            />
          )}
        </Animated.View>
        {options.tabBarShowLabel !== false && <TabLabel {...{ options, route, isFocused, color }} />}
      </ChoicePressable>
    </View>
  );
}

interface TabLabelProps {
  options: BottomTabBarProps["descriptors"][string]["options"];
  route: { name: string };
  isFocused: boolean;
  color: string;
}

function TabLabel({ options: { tabBarLabel, title }, route, isFocused, color }: TabLabelProps) {
  // A string label wins, then the title, then the route's name. With no label, the title "My shop"
  // and the route "Shop", the text is "My shop".
  const text = typeof tabBarLabel === "string" ? tabBarLabel : (title ?? route.name);
  // A label function draws the label itself and gets the title or the name as `children`.
  if (typeof tabBarLabel === "function") {
    return tabBarLabel({ focused: isFocused, color, position: "below-icon", children: text });
  }
  return (
    <Text
      styleName="bodyXxsMedium"
      text={text}
      numberOfLines={1}
      allowFontScaling={false}
      customStyle={{ color }}
    />
  );
}

function useTabMotion(isFocused: boolean) {
  // Starts at its final value, so the tab that is focused at first shows its pill without an
  // animation.
  const focus = useSharedValue(isFocused ? 1 : 0);
  const scale = useSharedValue<number>(TabPressSpring.SCALE_START);

  useEffect(() => {
    focus.value = withTiming(isFocused ? 1 : 0, FOCUS_TIMING);
  }, [focus, isFocused]);

  // At 0 the pill is invisible, 8 points low and half its size. Halfway it has an opacity of 0.5,
  // sits 4 points low and has a scale of 0.75. At 1 it is in place and full size.
  const pillStyle = useAnimatedStyle(() => ({
    opacity: focus.value,
    transform: [
      { translateY: RISE * (1 - focus.value) },
      { scale: interpolate(focus.value, [0, 1], [0.5, 1]) },
    ],
  }));
  // Goes on the box around the pill, the icon and the dot, so all three scale together.
  const pressStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  return {
    pillStyle,
    pressStyle,
    onPressIn: () => {
      scale.value = withTiming(TabPressSpring.SCALE_END, { duration: TabPressSpring.OPACITY_DURATION });
    },
    // The way in is timed, but the release springs back from wherever the scale has got to, even
    // after a very short tap.
    onPressOut: () => {
      scale.value = withSpring(TabPressSpring.SCALE_START, PRESS_SPRING);
    },
  };
}

/**
 * The pill is as large as the icon's box and lies outside the layout, so it never shifts the icon.
 * In that box of 56, a centred icon of 24 spans 16 to 40 and the dot spans 32 to 42, over the
 * icon's upper right corner.
 */
const styles = StyleSheet.create({
  container: { flex: 1, flexDirection: "row" },
  button: { flex: 1, alignItems: "center", paddingTop: Spacing["2XS"] },
  icon: {
    width: 56,
    height: 30,
    marginBottom: Spacing["3XS"],
    alignItems: "center",
    justifyContent: "center",
  },
  pill: { position: "absolute", width: 56, height: 30, borderRadius: 15 },
  dot: { position: "absolute", top: 1, right: 14, width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
