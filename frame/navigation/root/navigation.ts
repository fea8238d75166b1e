import { type AnyMethod, createForwardingObject } from "./forwarding";
import { type AppNavigationManager, createAppNavigationManager } from "./navigationManager";
import type { RootNavigation } from "./types";

let current: RootNavigation | undefined;

/**
 * The app-wide navigation. It can be imported and passed around from the very start; until start-up has chosen the
 * navigation behind it, its calls do nothing. With the navigation package it also holds its two managers.
 */
export const appNavigationManager = createForwardingObject<AppNavigationManager>((name) => {
  if (name === "tabsManager" || name === "rootStackManager") {
    return (current as AppNavigationManager | undefined)?.[name];
  }
  return (...args: unknown[]) =>
    (current as unknown as Record<string, AnyMethod> | undefined)?.[name]?.(...args);
});

export const rootNavigation: RootNavigation = appNavigationManager;

export const navigation = {
  /** Called once at start-up, with the factory of the navigation to use. */
  init(create: () => RootNavigation = createAppNavigationManager) {
    current = create();
  },
};
