export { CAP_HEIGHT, RibbonContainer, type RibbonContainerProps } from "./RibbonContainer";
export { BackgroundType } from "./RibbonMedia";
export { ribbonContainerTestIds } from "./ribbonTestIds";
