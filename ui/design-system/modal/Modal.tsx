/*
 * Draws one of four kinds of window, picked by `variation`, and hands it all the props it was
 * given. Because the props are a union on `variation`, each case of the switch narrows them to
 * those of its own form.
 */
import { BottomSheet, type BottomSheetProps } from "./BottomSheet";
import { BottomSheetInteractive, type BottomSheetInteractiveProps } from "./BottomSheetInteractive";
import { FullScreenModal, type FullScreenModalProps } from "./FullScreenModal";
import { PopupModal, type PopupModalProps } from "./PopupModal";

/**
 * The interactive sheet has no entry here and is chosen by its literal string.
 */
export const ModalVariations = {
  BOTTOM_SHEET: "bottomSheet",
  FULL_SCREEN: "fullScreen",
  POPUP: "popup",
} as const;

export type ModalProps =
  | ({ variation: "bottomSheet" } & BottomSheetProps)
  | ({ variation: "bottomSheetInteractive" } & BottomSheetInteractiveProps)
  | ({ variation: "fullScreen" } & FullScreenModalProps)
  | ({ variation: "popup" } & PopupModalProps);

/** Whatever lies over a page: the caller says which form, and whether it shows. */
export function Modal(props: ModalProps) {
  switch (props.variation) {
    case "bottomSheet":
      return <BottomSheet {...props} />;
    case "bottomSheetInteractive":
      return <BottomSheetInteractive {...props} />;
    case "fullScreen":
      return <FullScreenModal {...props} />;
    case "popup":
      return <PopupModal {...props} />;
    // The types leave nothing for this case; an unknown value from untyped code draws nothing.
    default:
      return null;
  }
}
