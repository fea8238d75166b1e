import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { afterInteractions } from "@quarvel/platform/app-state";
import { type ComponentType, useEffect, useState } from "react";

const RETRY_MS = 10_000;

/** Loads the overlays once the first screen shows. What was asked of them by then shows when they are there. */
export function LaterOverlays() {
  const [Overlays, setOverlays] = useState<ComponentType>();
  const isLaunchOver = appConfig.useFirstAnimationFinished();

  useEffect(() => {
    if (!isLaunchOver) return;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const load = () =>
      import("./Overlays").then(
        (file) => setOverlays(() => file.Overlays),
        (error) => {
          logger.error("The overlays could not be loaded", error);
          retry = setTimeout(load, RETRY_MS);
        },
      );
    const waiting = afterInteractions(load);
    return () => {
      waiting.cancel();
      clearTimeout(retry);
    };
  }, [isLaunchOver]);

  return Overlays ? <Overlays /> : null;
}
