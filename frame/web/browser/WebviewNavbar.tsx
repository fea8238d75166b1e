import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { webService } from "@quarvel/frame/web/service";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type BrowserNavigation, InAppBrowserNavbar } from "./InAppBrowserNavbar";
import { WebviewFloatingNavbar } from "./WebviewFloatingNavbar";

/** The browser's navigation bar in the look that the flags choose. */
export function WebviewNavbar({
  onChatPress,
  ...navigation
}: BrowserNavigation & { onChatPress: () => void }) {
  const isFloating = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const hasChat = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW_OVERLAY_CHAT");
  const hasUnreadMessage = webService.useIsUnreadMessage();
  const { bottom } = useSafeAreaInsets();

  if (!isFloating) return <InAppBrowserNavbar {...navigation} />;
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.floating, { bottom: bottom + Space.md }, navigation.navbarAnimationStyle]}
    >
      <WebviewFloatingNavbar
        chatButton={{ onPress: onChatPress, isEnabled: hasChat, hasUnreadMessage }}
        backButton={{ onPress: navigation.goBack, isEnabled: navigation.canGoBack }}
        forwardButton={{ onPress: navigation.goForward, isEnabled: navigation.canGoForward }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: "absolute", left: 0, right: 0, alignItems: "center" },
});
