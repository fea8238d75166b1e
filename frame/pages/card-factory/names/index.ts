export {
  CardPref,
  ErrorCardType,
  SkeletonCardType,
  SlimCardStatus,
  SlimCardTemplate,
} from "./cardEnums";
export {
  AccountLanderCards,
  ActivityDashboardCards,
  AgnosticCardNames,
  BillAndPayCards,
  ByodNativePDPCards,
  CardNames,
  DynamicHomeCardIds,
  FiberCardsFS,
  MoreTabNativeCards,
  NativeUpgradeCardNames,
  PersonalAssistantCards,
  ShopLanderV2CardNames,
  ShopMakeoverCardName,
  SupportCards,
  TextIcons,
} from "./cardNames";
export type { CardAnalytics, CardPageProps, CmsCard, DestLink, DestLinkRecord } from "./cmsCard";
export { Pages } from "./pages";
