export { BorderBottomCurved } from "./BorderBottomCurved";
export { BorderWrapper, type BorderWrapperProps } from "./BorderWrapper";
export { CardRibbon } from "./CardRibbon";
export { FixedNumTextLines } from "./FixedNumTextLines";
export { GradientCircleTextIcon } from "./GradientCircleTextIcon";
export { LineDivider, type LineDividerProps } from "./LineDivider";
export { PANEL_MARGIN_TOP_STANDARD, PanelContainer } from "./PanelContainer";
export { StatusBadge, type StatusBadgeProps } from "./StatusBadge";
