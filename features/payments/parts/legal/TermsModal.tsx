/*
 * Shows HTML in a bottom sheet with a title over it and a button under it. The sheet keeps no
 * state: its own closing and the button both call onCloseModal, and it stays until the caller sets
 * visible to false. Title and button have built-in words for when the caller brings none.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { StyleSheet } from "react-native";
import { legalAgreementTestId } from "../testIds";
import { text } from "../texts";

export interface TermsModalProps {
  visible: boolean;
  onCloseModal: () => void;
  title?: string;
  /** HTML */
  content?: string;
  /**
   * An empty string counts as none, here and in the title, so neither the button nor the header is
   * ever left blank.
   */
  ctaText?: string;
}

/** The whole of a legal text, in a sheet. */
export function TermsModal({ visible, onCloseModal, title, content, ctaText }: TermsModalProps) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={visible}
      onCloseModal={onCloseModal}
      headerText={title || text("paymentParts.terms")}
      headerTestId={legalAgreementTestId.modalHeader}
      modalCloseButtonTestId={legalAgreementTestId.modalCloseButton}
      customContentViewStyle={styles.content}
    >
      <HtmlRenderContent htmlText={content} />
      <Button
        testID={legalAgreementTestId.modalFooterCta}
        label={ctaText || text("paymentParts.gotIt")}
        onPress={onCloseModal}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.md, paddingHorizontal: Space.lg } });
