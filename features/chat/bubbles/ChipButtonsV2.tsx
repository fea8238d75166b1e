/*
 * Shows a set of tappable answers and provides the button they are made of. A tap hands the whole
 * chip to one function, which opens a link, asks for a person or sends the answer as a chosen
 * option. The button knows nothing of chips and takes only a text and a handler, so it can serve
 * elsewhere too.
 */
import {
  connectMeHandler,
  handleHyperLinkClick,
  optionButtonClickHandler,
} from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";

export interface Chip {
  labels: string;
  /** Sent in place of the label. */
  value?: string;
  /** "connectMe" asks for a person. In a form: "submit" or "cancel". */
  type?: string;
  /** Opened instead of sending anything. */
  linkUrl?: string;
}

/**
 * The order decides: a chip with a link opens it even when its type is "connectMe". Other types
 * get no branch of their own here and are sent as an option.
 */
function answerWith({ labels, value, type, linkUrl }: Chip) {
  if (linkUrl) return handleHyperLinkClick(linkUrl, {}, labels);
  if (type === "connectMe") return connectMeHandler(labels);
  return optionButtonClickHandler({ text: labels, value });
}

/** The answers that the customer can tap. A long set scrolls by itself. */
export function ChipButtonsV2({ values }: { values: Chip[] }) {
  // Taps are let through while the keyboard is open; by default the first one would only close it.
  // Nested scrolling lets the set move inside a scrolling parent on Android. Keys use the place,
  // because two chips may have the same label.
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={styles.set}
      contentContainerStyle={styles.row}
    >
      {values.map((chip, place) => (
        <CustomButton
          key={`custombutton${place}`}
          buttonText={chip.labels}
          onPress={() => void answerWith(chip)}
        />
      ))}
    </ScrollView>
  );
}

interface CustomButtonProps {
  buttonText: string;
  onPress: () => void;
  /** Filled: the one action that a card is for. */
  isMain?: boolean;
  disabled?: boolean;
  icon?: ReactNode;
  testID?: string;
}

export function CustomButton({
  buttonText,
  onPress,
  isMain,
  disabled,
  icon,
  testID = "chipButton",
}: CustomButtonProps) {
  const { colors } = useThemeContext();
  // The main look gives the border the fill's colour instead of dropping it, so both kinds of
  // button keep the same size.
  const look = isMain
    ? { backgroundColor: colors.outgoingBackgroundColor, borderColor: colors.outgoingBackgroundColor }
    : { backgroundColor: colors.background, borderColor: colors.buttonBorderColor };
  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, look, (pressed || disabled) && styles.faded]}
    >
      {icon}
      <Text
        text={buttonText}
        styleName="bodySmMedium"
        customStyle={[styles.buttonText, { color: isMain ? colors.outgoingColor : colors.buttonTextColor }]}
      />
    </Pressable>
  );
}

/**
 * Without flexGrow 0 the scroll view would stretch to fill free space. Up to 440 it is as high as
 * its chips, and beyond that it scrolls.
 */
const styles = StyleSheet.create({
  set: { flexGrow: 0, maxHeight: 440 },
  row: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Space.xs,
    maxWidth: "100%",
    minHeight: 44,
    paddingHorizontal: Space.md,
    paddingVertical: Space._2Xs,
    borderWidth: 1,
    borderRadius: BorderRadius._24,
  },
  faded: { opacity: Opacity._60 },
  buttonText: { flexShrink: 1, textAlign: "center" },
});
