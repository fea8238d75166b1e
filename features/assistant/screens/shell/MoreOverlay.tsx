/*
 * Draws a panel that slides in over a dimmed conversation and offers a new chat, followed by
 * either the chat history or an invitation to sign in. Whether it is open is kept in the store:
 * the backdrop shuts it by dispatching, and nothing is passed back to a parent. A new chat starts
 * at once unless an agent session is active; in that case the panel gives way to the close dialog,
 * which is raised through the store as well.
 */
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import {
  abortThreadHistoryAPICall,
  addGreeting,
  draft,
  endChat,
  isAgentSessionActive,
  SearchLinkClickTypes,
  setShowCloseModal,
  toggleMoreOverlay,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Gradient } from "@quarvel/platform/gradient";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  Gradient as Gradients,
  getStylesWithColorsHook,
  IconSize,
  Motion,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ConversationHistory } from "../history/ConversationHistory";
import { text } from "../texts";
import { useGreeting, useIsSignedIn } from "./customer";
import { SignInInvitation } from "./SignInInvitation";

/**
 * The explicit `false` makes this safe to repeat: it shuts the panel, where a call without an
 * argument would toggle it.
 */
const close = () => vozidiDispatch(toggleMoreOverlay(false));

/**
 * The order matters: the old chat is ended and its draft emptied before the greeting is added, so
 * that the greeting opens the new conversation and is not part of the one being ended.
 */
function startNewChat(greeting: string): void {
  abortThreadHistoryAPICall();
  endChat();
  draft.value = "";
  addGreeting(greeting);
  // Replacing the route, where navigating might keep it, swaps the current screen for a new one,
  // so going back does not lead to the conversation just ended.
  rootNavigation.replace(VozidiStackScreenName.VOZIDI_CHAT);
}

/** A panel over the conversation's right side: a new chat, and the earlier ones. */
export function MoreOverlay() {
  const styles = useStyles();
  // The overlay also covers the area behind the ribbon, so the scrolled content has to start below
  // it, with Space.md to spare.
  const paddingTop = useRibbonHeight() + Space.md;
  const greeting = useGreeting();
  const isSignedIn = useIsSignedIn();
  const { fade, slide } = useArrival();

  function beginAnew() {
    // The agent, or the place in the queue, would be gone for good.
    if (!isAgentSessionActive()) return startNewChat(greeting);
    // The panel is shut first so that the dialog does not appear over it. No new chat begins on
    // this path; the customer first decides in the dialog what happens to the agent chat.
    close();
    vozidiDispatch(setShowCloseModal(true));
  }

  return (
    <Animated.View
      testID={searchConversationUiTestIds.moreOverlay}
      style={[StyleSheet.absoluteFill, styles.overlay, fade]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text("assistantScreens.more.close")}
        onPress={close}
        style={styles.backdrop}
      />
      <Animated.View style={[styles.panel, slide]}>
        <ScrollView contentContainerStyle={[styles.sections, { paddingTop }]}>
          <Pressable accessibilityRole="button" onPress={beginAnew}>
            <SectionTitle icon="PlusCircle" title={text("assistantScreens.more.newChat")} isAction />
          </Pressable>
          <Gradient {...Gradients.blueToLimeGradient} style={styles.line} />
          {isSignedIn ? (
            <View>
              <SectionTitle icon="History" title={text("assistantScreens.history.title")} />
              <View style={styles.rows}>
                <ConversationHistory clickType={SearchLinkClickTypes.MORE_OVERLAY_HISTORY} />
              </View>
            </View>
          ) : (
            <View>
              <SectionTitle icon="Person" title={text("assistantScreens.signIn.title")} />
              <SignInInvitation />
            </View>
          )}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * One shared value drives both styles, which keeps the dimming and the slide in step. At progress
 * 0.25 the overlay has opacity 0.25 and the panel still stands three quarters of Space._2Xl to the
 * right; at 1 the offset is 0.
 */
function useArrival() {
  const progress = useSharedValue(0);
  // The shared value keeps its identity between renders, so this runs once per mount. The overlay
  // has to be mounted anew to animate again.
  useEffect(() => {
    progress.value = withTiming(1, { duration: Motion.dur200 });
  }, [progress]);
  return {
    fade: useAnimatedStyle(() => ({ opacity: progress.value })),
    slide: useAnimatedStyle(() => ({ transform: [{ translateX: (1 - progress.value) * Space._2Xl }] })),
  };
}

/**
 * An action title gets the link colour and no header role, because the Pressable around it already
 * presents it as a button.
 */
function SectionTitle({ icon, title, isAction }: { icon: IconName; title: string; isAction?: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.titleRow}>
      <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey={isAction ? "iconLink" : "iconNeutral"} />
      <Text
        accessibilityRole={isAction ? undefined : "header"}
        styleName="headingSmBold"
        text={title}
        customStyle={[styles.title, isAction && styles.action]}
      />
    </View>
  );
}

/**
 * Backdrop and panel split the row 30 to 70: on a screen 400 wide, 120 stay free for closing and
 * 280 go to the panel. The hidden overflow clips the panel while it is still shifted to the right.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  overlay: { flexDirection: "row", overflow: "hidden", backgroundColor: colors.fixedGraysBlack40 },
  backdrop: { width: "30%" },
  panel: { width: "70%", backgroundColor: colors.surfaceNeutral },
  sections: { gap: Space.sm, padding: Space.lg },
  line: { height: BorderWidth.md },
  // The rows bring an inset of their own.
  rows: { marginHorizontal: -Space.md },
  titleRow: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: Space._3Xl },
  title: { flex: 1, color: colors.textHeading },
  action: { color: colors.textLink },
}));
