export { IconWithText, type IconWithTextProps } from "./IconWithText";
export {
  DELETE_BUTTON_THRESHOLD,
  DISMISS_TRANSLATION_BREAKPOINT,
  deleteContainerDefault,
  SwipeOrTapToDismiss,
  type SwipeOrTapToDismissProps,
} from "./SwipeOrTapToDismiss";
export { useSwipeToDeleteDemo } from "./useSwipeToDeleteDemo";
export { useTriggerSwipe } from "./useTriggerSwipe";
