import { useSyncExternalStore } from "react";
import { BehaviorSubject } from "rxjs";

export type StartupState = "starting" | "ready" | "failed";

export const startup$ = new BehaviorSubject<StartupState>("starting");

const subscribe = (onChange: () => void) => {
  const subscription = startup$.subscribe(onChange);
  return () => subscription.unsubscribe();
};

export function useStartupState(): StartupState {
  return useSyncExternalStore(subscribe, () => startup$.value);
}
