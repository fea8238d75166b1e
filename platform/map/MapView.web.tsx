import { useIsDark } from "@quarvel/platform/appearance";
import {
  createContext,
  type PointerEvent,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type WheelEvent,
} from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { background } from "./background";
import {
  cameraFor,
  fromFrame,
  type MapCamera,
  type MapFrame,
  pointsPerMeter,
  regionOf,
  toFrame,
  toWorld,
} from "./projection";
import type { CircleProps, MapHandle, MapViewProps, MarkerProps, PolygonProps, TilesProps } from "./types";

/** The map that a marker or shape lies on. */
const Surface = createContext<{ camera: MapCamera; frame: MapFrame }>({
  camera: { center: { latitude: 0, longitude: 0 }, worldSize: 512 },
  frame: { width: 0, height: 0 },
});

const ZOOM_STEP = 2;
const KEY_STEP = 60;
const MOVES: Record<string, [number, number]> = {
  ArrowLeft: [-KEY_STEP, 0],
  ArrowRight: [KEY_STEP, 0],
  ArrowUp: [0, -KEY_STEP],
  ArrowDown: [0, KEY_STEP],
};
const ZOOMS: Record<string, number> = { "+": ZOOM_STEP, "=": ZOOM_STEP, "-": 1 / ZOOM_STEP };

/** A map of our own for browsers: plain blocks and streets, with everything that is laid over them in its place. */
export function MapView({
  initialRegion,
  mapType = "standard",
  isInteractive = true,
  onPress,
  onPanDrag,
  onRegionChange,
  onReady,
  children,
  style,
  testID,
  accessibilityLabel,
  ref,
}: MapViewProps & { ref?: Ref<MapHandle> }) {
  const isDark = useIsDark();
  const [frame, setFrame] = useState<MapFrame>();
  const [camera, setCamera] = useState<MapCamera>();
  const dragged = useRef<{ x: number; y: number; distance: number }>(undefined);
  const flight = useRef<number>(undefined);

  useImperativeHandle(ref, () => ({
    animateToRegion(region, durationMs = 500) {
      if (frame) fly(cameraFor(region, frame), durationMs);
    },
  }));
  useEffect(() => () => cancelAnimationFrame(flight.current ?? 0), []);

  function rest(next: MapCamera) {
    if (frame) onRegionChange?.(regionOf(next, frame));
  }

  function fly(to: MapCamera, durationMs: number) {
    const from = camera ?? to;
    const begun = performance.now();
    const draw = (now: number) => {
      const part = durationMs > 0 ? Math.min((now - begun) / durationMs, 1) : 1;
      const mix = (a: number, b: number) => a + (b - a) * (1 - (1 - part) ** 3);
      const next = {
        center: {
          latitude: mix(from.center.latitude, to.center.latitude),
          longitude: mix(from.center.longitude, to.center.longitude),
        },
        worldSize: Math.exp(mix(Math.log(from.worldSize), Math.log(to.worldSize))),
      };
      setCamera(next);
      if (part < 1) flight.current = requestAnimationFrame(draw);
      else rest(to);
    };
    cancelAnimationFrame(flight.current ?? 0);
    flight.current = requestAnimationFrame(draw);
  }

  function moved(dx: number, dy: number): MapCamera | undefined {
    if (!camera || !frame) return undefined;
    return {
      ...camera,
      center: fromFrame({ x: frame.width / 2 + dx, y: frame.height / 2 + dy }, camera, frame),
    };
  }

  function zoomed(factor: number): MapCamera | undefined {
    return camera && { ...camera, worldSize: Math.min(Math.max(camera.worldSize * factor, 512), 2 ** 29) };
  }

  function change(next: MapCamera | undefined) {
    if (!next) return;
    setCamera(next);
    rest(next);
  }

  function drag({ clientX: x, clientY: y }: PointerEvent) {
    const last = dragged.current;
    if (!last) return;
    const distance = last.distance + Math.abs(x - last.x) + Math.abs(y - last.y);
    const next = moved(last.x - x, last.y - y);
    if (next) setCamera(next);
    if (distance > 4) onPanDrag?.();
    dragged.current = { x, y, distance };
  }

  function release({ clientX, clientY, currentTarget }: PointerEvent) {
    const last = dragged.current;
    dragged.current = undefined;
    if (!last || !camera || !frame) return;
    if (last.distance > 4) return rest(camera);
    const box = currentTarget.getBoundingClientRect();
    onPress?.(fromFrame({ x: clientX - box.left, y: clientY - box.top }, camera, frame));
  }

  const hands = isInteractive && {
    tabIndex: 0,
    onPointerDown(event: PointerEvent) {
      event.currentTarget.setPointerCapture(event.pointerId);
      dragged.current = { x: event.clientX, y: event.clientY, distance: 0 };
    },
    onPointerMove: drag,
    onPointerUp: release,
    onPointerCancel: release,
    onWheel: (event: WheelEvent) => change(zoomed(Math.exp(-event.deltaY / 300))),
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const next = MOVES[event.key] ? moved(...MOVES[event.key]!) : zoomed(ZOOMS[event.key] ?? 0);
      if (!MOVES[event.key] && !ZOOMS[event.key]) return;
      event.preventDefault();
      change(next);
    },
  };

  return (
    <View
      style={[{ overflow: "hidden" }, style]}
      testID={testID}
      onLayout={({ nativeEvent: { layout } }) => {
        const next = { width: layout.width, height: layout.height };
        if (next.width === 0 || next.height === 0) return;
        setFrame(next);
        setCamera((known) => known ?? cameraFor(initialRegion, next));
        if (!frame) onReady?.();
      }}
    >
      {frame && camera && (
        <Surface.Provider value={{ camera, frame }}>
          <div
            {...hands}
            role="application"
            aria-label={accessibilityLabel ?? "Map"}
            style={{
              position: "absolute",
              inset: 0,
              touchAction: "none",
              cursor: isInteractive ? "grab" : undefined,
              ...background(camera, frame, { isDark: isDark || mapType !== "standard" }),
            }}
          />
          <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
            {children}
          </View>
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
  const { camera, frame } = useContext(Surface);
  const { x, y } = toFrame(coordinate, camera, frame);
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      role={onPress ? "button" : "img"}
      disabled={!onPress}
      onPress={onPress}
      style={{
        position: "absolute",
        left: x,
        top: y,
        zIndex,
        transform: [{ translateX: `${-anchor.x * 100}%` }, { translateY: `${-anchor.y * 100}%` }],
      }}
    >
      {children ?? (
        <svg width="28" height="36" viewBox="0 0 28 36" aria-hidden="true">
          <path d="M14 35C8 26 2 20 2 13a12 12 0 0 1 24 0c0 7-6 13-12 22Z" fill="#0b4a6e" />
          <circle cx="14" cy="13" r="4.5" fill="#fff" />
        </svg>
      )}
    </Pressable>
  );
}

/** Shapes let presses through to the map, except on themselves. */
function Shape({ children }: { children: React.ReactNode }) {
  return (
    <svg
      aria-hidden="true"
      style={{ position: "absolute", inset: 0, width: "100%", height: "100%", pointerEvents: "none" }}
    >
      {children}
    </svg>
  );
}

const paint = ({
  fillColor,
  strokeColor,
  strokeWidth = 1,
  onPress,
  testID,
}: Omit<PolygonProps, "points">) => ({
  fill: fillColor,
  stroke: strokeColor,
  strokeWidth,
  onClick: onPress,
  "data-testid": testID,
  pointerEvents: onPress ? ("auto" as const) : undefined,
});

export function Polygon({ points, ...look }: PolygonProps) {
  const { camera, frame } = useContext(Surface);
  const corners = points.map((point) => toFrame(point, camera, frame));
  return (
    <Shape>
      <polygon {...paint(look)} points={corners.map(({ x, y }) => `${x},${y}`).join(" ")} />
    </Shape>
  );
}

export function Circle({ center, radiusMeters, ...look }: CircleProps) {
  const { camera, frame } = useContext(Surface);
  const { x, y } = toFrame(center, camera, frame);
  return (
    <Shape>
      <circle {...paint(look)} cx={x} cy={y} r={radiusMeters * pointsPerMeter(center, camera)} />
    </Shape>
  );
}

export function Tiles({ urlTemplate, opacity }: TilesProps) {
  const { camera, frame } = useContext(Surface);
  const zoom = Math.max(0, Math.round(Math.log2(camera.worldSize / 256)));
  const [count, size] = [2 ** zoom, camera.worldSize / 2 ** zoom];
  const middle = toWorld(camera.center);
  const left = middle.x * camera.worldSize - frame.width / 2;
  const top = middle.y * camera.worldSize - frame.height / 2;
  const range = (from: number, length: number) => {
    const first = Math.max(0, Math.floor(from / size));
    const last = Math.min(count - 1, Math.floor((from + length) / size));
    return Array.from({ length: Math.max(0, last - first + 1) }, (_, at) => first + at);
  };

  const tiles = range(top, frame.height).flatMap((y) => range(left, frame.width).map((x) => ({ x, y })));

  return (
    <>
      {tiles.map(({ x, y }) => (
        <img
          key={`${zoom}/${x}/${y}`}
          alt=""
          src={urlTemplate.replace("{x}", `${x}`).replace("{y}", `${y}`).replace("{z}", `${zoom}`)}
          style={{
            position: "absolute",
            left: x * size - left,
            top: y * size - top,
            width: size,
            height: size,
            opacity,
            pointerEvents: "none",
          }}
        />
      ))}
    </>
  );
}
