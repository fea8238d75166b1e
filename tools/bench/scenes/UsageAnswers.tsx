/*
 * Makes up large usage records, runs the usage calculations on them while the page renders, and
 * shows the milliseconds each run took under a test id, where activity.mts reads them. The records
 * are built before the clock starts, so only the calculations count.
 */
import {
  buildInternetUsageUnbilledFilterData,
  buildInternetUsageWeekFilterData,
  buildWirelessFilteredData,
  getLast31DaysGraph,
} from "@quarvel/features/usage/calculations";
import { Text } from "react-native";

const TODAY = "2027-03-31";
const DAY_MS = 86_400_000;

const times = <Item,>(length: number, item: (index: number) => Item) =>
  Array.from({ length }, (_, index) => item(index));

/** For each of so many ids, records spread over the 31 days from the first. */
const recordsOf = (ids: number, each: number, firstDay: string) =>
  Object.fromEntries(
    times(ids, (id) => [
      String(id),
      times(each, (index) => ({
        date: Date.parse(firstDay) + (index % 31) * DAY_MS,
        adjustedValue: index + 1,
        unit: "MB",
      })),
    ]),
  );

/**
 * Only synchronous work can be timed: a promise would come back at once, and its result is
 * dropped.
 */
function timeOf(work: () => unknown) {
  const start = performance.now();
  work();
  return performance.now() - start;
}

function timeOfWireless() {
  const data = (firstDay: string) => recordsOf(10, 31, firstDay);
  // 63 records go round the 31 days twice, and the last falls on the first day again. 10 ids, 63
  // records, 2 kinds and 4 periods make 5040 calls and texts.
  const details = (firstDay: string) => ({
    byDeviceVoice: recordsOf(10, 63, firstDay),
    byDeviceText: recordsOf(10, 63, firstDay),
  });
  const bills = <Period,>(of: (firstDay: string) => Period) => ({
    lastBillPeriod: of("2027-02-01"),
    midBillPeriod: of("2027-01-01"),
    firstBillPeriod: of("2026-12-01"),
  });
  const answer = {
    currentStartDate: "2027-03-01",
    carousel: times(10, (id) => ({ id: String(id) })),
    graph: { byDevice: data("2027-03-01"), ...bills(data) },
    usageDetail: { ...details("2027-03-01"), ...bills(details) },
  };
  return timeOf(() => buildWirelessFilteredData(answer, TODAY));
}

function timeOfInternet() {
  // One record a day for each of 100 ids, from 28 February to 30 March, the day before TODAY.
  const byDevice = recordsOf(100, 31, "2027-02-28");
  return timeOf(() => {
    // The records of id 0 serve for the house too. Both builders below take this graph, so the
    // three steps are timed as one chain.
    const graph = getLast31DaysGraph({ graph: { byHouse: byDevice[0], byDevice } }, TODAY);
    buildInternetUsageWeekFilterData(graph);
    buildInternetUsageUnbilledFilterData(graph, Date.parse("2027-03-01"));
  });
}

/** The milliseconds that two large answers take to be worked out for the first time. */
export default function UsageAnswers() {
  return (
    <>
      <Text testID="wireless">{timeOfWireless()}</Text>
      <Text testID="internet">{timeOfInternet()}</Text>
    </>
  );
}
