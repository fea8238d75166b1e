import { appConfig } from "@quarvel/core/config";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, BoxShadow, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { builtInFeedbackInfo } from "./feedbackSlice";

const SIDE = 48;
const TAB_BAR = 56;
/** A finger that moves less than this presses the button. */
const DRAG_FROM = 8;

/** Lets testers say what they think of any screen; it can be moved out of the way of what lies beneath. */
export function DraggableFeedbackButton() {
  const { width, height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // How far it may go from its place at the right end, above the tabs.
  const farthestLeft = SIDE + 2 * Space.md - width;
  const farthestUp = SIDE + 2 * Space.md + TAB_BAR + top + bottom - height;

  const drag = Gesture.Pan()
    .minDistance(DRAG_FROM)
    .onChange(({ changeX, changeY }) => {
      x.value = Math.min(0, Math.max(farthestLeft, x.value + changeX));
      y.value = Math.min(0, Math.max(farthestUp, y.value + changeY));
    });
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] }));

  const { label, linkUrl } = builtInFeedbackInfo().feedbackPrompt?.actions?.feeback ?? {};
  // By the replay's id a report finds its recording.
  const openSurvey = () =>
    urlNavigationHandler.handleNavigate({
      type: LinkType.STATIC_URL,
      url: `${linkUrl}&custom_var=${encodeURIComponent(appConfig.quantumMetricSid)}`,
    });
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.button, { bottom: bottom + TAB_BAR + Space.md }, place]}>
        <Button type="icon" icon={MyQuarvelIcons.ThumbsUp} accessibilityLabel={label} onPress={openSurvey} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: { position: "absolute", right: Space.md, borderRadius: BorderRadius.full, ...BoxShadow.shadowMd },
});
