import { isEqual, isRecord } from "@quarvel/core/utils/pure";
import { isDuplicateDowntime } from "./schedules";

/** A page's changes to the profile or group that it has drawn, laid over that record as it is stored by now. */
export function laidOver<Data extends object>(
  stored: Data,
  drawn: Data,
  changes: Partial<Data>,
): Partial<Data> {
  const fields = Object.entries(changes) as [keyof Data, unknown][];
  return Object.fromEntries(
    fields.map(([key, wished]) => [key, valueOver(stored[key], drawn[key], wished)]),
  ) as Partial<Data>;
}

function valueOver(stored: unknown, drawn: unknown, wished: unknown): unknown {
  if (isEqual(drawn, wished)) return stored;
  if (Array.isArray(wished)) return listOver(asList(stored), asList(drawn), wished);
  if (isRecord(stored) && isRecord(drawn) && isRecord(wished))
    return { ...stored, ...laidOver(stored, drawn, wished) };
  return wished;
}

const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Downtimes have no id: those of one record differ in their days and hours. One that lacks a time equals only itself. */
const isSame = (one: unknown, other: unknown) =>
  isEqual(one, other) || (isRecord(one) && isRecord(other) && isDuplicateDowntime([one], other));

/** What has changed keeps its place, what is new stands last. */
function listOver(stored: unknown[], drawn: unknown[], wished: unknown[]): unknown[] {
  const without = (list: unknown[], others: unknown[]) =>
    list.filter((one) => !others.some((other) => isEqual(one, other)));
  const removed = without(drawn, wished);
  const added = without(wished, drawn);
  const kept = stored.flatMap((one) => {
    const index = removed.findIndex((other) => isSame(one, other));
    if (index < 0) return [one];
    // A changed downtime reads like one removed and one added.
    return isRecord(one) && index < added.length ? [valueOver(one, removed[index], added[index])] : [];
  });
  return [...kept, ...added.filter((one) => !kept.some((other) => isSame(one, other)))];
}
