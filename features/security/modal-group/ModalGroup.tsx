/*
 * Keeps the active content and the window's visibility, and shares them with the contents through
 * a context. The owner's wish puts the first content in place, a content moves on by
 * setActiveModal, and onCloseModal clears the state before it tells the owner. ModalGroupContent
 * reads the same context to decide what is drawn.
 */
import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import { useEffect, useMemo, useState } from "react";
import { ModalGroupContent } from "./ModalGroupContent";
import {
  type GroupAnimation,
  type ModalContents,
  ModalGroupContext,
  type ModalGroupState,
  type ModalsList,
} from "./ModalGroupContext";

export interface ModalGroupProps {
  contents: ModalContents;
  modalsList: ModalsList;
  /** Shown first. */
  initialActiveModal: MobileSecurityModalName;
  modalGroupId: string;
  /** The owner's wish. The owner takes it back in `onClose`, before the group can open again. */
  shouldOpenModal: boolean;
  animation: GroupAnimation;
  swipeDirection?: "down";
  onClose?: () => void;
  /** A switch to another content was made. */
  onActiveModal?: () => void;
  onModalHide?: () => void;
  params?: Record<string, unknown>;
}

interface Active {
  activeModal?: MobileSecurityModalName;
  previousModal?: MobileSecurityModalName;
}

/** Contents that follow one another in one window. */
export function ModalGroup(props: ModalGroupProps) {
  const { initialActiveModal, modalGroupId: id, shouldOpenModal, params, onClose, onActiveModal } = props;
  const [active, setActive] = useState<Active>({});
  const [visible, setVisible] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the owner's wish opens it
  useEffect(() => {
    if (!shouldOpenModal) return;
    setActive((last) => ({ ...last, activeModal: initialActiveModal }));
    setVisible(true);
  }, [shouldOpenModal]);

  // Built anew when a callback changes too, so that contents call the owner's latest onClose.
  const group = useMemo<ModalGroupState>(
    () => ({
      ...active,
      id,
      params,
      visible,
      setVisible,
      setActiveModal(name) {
        // Moving from the intro to the account list leaves the intro as previousModal, from which
        // an animation rule can tell the direction.
        setActive(({ activeModal }) => ({ activeModal: name, previousModal: activeModal }));
        setVisible(true);
        onActiveModal?.();
      },
      onCloseModal() {
        setActive({});
        onClose?.();
      },
      onStartShouldSetResponder: () => true,
    }),
    [active, id, params, visible, onActiveModal, onClose],
  );

  return (
    <ModalGroupContext value={group}>
      <ModalGroupContent
        {...props}
        onCloseModal={group.onCloseModal}
        onHideModal={() => {
          // A content can hide the window by setVisible(false) and stay active. Once the window
          // has gone, this makes it visible again, so it returns if the owner's wish still stands.
          if (!visible) setVisible(true);
          props.onModalHide?.();
        }}
      />
    </ModalGroupContext>
  );
}
