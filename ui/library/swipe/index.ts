export { IconWithText } from "./IconWithText";
export {
  DELETE_BUTTON_THRESHOLD,
  DISMISS_TRANSLATION_BREAKPOINT,
  deleteContainerDefault,
  SwipeOrTapToDismiss,
} from "./SwipeOrTapToDismiss";
export { useSwipeToDeleteDemo } from "./useSwipeToDeleteDemo";
export { useTriggerSwipe } from "./useTriggerSwipe";
