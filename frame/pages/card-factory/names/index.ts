export {
  CardPref,
  ErrorCardType,
  SkeletonCardType,
  SlimCardStatus,
  SlimCardTemplate,
} from "./cardEnums";
export {
  ActivityDashboardCards,
  CardNames,
  MoreTabNativeCards,
  PersonalAssistantCards,
  SupportCards,
  TextIcons,
} from "./cardNames";
export type { CardAnalytics, CardPageProps, CmsCard, DestLink, DestLinkRecord } from "./cmsCard";
export { Pages } from "./pages";
