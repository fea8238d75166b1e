/*
 * Holds the selection and moves the map and the sheet together. The caller attaches the two refs
 * and passes presses in; select, showAll, pressCluster and focusOnCurrentDevice all end in show,
 * which sets the selection, the sheet's height and the camera in one go. Apart from that, an
 * effect moves the camera when the region around all devices changes.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import type { MapHandle, MapRegion } from "@quarvel/platform/map";
import type { BottomSheetHandle } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { confidenceOf, placeOf } from "../devices";
import type { DeviceLocation } from "../records";
import {
  getFocusedCurrentDeviceRegion,
  getRegionForCoordinateRadius,
  getRegionFromPlaces,
  handleRadiusMiles,
  regionInOpenPart,
} from "../regions";
import { reportClick } from "../reports";
import type { LocationCardData } from "../state";

const LOWEST_SHEET_HEIGHT = 75;
/**
 * Also the height that regions are framed above, whichever snap point the sheet is at.
 */
const DEFAULT_SHEET_HEIGHT = 365;
/**
 * An index into snapPoints, so it has to change with their order.
 */
export const INITIAL_SNAP_INDEX = 1;

const MOVE_MS = { toThisPhone: 200, toDevice: 250, back: 300 };

/** Which device is selected, and where the map and the sheet move when that changes. */
export function useLocationMap({ devices, region }: LocationCardData) {
  const { width, height } = useWindowSize();
  const { top } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<BottomSheetHandle>(null);
  // Keeps the ctn and not the device: a load brings new objects, and the lookup below then finds
  // the fresh one.
  const [selectedCtn, setSelectedCtn] = useState<string>();
  const [isOnThisPhone, setIsOnThisPhone] = useState(false);
  const leaveThisPhone = () => setIsOnThisPhone(false);
  // A device that stops sharing is no longer selected.
  const selected = devices.find(({ properties }) => properties.ctn === selectedCtn);

  // With a height of 800 and 100 covered on top, 335 points stay open. A narrow region one degree
  // tall then needs 800 / 335, about 2.39 degrees, for the whole map.
  const aboveSheet = (wanted: MapRegion) =>
    regionInOpenPart(wanted, {
      width,
      height,
      coveredTop: top + Space._7Xl,
      coveredBottom: DEFAULT_SHEET_HEIGHT,
    });
  const wholeRegion = aboveSheet(region);
  // State keeps the first value, so later regions reach the map as animated moves.
  const [initialRegion] = useState(wholeRegion);

  // New positions and a new choice move the map, unless the customer is looking at one device.
  const follow = useEffectEvent((to: MapRegion) => {
    // The effect event reads the current selection without making it a dependency, so deselecting
    // doesn't start a second move beside the one from show.
    if (!selected && !isOnThisPhone) map.current?.animateToRegion(to, MOVE_MS.back);
  });
  // The region is a new object on each render; as text it differs only when one of its numbers
  // does.
  const wholeRegionText = JSON.stringify(wholeRegion);
  useEffect(() => follow(JSON.parse(wholeRegionText)), [wholeRegionText]);

  // Leaving out the device clears the selection. Leaving out the region keeps the camera still,
  // while the selection and the sheet still change.
  function show(to: MapRegion | undefined, durationMs: number, snapIndex: number, device?: DeviceLocation) {
    setSelectedCtn(device?.properties.ctn);
    leaveThisPhone();
    sheet.current?.snapToIndex(snapIndex);
    if (to) map.current?.animateToRegion(to, durationMs);
  }

  // Moves even if the region is the same as before, which brings the map back after the customer
  // has dragged it.
  const showAll = (snapIndex: number) => show(wholeRegion, MOVE_MS.back, snapIndex);

  function select(device: DeviceLocation) {
    const place = placeOf(device);
    // An uncertainty of 1000 metres gives a radius of about 0.93 miles; 10 metres would give 0.01,
    // so the floor of 0.15 applies.
    const around = place && getRegionForCoordinateRadius(place, handleRadiusMiles(confidenceOf(device)));
    show(around && aboveSheet(around), MOVE_MS.toDevice, INITIAL_SNAP_INDEX, device);
  }

  function pressMarker(device: DeviceLocation) {
    reportClick("expandedLocationPage", `device_marker_${devices.indexOf(device)}`);
    // A second press on the selected marker deselects it and lowers the sheet.
    if (device === selected) showAll(0);
    else select(device);
  }

  /** Devices at one spot never come apart: the list is there to choose from. */
  const pressCluster = (members: DeviceLocation[]) =>
    show(aboveSheet(getRegionFromPlaces(members.map(placeOf))), MOVE_MS.toDevice, INITIAL_SNAP_INDEX);

  // Without a current device in the list it shows all devices; if that device has no place,
  // nothing moves and the selection stays.
  function focusOnCurrentDevice() {
    reportClick("expandedLocationPage", "Arrow");
    const phone = devices.find(({ properties }) => properties.isCurrentDevice);
    if (!phone) return showAll(INITIAL_SNAP_INDEX);
    const place = placeOf(phone);
    if (!place) return;
    show(getFocusedCurrentDeviceRegion(place, DEFAULT_SHEET_HEIGHT / height), MOVE_MS.toThisPhone, 0);
    // Has to come after show, which sets this to false; in the other order the button would never
    // become active.
    setIsOnThisPhone(true);
  }

  // From low to high: a height of 800 and a top inset of 50 give 75, 365 and 750.
  const snapPoints = [LOWEST_SHEET_HEIGHT, DEFAULT_SHEET_HEIGHT, height - top];
  return {
    map,
    sheet,
    snapPoints,
    initialRegion,
    selected,
    select,
    showAll,
    pressMarker,
    pressCluster,
    focusOnCurrentDevice,
    isOnThisPhone,
    leaveThisPhone,
  };
}
