import { useSyncExternalStore } from "react";
import { type FlagName, featureFlagsManager } from "./featureFlagsManager";

function subscribe(onChange: () => void) {
  const subscription = featureFlagsManager.featureFlags$.subscribe(onChange);
  return () => subscription.unsubscribe();
}

/** A flag while drawing: the component draws again when it changes. */
export function useFeatureFlagEnabled(key: FlagName): boolean {
  const read = () => featureFlagsManager.getFeatureFlag(key);
  return useSyncExternalStore(subscribe, read, read);
}

/** All flags as they came, by name. */
export function useFeatureFlags(): Readonly<Record<string, unknown>> {
  return useSyncExternalStore(subscribe, featureFlagsManager.getAll, featureFlagsManager.getAll);
}
