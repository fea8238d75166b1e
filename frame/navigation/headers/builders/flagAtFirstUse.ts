import { featureFlagsManager } from "@quarvel/core/flags";

type FlagName = Parameters<typeof featureFlagsManager.getFeatureFlag>[0];

/** Keeps what a flag says when it is first needed, so that a screen's header doesn't change while the app runs. */
export function flagAtFirstUse(name: FlagName): () => boolean {
  let isOn: boolean | undefined;
  return () => {
    isOn ??= !!featureFlagsManager.getFeatureFlag(name);
    return isOn;
  };
}
