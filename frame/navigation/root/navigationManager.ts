/*
 * Builds the object behind `rootNavigation`: the tabs, the root stack that holds them as a screen,
 * and the navigation methods. The two managers can be used at once, to add screens before anything
 * is drawn. The methods are looked up by name as they are asked for, and do nothing until there is
 * a navigator.
 */
import { RootScreensName } from "@quarvel/frame/navigation/ids";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { createTabsManager, defaultTabScreens, type TabsManager } from "@quarvel/frame/navigation/tabs";
import type { ComponentType } from "react";
import { type AnyMethod, createForwardingObject } from "./forwarding";
import { customNavigationMethodsBuilder } from "./navigationMethods";
import { getNavigator, rootNavigationRef as ref } from "./rootNavigationRef";
import { createRootStackManager, type RootStackManager } from "./rootStackManager";
import type { RootNavigation } from "./types";

/** The navigation package: its root stack and tabs, and every operation of `rootNavigation` over them. */
export interface AppNavigationManager extends RootNavigation {
  tabsManager: TabsManager;
  rootStackManager: RootStackManager;
}

export const getDefaultRootScreens = (component: ComponentType): ScreenEntry[] => [
  // The screens inside the tabs have headers of their own.
  { name: RootScreensName.HOME_TABS, component, options: { headerShown: false } },
];

export function createAppNavigationManager(): AppNavigationManager {
  // The tabs come first, since their navigator is the component of a root screen.
  const tabsManager = createTabsManager(defaultTabScreens);
  const rootStackManager = createRootStackManager(ref, getDefaultRootScreens(tabsManager.TabsNavigator));

  const methods = new Map<string, AnyMethod>();
  let ownMethods: Record<string, AnyMethod> | undefined;

  return createForwardingObject<AppNavigationManager>((name) => {
    if (name === "tabsManager") return tabsManager;
    if (name === "rootStackManager") return rootStackManager;

    // Built once, at the first name read after the navigator is there; until then each read tries
    // again.
    if (!ownMethods && getNavigator()) ownMethods = { ...customNavigationMethodsBuilder(ref) };
    if (ownMethods && !methods.has(name)) {
      // An own method goes before the library's of the same name. A name that neither has is not
      // kept, and calling it gives undefined.
      const method = ownMethods[name] ?? (ref as unknown as Record<string, AnyMethod>)[name];
      if (method) methods.set(name, method);
    }
    // Reading the name is what finds the method, not the call. `appNavigationManager` reads it
    // again at each call, so functions taken from there early work later.
    return (...args: unknown[]) => methods.get(name)?.(...args);
  });
}
