import { type ComponentType, lazy } from "react";

/** A card whose code is loaded when a page is about to show it. */
export function lazyCard<Props>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return Object.assign(lazy(load), { load });
}
