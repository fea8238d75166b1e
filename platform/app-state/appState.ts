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

/** Tells until `stop` whether something of the phone's own lies over the app, such as its question for a fingerprint. */
export function watchCover(): { isCovered: () => boolean; stop: () => void } {
  // Android's questions only take the focus: the app stays "active". iPhones have no such events.
  let isBlurred = false;
  const blurs = [true, false].map((isBlur) =>
    NativeAppState.addEventListener(isBlur ? "blur" : "focus", () => {
      isBlurred = isBlur;
    }),
  );
  return {
    isCovered: () => isBlurred || appState() !== "active",
    stop: () => {
      for (const blur of blurs) blur.remove();
    },
  };
}

/** Android's back button. A listener that answers true has used the press up; the last added is asked first. */
export function onBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}
