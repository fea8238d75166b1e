import { loadFolder } from "./folders";

/** What a person has to know to try something. The page /sandbox lists every file of `data/to-try`. */
export interface TryOut {
  title: string;
  /** What to type, and what comes of it. */
  entries: [value: string, effect: string][];
}

const subjects = await loadFolder<TryOut>("data/to-try");

export const tryOuts = [...subjects.values()].sort((one, other) => one.title.localeCompare(other.title));
