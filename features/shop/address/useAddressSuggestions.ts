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

/**
 * The addresses that a text may mean; nothing before the first answer. It asks once the customer pauses, and an
 * answer to an earlier text is dropped, however late it comes. An empty text asks for none.
 */
export function useAddressSuggestions(
  searchText: string,
  { addressType, onError }: SuggestionOptions = {},
): AddressHit[] | undefined {
  const [hits, setHits] = useState<AddressHit[]>();
  const tellError = useEffectEvent((error: Error) => onError?.(error));
  useEffect(() => {
    if (!searchText) return setHits(undefined);
    let isWanted = true;
    const timer = setTimeout(async () => {
      const [error, found] = await fetchAddressSuggestions(searchText, addressType);
      if (!isWanted) return;
      setHits(found);
      if (error) return tellError(error);
      const count = found.length;
      announce(count ? text("shopAddress.suggestions", { count }) : text("shopAddress.noSuggestions"));
    }, DELAY_BEFORE_FETCHING_SUGGESTED_ADDRESSES);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [searchText, addressType]);
  return hits;
}
