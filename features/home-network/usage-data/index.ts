export {
  type DayUsage,
  type DeviceDayUsage,
  type Last31Days,
  selectLast31DaysDevicesUsageData,
  selectLast31DaysUsageData,
  setLast31DaysUsage,
} from "./state";
