/*
 * Gives the screens one home's internet usage in the chosen time range, with its loading state.
 * `useInternetUsage` runs up to three queries, picks the one that belongs to the range and passes
 * its answer to the matching reader. The readers are wrapped in `oncePerAnswer`, so rendering
 * again does not work the same answer out again.
 */
import {
  useGetHourlyInternetDataUsageQuery,
  useGetInternetBillingDataQuery,
  useGetLast31DaysInternetDataUsageQuery,
} from "@quarvel/features/home-network/usage-data";
import {
  type BillingCycleUsage,
  buildInternetUsageBillsFilterData,
  buildInternetUsageTodayFilterData,
  buildInternetUsageUnbilledFilterData,
  buildInternetUsageWeekFilterData,
  getLast31DaysGraph,
  getNormalizedUsageData,
  type HourlyUsage,
  type InternetUsageFilterData,
  type Last31DaysUsage,
  previousBills,
  TimeRangeSelection,
  type UsageAnalytics,
} from "@quarvel/features/usage/calculations";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { loadOf, type UsageLoad } from "./loadState";
import { oncePerAnswer } from "./oncePerAnswer";

/**
 * One answer serves two ranges, so switching between week and month needs neither a request nor a
 * new calculation.
 */
const readDays = oncePerAnswer((answer: Last31DaysUsage, today) => {
  const graph = getLast31DaysGraph(answer, today);
  return {
    WEEKLY: buildInternetUsageWeekFilterData(graph, answer.deviceGroups),
    MONTHLY: buildInternetUsageUnbilledFilterData(graph, answer.currentStartDate, answer.deviceGroups),
  };
});

const readHours = oncePerAnswer((answer: HourlyUsage) =>
  buildInternetUsageTodayFilterData(
    getNormalizedUsageData(answer),
    answer.deviceGroups,
    answer.dataUsage?.weeklyUsageData,
  ),
);

const readBills = oncePerAnswer((answer: BillingCycleUsage, today) =>
  buildInternetUsageBillsFilterData(previousBills(answer, today)),
);

interface InternetUsage extends UsageLoad {
  /** Nothing for a home that has used nothing. */
  filter?: InternetUsageFilterData;
  analytics?: UsageAnalytics;
}

/** A home in one time range. Hours and bills are asked for only when they are shown; without a home, nothing. */
export function useInternetUsage(ban: string, range: TimeRangeSelection): InternetUsage {
  const { DAILY, BILLING_CYCLE } = TimeRangeSelection;
  // Asked for in each range, also for hours and bills, because the analytics are taken from this
  // answer.
  const days = useGetLast31DaysInternetDataUsageQuery({ accountNumber: ban }, { skip: !ban });
  const hours = useGetHourlyInternetDataUsageQuery({ ban }, { skip: !ban || range !== DAILY });
  const bills = useGetInternetBillingDataQuery({ ban }, { skip: !ban || range !== BILLING_CYCLE });
  // These hooks stand before the first return, since React needs the same hooks in the same order
  // on each render.
  useFreshInFront(days);
  useFreshInFront(hours);
  useFreshInFront(bills);
  // `currentData` belongs to the home asked for now and is empty while another one loads, so the
  // former home's figures don't show under the new one.
  const analytics: UsageAnalytics | undefined = days.currentData?.analytics;

  // Without a home there is nothing to wait for, so this counts as loaded, with no filter.
  if (!ban) return loadOf(days, true);
  if (range === DAILY) {
    const answer = hours.currentData;
    return { ...loadOf(hours, !!answer?.dataUsage), filter: answer && readHours(answer), analytics };
  }
  if (range === BILLING_CYCLE) {
    const answer = bills.currentData;
    return { ...loadOf(bills, !!answer?.billingCycleData), filter: answer && readBills(answer), analytics };
  }
  const answer = days.currentData;
  // Week and month are what is left here, the two keys of `readDays`. A further time range would
  // need a branch of its own above.
  return { ...loadOf(days, !!answer?.graph), filter: answer && readDays(answer)[range], analytics };
}
