import { isRecord } from "@quarvel/core/utils/pure";

/**
 * Tells what is wrong with a value: each fault behind the path to it, and never by the value, which may be a password.
 * Answers can be large and are mostly right, so what is right costs next to nothing.
 */
export type Check = (value: unknown) => string[];

const that = (isFine: (value: unknown) => boolean, expected: string): Check => {
  const faults = [` should be ${expected}`];
  return (value) => (isFine(value) ? [] : faults);
};

const at = (key: string | number, faults: string[]): string[] =>
  faults.map((fault) => (typeof key === "number" ? `[${key}]${fault}` : `.${key}${fault}`));

export const text = that((value) => typeof value === "string", "a text");
export const number = that((value) => typeof value === "number", "a number");
export const flag = that((value) => typeof value === "boolean", "true or false");
export const oneOf = (...values: unknown[]) =>
  that((value) => values.includes(value), `one of ${values.join(", ")}`);

const list = that(Array.isArray, "a list");
const anyRecord = that(isRecord, "a record");

export const optional =
  (check: Check): Check =>
  (value) =>
    value === undefined ? [] : check(value);

export const listOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) ? value.flatMap((item, index) => at(index, check(item))) : list(value);

/** A record whose keys are data. */
export const eachOf =
  (check: Check): Check =>
  (value) =>
    isRecord(value) ? Object.entries(value).flatMap(([key, item]) => at(key, check(item))) : anyRecord(value);

/** Fields that are not named may be anything. */
export const record = (fields: Record<string, Check>): Check => {
  const checks = Object.entries(fields);
  return (value) =>
    isRecord(value) ? checks.flatMap(([name, check]) => at(name, check(value[name]))) : anyRecord(value);
};

/**
 * For what the back end sends: gives it back under its type, or throws with all that is wrong. Nothing is compiled,
 * which phones could not do.
 */
export const checker =
  <Answer>(name: string, check: Check) =>
  (data: unknown): Answer => {
    const faults = check(data);
    if (faults.length > 0) throw new Error(faults.map((fault) => `${name}${fault}`).join(", "));
    return data as Answer;
  };
