/*
 * Lays out a row of a left action, a title and a right action. An action with an icon type becomes
 * a ModalAction, another one a pressable with words, and an absent one an empty view that holds
 * its place. The title ignores the customer's text size, while the words of an action may grow up
 * to a limit.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import {
  type AccessibilityRole,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import type { HeaderAction } from "./iconTypes";
import { ModalAction } from "./ModalAction";
import { ModalActionHeaderTestIds } from "./modalTestIds";

interface ModalActionHeaderProps {
  leftAction?: HeaderAction;
  rightAction?: HeaderAction;
  title?: string;
  testId?: string;
  titleTestId?: string;
  customStyle?: StyleProp<ViewStyle>;
  /** Of the actions, where an icon's own name does not do. */
  accessibilityLabel?: string;
  /**
   * Goes to the same action as the label; without it an action is a button.
   */
  accessibilityRole?: AccessibilityRole;
}

/** A title between two actions. */
export function ModalActionHeader({
  leftAction,
  rightAction,
  title,
  testId = ModalActionHeaderTestIds.header,
  titleTestId = ModalActionHeaderTestIds.title,
  customStyle,
  ...accessibility
}: ModalActionHeaderProps) {
  // The label and role given to the header go to one action only: the left one, or the right one
  // if there is no left. Given to both, they would make two different actions sound alike.
  // Spreading undefined adds no props, so the right action then keeps its own.
  return (
    <View testID={testId} style={[styles.header, customStyle]}>
      <View style={styles.side}>
        {leftAction ? <Action {...leftAction} {...accessibility} /> : <View style={styles.noAction} />}
      </View>
      <TextWithStyle
        text={title}
        styleName="headingSmBold"
        accessibilityRole="header"
        testID={titleTestId}
        allowFontScaling={false}
        customStyle={styles.title}
      />
      <View style={[styles.side, styles.right]}>
        {rightAction ? (
          <Action {...rightAction} {...(leftAction ? undefined : accessibility)} />
        ) : (
          <View style={styles.noAction} />
        )}
      </View>
    </View>
  );
}

/**
 * What an action brings itself, together with what the header may lend it.
 */
type ActionProps = HeaderAction & Pick<ModalActionHeaderProps, "accessibilityLabel" | "accessibilityRole">;

function Action({
  onPress,
  iconType,
  text,
  isEnabled = true,
  testID = ModalActionHeaderTestIds.action,
  accessibilityLabel,
  accessibilityRole = "button",
}: ActionProps) {
  const { BLUE, DISABLED } = useColors();
  // Shared by both kinds of button. Two actions without a testID of their own carry the same
  // default id, so a test that needs to tell them apart has to name them.
  const button = { accessibilityLabel, accessibilityRole, testID };
  // An icon type wins over a text given along with it, and the text is then not drawn.
  if (iconType) {
    return <ModalAction {...button} iconType={iconType} isEnabled={isEnabled} cancelClick={onPress} />;
  }
  // The label is set after the spread, so that the words themselves are read when no other label
  // is given.
  return (
    <Pressable
      {...button}
      accessibilityLabel={accessibilityLabel ?? text}
      disabled={!isEnabled}
      onPress={onPress}
      style={({ pressed }) => [styles.words, pressed && styles.pressed]}
    >
      <TextWithStyle
        text={text}
        styleName="bodyMedium"
        maxFontSizeMultiplier={WORDS_BESIDE_A_TITLE}
        customStyle={{ color: isEnabled ? BLUE : DISABLED }}
      />
    </Pressable>
  );
}

/** How far words grow with the customer's text size beside a title that does not. */
const WORDS_BESIDE_A_TITLE = 1.3;

/**
 * Only the title may shrink, so a long one gives way while each side keeps at least 44, the width
 * that noAction holds. Both sides grow at the same rate into the room that is left.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: Spacing["2XS"],
    paddingHorizontal: Spacing.XS,
  },
  // Sides of equal width keep the title in the middle.
  side: { minWidth: 44, flexGrow: 1, alignItems: "flex-start" },
  noAction: { width: 44 },
  right: { alignItems: "flex-end" },
  title: { flexShrink: 1, textAlign: "center" },
  words: { minHeight: 44, justifyContent: "center", paddingHorizontal: Spacing.XS },
  pressed: { opacity: Opacity.L },
});
