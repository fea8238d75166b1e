/*
 * Draws a back and a forward button in a bar from the flags and callbacks it is given. It knows no
 * history itself, so whoever uses it must keep each flag in step with what its callback can do.
 */
import { translate } from "@quarvel/core/i18n";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { type BarAnimation, webviewBackButtonTestId, webviewForwardButtonTestId } from "./browserLayout";

export interface BrowserNavigation {
  /**
   * In InAppBrowser this closes an open window that has nothing to go back to, and otherwise moves
   * the page or window in front.
   */
  goBack: () => void;
  goForward: () => void;
  canGoBack: boolean;
  canGoForward: boolean;
  /**
   * Applied last, so it overrides the bar's other styles where they meet.
   */
  navbarAnimationStyle?: BarAnimation;
}

/** Back and forward in the older look. */
export function InAppBrowserNavbar(props: BrowserNavigation) {
  const colors = useColors();
  const bar = { backgroundColor: colors.FULL_WIDTH_CARD, borderTopColor: colors.OUTLINE };

  // useBottomPaddingStyle is a hook although it stands in the style list, so it must run on every
  // render and not under a condition.
  return (
    <Animated.View style={[styles.bar, bar, useBottomPaddingStyle(), props.navbarAnimationStyle]}>
      <NavigationButton
        icon="ChevronLeft"
        isEnabled={props.canGoBack}
        label={translate("inAppBrowser.back")}
        onPress={props.goBack}
        testID={webviewBackButtonTestId}
      />
      <NavigationButton
        icon="ChevronRight"
        isEnabled={props.canGoForward}
        label={translate("inAppBrowser.forward")}
        onPress={props.goForward}
        testID={webviewForwardButtonTestId}
      />
    </Animated.View>
  );
}

interface NavigationButtonProps {
  icon: string;
  isEnabled: boolean;
  label: string;
  onPress: () => void;
  testID: string;
}

function NavigationButton({ icon, isEnabled, label, onPress, testID }: NavigationButtonProps) {
  const color = useColors(isEnabled ? "BLUE" : "BLUE_DISABLED");
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={!isEnabled}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    >
      <MyQuarvelIconByName name={icon} size={24} color={color} />
    </Pressable>
  );
}

/**
 * Each button takes a quarter of the bar, so the two fill its left half: 97.5 each at a width of
 * 390.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", borderTopWidth: 0.5 },
  button: { width: "25%", height: 56, alignItems: "center", justifyContent: "center" },
});
