export { SwipeDirection } from "./dragOutcome";
export { SwipeableWrapper, type SwipeableWrapperProps, swipeableWrapperIds } from "./SwipeableWrapper";
