import type { AppState } from "./types";

export function appState(): AppState {
  return typeof document !== "undefined" && document.visibilityState === "hidden" ? "background" : "active";
}

export function onAppState(listener: (state: AppState) => void): () => void {
  if (typeof document === "undefined") return () => {};
  const tell = () => listener(appState());
  document.addEventListener("visibilitychange", tell);
  return () => document.removeEventListener("visibilitychange", tell);
}

/** A browser's own questions stop the whole page. */
export const watchCover = () => ({ isCovered: () => false, stop() {} });

/** Browsers have no back button that an app could answer: theirs changes the address. */
export function onBack(_listener: () => boolean): () => void {
  return () => {};
}
