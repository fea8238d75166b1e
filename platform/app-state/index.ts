export { afterInteractions } from "./afterInteractions";
export { appState, onAppState, onBack } from "./appState";
export type { AppState } from "./types";
