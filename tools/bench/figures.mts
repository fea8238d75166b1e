import { closePages } from "./visits.mts";

export interface Figure {
  what: string;
  value: number;
  unit: string;
  atMost?: number;
  atLeast?: number;
}

/** A subject's measures, by the names that the command line takes. */
export type Measures = Record<string, () => Promise<Figure[]>>;

/** The middle one of several takes, each in a browser with empty caches. */
export async function median(take: () => Promise<number>, rounds = 3): Promise<number> {
  const values: number[] = [];
  for (let round = 0; round < rounds; round++) {
    values.push(await take());
    await closePages();
  }
  return middleOf(values);
}

export const middleOf = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** A measure of something that moves. */
export const smooth = (what: string, frames: () => Promise<number>) => async (): Promise<Figure[]> => [
  { what, value: await median(frames), unit: "frames/s", atLeast: 55 },
];

/** A measure of something that a customer waits for. */
export const within =
  (atMost: number, what: string, ms: () => Promise<number>) => async (): Promise<Figure[]> => [
    { what, value: await median(ms), unit: "ms", atMost },
  ];

export function report(name: string, { what, value, unit, atMost, atLeast }: Figure) {
  const isGood = value <= (atMost ?? Infinity) && value >= (atLeast ?? -Infinity);
  const limit = atMost !== undefined ? `at most ${atMost}` : atLeast && `at least ${atLeast}`;
  const shown = `${value >= 100 ? Math.round(value) : Number(value.toFixed(2))} ${unit}`;
  console.log(
    `${isGood ? "✓" : "✗"} ${name.padEnd(23)} ${what.padEnd(58)} ${shown.padStart(14)}  ${limit ?? ""}`,
  );
}
