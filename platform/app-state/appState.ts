import { BackHandler, AppState as NativeAppState } from "react-native";
import type { AppState } from "./types";

const stateOf = (state: string): AppState =>
  state === "background" || state === "inactive" ? state : "active";

export function appState(): AppState {
  return stateOf(NativeAppState.currentState);
}

export function onAppState(listener: (state: AppState) => void): () => void {
  const subscription = NativeAppState.addEventListener("change", (state) => listener(stateOf(state)));
  return () => subscription.remove();
}

/** Android's back button. A listener that answers true has used the press up; the last added is asked first. */
export function onBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}
