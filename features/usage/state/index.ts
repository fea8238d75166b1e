export {
  selectTimeRange,
  selectUsageChoices,
  setInternetSelectedBan,
  setSelectedTimeRangeByBan,
  setWirelessSelectedBan,
} from "./choices";
export { useInternetUsage } from "./internetUsage";
export type { UsageLoad } from "./loadState";
export { getKobrixCtn, selectWirelessUsageBan, useWirelessUsage, type WirelessUsage } from "./wirelessUsage";
