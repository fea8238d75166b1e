/*
 * Turns a week of home or line usage into the two series, the total and the summary sentence of
 * one card. The card type decides which fields twoSeries reads; seriesOf then makes a labelled
 * point of each day and sums them. widgetFigures picks the card's own total from these sums or
 * from the home's adjusted amounts, and writes it into the caller's template. Nothing is kept
 * between calls.
 */
import {
  buildFilterDateRangeString,
  dataPointInfoText,
  formatTimestampForGraph,
  type InternetUsageFilterData,
  type LineDayUsage,
  sumOf,
  TimeRangeSelection,
  type UsageDataPoint,
  type WirelessFilterData,
} from "@quarvel/features/usage/calculations";
import {
  CALL_TEXT_TOKEN,
  DATA_USAGE_TOKEN,
  DATE_TOKEN,
  type GraphLabels,
  type GraphType,
} from "./widgetData";

export interface Series {
  /** None for a slice of the donut. */
  points: UsageDataPoint[];
  total: number;
  totalText: string;
}

export interface WidgetFigures {
  series: [first: Series, second: Series];
  /** What the card as a whole comes to. */
  totalText: string;
  summary: string;
}

interface Weeks {
  home?: InternetUsageFilterData;
  lines?: WirelessFilterData;
}

interface DayAmount {
  date?: number;
  value?: number;
}

function seriesOf(
  days: DayAmount[],
  name = "",
  asText: (value: number) => string = dataPointInfoText,
): Series {
  // A day without an amount counts as 0 instead of being dropped, so both series keep one point
  // for each day they were given.
  const points = days.map(({ date = 0, value = 0 }) => ({
    value,
    label: formatTimestampForGraph(date, "ddd", true),
    infoText: `${name} ${asText(value)}`,
  }));
  const total = sumOf(points, ({ value }) => value);
  return { points, total, totalText: asText(total) };
}

function twoSeries(
  type: GraphType,
  { home, lines }: Weeks,
  { firstLabel, secondLabel }: GraphLabels,
): [Series, Series] {
  const ofHome = (field: "download" | "upload") =>
    (home?.days ?? []).map((day) => ({ date: day.date, value: day[field] }));
  const ofLines = (
    field: "dataUsed" | "callOutgoingCount" | "textOutgoingCount",
    days: LineDayUsage[] = [],
  ) => days.map((day) => ({ date: day.date, value: day[field] }));
  // The points are needed only for their sum: seriesOf adds them up first, then the empty list
  // replaces them while total and totalText stay.
  const sliceOf = (points: UsageDataPoint[] = []) => ({ ...seriesOf(points), points: [] });

  switch (type) {
    case "internet":
      return [seriesOf(ofHome("download"), firstLabel), seriesOf(ofHome("upload"), secondLabel)];
    case "wireless":
      return [
        seriesOf(ofLines("dataUsed", lines?.days), firstLabel),
        seriesOf(ofLines("dataUsed", lines?.prevDays), secondLabel),
      ];
    // Calls and texts are counts, so String replaces the default formatter, which writes data
    // amounts.
    case "callText":
      return [
        seriesOf(ofLines("callOutgoingCount", lines?.days), firstLabel, String),
        seriesOf(ofLines("textOutgoingCount", lines?.days), secondLabel, String),
      ];
    case "converged":
      return [sliceOf(home?.dataPoints), sliceOf(lines?.dataPoints)];
  }
}

/** The last seven days as one of the widget's cards shows them; nothing when nothing was used. */
export function widgetFigures(
  type: GraphType,
  weeks: Weeks,
  labels: GraphLabels = {},
): WidgetFigures | undefined {
  const series = twoSeries(type, weeks, labels);
  const [first, second] = series;
  const both = first.total + second.total;
  // A home is billed by its adjusted amounts, which download and upload need not add up to.
  const ofHome = sumOf(weeks.home?.dataPoints ?? [], ({ value }) => value);
  // With 4 GB down, 1 GB up and 3 GB adjusted, both is 5 GB but an internet card shows 3 GB. A
  // wireless card shows the current days alone, since its second series is the previous period.
  const total = { internet: ofHome, wireless: first.total, callText: both, converged: both }[type];
  // Adding both keeps a card whose own total is 0 while a series still has something to draw, such
  // as a wireless week without usage after one with some.
  if (total + both === 0) return undefined;

  const totalText = type === "callText" ? String(total) : dataPointInfoText(total);
  // Where both weeks are given, the dates come from the lines. With neither, both dates are
  // undefined.
  const { startDate, endDate } = weeks.lines ?? weeks.home ?? {};
  // A token that the template lacks changes nothing, so the same chain serves data cards and call
  // cards alike.
  const summary = (labels.summary ?? "")
    .replace(DATA_USAGE_TOKEN, totalText)
    .replace(CALL_TEXT_TOKEN, totalText)
    .replace(DATE_TOKEN, buildFilterDateRangeString(TimeRangeSelection.WEEKLY, startDate, endDate));
  return { series, totalText, summary };
}
