import { logger } from "@quarvel/core/logger";
import { type ComponentType, lazy, useState } from "react";

type Load<Props extends object> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A card whose code is loaded when a page is about to show it. Once the code is there, the card is drawn at once:
 * React's `lazy` alone would hide it up to 0.3 seconds longer behind its placeholder.
 */
export function lazyCard<Props extends object>(load: Load<Props>) {
  let Ready: ComponentType<Props> | undefined;
  const Later = lazy(() => untilLoaded(load));

  function LazyCard(props: Props) {
    // What was drawn first stays, and with it what the card remembers.
    const [Card] = useState(() => Ready ?? Later);
    return <Card {...props} />;
  }

  async function prepare() {
    Ready ??= (await load()).default;
  }
  return Object.assign(LazyCard, { prepare });
}

const PAUSE_BETWEEN_TRIES_MS = 3000;

/** React keeps a failure for good: code that was lost with the connection would cost the card until the next start. */
async function untilLoaded<Props extends object>(load: Load<Props>): ReturnType<Load<Props>> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      logger.error("A card could not be loaded", error);
      await new Promise((done) => setTimeout(done, PAUSE_BETWEEN_TRIES_MS));
    }
  }
}
