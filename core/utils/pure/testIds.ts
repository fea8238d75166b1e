type Part = string | number | undefined;

/** The same parts always give the same id: what is named, then what it stands in, then a detail. */
export const getGeneratedTestID = (name: Part, component?: Part, detail?: Part): string =>
  [name, component, detail].filter((part) => part !== undefined && part !== "").join("_");

export const setTestID = (name: Part, component: Part, kind?: Part): string =>
  getGeneratedTestID(name, component, kind);

export function createIdsMap<const Name extends string>(
  names: readonly Name[],
  component: string,
): Record<Name, string>;
export function createIdsMap<Names extends object>(
  names: Names,
  component: string,
): Record<Extract<keyof Names, string>, string>;
export function createIdsMap(names: object, component: string): Record<string, string> {
  // A numbered enumeration also maps its numbers back to the names.
  const all: string[] = Array.isArray(names)
    ? names
    : Object.keys(names).filter((name) => !/^-?\d+$/.test(name));
  return Object.fromEntries(all.map((name) => [name, getGeneratedTestID(name, component)]));
}
