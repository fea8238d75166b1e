import { useEffect } from "react";
import { type DelaysConfig, type Tooltip, walkthroughManager } from "./walkthroughManager";

/** For pages and cards whose content brings the steps of a walkthrough. */
export function useWalkthroughData(
  key: string | undefined,
  tooltips: Tooltip[] | undefined,
  delays?: DelaysConfig,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: new delays alone are no new walkthrough
  useEffect(() => {
    const locations = new Set(tooltips?.map(({ location }) => location));
    for (const location of locations) {
      const group = tooltips?.filter((tooltip) => tooltip.location === location) ?? [];
      walkthroughManager.setTooltips({ [location]: group });
    }
    if (delays && key) walkthroughManager.setDelaysConfig({ [key]: delays });
  }, [key, tooltips]);
}
