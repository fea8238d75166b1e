import { useSyncExternalStore } from "react";
import type { MeasureInWindowOnSuccessCallback, View } from "react-native";
import type { WindowSize } from "./types";

const hasDocument = typeof document !== "undefined";
const darkScheme = hasDocument ? window.matchMedia("(prefers-color-scheme: dark)") : undefined;

function onScheme(listener: () => void) {
  darkScheme?.addEventListener("change", listener);
  return () => darkScheme?.removeEventListener("change", listener);
}

export function isDark(): boolean {
  return darkScheme?.matches ?? false;
}

export function useIsDark(): boolean {
  return useSyncExternalStore(onScheme, isDark, isDark);
}

/** Browsers tell the wanted text size by the root element's font, 16 points when nobody changed it. */
function measureFontScale(): number {
  return Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;
}

// Every text on the page asks and listens, so all share one answer and one gauge.
const fontScaleListeners = new Set<() => void>();
let watchedFontScale: number | undefined;

export function fontScale(): number {
  if (!hasDocument) return 1;
  return watchedFontScale ?? measureFontScale();
}

/** No event tells of a new font size, but an element one "rem" wide changes its width with it. */
function watchFontScale() {
  const gauge = document.createElement("div");
  gauge.style.cssText = "position: absolute; width: 1rem; height: 0; visibility: hidden;";
  gauge.ariaHidden = "true";
  watchedFontScale = measureFontScale();
  new ResizeObserver(() => {
    watchedFontScale = measureFontScale();
    for (const listener of fontScaleListeners) listener();
  }).observe(document.body.appendChild(gauge));
}

function onFontScale(listener: () => void) {
  if (watchedFontScale === undefined) watchFontScale();
  fontScaleListeners.add(listener);
  return () => void fontScaleListeners.delete(listener);
}

export function useFontScale(): number {
  return useSyncExternalStore(onFontScale, fontScale, fontScale);
}

const COLUMN_WIDTH = 480;
let lastSize: WindowSize = { width: 390, height: 844 };

/** The app's column, not the whole page. The same record as long as nothing changed. */
export function windowSize(): WindowSize {
  if (!hasDocument) return lastSize;
  const column = document.getElementById("root")?.clientWidth;
  const width = column || Math.min(window.innerWidth, COLUMN_WIDTH);
  const height = window.innerHeight;
  if (width !== lastSize.width || height !== lastSize.height) lastSize = { width, height };
  return lastSize;
}

function onResize(listener: () => void) {
  window.addEventListener("resize", listener);
  return () => window.removeEventListener("resize", listener);
}

export function useWindowSize(): WindowSize {
  return useSyncExternalStore(onResize, windowSize, windowSize);
}

/** Browsers keep what has the focus in view by themselves. */
export const useKeyboardHeight = (): number => 0;

/** In a wide browser the app's column, with the sheets over it, begins further right than the page. */
export function measureInApp(
  view: View | null | undefined,
  onMeasured: MeasureInWindowOnSuccessCallback,
): void {
  const left = document.getElementById("root")?.getBoundingClientRect().left ?? 0;
  view?.measureInWindow((x, ...rest) => onMeasured(x - left, ...rest));
}
