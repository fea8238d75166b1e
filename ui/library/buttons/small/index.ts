export { StoreButtonIcon } from "./StoreButtonIcon";
export { ThreeCircleNav } from "./ThreeCircleNav";
export { ToggleButton } from "./ToggleButton";
export { TopRightCornerBanner } from "./TopRightCornerBanner";
