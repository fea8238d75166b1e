import { appConfig } from "@quarvel/core/config";
import { delay } from "@quarvel/core/utils/pure";
import { isOffline } from "@quarvel/platform/connection";
import { type ComponentType, lazy, useState } from "react";

type Load<Props extends object> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A card whose code is loaded when a page is about to show it. Once the code is there, the card is drawn at once:
 * React's `lazy` alone would hide it up to 0.3 seconds longer behind its placeholder.
 */
export function lazyCard<Props extends object>(load: Load<Props>) {
  let Ready: ComponentType<Props> | undefined;
  let Later = lazy(loadPatiently);

  async function loadPatiently() {
    try {
      return await untilLoaded(load);
    } catch (error) {
      // React keeps a failure for good. Once it has drawn this one, a card that is drawn anew tries again.
      setTimeout(() => {
        Later = lazy(loadPatiently);
      }, PAUSE_BETWEEN_TRIES_MS);
      throw error;
    }
  }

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
const MOST_TRIES = 5;

/** Code that was lost with the connection comes once that is back; a file that is gone for good is given up. */
async function untilLoaded<Props extends object>(load: Load<Props>): ReturnType<Load<Props>> {
  for (let tries = 1; ; ) {
    try {
      return await load();
    } catch (error) {
      if (!(await isOffline(appConfig.brenlowBaseUrl)) && tries++ === MOST_TRIES) throw error;
      await delay(PAUSE_BETWEEN_TRIES_MS);
    }
  }
}
