export { CoachingTooltipContent, type CoachingTooltipContentProps } from "./CoachingTooltipContent";
export { CommonTooltip, type CommonTooltipProps } from "./CommonTooltip";
export type { TooltipPlacement } from "./placeBubble";
export { Tooltip, type TooltipProps } from "./Tooltip";
export { WalkthroughContent, type WalkthroughContentProps } from "./WalkthroughContent";
export { WalkthroughTooltip, type WalkthroughTooltipProps } from "./WalkthroughTooltip";
