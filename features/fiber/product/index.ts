export {
  FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN,
  FiberCardFsRibbonContainer,
} from "./FiberCardFsRibbonContainer";
export { FiberPdpPage } from "./page/FiberPdpPage";
export type {
  FactSheetCard,
  FiberOffer,
  FiberOfferAnalytics,
  FiberPlan,
  HeroCard,
  IncludedServicesCard,
  InternetCardLabels,
  PlanSelectionCard,
  PriceSummaryCard,
  RewardsCard,
  ServiceAddressCard,
  ServiceInfoCard,
  ServiceInfoItem,
  SpecialOffersCard,
} from "./records";
