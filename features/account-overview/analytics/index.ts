export {
  AoTemplateCardAnalytics,
  createClickImpressionWithUpdatedCardIndex,
  DEFAULT_LINK_DESTINATION_URL,
  type TemplateClick,
} from "./AoTemplateCardAnalytics";
export { accountOverviewModel, getActionData } from "./accountOverviewModel";
export { readImpressionString } from "./impressionString";
export { useImpressionOnce } from "./useImpressionOnce";
