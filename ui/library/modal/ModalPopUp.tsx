/*
 * Draws a popup from plain data: a heading, a message and up to two buttons stacked under each
 * other. It keeps no state and closes nothing itself. Back button and backdrop share `onClose`,
 * while each button calls its own `onPress`, so the owner has to turn `isVisible` off in all of
 * these handlers.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { ModalPopUpTestIds } from "./modalTestIds";

interface PopUpButton {
  /**
   * Also the popup's spoken name when it has neither title nor message.
   */
  text: string;
  onPress?: () => void;
}

export interface ModalPopUpProps {
  isVisible: boolean;
  /** The phone's back button, Escape, or a press beside the popup. */
  onClose?: () => void;
  title?: string;
  message?: string;
  primaryButton?: PopUpButton;
  secondaryButton?: PopUpButton;
}

/** A question or a notice in the middle of the screen. */
export function ModalPopUp({
  isVisible,
  onClose,
  title,
  message,
  primaryButton,
  secondaryButton,
}: ModalPopUpProps) {
  // The label is chosen with `||`, so an empty string is passed over like a missing one: title ""
  // with message "Sure?" is announced as "Sure?".
  return (
    <Modal
      variation="popup"
      visible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      accessibilityLabel={title || message || primaryButton?.text}
    >
      <TextWithStyle
        text={title}
        styleName="headingBold"
        accessibilityRole="header"
        testID={ModalPopUpTestIds.title}
        customStyle={{ marginBottom: Spacing.XS }}
      />
      <TextWithStyle
        text={message}
        styleName="bodyRegular"
        testID={ModalPopUpTestIds.message}
        customStyle={{ marginBottom: Spacing.L }}
      />
      {primaryButton && (
        <Button
          label={primaryButton.text}
          onPress={primaryButton.onPress}
          testID={ModalPopUpTestIds.primaryButton}
        />
      )}
      {secondaryButton && (
        <Button
          variant="secondary"
          label={secondaryButton.text}
          onPress={secondaryButton.onPress}
          testID={ModalPopUpTestIds.secondaryButton}
          style={{ marginTop: Spacing.M }}
        />
      )}
    </Modal>
  );
}
