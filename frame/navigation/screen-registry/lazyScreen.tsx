import { logger } from "@quarvel/core/logger";
import { type ComponentType, useEffect, useState } from "react";
import { type Load, loaded } from "./load";
import { ScreenFailure } from "./ScreenFailure";
import { ScreenLoading } from "./ScreenLoading";

/** A screen whose code is loaded when it is first opened. A failed load, say without a connection, can be repeated. */
export const lazyScreen = <Props extends object>(load: Load<ComponentType<Props>>) =>
  drawnOnceLoaded(load, { Loading: ScreenLoading, Failure: ScreenFailure });

/** A small part, such as a header's button, that shows once its code is there. Nobody can press "Try again" for it. */
export const lazyComponent = <Props extends object>(load: Load<ComponentType<Props>>) =>
  drawnOnceLoaded(load);

/** `prepare` loads ahead, so that the first drawing is whole. */
export type LazyComponent<Props> = ComponentType<Props> & { prepare(): Promise<void> };

interface StandIns {
  Loading?: ComponentType;
  Failure?: ComponentType<{ reason: "notLoaded"; onRetry: () => void }>;
}

const PAUSE_BETWEEN_TRIES_MS = 3000;

function drawnOnceLoaded<Props extends object>(
  load: Load<ComponentType<Props>>,
  { Loading, Failure }: StandIns = {},
): LazyComponent<Props> {
  let Ready: ComponentType<Props> | undefined;

  async function prepare() {
    Ready ??= await loaded(load);
  }

  function Lazy(props: Props) {
    const [state, setState] = useState<"loading" | "failed" | "ready">(Ready ? "ready" : "loading");

    useEffect(() => {
      if (state === "failed" && !Failure) {
        const timer = setTimeout(() => setState("loading"), PAUSE_BETWEEN_TRIES_MS);
        return () => clearTimeout(timer);
      }
      if (state !== "loading") return;
      prepare().then(
        () => setState("ready"),
        (error) => {
          logger.error("A screen could not be loaded", error);
          setState("failed");
        },
      );
    }, [state]);

    if (Ready) return <Ready {...props} />;
    if (state === "failed")
      return Failure ? <Failure reason="notLoaded" onRetry={() => setState("loading")} /> : null;
    return Loading ? <Loading /> : null;
  }
  return Object.assign(Lazy, { prepare });
}
