import { type ComponentType, lazy, useState } from "react";

/**
 * A card whose code is loaded when a page is about to show it. Once the code is there, the card is drawn at once:
 * React's `lazy` alone would hide it up to 0.3 seconds longer behind its placeholder.
 */
export function lazyCard<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Ready: ComponentType<Props> | undefined;
  const Later = lazy(load);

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
