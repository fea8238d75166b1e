export type { CostDetailsData } from "./buildListData";
export { DevicePlanDetailsCard, type PlanDetailsData } from "./DevicePlanDetailsCard";
export { DevicePlanOverviewCard } from "./DevicePlanOverviewCard";
export { DevicePlanOverviewCostDetailsCard } from "./DevicePlanOverviewCostDetailsCard";
export { DevicePlanOverviewStackScreen } from "./DevicePlanOverviewStackScreen";
export type { PlanOverviewData } from "./planOverview";
