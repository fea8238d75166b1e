import { Live } from "@quarvel/core/config";

/** Set by whoever fetches the home's content ahead, for screens that wait for it. */
export const isPrefetchFinished = new Live(false);

export const useIsHomeUnauthPrefetchFinished = isPrefetchFinished.useValue;
