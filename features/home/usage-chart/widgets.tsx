/*
 * Three cards draw one chart from the same kind of graph, which `useUsageDays` turns into days in
 * bytes. The internet card also puts those days in the store and still renders when there are
 * none; the other two then render nothing. What a card spreads from `data` comes first, so that
 * its own `days`, `totalName` and labels win.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppDispatch } from "@quarvel/core/store";
import { setLast31DaysUsage } from "@quarvel/features/home-network/usage-data";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { useEffect, useMemo } from "react";
import { text } from "./texts";
import { UsageChartCard } from "./UsageChartCard";
import { type UsageChartData, type UsageGraph, usageDaysOf } from "./usage";

type UsageCard = CmsCard<UsageChartData>;

/**
 * Kept while `graph` is the same object; a new result on every render would run the storing effect
 * below each time.
 */
const useUsageDays = (graph?: UsageGraph) => useMemo(() => usageDaysOf(graph ?? {}), [graph]);

/** The home's week by device. The card brings a whole month, which it keeps for the usage pages. */
export function InternetDeviceUsageWidget({ data }: UsageCard) {
  const dispatch = useAppDispatch();
  const days = useUsageDays(data?.graph);
  const ban = data?.ban;
  useEffect(() => {
    if (ban) dispatch(setLast31DaysUsage({ ban, ...days }));
  }, [ban, days, dispatch]);
  return <UsageChartCard {...data} days={days} totalName={text("usageChart.wholeHome")} />;
}

/** The week of the mobile data, by line. */
export function CellularDataUsageWidget({ data }: UsageCard) {
  const isEnabled = useFeatureFlagEnabled("SVC_ENABLE_WIRELESS_DATA_USAGE_INTERNET_WIDGET");
  const days = useUsageDays(data?.graph);
  if (!isEnabled || days.home.length === 0) return null;
  // `usageDetails` takes the place of `usageUsed`, even when it is missing.
  const labels = { ...data?.labels, usageUsed: data?.labels?.usageDetails };
  return <UsageChartCard {...data} labels={labels} days={days} totalName={text("usageChart.allLines")} />;
}

/** Home internet and mobile data together. */
export function ConvergedDataUsageWidget({ data }: UsageCard) {
  const days = useUsageDays(data?.graph);
  if (days.home.length === 0) return null;
  return <UsageChartCard {...data} days={days} totalName={text("usageChart.allServices")} />;
}
