/*
 * Draws the cross that closes a snackbar, or nothing when it isn't asked for. The press goes
 * straight to `onClose`, which BaseSnackbar fills with its own `close`.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { CustomClose } from "../CustomClose";
import { translate } from "../texts";

type SnackbarCloseButtonProps = { showCloseButton?: boolean; onClose?: () => void };

/**
 * Kept outside the component so that it is the same function on every draw.
 */
const Cross = () => <CustomClose size={IconSize._MD} colorKey="uiRibbonBackgroundWhite" />;

export function SnackbarCloseButton({ showCloseButton = false, onClose }: SnackbarCloseButtonProps) {
  if (!showCloseButton) return null;
  return (
    <Button
      type="icon"
      variant="frameless"
      icon={Cross}
      accessibilityLabel={translate("message.close")}
      onPress={onClose}
      hitSlop={10}
      style={styles.button}
    />
  );
}

/**
 * Stays at the top of the row when the message runs over several lines.
 */
const styles = StyleSheet.create({
  button: { alignSelf: "flex-start", width: Space.lg, height: Space.lg, padding: 0, marginLeft: Space.sm },
});
