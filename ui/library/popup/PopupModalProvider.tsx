/*
 * Joins the popup's state and its window around a flow's screens.
 */
import type { ReactNode } from "react";
import { GenericPopupModalComponent, type GenericPopupModalProps } from "./GenericPopupModalComponent";
import { PopupStateProvider } from "./PopupStateProvider";

interface PopupModalProviderProps {
  children?: ReactNode;
  /**
   * Passed on to the popup, where they win over the context's values.
   */
  genericPopupModalComponentProps?: GenericPopupModalProps;
}

/** Lets the screens of a flow show one shared popup through `PopupModalContext`. */
export function PopupModalProvider({ children, genericPopupModalComponentProps }: PopupModalProviderProps) {
  // The popup must stay inside the state provider, since it reads the same context as the
  // children.
  return (
    <PopupStateProvider>
      <GenericPopupModalComponent {...genericPopupModalComponentProps} />
      {children}
    </PopupStateProvider>
  );
}
