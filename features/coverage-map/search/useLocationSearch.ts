import { AnalyticsManager } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { convertAddressToCoordinates } from "@quarvel/features/map";
import type { MapPoint } from "@quarvel/platform/map";
import { skipToken } from "@reduxjs/toolkit/query";
import { useEffect, useState } from "react";
import { searchFormResponse } from "../reports";
import { useGetAddressSuggestionsQuery, useMapExtendedData } from "../state";
import {
  addLocationToLocalStorage,
  deleteLocationFromLocalStorage,
  fetchAllLocationsFromLocalStorage,
} from "./recentPlaces";

const TYPING_PAUSE_MS = 300;
const LEAST_LETTERS = 3;

export interface FoundAddress {
  address: string;
  place: MapPoint;
}

function useAfterPause(value: string): string {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}

export function useLocationSearch(onFound: (found: FoundAddress) => void) {
  const descriptor = useMapExtendedData().analytics.searchLocationModal?.addressAutoCompleteFormResponse;
  const [typed, setTyped] = useState("");
  const [recent, setRecent] = useState<string[]>([]);
  const readRecent = () => fetchAllLocationsFromLocalStorage().then(setRecent);
  useEffect(() => void fetchAllLocationsFromLocalStorage().then(setRecent), []);

  const input = useAfterPause(typed.trim());
  const isSuggesting = Math.min(input.length, typed.trim().length) >= LEAST_LETTERS;
  const { data, currentData, error, isFetching } = useGetAddressSuggestionsQuery(
    isSuggesting ? input : skipToken,
  );
  const errorCode = error && !isFetching ? ("status" in error ? error.status : "error") : undefined;

  async function find(address: string, isSuggestion: boolean): Promise<ServiceResult<FoundAddress>> {
    const place = await convertAddressToCoordinates(address);
    if (descriptor) {
      const outcome = searchFormResponse({ address, isSuggestion, errorCode, isFound: Boolean(place) });
      AnalyticsManager.sendRNFormResponse({ ...descriptor, ...outcome });
    }
    if (!place) return [new Error("The address has no coordinates"), undefined];
    await addLocationToLocalStorage(address);
    return [undefined, { address, place }];
  }
  const choosing = useSend(find, { onSent: onFound, isFinal: true });

  function problem() {
    if (choosing.state === "failed") return "errorAddressToCoordinates";
    if (errorCode !== undefined) return "errorAutoCompleteService";
    return currentData?.addresses.length === 0 ? "errorAddressNotFound" : undefined;
  }

  return {
    typed,
    type(words: string) {
      setTyped(words);
      choosing.reset();
    },
    problem: problem(),
    /** The earlier ones stay while the next are on their way. */
    suggestions: isSuggesting ? (data?.addresses ?? []) : undefined,
    recent,
    isBusy: isFetching || choosing.isSending,
    onLocationSelected: choosing.send,
    forget: (address: string) => deleteLocationFromLocalStorage(address).then(readRecent),
  } as const;
}
