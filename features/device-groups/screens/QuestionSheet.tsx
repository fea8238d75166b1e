/*
 * A bottom sheet that puts a question with two answers; the caller owns its visibility, and the
 * sheet only passes the wish to close on through onClose.
 */
import { type ActionButton, Modal, ModalActionButtons } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

interface QuestionSheetProps {
  isVisible: boolean;
  title?: string;
  description?: string;
  closeLabel?: string;
  primaryButton: ActionButton;
  secondaryButton: ActionButton;
  onClose(): void;
}

/**
 * Props not picked out by name here, by type the two buttons, go on to ModalActionButtons, so a
 * new prop must be named too.
 */
export function QuestionSheet({
  isVisible,
  title,
  description,
  closeLabel,
  onClose,
  ...buttons
}: QuestionSheetProps) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={title}
      accessibilityCloseButtonLabel={closeLabel}
      customContentViewStyle={styles.content}
    >
      <Text styleName="bodyBaseRegular" text={description} />
      <ModalActionButtons {...buttons} />
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.xl, paddingHorizontal: Space.lg } });
