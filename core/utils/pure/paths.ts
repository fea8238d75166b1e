import { isRecord } from "./records";

type AnyRecord = Record<string, unknown>;

/** The value at a dotted path ("bill.lines.0.amount"); only what the data itself holds can be reached. */
export function getAtPath(data: unknown, path: string): unknown {
  return path.split(".").reduce<unknown>((value, key) => {
    if (value === undefined || value === null || !Object.hasOwn(Object(value), key)) return undefined;
    return (value as AnyRecord)[key];
  }, data);
}

/** A copy of the data with the value at the dotted path; records on the way are made where they are missing. */
export function setAtPath<Data extends object>(data: Data, path: string, value: unknown): Data {
  const [key = "", ...rest] = path.split(".");
  if (key === "__proto__") return data;
  const copy = (Array.isArray(data) ? [...data] : { ...data }) as AnyRecord;
  const inner = Object.hasOwn(copy, key) ? copy[key] : undefined;
  copy[key] = rest.length
    ? setAtPath(isRecord(inner) || Array.isArray(inner) ? inner : {}, rest.join("."), value)
    : value;
  return copy as Data;
}

export const getFilteredDataByKeys = <Data extends object, Key extends keyof Data>(
  data: Data,
  keys: readonly Key[],
) =>
  Object.fromEntries(
    keys.filter((key) => Object.hasOwn(data, key)).map((key) => [key, data[key]]),
  ) as Partial<Pick<Data, Key>>;

export function getFilteredDataByPaths(data: object, paths: readonly string[]): AnyRecord {
  return paths.reduce<AnyRecord>((found, path) => {
    const value = getAtPath(data, path);
    return value === undefined ? found : setAtPath(found, path, value);
  }, {});
}
