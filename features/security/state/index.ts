export {
  type MsdbData,
  selectMsdbRedesignLabels,
  selectSecurityDashboardOverview,
  setMsdbData,
} from "./state";
