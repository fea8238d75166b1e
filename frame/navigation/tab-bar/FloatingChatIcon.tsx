/*
 * Draws the chat icon in one of two looks, chosen by whether the chat is open. Closed, it is a
 * plain disc in the bar's colour; open, it is a gradient disc that may carry a dot for an unread
 * message. It holds no state and handles no press: the caller does both.
 */
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { BorderRadius, BorderWidth, Gradient, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { chatDotIndicatorTestId, floatingChatIconWrapper } from "./tabBarTestIds";

interface FloatingChatIconProps {
  isChatOpen: boolean;
  isUnreadMessage: boolean;
  size?: number;
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
}

export function FloatingChatIcon({
  isChatOpen,
  isUnreadMessage,
  size = Space.xl,
  color,
  customStyle,
}: FloatingChatIconProps) {
  const { uiBottomNavBackplate, iconNeutralSubtle, iconUrgent, fixedIconsInverseNeutral } = useColors();
  const wrapper = [
    styles.wrapper,
    { borderColor: uiBottomNavBackplate, backgroundColor: uiBottomNavBackplate },
  ];

  // An unread message makes no difference here. `color` and `customStyle` count in this branch
  // alone.
  if (!isChatOpen) {
    return (
      <View testID={floatingChatIconWrapper} style={[wrapper, customStyle]}>
        <MyQuarvelIcons.VozidiChat size={size} color={color ?? iconNeutralSubtle} />
      </View>
    );
  }
  // The dot is a sibling of the disc, not its child, so it is placed against the parent that the
  // caller provides. Its `zIndex` keeps it above the disc, which is drawn after it.
  return (
    <>
      {isUnreadMessage && (
        <View
          testID={chatDotIndicatorTestId}
          style={[styles.dot, { backgroundColor: iconUrgent, borderColor: uiBottomNavBackplate }]}
        />
      )}
      <GradientView {...Gradient.blueGradientRight} style={wrapper}>
        <MyQuarvelIcons.VozidiChat size={size} color={fixedIconsInverseNeutral} />
      </GradientView>
    </>
  );
}

const styles = StyleSheet.create({
  wrapper: {
    flex: 1,
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
  },
  dot: {
    position: "absolute",
    top: Space._3Xs,
    right: 1,
    zIndex: 1,
    width: Space.sm,
    height: Space.sm,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.lg,
  },
});
