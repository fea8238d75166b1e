export { SwipeDirection } from "./dragOutcome";
export { SwipeableWrapper, swipeableWrapperIds } from "./SwipeableWrapper";
