export { CustomClose } from "./CustomClose";
export { InlineMessage, type InlineMessageProps, inlineMessageTestIds } from "./InlineMessage";
export {
  type InlineMessagePreset,
  InlineMessagePresets,
  useInlineMessagePresets,
} from "./inlineMessagePresets";
export { LineDivider } from "./LineDivider";
export { MESSAGE_VARIANTS, Message, type MessageProps } from "./Message";
export { MultiSelect, type MultiSelectProps } from "./MultiSelect";
export { Promo, PromoIconTestId, type PromoProps, PromoTitleTestId } from "./Promo";
export { Segmented, type SegmentedProps } from "./Segmented";
export { BaseSnackbar, type BaseSnackbarProps } from "./snackbar/BaseSnackbar";
export { SNACKBAR_TYPES, Snackbar, type SnackbarProps } from "./snackbar/Snackbar";
export { sanitizeText } from "./snackbar/sanitizeText";
export {
  ANIMATION_PARAMS_DEFAULTS,
  AnimationTypes,
  animateValue,
  TOAST_SNACKBAR_OPACITY_HIDE_CONFIG,
  TOAST_SNACKBAR_OPACITY_SHOW_CONFIG,
  TOAST_SNACKBAR_SPRING_PARAMS,
} from "./toast/animateValue";
export { BaseToast, type BaseToastProps } from "./toast/BaseToast";
export { TOAST_TYPES, Toast, type ToastProps, type ToastType } from "./toast/Toast";
export {
  TOAST_DISPLAY_TIME,
  useToastSnackbarAnimation,
  Y_OFFSET,
} from "./toast/useToastSnackbarAnimation";
