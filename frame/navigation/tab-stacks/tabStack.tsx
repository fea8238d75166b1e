import { logger } from "@quarvel/core/logger";
import { type AnyStack, lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import { getTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import type { ComponentType, ReactElement } from "react";

/** The stacks that the main page mounts in its tabs. Features bring them; the main page knows only these names. */
export type TabStackName =
  | "welcome"
  | "trialDashboard"
  | "homeClassic"
  | "home"
  | "services"
  | "servicesLander"
  | "devices"
  | "activity"
  | "profiles"
  | "shop"
  | "more"
  | "chat";

export interface TabStackProps {
  /** Adds the screens that all tabs share. */
  getStackScreens?: (Stack: AnyStack) => ReactElement[];
}

type LoadStack = () => Promise<ComponentType<TabStackProps>>;

const NotInAppYet = lazyScreen(() => import("./NotInAppYet").then((file) => file.NotInAppYet));

const stacks = new Map<TabStackName, ComponentType<TabStackProps>>();
const tabs = new Map<TabStackName, ComponentType<object>>();

/** Brings a tab's contents, loaded when the tab is first shown: `() => import("./X").then((file) => file.X)`. */
export function registerTabStack(name: TabStackName, load: LoadStack): void {
  if (stacks.has(name)) logger.error(`registerTabStack: "${name}" is taken`);
  else stacks.set(name, lazyScreen(load));
}

export const hasTabStack = (name: TabStackName) => stacks.has(name);

/** A tab's contents; the same component at each call, so that the tab keeps what it shows. */
export function tabStack(name: TabStackName): ComponentType<object> {
  const known = tabs.get(name);
  if (known) return known;
  const TabStack = () => {
    const Stack = stacks.get(name);
    return Stack ? <Stack getStackScreens={getTabSharedScreens} /> : <NotInAppYet tab={name} />;
  };
  tabs.set(name, TabStack);
  return TabStack;
}

export const MyQuarvelMoreTab = tabStack("more");
export const MyQuarvelShopMakeoverTab = tabStack("shop");
