export { StoreButtonIcon, type StoreButtonIconProps } from "./StoreButtonIcon";
export { ThreeCircleNav, type ThreeCircleNavProps } from "./ThreeCircleNav";
export { ToggleButton, type ToggleButtonProps } from "./ToggleButton";
export { TopRightCornerBanner, type TopRightCornerBannerProps } from "./TopRightCornerBanner";
