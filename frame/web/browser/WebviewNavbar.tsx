/*
 * Chooses by a flag between the full bar and the floating pill, and feeds both from the same
 * navigation state. For the pill it turns `canGoBack`, `canGoForward` and their callbacks into
 * button pairs and adds chat, which the other bar is not given.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { webService } from "@quarvel/frame/web/service";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { type BrowserNavigation, InAppBrowserNavbar } from "./InAppBrowserNavbar";
import { WebviewFloatingNavbar } from "./WebviewFloatingNavbar";

/** How far above the page's lower edge the floating bar begins. */
export const useFloatingBarBottom = () => useBottomPaddingStyle().paddingBottom + Space.md;

/** The browser's navigation bar in the look that the flags choose. */
export function WebviewNavbar({
  onChatPress,
  ...navigation
}: BrowserNavigation & { onChatPress: () => void }) {
  const isFloating = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const hasChat = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW_OVERLAY_CHAT");
  const hasUnreadMessage = webService.useIsUnreadMessage();
  // The hooks have to run before the early return below, because React needs the same hooks in the
  // same order on every render.
  const bottom = useFloatingBarBottom();

  if (!isFloating) return <InAppBrowserNavbar {...navigation} />;
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.floating, { bottom }, navigation.navbarAnimationStyle]}
    >
      <WebviewFloatingNavbar
        chatButton={{ onPress: onChatPress, isEnabled: hasChat, hasUnreadMessage }}
        backButton={{ onPress: navigation.goBack, isEnabled: navigation.canGoBack }}
        forwardButton={{ onPress: navigation.goForward, isEnabled: navigation.canGoForward }}
      />
    </Animated.View>
  );
}

/**
 * The wrapper spans the full width to centre the pill; `box-none` on it lets touches beside the
 * pill through to the page.
 */
const styles = StyleSheet.create({
  floating: { position: "absolute", left: 0, right: 0, alignItems: "center" },
});
