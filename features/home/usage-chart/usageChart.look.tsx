/*
 * Renders the usage card twice from sample data: a full week with two devices, and the empty
 * state. Both take the way through `usageDaysOf` that the real widgets take.
 */
import { UsageChartCard } from "./UsageChartCard";
import { usageDaysOf } from "./usage";

const GB = 1024 ** 3;
const week = [41, 52, 38, 44, 47, 61, 26].map((gb, day) => ({
  gb,
  date: new Date(2027, 2, 8 + day, 12).getTime(),
}));

const device = (id: string, name: string, type: string, share: number) => ({
  [id]: week.map(({ gb, date }) => {
    const amount = gb * share;
    return { id, name, type, date, adjustedValue: amount, download: amount, upload: 0, unit: "GB" as const };
  }),
});

/**
 * The home's points must be bytes already, for only device records are converted: on the first day
 * 41 GB for the home, 20.5 GB for the TV.
 */
const days = usageDaysOf({
  byHouse: week.map(({ gb, date }) => ({ x: date, y: gb * GB })),
  byDevice: { ...device("a", "Living room TV", "tv", 0.5), ...device("b", "", "other", 0.2) },
});

export default function UsageCharts() {
  return (
    <>
      <UsageChartCard
        header="Home internet"
        totalName="Whole home"
        labels={{ usageUsed: "309 GB used" }}
        days={days}
      />
      <UsageChartCard header="Home internet" totalName="Whole home" days={usageDaysOf({})} />
    </>
  );
}
