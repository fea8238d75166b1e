export { CardIcon } from "./CardIcon";
export { cardNameToIcon, registerCardIcon } from "./cardNameToIcon";
export { fitPicture, getImageContainerSize } from "./imageContainerSize";
