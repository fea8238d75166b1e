export { assistiveActivation } from "./activation";
export { Button, type ButtonProps } from "./Button";
export { ButtonFrame } from "./ButtonFrame";
export { ButtonSpinner } from "./ButtonSpinner";
export { ButtonVariants } from "./buttonState";
export {
  capacityOptionIds,
  colorOptionIds,
  colorPickerIds,
  getCircleHtmlColorTestId,
  swipeToTestIds,
} from "./buttonTestIds";
export { ColorOption, type ColorOptionProps } from "./ColorOption";
export { CustomChevronRight } from "./CustomChevronRight";
export type { IconButtonProps } from "./IconButton";
export { SwipeTo, type SwipeToHandle, type SwipeToProps } from "./SwipeTo";
export type { TextButtonProps } from "./TextButton";
