import type { AppState } from "./types";

export declare function appState(): AppState;
export declare function onAppState(listener: (state: AppState) => void): () => void;
/** Android's back button. A listener that answers true has used the press up; the last added is asked first. */
export declare function onBack(listener: () => boolean): () => void;
/** Runs the task once animations and touches have ended. */
export declare function afterInteractions(task: () => void): { cancel(): void };
