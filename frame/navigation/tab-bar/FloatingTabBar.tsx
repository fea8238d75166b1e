/*
 * Splits the navigator's routes between a rounded bar of tabs and a separate round chat button.
 * Ordinary tabs handle their own presses, while the chat press is handled here with the same
 * event. Both go through the navigator, so listeners can hear or prevent either of them.
 */
import { getTabBarStyle } from "@quarvel/frame/navigation/tabs";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { Pressable, StyleSheet, View } from "react-native";
import { FloatingChatIcon } from "./FloatingChatIcon";
import { TabBarIconWrapper } from "./TabBarIconWrapper";
import { TAB_BAR_HEIGHT } from "./tabBarHeight";
import { floatingTabBarChatTestId, floatingTabBarTestId } from "./tabBarTestIds";

/**
 * Compared with the route's name, not its label: a route under another name stays an ordinary tab.
 */
const CHAT_TAB = "Chat";

/** A bar that floats over the page, with the chat as a round button beside the other tabs. */
export const FloatingTabBar = (props: BottomTabBarProps) => <FloatingBar {...props} />;

function FloatingBar(props: BottomTabBarProps) {
  const { state, descriptors, navigation, insets } = props;
  const { uiBottomNavBackplate } = useColors();
  // Without such a route `chat` is undefined: every route becomes a tab and no round button is
  // drawn.
  const chat = state.routes.find(({ name }) => name === CHAT_TAB);
  const chatOptions = chat && descriptors[chat.key]?.options;
  const isChatOpen = !!chat && state.routes[state.index]?.key === chat.key;

  function openChat(route: { key: string; name: string }) {
    // Sent even when the chat is already open, since listeners may act on a repeated press.
    // Navigation follows only from another tab, and only if no listener prevented it.
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (!isChatOpen && !event.defaultPrevented) navigation.navigate(route.name);
  }

  // `box-none` lets touches between the two parts reach the page below. The bottom gap is the
  // larger of the two values: an inset of 34 wins over a smaller `Space.md`, and an inset of 0
  // leaves `Space.md`. The map skips the chat without filtering the list, so the other tabs keep
  // their true index.
  return (
    <View
      testID={floatingTabBarTestId}
      pointerEvents="box-none"
      style={[styles.bar, { bottom: Math.max(insets.bottom, Space.md) }, getTabBarStyle(props)]}
    >
      <View accessibilityRole="tablist" style={[styles.tabs, { backgroundColor: uiBottomNavBackplate }]}>
        {state.routes.map(
          (route, index) =>
            route !== chat && <TabBarIconWrapper key={route.name} {...props} index={index} route={route} />,
        )}
      </View>
      {chat && (
        <Pressable
          testID={floatingTabBarChatTestId}
          accessibilityRole="button"
          accessibilityLabel={chatOptions?.tabBarAccessibilityLabel ?? chat.name}
          onPress={() => openChat(chat)}
          style={styles.chat}
        >
          <FloatingChatIcon isChatOpen={isChatOpen} isUnreadMessage={!!chatOptions?.tabBarBadge} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", left: Space.md, right: Space.md, flexDirection: "row", gap: Space.xs },
  tabs: {
    flex: 1,
    flexDirection: "row",
    height: TAB_BAR_HEIGHT,
    borderRadius: BorderRadius.full,
    paddingHorizontal: Space.xs,
    ...BoxShadow.shadowMd,
  },
  chat: {
    width: TAB_BAR_HEIGHT,
    height: TAB_BAR_HEIGHT,
    borderRadius: BorderRadius.full,
    ...BoxShadow.shadowMd,
  },
});
