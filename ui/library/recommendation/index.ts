export { ErrorIconMessage } from "./ErrorIconMessage";
export {
  RecommendationButton,
  RecommendationCard,
  RecommendationContent,
  RecommendationPictogram,
} from "./RecommendationCard";
export { TooltipTextAndIcon, tooltipIndicatorIds } from "./TooltipTextAndIcon";
