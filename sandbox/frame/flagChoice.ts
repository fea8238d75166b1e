import { type FlagSet, type FlagSetName, flagSets } from "../data/flags/flagSets";
import { type Browser, valueIn } from "./browsers";

/** What one browser gets: a generation, and what a test wants different. */
export interface FlagChoice {
  set: FlagSetName;
  flags: Partial<FlagSet>;
  experiments: Record<string, string>;
}

export const flagChoiceOf = (browser: Browser) =>
  valueIn<FlagChoice>(browser, "flagSet", () => ({ set: "newest", flags: {}, experiments: {} }));

export function flagsOf(browser: Browser): FlagSet {
  const { set, flags } = flagChoiceOf(browser);
  return { ...flagSets[set], ...flags };
}
