import type { ReactNode } from "react";
import { PopupModalContext, usePopupModalState } from "./popupState";

/** The shared popup's state alone: the root layout draws its window later, with the other overlays. */
export function PopupStateProvider({ children }: { children?: ReactNode }) {
  return <PopupModalContext value={usePopupModalState()}>{children}</PopupModalContext>;
}
