export { afterInteractions } from "./afterInteractions";
export { appState, onAppState, onBack, watchCover } from "./appState";
export type { AppState } from "./types";
