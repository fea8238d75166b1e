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

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);

/**
 * For a record of words that is handed on whole: the server's laid over ours, text by text. What it leaves out or empty
 * keeps our word.
 */
export function wordsOver<Words extends object>(own: Words, server: object | null | undefined): Words {
  const words = { ...own } as Record<string, unknown>;
  for (const [key, sent] of Object.entries(server ?? {})) {
    if (key === "__proto__" || sent === undefined || sent === null || sent === "") continue;
    const ours = words[key];
    if (isRecord(ours)) words[key] = isRecord(sent) ? wordsOver(ours, sent) : ours;
    else if (ours === undefined || kindOf(ours) === kindOf(sent)) words[key] = sent;
  }
  return words as Words;
}
