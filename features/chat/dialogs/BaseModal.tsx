/*
 * Shows its children in a bottom sheet with the chat's side padding. Visibility belongs to the
 * caller: a request to close is only passed on through `onRequestClose`, and the sheet goes when
 * `visible` turns false.
 */
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { PropsWithChildren } from "react";

export interface DialogProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** The frame of the chat's dialogs. */
export function BaseModal(props: PropsWithChildren<DialogProps & { modalHeader?: string }>) {
  const { visible, modalHeader, onRequestClose, children } = props;
  return (
    <Modal
      variation="bottomSheet"
      isVisible={visible}
      headerText={modalHeader}
      onCloseModal={onRequestClose}
      customContentViewStyle={{ paddingHorizontal: Space.lg }}
    >
      {children}
    </Modal>
  );
}
