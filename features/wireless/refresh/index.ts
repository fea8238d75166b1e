export {
  isRefreshLikely,
  postWirelessRefresh,
  type RefreshAnswer,
  RefreshStatus,
  refreshStatusOf,
} from "./postWirelessRefresh";
export type { RefreshData } from "./refreshStages";
export { WirelessDashboardRefreshModal } from "./WirelessDashboardRefreshModal";
