/*
 * Lays out a snackbar as a row inside NoticeFrame: icon, text column, link and close button. The
 * texts are trimmed first, since the spoken words and the icon's position depend on them. A link
 * or a close button also decides how long the notice stays, unless the caller sets a time.
 */
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { NoticeFrame } from "../NoticeFrame";
import { TOAST_DISPLAY_TIME } from "../toast/useToastSnackbarAnimation";
import { SnackbarCloseButton } from "./SnackbarCloseButton";
import { SnackbarContent, type SnackbarContentProps } from "./SnackbarContent";
import { SnackbarIcon } from "./SnackbarIcon";
import { SnackbarLink } from "./SnackbarLink";
import { sanitizeText } from "./sanitizeText";

export type BaseSnackbarProps = SnackbarContentProps & {
  icon?: ReactNode;
  /**
   * False leaves out even a given icon: `showIcon && icon` then hands false to SnackbarIcon, which
   * draws nothing.
   */
  showIcon?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
  /** Told of the close button, after the owner's own `handleCloseInfoBlock`. */
  onClose?: () => void;
  handleCloseInfoBlock?: () => void;
  /** Without it a snackbar goes by itself only when there is nothing to press on it. */
  displayTimeMs?: number;
  testID?: string;
};

export function BaseSnackbar({
  icon,
  showIcon = true,
  borderStyle,
  showCloseButton = false,
  onClose,
  handleCloseInfoBlock,
  displayTimeMs,
  testID = "snackbar-container",
  ...content
}: BaseSnackbarProps) {
  // `content` holds the props not named above, and both SnackbarContent and SnackbarLink are fed
  // from it.
  const { linkText, linkTextBottomPosition = false } = content;
  // The hook stands first on purpose: after a true `linkTextBottomPosition` the `||` would skip
  // it, and the order of hooks could change between draws.
  const isLinkBelow = useIsTextLarge() || linkTextBottomPosition;
  const title = sanitizeText(content.title);
  const message = sanitizeText(content.textMessage);
  const staysUntilPressed = showCloseButton || !!linkText;

  // Changes no state itself, so taking the notice away is left to the two callbacks.
  const close = () => {
    handleCloseInfoBlock?.();
    onClose?.();
  };

  // Empty parts are filtered out, so a message without a title gets no leading ". ". With linkText
  // "Undo" and no displayTimeMs the time is Infinity; with neither link nor close button it is
  // 5000. `??` keeps a given 0.
  return (
    <NoticeFrame
      words={[title, message].filter(Boolean).join(". ")}
      displayTimeMs={displayTimeMs ?? (staysUntilPressed ? Number.POSITIVE_INFINITY : TOAST_DISPLAY_TIME)}
      borderStyle={borderStyle}
      testID={testID}
    >
      <SnackbarIcon icon={showIcon && icon} charCount={message.length} title={title} />
      <SnackbarContent {...content} linkTextBottomPosition={isLinkBelow} />
      {!isLinkBelow && linkText && (
        <View style={styles.linkBeside}>
          <SnackbarLink {...content} />
        </View>
      )}
      <SnackbarCloseButton showCloseButton={showCloseButton} onClose={close} />
    </NoticeFrame>
  );
}

/**
 * The link may take up to half the row and does not shrink; the text column gets the rest.
 */
const styles = StyleSheet.create({ linkBeside: { flexShrink: 0, maxWidth: "50%", marginLeft: Space.sm } });
