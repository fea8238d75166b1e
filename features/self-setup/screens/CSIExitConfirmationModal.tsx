/*
 * Asks whether to leave the setup, with two outcomes. The close icon, the backdrop and the first
 * button all call onCancelClick, which means staying; the frameless button alone calls
 * onAcceptClick, so a stray tap beside the popup doesn't end the setup.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useSetupLabel } from "./useSetupLabel";

/**
 * The popup shows for as long as isVisible says. Neither callback changes that here, so the owner
 * has to.
 */
interface CSIExitConfirmationModalProps {
  isVisible: boolean;
  onCancelClick: () => void;
  onAcceptClick: () => void;
}

export function CSIExitConfirmationModal({
  isVisible,
  onCancelClick,
  onAcceptClick,
}: CSIExitConfirmationModalProps) {
  // Kept in a variable because it serves twice: as the visible heading and as the label that a
  // screen reader speaks for the popup.
  const title = useSetupLabel("confirmLeave");
  return (
    <Modal
      variation="popup"
      size="small"
      visible={isVisible}
      showCloseIcon
      onClose={onCancelClick}
      onBackdropPress={onCancelClick}
      accessibilityLabel={title}
    >
      <View style={styles.content}>
        <Text
          text={title}
          styleName="headingMdBold"
          accessibilityRole="header"
          customStyle={styles.centred}
        />
        <Text
          text={useSetupLabel("exitRestartWarning")}
          styleName="bodyBaseRegular"
          customStyle={styles.centred}
        />
        <Button
          label={useSetupLabel("continueSetup")}
          onPress={onCancelClick}
          style={styles.stay}
          testID="csiExitConfirmationContinueButton"
        />
        <Button
          label={useSetupLabel("exitSetup")}
          variant="frameless"
          onPress={onAcceptClick}
          testID="csiExitConfirmationExitButton"
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.xs },
  centred: { textAlign: "center" },
  stay: { marginTop: Space.xs },
});
