import { logger } from "@quarvel/core/logger";
import {
  type AnyStack,
  type LazyComponent,
  type Load,
  lazyScreen,
} from "@quarvel/frame/navigation/screen-registry";
import { getTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import type { ComponentType, ReactElement } from "react";

/** The stacks that the main page mounts in its tabs. Features bring them; the main page knows only these names. */
export type TabStackName =
  | "welcome"
  | "trialDashboard"
  | "homeClassic"
  | "homeDynamic"
  | "home"
  | "services"
  | "servicesLander"
  | "devices"
  | "activity"
  | "profiles"
  | "shop"
  | "more";

export interface TabStackProps {
  /** Adds the screens that all tabs share. */
  getStackScreens?: (Stack: AnyStack) => ReactElement[];
}

const stacks = new Map<TabStackName, LazyComponent<TabStackProps>>();
const tabs = new Map<TabStackName, ComponentType<object>>();

/** Brings a tab's contents, loaded when the tab is first shown. */
export function registerTabStack(name: TabStackName, load: Load<ComponentType<TabStackProps>>): void {
  if (stacks.has(name)) logger.error(`registerTabStack: "${name}" is taken`);
  else stacks.set(name, lazyScreen(load));
}

/** Loads a tab's contents ahead. What fails here is tried again when the tab is shown. */
export const prepareTabStack = async (name: TabStackName) =>
  stacks
    .get(name)
    ?.prepare()
    .catch(() => {});

/** The same, for what `tabStack` has answered. */
export async function prepareTab(contents: ComponentType<object>): Promise<void> {
  for (const [name, known] of tabs) if (known === contents) await prepareTabStack(name);
}

export const hasTabStack = (name: TabStackName) => stacks.has(name);

/** A tab's contents; the same component at each call, so that the tab keeps what it shows. */
export function tabStack(name: TabStackName): ComponentType<object> {
  const known = tabs.get(name);
  if (known) return known;
  const TabStack = () => {
    const Stack = stacks.get(name);
    return Stack ? <Stack getStackScreens={getTabSharedScreens} /> : null;
  };
  tabs.set(name, TabStack);
  return TabStack;
}

export const MyQuarvelMoreTab = tabStack("more");
export const MyQuarvelShopMakeoverTab = tabStack("shop");
