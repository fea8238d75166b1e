/*
 * Gathers the answers that a usage range is drawn from and boils their loading states down to a
 * few words. The hook turns the range into up to three queries, for the hours, the billing cycles
 * and the month, skips those that it has no use for, and puts the stored month in place of the
 * month query when that one came today. The answers leave together as `sources`, while `status`
 * and `devicesStatus` tell whether the chart and the devices can be drawn from them.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { selectAccountInfo, selectSelectedBan } from "@quarvel/features/home-network/household";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { useMemo } from "react";
import {
  useGetHourlyInternetDataUsageQuery,
  useGetInternetBillingDataQuery,
  useGetLast31DaysInternetDataUsageQuery,
} from "./internetUsageApi";
import { last31DaysOf } from "./last31Days";
import type { UsageRange } from "./ranges";
import type { UsageSources } from "./rangeUsage";
import { selectLast31Days } from "./state";

type UsageStatus = "loading" | "failed" | "ready";

/** The given account, else the home that the customer has chosen. */
export const useUsageBan = (ban?: string): string =>
  useAppSelector((state) => ban || selectSelectedBan(state) || selectAccountInfo(state).internetAccountBan);

/** Fetches what a range needs of a home. `status` waits only for the answer that the range is drawn from. */
export function useFetchNetworkDataUsage(
  ban: string,
  { usageType, selectedRange, weekEndsToday }: UsageRange,
) {
  const hasWidget = useFeatureFlagEnabled("SVC_INTERNET_DATA_USAGE_WIDGET_ENABLED");
  const kept = useAppSelector((state) => selectLast31Days(state, ban));
  // A stored month counts only on the day it came and only if it holds days of the home. One kept
  // past midnight would lack the day that has just ended, so the month query takes over.
  const widgetMonth = hasWidget && kept?.home.length && kept.day === Tempo.today() ? kept : undefined;
  const isBilling = usageType === "BILLING_CYCLE";
  // Asked for whatever the range is, because `lacksDevices` and `hasHourlyFailed` read it too.
  const hourly = useGetHourlyInternetDataUsageQuery({ ban }, { skip: !ban });
  // A week's answer may tell of the home alone: then the month's days tell of its devices.
  const lacksDevices =
    usageType === "WEEKLY" &&
    hourly.currentData !== undefined &&
    !hourly.currentData.dataUsage?.dailyPerDeviceUsageData?.length;
  // For WEEKLY this can turn true only once the hourly answer is in, so the month is then a second
  // request after the first.
  const asksMonth = !widgetMonth && (isBilling || lacksDevices || usageType === "DAILY");

  const billing = useGetInternetBillingDataQuery({ ban }, { skip: !ban || !isBilling });
  const last31Days = useGetLast31DaysInternetDataUsageQuery(
    { accountNumber: ban },
    { skip: !ban || !asksMonth },
  );
  useFreshInFront(hourly);
  useFreshInFront(billing);
  useFreshInFront(last31Days);

  // Keeps the same object between renders until one of the answers changes, so the month is not
  // converted anew each time.
  const sources = useMemo(
    (): UsageSources => ({
      hourly: hourly.currentData,
      billing: billing.currentData,
      month: widgetMonth ?? (last31Days.currentData && last31DaysOf(last31Days.currentData)),
    }),
    [hourly.currentData, billing.currentData, last31Days.currentData, widgetMonth],
  );

  // With a chosen span its last day decides, and `weekEndsToday` is not looked at.
  const reachesToday = selectedRange
    ? Tempo.localDay(selectedRange.endDate.timestamp) === Tempo.today()
    : weekEndsToday;
  // The stored month ends with yesterday. On March 10 a span from the 3rd to the 8th can be drawn
  // from it at once, while one from the 3rd to the 10th has to wait for the hourly answer.
  // Undefined means that there is nothing to wait for.
  const awaited = {
    HOURLY: hourly,
    WEEKLY: widgetMonth && !reachesToday ? undefined : hourly,
    DAILY: widgetMonth ? undefined : last31Days,
    BILLING_CYCLE: billing,
  }[usageType];
  // Without an account all three queries are skipped, and a skipped query reads as loading, which
  // would then never end.
  const status = ban ? statusOf(awaited) : "ready";
  const queries = [hourly, billing, last31Days];

  return {
    sources,
    status,
    hasHourlyFailed: statusOf(hourly) === "failed",
    /** These devices are summed from several answers; half of them would rank wrongly. */
    devicesStatus:
      isBilling || lacksDevices
        ? worstOf(queries.filter((query) => !query.isUninitialized).map(statusOf))
        : status,
    // Only what failed is asked again. A skipped query is never in error, which matters because
    // refetching one that has not started throws.
    retry() {
      for (const query of queries) if (query.isError) query.refetch();
    },
  };
}

/**
 * The order of the list is the order of weight: one failure outweighs any number still loading,
 * and an empty list is ready.
 */
const worstOf = (statuses: UsageStatus[]): UsageStatus =>
  (["failed", "loading"] as const).find((status) => statuses.includes(status)) ?? "ready";

/**
 * An answer in hand wins over everything, so a failed refresh leaves the old figures in view.
 * `currentData` belongs to the present arguments, so another home's answer does not count. A
 * failed query that is being retried reads as loading again.
 */
function statusOf(query?: { currentData?: unknown; isError: boolean; isFetching: boolean }): UsageStatus {
  if (!query || query.currentData) return "ready";
  return query.isError && !query.isFetching ? "failed" : "loading";
}
