export {
  type CallTextDetail,
  filterCallTextDetails,
  lineNameOf,
  prepareCallTextDetails,
} from "./callsAndTexts";
export {
  ACCOUNT_CTN_HOUSE,
  type BillPeriodKey,
  DEFAULT_FILE_SIZE,
  TimeRangeSelection,
  UNLIMITED_ALLOCATION,
  UsageTabKeyEnum,
  WirelessUsageType,
} from "./constants";
export { buildFilterDateRangeString, formatTimestampForGraph } from "./days";
export {
  buildDeviceTypesFromDeviceList,
  type DeviceGroupUsageItem,
  type DeviceTypeUsageItem,
  type DeviceUsageItem,
  sortDevicesInGroupsByUsageDesc,
  toInitCaps,
} from "./deviceLists";
export {
  getHotSpotAllowanceByTimeRange,
  type HotspotProgressItem,
  hotspotPercent,
  prepareHotspotProgressBar,
} from "./hotspot";
export {
  type BillingCycleUsage,
  getLast31DaysGraph,
  getNormalizedUsageData,
  type HourlyUsage,
  type Last31DaysUsage,
  previousBills,
} from "./internetAnswers";
export {
  buildInternetUsageBillsFilterData,
  buildInternetUsageTodayFilterData,
  buildInternetUsageUnbilledFilterData,
  buildInternetUsageWeekFilterData,
  type InternetUsageFilterData,
} from "./internetFilters";
export type { UsageAnalytics, UsageDataPoint, UsageFilterData } from "./records";
export {
  dataPointInfoText,
  getPercentageChange,
  getUsagePercentage,
  largestFirst,
  shortSizeText,
  sizeText,
  sumOf,
} from "./sizes";
export {
  buildHotSpotAllocationMap,
  type EntriesByLine,
  getLineToNameMapping,
  type UsageDetails,
  type UsageLine,
  type WirelessEntry,
  type WirelessUsageAnswer,
} from "./wirelessAnswer";
export type { LineDayUsage, UsageTotals } from "./wirelessDays";
export { buildWirelessFilteredData, type WirelessFilterData } from "./wirelessFilters";
