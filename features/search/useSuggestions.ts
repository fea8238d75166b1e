import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import { useEffect, useState } from "react";
import { legacySearch, type SearchAnswer, search } from "./searchService";

/** A query is sent once the customer has paused for this long. */
const TYPING_PAUSE_MS = 250;

interface Outcome {
  query: string;
  attempt: number;
  /** Absent after a failure. */
  answer?: SearchAnswer;
}

export interface Suggestions {
  state: "searching" | "answered" | "failed";
  /** While a longer keyword is on its way, the last one's answer stays. */
  answer?: SearchAnswer;
  retry: () => void;
}

export function useSuggestions(query: string, customerType = "consumer"): Suggestions {
  const isNewSearch = useFeatureFlagEnabled("SVC_ENABLE_NEW_SEARCH");
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    const request = new AbortController();
    const { signal } = request;
    async function ask() {
      const [error, answer] = await until(
        isNewSearch ? search(query, signal) : legacySearch(query, customerType, signal),
      );
      if (signal.aborted) return;
      if (error) logger.error("search failed", getErrorCode(error, "SEARCH"));
      // An answer that names no keyword would be taken for that of the empty query.
      const named = { ...answer, originalKeyword: answer?.originalKeyword || query };
      setOutcome({ query, attempt, answer: error ? undefined : named });
    }
    const pause = setTimeout(ask, query ? TYPING_PAUSE_MS : 0);
    return () => {
      clearTimeout(pause);
      request.abort();
    };
  }, [query, attempt, customerType, isNewSearch]);

  const retry = () => setAttempt(attempt + 1);
  if (outcome?.query === query && outcome.attempt === attempt)
    return { state: outcome.answer ? "answered" : "failed", answer: outcome.answer, retry };
  const isCleared = query === "" && outcome?.query !== "";
  return { state: "searching", answer: isCleared ? undefined : outcome?.answer, retry };
}
