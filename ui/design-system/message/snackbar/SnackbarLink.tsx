/*
 * Draws the action of a snackbar as a frameless text button, or nothing without a label.
 * BaseSnackbar uses it beside the text and SnackbarContent below it, so a change of padding shows
 * in both places.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { FontSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

export type SnackbarLinkProps = {
  linkText?: string;
  onLinkPress?: () => void;
  showChevron?: boolean;
  showLinkUnderline?: boolean;
};

/** What one can do about the message. */
export function SnackbarLink({ linkText, onLinkPress, showChevron, showLinkUnderline }: SnackbarLinkProps) {
  // Must stay above the early return, or the number of hooks would change when `linkText` comes or
  // goes.
  const color = useColors("uiButtonsInverseLinkIcon");
  if (!linkText) return null;
  return (
    <Button
      type="text"
      variant="frameless"
      size="small"
      label={linkText}
      onPress={onLinkPress}
      showChevron={showChevron}
      textStyle={[styles.label, { color }, showLinkUnderline && styles.underlined]}
      style={styles.link}
    />
  );
}

/**
 * Without side padding the label lines up with the message above it.
 */
const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", paddingVertical: Space._2Xs + Space._3Xs, paddingHorizontal: 0 },
  label: { fontSize: FontSize.sm },
  underlined: { textDecorationLine: "underline" },
});
