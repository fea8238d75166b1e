export type { ManageWifiAnalytics } from "./names";
