/*
 * Keeps the area that the customer looks at and the marker or address that is open, and changes
 * them on map events, presses and new positions. Every new area is set by `load`; `goTo` moves the
 * map as well. The visible region is kept in a ref, as it is needed only when a search of it is
 * asked for.
 */
import { logger } from "@quarvel/core/logger";
import { MarkerImage } from "@quarvel/core/types";
import { type MapEvent, MyQuarvelMapEventValues } from "@quarvel/features/map";
import type { MapHandle, MapPoint, MapRegion } from "@quarvel/platform/map";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  CELL_TOWER,
  LOCATION,
  type MapItem,
  type ModalContent,
  type NetworkMapAnalytics,
  WIFI,
} from "../records";
import { reportClick } from "../reports";
import { getRegionFromLocation } from "./regions";
import type { Area } from "./useNetworkMapData";
import { useOwnPosition } from "./useOwnPosition";

const PAN_STOP_DELAY = 400;
/** In a taller region all that is loaded around its middle would lie on one point. */
const TALLEST_SEARCHED_DEGREES = 0.2;

const isActiveTower = ({ geometry }: MapItem) => geometry?.[0]?.image === MarkerImage.CELL_TOWER_ACTIVE;

/** Where the customer looks: at their own position, a searched address, or wherever they dragged the map. */
export function useExploration({ networkMapPage: reports }: NetworkMapAnalytics) {
  const own = useOwnPosition({ mayAsk: true });
  const map = useRef<MapHandle>(null);
  const shown = useRef<MapRegion>(undefined);
  const panTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [area, setArea] = useState<Area>();
  const [showRefreshButton, setShowRefreshButton] = useState(false);
  const [modalContent, setModalContent] = useState<ModalContent>();

  function load({ latitude, longitude }: MapPoint, kind: Area["kind"]) {
    // Otherwise a drag just before would bring the refresh button back over an area that has only
    // now been loaded.
    clearTimeout(panTimer.current);
    setShowRefreshButton(false);
    setArea({ latitude, longitude, kind });
  }

  function goTo(place: MapPoint, kind: Area["kind"], durationMs?: number) {
    load(place, kind);
    map.current?.animateToRegion(getRegionFromLocation(place), durationMs);
  }

  // A slow first position leaves a customer at the place that they have searched for meanwhile.
  const arrive = useEffectEvent((position: MapPoint) => {
    // Without an area the position is always followed. With one, it is followed only when this is
    // no longer the first try.
    if (!area || !own.isFirstTry) goTo(position, "own", 0);
  });
  useEffect(() => {
    // Only a new position runs this. The area is read through the effect event, so changing it
    // does not pull the map back.
    if (own.position) arrive(own.position);
  }, [own.position]);
  useEffect(() => () => clearTimeout(panTimer.current), []);

  function onMapEvent(event: MapEvent, item?: MapItem) {
    if (event === MyQuarvelMapEventValues.ON_PAN_DRAG) {
      clearTimeout(panTimer.current);
      // Every drag event starts the wait anew, so the button appears 400 ms after the last one.
      panTimer.current = setTimeout(() => setShowRefreshButton(true), PAN_STOP_DELAY);
      return;
    }
    logger.debug(`NetworkMap: onMapEvent: ${event}`);
    if (event !== MyQuarvelMapEventValues.ON_MARKER_PRESS || !item?.itemType) return;
    const isActive = isActiveTower(item);
    reportClick(reports?.markerClick, isActive ? "activeCellTower" : item.type);
    // A new object at each press, so the same marker can open its tray again after it was closed.
    if (item.type === CELL_TOWER || item.type === WIFI) setModalContent({ ...item, isActive });
  }

  function onRecenter() {
    logger.info("onRecenter");
    const from = area?.kind === "own" ? "ownArea" : "search";
    reportClick(reports?.recenterClick, own.state === "denied" ? "locationDenied" : from);
    if (own.state === "denied") void own.askForPermission();
    else if (own.position) goTo(own.position, "own");
    else logger.info("onRecenter no region to go to.");
  }

  function onRefreshMap() {
    logger.info("onRefreshClick");
    const region = shown.current;
    // The whole country is 30 degrees tall, over the limit of 0.2, so the map closes in on its
    // middle before the search. A region 0.1 tall is loaded as it stands. If no region was ever
    // reported nothing loads, but the click is still reported.
    if (region && region.latitudeDelta > TALLEST_SEARCHED_DEGREES) goTo(region, "dragged");
    else if (region) load(region, "dragged");
    reportClick(reports?.searchThisAreaClick);
  }

  function onAddressFound(address: string, place: MapPoint) {
    goTo(place, "searched", 0);
    setModalContent({ type: LOCATION, address });
  }

  function onRegionChange(region: MapRegion) {
    shown.current = region;
  }

  return {
    own,
    map,
    area,
    showRefreshButton,
    modalContent,
    onMapEvent,
    onRegionChange,
    onRecenter,
    onRefreshMap,
    onAddressFound,
  };
}

export type Exploration = ReturnType<typeof useExploration>;
