/*
 * Draws the map in browsers, on a BrowserMap whose code is loaded only when a map is mounted.
 * Until it arrives, a drawn ground fills the frame; then the map goes into a context, and the
 * children are mounted. Markers and shapes take it from there and add themselves in effects, whose
 * cleanups come from the map's own methods. Effects depend on plain values rather than objects, so
 * that a new drawing with equal values leaves the map alone.
 */
import { useIsDark } from "@quarvel/platform/appearance";
import { createContext, type Ref, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { Pressable, View } from "react-native";
import type { BrowserMap } from "./BrowserMap";
import { drawnGround } from "./drawnGround";
import type { CircleProps, MapHandle, MapPoint, MapViewProps, MarkerProps, PolygonProps } from "./types";
import { useCamera } from "./useCamera";

/** The map that a marker or shape lies on. */
const Surface = createContext<BrowserMap | null>(null);

/**
 * Anchors are fractions of the picture's size, so this puts its middle on the place.
 */
const CENTER = { x: 0.5, y: 0.5 };

export function MapView({
  region,
  ground,
  mapType = "standard",
  isInteractive = true,
  showsPointsOfInterest: _,
  showsUserLocation,
  onReady,
  children,
  style,
  testID,
  accessibilityLabel = "Map",
  ref,
  ...listeners
}: MapViewProps & { ref?: Ref<MapHandle> }) {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap | null>(null);
  const firstRegion = useCamera(map, region, ref);
  // Satellite and hybrid maps get the dark ground even in a light appearance.
  const isDark = useIsDark() || mapType !== "standard";
  // The map receives this function instead of the listeners, so new callbacks need no new map.
  const latestListeners = useEffectEvent(() => listeners);
  const tellReady = useEffectEvent(() => onReady?.());

  useEffect(() => {
    let made: BrowserMap | undefined;
    let isWanted = true;
    import("./BrowserMap").then(
      ({ BrowserMap }) => {
        // The view may have gone while the code was loading. A map made then would never be
        // removed, as the cleanup has already run.
        if (!isWanted || !element.current) return;
        made = new BrowserMap(element.current, firstRegion, latestListeners);
        setMap(made);
        tellReady();
      },
      // Without a connection the drawn ground stays, and the screen around it goes on working.
      () => {},
    );
    // Clearing the state also unmounts the markers and shapes, which must not go on using a
    // removed map.
    return () => {
      isWanted = false;
      made?.remove();
      setMap(null);
    };
  }, [firstRegion]);

  // Each of these effects starts with the map missing and runs again once it is set.
  useEffect(() => map?.setInteractive(isInteractive), [map, isInteractive]);
  useEffect(() => map?.addDrawnGround(isDark), [map, isDark]);
  const { urlTemplate, credit } = ground ?? {};
  useEffect(() => {
    if (urlTemplate) return map?.addTiles({ urlTemplate, credit });
  }, [map, urlTemplate, credit]);

  return (
    <View style={[{ overflow: "hidden" }, style]} testID={testID}>
      <div
        ref={element}
        role={isInteractive ? "application" : "group"}
        aria-label={accessibilityLabel}
        style={{ position: "absolute", inset: 0, background: drawnGround(isDark) }}
      />
      {map && (
        <Surface.Provider value={map}>
          {children}
          {showsUserLocation && <OwnPosition />}
        </Surface.Provider>
      )}
    </View>
  );
}

export function Marker({
  coordinate,
  anchor = { x: 0.5, y: 1 },
  zIndex,
  onPress,
  children,
  testID,
  accessibilityLabel,
}: MarkerProps) {
  const map = useContext(Surface);
  // Made once and kept for the marker's life: the map places this element, while React draws the
  // picture into it through a portal.
  const [element] = useState(() => document.createElement("div"));
  const { latitude, longitude } = coordinate;
  // Latitude and longitude are compared one by one, so an equal coordinate in a new object does
  // not add the marker again.
  useEffect(
    () => map?.addMarker({ latitude, longitude }, element, zIndex),
    [map, latitude, longitude, element, zIndex],
  );

  // The shift is a share of the picture's own size. The default anchor of 0.5 and 1 gives -50% and
  // -100%, which puts the pin's tip on the place.
  const picture = {
    testID,
    accessibilityLabel,
    style: {
      position: "absolute",
      transform: [{ translateX: `${-anchor.x * 100}%` }, { translateY: `${-anchor.y * 100}%` }],
    },
    children: children ?? (
      <svg width="28" height="36" viewBox="0 0 28 36" aria-hidden="true">
        <path d="M14 35C8 26 2 20 2 13a12 12 0 0 1 24 0c0 7-6 13-12 22Z" fill="#0b4a6e" />
        <circle cx="14" cy="13" r="4.5" fill="#fff" />
      </svg>
    ),
  } as const;
  // Without onPress a marker is no button: it counts as an image if it has a label, and otherwise
  // has no role.
  return createPortal(
    onPress ? (
      <Pressable {...picture} role="button" onPress={() => onPress()} />
    ) : (
      <View {...picture} role={accessibilityLabel ? "img" : "none"} />
    ),
    element,
  );
}

/** As on phones, it never asks for the permission. */
function OwnPosition() {
  const [position, setPosition] = useState<MapPoint>();
  useEffect(() => {
    const watching = navigator.permissions
      .query({ name: "geolocation" })
      .then(({ state }) =>
        state === "granted" ? navigator.geolocation.watchPosition(({ coords }) => setPosition(coords)) : 0,
      );
    // The watch may begin after unmounting, so the cleanup waits for its number. Without the
    // permission that number is 0, which belongs to no watch, and clearing it does nothing.
    return () => void watching.then((watch) => navigator.geolocation.clearWatch(watch));
  }, []);

  return (
    position && (
      <Marker coordinate={position} anchor={CENTER} testID="ownPosition">
        <svg width="22" height="22" aria-hidden="true">
          <circle cx="11" cy="11" r="8" fill="#0079b1" stroke="#fff" strokeWidth="3" />
        </svg>
      </Marker>
    )
  );
}

function useShape(
  outline: Parameters<BrowserMap["addShape"]>[0],
  { onPress, ...look }: Omit<PolygonProps, "points">,
) {
  const map = useContext(Surface);
  // Runs the latest handler. Only gaining or losing a handler draws the shape again, not
  // exchanging one for another.
  const press = useEffectEvent(() => onPress?.());
  const isPressable = Boolean(onPress);
  // Callers write their points anew at every drawing: only other values draw the shape again.
  const drawing = JSON.stringify([outline, look]);
  useEffect(() => {
    // Reading the values back from the string keeps the effect dependent on that string alone.
    const [outline, look] = JSON.parse(drawing);
    return map?.addShape(outline, look, isPressable ? press : undefined);
  }, [map, drawing, isPressable]);
}

export function Polygon({ points, ...shape }: PolygonProps) {
  useShape(points, shape);
  return null;
}

export function Circle({ center, radiusMeters, ...shape }: CircleProps) {
  useShape({ center, radiusMeters }, shape);
  return null;
}
