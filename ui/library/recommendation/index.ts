export { ErrorIconMessage, type ErrorIconMessageProps } from "./ErrorIconMessage";
export {
  RecommendationButton,
  type RecommendationButtonProps,
  RecommendationCard,
  type RecommendationCardProps,
  RecommendationContent,
  type RecommendationContentProps,
  type RecommendationItem,
  RecommendationPictogram,
} from "./RecommendationCard";
export { TooltipTextAndIcon, type TooltipTextAndIconProps, tooltipIndicatorIds } from "./TooltipTextAndIcon";
