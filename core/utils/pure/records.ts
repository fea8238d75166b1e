type AnyRecord = Record<string, unknown>;

/** A record of data: not a list, a date, an instance of a class or a drawn element. */
export function isRecord(value: unknown): value is AnyRecord {
  if (typeof value !== "object" || value === null || "$$typeof" in value) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

export function isEmpty(value: unknown): boolean {
  if (value === undefined || value === null || value === "") return true;
  if (Array.isArray(value)) return value.length === 0;
  if (value instanceof Map || value instanceof Set) return value.size === 0;
  return isRecord(value) && Object.keys(value).length === 0;
}

export function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => isEqual(item, b[index]));
  }
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && isEqual(a[key], b[key]))
  );
}

/** A new record: `b` merged into `a`, nested records entry by entry. Lists and other values of `b` replace. */
export function smartMerge<A extends object, B extends object>(a: A, b: B | undefined): A & B {
  const merged = { ...a } as AnyRecord;
  for (const [key, value] of Object.entries(b ?? {})) {
    if (key === "__proto__") continue;
    const before = Object.hasOwn(merged, key) ? merged[key] : undefined;
    merged[key] = isRecord(before) && isRecord(value) ? smartMerge(before, value) : value;
  }
  return merged as A & B;
}

export function omitProperties<Data extends object, Name extends keyof Data>(
  record: Data,
  names: Name | readonly Name[],
): Omit<Data, Name> {
  const dropped = new Set([names].flat().map(String));
  return Object.fromEntries(Object.entries(record).filter(([key]) => !dropped.has(key))) as Omit<Data, Name>;
}

/** For an enumeration: tells the name of the entry that has a value. */
export const getEnumKeyByValue =
  <Table extends object>(table: Table) =>
  (value: unknown): Extract<keyof Table, string> | undefined =>
    Object.entries(table).find(([, entry]) => entry === value)?.[0] as
      | Extract<keyof Table, string>
      | undefined;

export const getUniqueItems = <Item>(items: readonly Item[]): Item[] =>
  items.filter((item, index) => items.findIndex((other) => isEqual(other, item)) === index);

export const getMappedObject = <Data extends object, Result>(
  record: Data,
  map: (entry: { key: Extract<keyof Data, string>; value: Data[keyof Data] }) => Result,
) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      map({ key: key as Extract<keyof Data, string>, value }),
    ]),
  ) as Record<Extract<keyof Data, string>, Result>;

export function getAsArray<Item>(value: Item | readonly Item[] | null | undefined): Item[] {
  if (value === undefined || value === null) return [];
  return Array.isArray(value) ? value : [value as Item];
}

let idsGiven = 0;

/** A text that no other call of this run gets: keys of lists. */
export function generateUniqueId(): string {
  idsGiven += 1;
  return `unique-${idsGiven}`;
}

/** Getters that only let values through which a predicate accepts, made from a getter with options. */
export const getStrictGetterBuilder =
  <Key, Value, Predicate>(getter: (key: Key, options: { predicate: Predicate; default?: Value }) => Value) =>
  (predicate: Predicate) =>
  (key: Key, defaultValue?: Value): Value =>
    getter(key, defaultValue === undefined ? { predicate } : { predicate, default: defaultValue });
