/*
 * Supplies the tab navigator's options, its listeners and, with the flag on, the app's own tab
 * bar. The navigator's own reaction to a press is replaced: a press opens the chat or goes to
 * openTab, and under the app's own bar it passes through handleTabPress first, which may ask for a
 * sign-in.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useVozidiChat } from "@quarvel/features/assistant/tab";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { AppTabBar } from "@quarvel/frame/navigation/tab-bar";
import { chatTabLabel, tabTitle } from "@quarvel/frame/navigation/tab-stacks";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { type NavigationProp, type ParamListBase, StackActions } from "@react-navigation/native";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { handleTabPress } from "./handleTabPress";
import { TabIcon } from "./TabIcon";
import { reportTabFocus } from "./tabAnalytics";

type Navigation = NavigationProp<ParamListBase>;

interface TabScreen {
  route: { name: string; key: string };
  navigation: Navigation;
}

/** How the tab navigator looks and what a press on a tab does. */
export function useTabNavigatorProps(pauseResetNavigation: () => void) {
  const hasOwnTabBar = useFeatureFlagEnabled("SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION");
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  // A ref, because remembering the tab must not cause another drawing.
  const lastFocused = useRef<string>(undefined);
  const chat = useVozidiChat();

  const screenOptions = ({ route }: { route: { name: string } }): BottomTabNavigationOptions => {
    const label = tabTitle(route.name);
    // The assistant opens over the tabs: its tab is never focused, but marked for as long as a chat is open.
    const isChat = route.name === ZidaruduTabScreenName.CHAT;
    const isMarked = isChat && chat.isChatOpen;
    return {
      headerShown: false,
      title: label,
      tabBarStyle: { paddingBottom: bottom },
      // For the standard bar: room for our labels below the icons, and a dot instead of a number.
      tabBarIconStyle: styles.icon,
      tabBarBadgeStyle: [styles.dot, { backgroundColor: colors.surfaceActive }],
      tabBarAccessibilityLabel: isChat ? chatTabLabel(chat) : label,
      ...(isChat && chat.isUnreadMessage && { tabBarBadge: 1 }),
      tabBarIcon: ({ focused }) => <TabIcon name={route.name} isFocused={focused || isMarked} />,
      tabBarLabel: ({ focused }) => (
        <Text
          styleName="bodyXxsMedium"
          text={label}
          numberOfLines={1}
          allowFontScaling={false}
          customStyle={{ color: focused || isMarked ? colors.iconActive : colors.iconNeutralSubtle }}
        />
      ),
    };
  };

  const screenListeners = ({ route, navigation }: TabScreen) => ({
    focus: () => {
      // The first focus finds undefined and is not reported. Home, then Services, then Services
      // again gives one report, for the first change.
      const isAnotherTab = lastFocused.current !== undefined && lastFocused.current !== route.name;
      lastFocused.current = route.name;
      // Under the app's own bar handleTabPress has already reported the press, so a report here
      // would count it twice.
      if (isAnotherTab && !hasOwnTabBar) reportTabFocus(route.name);
    },
    tabPress: (event: { preventDefault: () => void }) => {
      // Without this the navigator would switch tabs at once, even where a guest has to sign in
      // first.
      event.preventDefault();
      const open =
        route.name === ZidaruduTabScreenName.CHAT ? chat.onChatPress : () => openTab(navigation, route);
      // Here open is handed over and not called, since it may have to wait until the sign-in is
      // done.
      if (hasOwnTabBar) handleTabPress(route.name, open, pauseResetNavigation);
      else open();
    },
  });

  // With the flag off the spread adds nothing, so tabBar is absent and the navigator keeps its
  // standard bar.
  return { screenOptions, screenListeners, ...(hasOwnTabBar && { tabBar: AppTabBar }) };
}

/**
 * The badge still contains its number, but transparent text hides it. A radius of 5 on a side of
 * 10 makes it a circle.
 */
const styles = StyleSheet.create({
  icon: { height: 21 },
  dot: { minWidth: 10, maxWidth: 10, height: 10, borderRadius: 5, color: "transparent" },
});

/** A pressed tab always opens at its first screen. */
function openTab(navigation: Navigation, route: TabScreen["route"]): void {
  // Comes before the comparison because it applies to the tab in front too: pressing that one only
  // takes it back to its first screen.
  resetTabToInitialScreen(navigation, route.key);
  const { routes, index } = navigation.getState();
  // One frame later, so that the emptied stack is not seen while the tabs change.
  if (routes[index]?.key !== route.key) requestAnimationFrame(() => navigation.navigate(route.name));
}

/**
 * Without a tabKey the tab in front is reset.
 */
export function resetTabToInitialScreen(navigation: Navigation, tabKey?: string): void {
  const { routes, index } = navigation.getState();
  const tab = tabKey ? routes.find(({ key }) => key === tabKey) : routes[index];
  const stack = tab?.state;
  // A tab that was never opened has no state yet, and at index 0 there is nothing to close. At
  // index 2 the two upper screens are popped. The target directs the action to this tab's stack,
  // which need not be the one in front.
  if (stack?.key && (stack.index ?? 0) > 0)
    navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
}
