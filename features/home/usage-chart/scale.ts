import { convertToBytes, formatFileSize } from "@quarvel/core/utils/pure";
import type { UsagePoint } from "./usage";

export const CHART_HEIGHT = 150;
const DEFAULT_TICK_COUNT = 5;
const EMPTY_DOMAIN_TOP = 100;

export interface Spot {
  x: number;
  y: number;
}

const largestOf = (points: UsagePoint[]) => Math.max(0, ...points.map(({ y }) => y));

export const getDomain = (points: UsagePoint[] = []): [number, number] => [
  0,
  points.length ? largestOf(points) : EMPTY_DOMAIN_TOP,
];

/** Values from 0 up to the largest point, rounded in its unit; positions from the top down. */
export function getTickValuesAndPositions(tickCount: number, height: number, points: UsagePoint[]) {
  const { size, unitType: unit } = formatFileSize(largestOf(points));
  const top = Math.round(size);
  const steps = Array.from({ length: top ? tickCount : 0 }, (_, index) => index);
  const rounded = (value: number) =>
    top < tickCount ? Math.round(Math.fround(value) * 10) / 10 : Math.round(value);
  return {
    values: steps.map((index) => rounded(index * (top / (tickCount - 1)))),
    positions: steps.map((index) => Math.round((index * height) / (tickCount - 1))),
    unit,
  };
}

/** One scale for the lines and the grid: the top value is a rounded one, so the peak may lie above or below it. */
export function scaleOf(points: UsagePoint[]) {
  const { values, unit } = getTickValuesAndPositions(DEFAULT_TICK_COUNT, CHART_HEIGHT, points);
  const bytesOf = (size: number) => convertToBytes({ size, unitType: unit });
  const top = Math.max(getDomain(points)[1], bytesOf(values.at(-1) ?? 0), 1);
  const yOf = (bytes: number) => CHART_HEIGHT * (1 - Math.min(bytes / top, 1));
  return { yOf, gridLines: values.map((value) => ({ label: `${value} ${unit}`, y: yOf(bytesOf(value)) })) };
}

/** On the day nearest to a tap, the line nearest to it; of two equally near, the earlier one. */
export function nearestPoint(lines: Spot[][], tap: Spot): { line: number; day: number } | undefined {
  const indexOfLeast = (distances: number[]) => distances.indexOf(Math.min(...distances));
  const day = indexOfLeast(lines[0]?.map(({ x }) => Math.abs(x - tap.x)) ?? []);
  if (day < 0) return undefined;
  return { day, line: indexOfLeast(lines.map((spots) => Math.abs((spots[day]?.y ?? Infinity) - tap.y))) };
}
