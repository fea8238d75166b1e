import { type FlagName, featureFlagsManager } from "@quarvel/core/flags";

/** Keeps what a flag says when it is first needed, so that a screen's header doesn't change while the app runs. */
export function flagAtFirstUse(name: FlagName): () => boolean {
  let isOn: boolean | undefined;
  return () => {
    isOn ??= !!featureFlagsManager.getFeatureFlag(name);
    return isOn;
  };
}
