export type {
  BillingUsageData,
  DataUsageAnalytics,
  ForAccount,
  HourlyInternetUsage,
  InternetUsageDay,
  Last31DaysInternetUsage,
  UsageBucketList,
  UsageDeviceGroups,
  UsageRecord,
} from "./answers";
export {
  internetUsageApi,
  refreshInternetUsage,
  useGetHourlyInternetDataUsageQuery,
  useGetInternetBillingDataQuery,
  useGetLast31DaysInternetDataUsageQuery,
} from "./internetUsageApi";
export { localMidnightOf } from "./last31Days";
export {
  afterDayPress,
  daysInSpan,
  getLast7DaysData,
  LAST_7_DAYS,
  NetworkUsageTagType,
  rangeOfSpan,
  type UsageDateRange,
  type UsageDayEntry,
  type UsageRange,
} from "./ranges";
export {
  cyclesOf,
  type DeviceUsageTotals,
  isSumAlone,
  lineOf,
  type RangeUsage,
  type UsageLine,
} from "./rangeUsage";
export {
  type DeviceDayUsage,
  type Last31Days,
  selectLast31Days,
  setLast31DaysUsage,
} from "./state";
export { type Usage, UsageProvider, useUsage } from "./UsageProvider";
export { useUsageBan } from "./useFetchNetworkDataUsage";
