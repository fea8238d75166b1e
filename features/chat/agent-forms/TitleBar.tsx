/*
 * Draws the grey bar with a centred title that the agent forms share, with a close button at its
 * right if `onClose` is given.
 */
import { chatColors } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { text } from "./texts";

const BAR_GREY = "#555555";
/**
 * Side of the round button in points. The 24-point icon leaves 10 on each side of it, all of which
 * takes the press.
 */
const CLOSE_TARGET = 44;

interface TitleBarProps {
  title: string;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Tells what an agent sent from the app's own sheets. */
export function TitleBar({ title, onClose, style }: TitleBarProps) {
  return (
    <View style={[styles.bar, style]}>
      <Text text={title} role="heading" styleName="bodyBaseMedium" customStyle={styles.title} />
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text("agentForms.close")}
          onPress={onClose}
          style={styles.close}
        >
          <MyQuarvelIcons.Close size={24} color={chatColors.white} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The button lies outside the layout flow, so the title stays centred. Padding of the button's
 * width plus its offset, on both sides, keeps long titles from running under it.
 */
const styles = StyleSheet.create({
  bar: {
    justifyContent: "center",
    minHeight: 56,
    paddingHorizontal: CLOSE_TARGET + Space.xs,
    paddingVertical: Space.xs,
    backgroundColor: BAR_GREY,
  },
  title: { textAlign: "center", color: chatColors.white },
  close: {
    position: "absolute",
    right: Space.xs,
    width: CLOSE_TARGET,
    height: CLOSE_TARGET,
    borderRadius: CLOSE_TARGET / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
