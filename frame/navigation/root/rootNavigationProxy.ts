/*
 * Finds methods by name on the current navigator and keeps them until that navigator changes.
 * Those built by customNavigationMethodsBuilder win over the navigator's own of the same name.
 */
import { type AnyMethod, createForwardingObject } from "./forwarding";
import { customNavigationMethodsBuilder } from "./navigationMethods";
import { getNavigator, type Navigator } from "./rootNavigationRef";
import type { RootNavigation } from "./types";

/** Passes every call on to the navigator that the app's layout has on screen at that moment. */
export function createRootNavigationProxy(): RootNavigation {
  const methods = new Map<string, AnyMethod | undefined>();
  let held: Navigator | undefined;
  let ownMethods: Record<string, AnyMethod> = {};

  return createForwardingObject<RootNavigation>((name) => {
    const navigator = getNavigator();
    // Kept methods belong to one navigator, so they are dropped when it is unmounted or another
    // takes its place.
    if (held !== navigator) {
      methods.clear();
      held = navigator;
      ownMethods = navigator ? { ...customNavigationMethodsBuilder(navigator) } : {};
    }
    if (held && !methods.has(name)) {
      methods.set(name, ownMethods[name] ?? (held as unknown as Record<string, AnyMethod>)[name]);
    }
    // Without a navigator the map is empty, and the call returns undefined.
    return (...args: unknown[]) => methods.get(name)?.(...args);
  });
}
