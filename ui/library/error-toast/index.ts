export { hideToast, showErrorToast, showErrorToastByStatus, TOAST_ERROR_ID } from "./errorToast";
export { QuarvelErrorToast, type QuarvelErrorToastProps } from "./QuarvelErrorToast";
export { type OverlayToast, Positions, toastOverlay } from "./toastOverlay";
