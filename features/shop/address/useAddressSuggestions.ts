import { announce } from "@quarvel/platform/accessibility";
import { useEffect, useEffectEvent, useState } from "react";
import type { AddressHit, AddressType } from "./address";
import { DELAY_BEFORE_FETCHING_SUGGESTED_ADDRESSES, fetchAddressSuggestions } from "./addressService";
import { text } from "./texts";

interface SuggestionOptions {
  addressType?: AddressType;
  /** Suggestions are a help and no more: one may go on without. */
  onError?: (error: Error) => void;
}

export interface AddressSearch {
  /** Those of the last answer; nothing before the first one, or after a failure. */
  hits?: AddressHit[];
  error?: Error;
  /** The answer to what is typed now is still to come. */
  isLooking: boolean;
}

/**
 * The addresses that a text may mean. It asks once the customer pauses, and an answer to an earlier text is dropped,
 * however late it comes. An empty text asks for none.
 */
export function useAddressSuggestions(
  searchText: string,
  { addressType, onError }: SuggestionOptions = {},
): AddressSearch {
  const [answer, setAnswer] = useState<Omit<AddressSearch, "isLooking"> & { searchText: string }>();
  const tellError = useEffectEvent((error: Error) => onError?.(error));
  useEffect(() => {
    if (!searchText) return setAnswer(undefined);
    let isWanted = true;
    const timer = setTimeout(async () => {
      const [error, hits] = await fetchAddressSuggestions(searchText, addressType);
      if (!isWanted) return;
      setAnswer({ searchText, error, hits });
      if (error) return tellError(error);
      const count = hits.length;
      announce(count ? text("shopAddress.suggestions", { count }) : text("shopAddress.noSuggestions"));
    }, DELAY_BEFORE_FETCHING_SUGGESTED_ADDRESSES);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [searchText, addressType]);
  return {
    hits: answer?.hits,
    error: answer?.error,
    isLooking: searchText !== "" && answer?.searchText !== searchText,
  };
}
