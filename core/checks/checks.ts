import { isRecord } from "@quarvel/core/utils/pure";

/** Tells what is wrong with a value, by its path and never by the value: a record may hold passwords. */
export type Check = (value: unknown, path: string) => string[];

const that =
  (isFine: (value: unknown) => boolean, expected: string): Check =>
  (value, path) =>
    isFine(value) ? [] : [`${path} should be ${expected}`];

export const text = that((value) => typeof value === "string", "a text");
export const number = that((value) => typeof value === "number", "a number");
export const flag = that((value) => typeof value === "boolean", "true or false");
export const oneOf = (...values: unknown[]) =>
  that((value) => values.includes(value), `one of ${values.join(", ")}`);

export const optional =
  (check: Check): Check =>
  (value, path) =>
    value === undefined ? [] : check(value, path);

export const listOf =
  (check: Check): Check =>
  (value, path) =>
    Array.isArray(value)
      ? value.flatMap((item, index) => check(item, `${path}[${index}]`))
      : [`${path} should be a list`];

/** Fields that are not named may be anything. */
export const record =
  (fields: Record<string, Check>): Check =>
  (value, path) =>
    isRecord(value)
      ? Object.entries(fields).flatMap(([name, check]) => check(value[name], `${path}.${name}`))
      : [`${path} should be a record`];

/**
 * For what the back end sends: gives it back under its type, or throws with all that is wrong. Nothing is compiled,
 * which phones could not do.
 */
export const checker =
  <Answer>(name: string, check: Check) =>
  (data: unknown): Answer => {
    const faults = check(data, name);
    if (faults.length > 0) throw new Error(faults.join(", "));
    return data as Answer;
  };
