import { isRecord } from "@quarvel/core/utils/pure";

type KeyIn<Group extends string, Path> = Path extends `${Group}.${infer Key}` ? Key : never;

/** A page's words: the server's label where it sent one, else the built-in text of the same key in the group. */
export function labelsOver<Path extends string, Group extends string>(
  text: (path: Path) => string,
  group: Group,
  labels: object | undefined,
) {
  return (key: KeyIn<Group, Path>): string => {
    const label = key.split(".").reduce<unknown>((at, step) => (isRecord(at) ? at[step] : undefined), labels);
    return typeof label === "string" && label ? label : text(`${group}.${key}` as Path);
  };
}
