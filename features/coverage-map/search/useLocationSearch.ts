/*
 * Holds the state of the address search: the typed words, their suggestions, the recent places and
 * the lookup of a chosen address. Typing feeds useAddressSuggestions, while a choice goes through
 * useSend to find, which checks the permission, gets the coordinates, reports the outcome and
 * stores the address. Refusals and missing coordinates are returned as errors, not thrown, and
 * problem() merges them with the suggestion errors into one key for the sheet.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getStatusCode, isClientErrorStatusCode } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { convertAddressToCoordinates } from "@quarvel/features/map";
import { searchTextOf, useAddressSuggestions } from "@quarvel/features/shop/address";
import {
  PermissionRequestResult,
  requestLocationPermissionIfNeeded,
} from "@quarvel/frame/prompts/permissions";
import { mayFindPlaces } from "@quarvel/platform/location";
import type { MapPoint } from "@quarvel/platform/map";
import { useEffect, useState } from "react";
import { searchFormResponse } from "../reports";
import { useMapExtendedData } from "../state";
import {
  addLocationToLocalStorage,
  deleteLocationFromLocalStorage,
  fetchAllLocationsFromLocalStorage,
} from "./recentPlaces";

export interface FoundAddress {
  address: string;
  place: MapPoint;
}

/**
 * One shared instance, so that problem() can recognise this failure by identity.
 */
const NOT_ALLOWED = new Error("Addresses may not be looked up");

/** Some phones look up addresses only for an app that may read the position. */
const isSearchAllowed = async () =>
  (await mayFindPlaces()) || (await requestLocationPermissionIfNeeded()) === PermissionRequestResult.GRANTED;

export function useLocationSearch(onFound: (found: FoundAddress) => void) {
  const descriptor = useMapExtendedData().analytics.searchLocationModal?.addressAutoCompleteFormResponse;
  const [typed, setTyped] = useState("");
  const [recent, setRecent] = useState<string[]>([]);
  const readRecent = () => fetchAllLocationsFromLocalStorage().then(setRecent);
  useEffect(() => void fetchAllLocationsFromLocalStorage().then(setRecent), []);

  const { hits, error, isLooking } = useAddressSuggestions(searchTextOf({ addressLine1: typed }));
  const errorCode = error && (getStatusCode(error) || "error");

  async function find(address: string, isSuggestion: boolean): Promise<ServiceResult<FoundAddress>> {
    const isAllowed = await isSearchAllowed();
    const place = isAllowed ? await convertAddressToCoordinates(address) : undefined;
    // Stands before the returns below, so that a refusal or an address without coordinates is
    // reported too. The outcome is spread last and wins over fields of the same name in the
    // descriptor.
    if (descriptor) {
      const outcome = searchFormResponse({ address, isSuggestion, errorCode, isFound: Boolean(place) });
      AnalyticsManager.sendRNFormResponse({ ...descriptor, ...outcome });
    }
    if (!isAllowed) return [NOT_ALLOWED, undefined];
    if (!place) return [new Error("The address has no coordinates"), undefined];
    // Reached only with coordinates, so an address that could not be placed never enters the
    // recent ones.
    await addLocationToLocalStorage(address);
    return [undefined, { address, place }];
  }
  const choosing = useSend(find, { onSent: onFound, isFinal: true });

  function problem() {
    // A failed choice goes before anything the suggestions say, until typing resets it.
    if (choosing.error === NOT_ALLOWED) return "notAllowed";
    if (choosing.state === "failed") return "errorAddressToCoordinates";
    // While new words are looked up, an error or an empty result of the earlier ones is not shown.
    if (isLooking) return undefined;
    // The service is there, but does not take these words.
    const isRefused = isClientErrorStatusCode(getStatusCode(error));
    if (error && !isRefused) return "errorAutoCompleteService";
    // A 400 and an empty list both end as "not found", while a 500 has already returned as a
    // failure of the service.
    return isRefused || hits?.length === 0 ? "errorAddressNotFound" : undefined;
  }

  return {
    typed,
    type(words: string) {
      setTyped(words);
      choosing.reset();
    },
    problem: problem(),
    /** The earlier ones stay while the next are on their way. */
    suggestions: hits?.flatMap(({ address }) => address ?? []),
    recent,
    isBusy: isLooking || choosing.isSending,
    onLocationSelected: choosing.send,
    forget: (address: string) => deleteLocationFromLocalStorage(address).then(readRecent),
  } as const;
}
