export { BorderBottomCurved } from "./BorderBottomCurved";
export { BorderWrapper, type BorderWrapperProps } from "./BorderWrapper";
export { CardRibbon, type CardRibbonProps } from "./CardRibbon";
export { FixedNumTextLines, type FixedNumTextLinesProps } from "./FixedNumTextLines";
export { GradientCircleTextIcon, type GradientCircleTextIconProps } from "./GradientCircleTextIcon";
export { LineDivider, type LineDividerProps } from "./LineDivider";
export { PANEL_MARGIN_TOP_STANDARD, PanelContainer, type PanelContainerProps } from "./PanelContainer";
export { StatusBadge, type StatusBadgeProps } from "./StatusBadge";
