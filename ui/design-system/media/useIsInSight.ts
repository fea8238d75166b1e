import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { appState, onAppState } from "@quarvel/platform/app-state";
import { useSyncExternalStore } from "react";

/** Whether the customer has the app open and the component's page in front: a film plays for nobody else. */
export function useIsInSight(): boolean {
  const isActive = useSyncExternalStore(onAppState, appState, appState) === "active";
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  return isActive && isInFront;
}
