import { IMAGES } from "@quarvel/ui/theme";

/** Stands for a device without a picture. */
export const deviceImagePlaceholder = IMAGES.DEVICE_PLACEHOLDER;

/** Stands for an order without a picture. */
export { default as boxImage } from "./images/box.png";
export { default as callPullDarkMode } from "./images/call_pull_dark_mode.png";
export { default as callPullLightMode } from "./images/call_pull_light_mode.png";
export { default as chevronDown } from "./images/chevron-down.png";
export { default as FiberInternetHouseImage } from "./images/FiberInternetHouseImage.png";
export { default as greyBoxPlaceholder } from "./images/greyBoxPlaceholder.png";
export { default as hikerDarkMode } from "./images/hiker_dark-mode.png";
export { default as hikerLightMode } from "./images/hiker_light-mode.png";
export { default as imagePlaceholder } from "./images/imagePlaceholder.png";
export { default as imagePlaceholderDark } from "./images/imagePlaceholderDark.png";
export { default as imageRectPlaceholderDark } from "./images/imageRectPlaceholderDark.png";
export { default as imageRectPlaceholderLight } from "./images/imageRectPlaceholderLight.png";
export { default as roundArrowLeft } from "./images/roundArrowLeft.png";
