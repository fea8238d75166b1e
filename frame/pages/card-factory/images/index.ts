export { CardIcon, type CardIconProps } from "./CardIcon";
export { type CardIconComponent, cardNameToIcon, registerCardIcon } from "./cardNameToIcon";
export { fitPicture, getImageContainerSize } from "./imageContainerSize";
