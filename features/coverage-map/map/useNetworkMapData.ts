/*
 * Loads the layers and the cell's location around an area, and reports once the layers are there.
 * Each layer starts with a near request and adds a wider one when the near answer counts no
 * towers. Nothing is requested without an area, and the flags decide about the Wi-Fi layer and the
 * cell's location.
 */
import { AnalyticsManager, type SystemEvent } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import type { MapPoint } from "@quarvel/platform/map";
import { skipToken } from "@reduxjs/toolkit/query";
import { useEffect } from "react";
import { CELL_TOWER, type MapData, type MapDataRequest, WIFI } from "../records";
import { useGetMapDataQuery, useLazyGetCellLocationQuery } from "../state";

const NEAR_MILES = 2;
const WIDER_MILES = 8;

/** The point that the layers are loaded around, and how the customer came to it. */
export interface Area extends MapPoint {
  kind: "own" | "searched" | "dragged";
}

/**
 * Only a count of exactly 0 is empty; an answer that is missing or has no metadata is not.
 */
const isEmpty = (data?: MapData) => data?.metadata?.totalCellsTower === 0;

/** Where there is nothing near, it looks farther before it calls the area empty. */
function useLayer(request: Omit<MapDataRequest, "radiusMiles"> | undefined) {
  const near = useGetMapDataQuery(request ? { ...request, radiusMiles: NEAR_MILES } : skipToken);
  // `currentData` drops the last area's answer as soon as the request changes, so an old empty
  // answer can't widen a new search. With 0 towers within 2 miles, the answer for 8 miles takes
  // over, failures included.
  const isWidened = request && isEmpty(near.currentData);
  const wider = useGetMapDataQuery(isWidened ? { ...request, radiusMiles: WIDER_MILES } : skipToken);
  const { currentData: data, isFetching, isError, refetch } = isWidened ? wider : near;
  return {
    data,
    isFetching,
    isEmpty: isEmpty(data),
    hasFailed: isError && !isFetching,
    // Does nothing unless this layer failed, which also keeps a skipped query from being
    // refetched, as that would throw.
    retry: () => isError && refetch(),
  };
}

export function useNetworkMapData(area: Area | undefined, systemEvent: SystemEvent | undefined) {
  const showsWifi = useFeatureFlagEnabled("SVC_NETWORK_MAP_WIFI_LOCATIONS_LAYER");
  const showsCellLocation = useFeatureFlagEnabled("SVC_NETWORK_MAP_SHOW_USER_LOCATION_MARKER");
  const point = area && { latitude: area.latitude, longitude: area.longitude };
  const cellTowers = useLayer(point && { ...point, layer: CELL_TOWER, isAtPhone: area.kind === "own" });
  const wifi = useLayer(point && showsWifi ? { ...point, layer: WIFI } : undefined);

  const [askCellLocation, { currentData: cellLocation }] = useLazyGetCellLocationQuery();
  useEffect(() => {
    if (!area) return;
    logger.info("fetching network map data...");
    // Depends on the area as an object, so searching the same point again asks again.
    if (showsCellLocation) void askCellLocation({ latitude: area.latitude, longitude: area.longitude });
  }, [area, showsCellLocation, askCellLocation]);

  useEffect(() => {
    // Waits for both layers while Wi-Fi is shown, so that one event carries both counts; with the
    // flag off the Wi-Fi count is undefined.
    if (!systemEvent || !cellTowers.data || (showsWifi && !wifi.data)) return;
    const optionalData = {
      cellTowerCount: cellTowers.data.networkInfo.length,
      wifiCount: wifi.data?.networkInfo.length,
    };
    AnalyticsManager.sendRNSystemEvent({ ...systemEvent, statusCode: "0", successFlag: 1, optionalData });
  }, [systemEvent, cellTowers.data, wifi.data, showsWifi]);

  return { cellTowers, wifi, cellLocation };
}

export type NetworkMapData = ReturnType<typeof useNetworkMapData>;
