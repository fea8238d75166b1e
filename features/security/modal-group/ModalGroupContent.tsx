/*
 * Finds the active content's entry in the list and draws it in the group's window. The entry shown
 * last is kept in state, so closing, which clears the active content at once, does not empty the
 * window as it sinks.
 */
import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import { type ReactNode, useContext, useState } from "react";
import { ContentSlide } from "./ContentSlide";
import type { ModalGroupProps } from "./ModalGroup";
import { ModalGroupContext } from "./ModalGroupContext";
import { ModalWrapper } from "./ModalWrapper";

type ContentProps = Pick<
  ModalGroupProps,
  "contents" | "modalsList" | "modalGroupId" | "shouldOpenModal" | "animation" | "swipeDirection"
> & {
  onCloseModal: () => void;
  onHideModal: () => void;
};

/** Draws the group's active content. While its window sinks, the last one stays in it. */
export function ModalGroupContent(props: ContentProps) {
  const { contents, modalsList, modalGroupId, shouldOpenModal, animation } = props;
  const group = useContext(ModalGroupContext);
  const entry = modalsList.modals.find(({ modalName }) => modalName === group.activeModal);
  // A name must be both listed and have a component; the owner's wish and the group's own
  // visibility must hold as well.
  const isShown = !!entry && !!contents[entry.modalName] && shouldOpenModal && group.visible;
  const [last, setLast] = useState(entry);
  // Set while drawing: React renders again at once, finds both equal and stops, so the old entry
  // is not painted first.
  if (isShown && last !== entry) setLast(entry);
  if (!last) return null;

  const draw = (name: MobileSecurityModalName): ReactNode => {
    const Content = contents[name];
    return Content && <Content key={`modal-${modalGroupId}-${name}`} />;
  };
  // A rule of the group goes before the entry's own slide.
  const { calculateAnimationIn, animationInTiming } = animation;
  return (
    <ModalWrapper
      modalName={last.modalName}
      visible={isShown}
      swipeDirection={props.swipeDirection}
      onCloseModal={props.onCloseModal}
      onModalHide={props.onHideModal}
      customModalStyle={last.customModalStyle}
    >
      <ContentSlide
        name={last.modalName}
        slide={calculateAnimationIn?.(last.animationIn, group) ?? last.animationIn}
        durationMs={animationInTiming}
        draw={draw}
      />
    </ModalWrapper>
  );
}
