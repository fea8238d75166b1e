/*
 * Gives the chat's bubbles one shared shape, with a top left corner that has its own radius.
 */
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

const bubble = {
  alignSelf: "flex-start",
  paddingHorizontal: Space.md,
  paddingVertical: Space.sm,
  borderRadius: BorderRadius._16,
  borderTopLeftRadius: BorderRadius._4,
} as const;

/**
 * alignSelf must follow the spread, or the base's flex-start would win.
 */
export const bubbleStyles = StyleSheet.create({
  incoming: { ...bubble, maxWidth: "92%" },
  notification: { ...bubble, alignSelf: "stretch" },
});
