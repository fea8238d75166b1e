/*
 * Wraps an icon in a small button that writes a message to the clipboard when pressed. A write
 * that fails ends in a logged warning, so the rejected promise does not go unhandled.
 */
import { logger } from "@quarvel/core/logger";
import { setClipboard } from "@quarvel/platform/clipboard";
import { Opacity } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { translate } from "./texts";

type InfoBlockClipboardProps = { clipboardMessage: unknown; icon: ReactNode };

/** Copies a message, such as an error's code. */
export function InfoBlockClipboard({ clipboardMessage, icon }: InfoBlockClipboardProps) {
  // The message may be of any type, so it is made a string at the press: the number 1 is copied as
  // "1".
  const copy = () =>
    setClipboard(String(clipboardMessage)).catch(() => logger.warn("The clipboard cannot be written"));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate("infoBlock.copy")}
      onPress={copy}
      hitSlop={6}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {icon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: 32, height: 32, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity.L },
});
