/** The carrier's services write a yes as `true`, "Y", "yes" or 1. */
export const isYes = (value: unknown): boolean => /^(true|y|yes|1)$/i.test(String(value));

/** The word of a table that is meant, in whatever letters it was written. */
export const sameWord = <Word extends string>(
  words: Record<string, Word>,
  written: string | undefined,
): Word | undefined => Object.values(words).find((word) => word.toLowerCase() === written?.toLowerCase());
