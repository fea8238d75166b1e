export { CoachingTooltipContent, type CoachingTooltipContentProps } from "./CoachingTooltipContent";
export { CommonTooltip } from "./CommonTooltip";
export type { TooltipPlacement } from "./placeBubble";
export { Tooltip } from "./Tooltip";
export { WalkthroughContent, type WalkthroughContentProps } from "./WalkthroughContent";
export { WalkthroughTooltip } from "./WalkthroughTooltip";
