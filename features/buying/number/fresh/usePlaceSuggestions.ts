import { duringSession } from "@quarvel/core/session";
import { until } from "@quarvel/core/utils/pure";
import { useEffect, useEffectEvent, useState } from "react";
import { getAddresses } from "../numberService";
import { isWholeZip } from "./places";

const PAUSE_MS = 300;
const LEAST_CHARACTERS = 3;

/** The places that a text may mean. Whoever has typed a whole ZIP code needs none. */
export function usePlaceSuggestions(search: string, onError?: (error: Error, retry: () => void) => void) {
  const [found, setFound] = useState<{ search: string; places?: string[] }>({ search: "" });
  const [attempt, setAttempt] = useState(0);
  const tellError = useEffectEvent((error: Error) => onError?.(error, () => setAttempt(attempt + 1)));
  const typed = search.trim();
  const isAsked = typed.length >= LEAST_CHARACTERS && !isWholeZip(typed);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks for the same text again
  useEffect(() => {
    if (!isAsked) return;
    let isWanted = true;
    setFound({ search: "" });
    const timer = setTimeout(async () => {
      const question = /^\d+$/.test(typed) ? { zip: typed } : { city: typed };
      const [error, answer] = await duringSession(until(getAddresses(question)));
      if (!isWanted) return;
      setFound({ search: typed, places: error ? undefined : (answer?.addresses ?? []) });
      if (error) tellError(error);
    }, PAUSE_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [typed, isAsked, attempt]);

  const places = isAsked && found.search === typed ? found.places : undefined;
  return {
    places: places ?? [],
    isFetching: isAsked && found.search !== typed,
    hasFoundNothing: places?.length === 0,
  };
}
