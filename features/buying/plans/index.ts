export type { AddPlanAnswer, AddPlanRequest } from "./addPlan";
export type { PlanHeaderCardData } from "./full-screen/WirelessPlanFSHeaderCard";
export type {
  Plan,
  PlanPriceCardAnalytics,
  PlanPriceCardData,
  PlansOffersCardAnalytics,
  PlansOffersCardData,
} from "./plans";
export type { StrivoCardData } from "./strivo/strivoDetails";
export type { PlanFactSheetCardData } from "./usePlanFactSheet";
