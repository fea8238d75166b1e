/*
 * Turns what the phone knows of its connection into a rating request, and the query's progress
 * into one state to draw. Situation, account, restart and quick test speeds all go into the
 * request, which is also the cache key: a new value fetches again, and callers with equal values
 * share one entry. The returns at the end put the states in order, from idle through skipped and
 * failed to rated or loading.
 */
import { logger } from "@quarvel/core/logger";
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { selectIsUnitRebooting } from "@quarvel/features/home-network/restart";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { skipToken } from "@reduxjs/toolkit/query";
import { useEffect, useState } from "react";
import { selectQuickSpeeds } from "./quickTest";
import type { HealthTab, NetworkHealthRating } from "./rating";
import { type Situation, useGetNetworkHealthRatingQuery } from "./state";

const MAX_RETRIES = 3;

export interface RatingOfPhone {
  /** "idle" until the connection was looked at, "disabled" after too many failures in a row. */
  state: "idle" | "loading" | "rated" | "offline" | "failed" | "disabled";
  /** The last one that came; it stays while a newer one loads or has failed. */
  rating?: NetworkHealthRating & { tab: HealthTab };
  rgRebooting: boolean;
  retry: () => void;
}

/** Asks anew whenever something changes that the rating depends on. Widget and page share the answers. */
export function useRating(situation: Situation | undefined): RatingOfPhone {
  const { accountBan, internetAccountBan, wirelessAccountBan } = useAppSelector(selectAccountInfo);
  const rgRebooting = useAppSelector(selectIsUnitRebooting(internetAccountBan, { isRG: true, serialNo: "" }));
  const speeds = useAppSelector(selectQuickSpeeds);
  const [retries, setRetries] = useState(0);

  // Mobile data is rated on the wireless account where there is one; in other cases accountBan is
  // used.
  const ban = (situation?.state === QUARVELConnectionState.CELLULAR && wirelessAccountBan) || accountBan;
  // Ends up falsy when the phone is offline or no ban is known, and skipToken then keeps the query
  // from being sent.
  const request = situation?.detailedType &&
    ban && {
      downloadSpeed: speeds?.downloadSpeed,
      uploadSpeed: speeds?.uploadSpeed,
      isLocationsEnabled: situation.isLocationsEnabled,
      connectionType: situation.detailedType,
      ctn: kobrixService.ctn,
      ban,
      rgRebooting,
      wifiSignalStrength: situation.wifiSignalStrength,
    };
  const { data, isError, isFetching, isSuccess, refetch } = useGetNetworkHealthRatingQuery(
    request || skipToken,
  );

  const connectedTab = situation?.state === QUARVELConnectionState.CELLULAR ? "cellular" : "internet";
  // The tab in the answer wins; the connected one fills in when readRating found none it knows.
  const rating = data && { ...data, tab: data.tab ?? connectedTab };
  const isSkipped = situation !== undefined && !request;
  const missing = ban ? "connectionDetailedType" : "ban";
  useEffect(() => {
    if (isSkipped)
      logger.info(`NetworkHealth:: NetworkHealthWidget - missing data - skipped rating api call: ${missing}`);
  }, [isSkipped, missing]);
  // Setting state while rendering works here only because of the guard: once retries is 0 the
  // condition is false and the rendering settles.
  if (isSuccess && !isFetching && retries > 0) setRetries(0);

  function retry() {
    setRetries(retries + 1);
    void refetch();
  }

  if (!situation) return { state: "idle", rgRebooting, retry };
  // With a detailedType the missing part must be the ban, hence disabled rather than offline.
  if (isSkipped) return { state: situation.detailedType ? "disabled" : "offline", rgRebooting, retry };
  const known = { rating, rgRebooting, retry };
  // The first failure comes with retries at 0 and gives failed; after three presses that fail too,
  // retries is 3 and the state turns to disabled. A failed refresh lands here even when an older
  // rating is still there to show.
  if (isError && !isFetching) return { ...known, state: retries < MAX_RETRIES ? "failed" : "disabled" };
  return { ...known, state: rating ? "rated" : "loading" };
}
