import { logger } from "@quarvel/core/logger";
import { type ComponentType, useEffect, useState } from "react";
import { ScreenLoadError } from "./ScreenLoadError";

/** A screen whose code is loaded when it is first opened. A failed load, say without a connection, can be repeated. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let Screen: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [state, setState] = useState<"loading" | "failed" | "ready">(Screen ? "ready" : "loading");

    useEffect(() => {
      if (state !== "loading") return;
      let isShown = true;
      load().then(
        (loaded) => {
          Screen = loaded;
          if (isShown) setState("ready");
        },
        (error) => {
          logger.error("A screen could not be loaded", error);
          if (isShown) setState("failed");
        },
      );
      return () => {
        isShown = false;
      };
    }, [state]);

    if (state === "failed") return <ScreenLoadError onRetry={() => setState("loading")} />;
    return Screen ? <Screen {...props} /> : null;
  };
}
