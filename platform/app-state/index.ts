export { afterInteractions, appState, onAppState, onBack } from "./appState";
export type { AppState } from "./types";
