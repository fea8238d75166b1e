import { logger } from "@quarvel/core/logger";
import type { AnyStack } from "@quarvel/frame/navigation/screen-registry";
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
  | "shop"
  | "more"
  | "chat";

export interface TabStackProps {
  /** Adds the screens that all tabs share. */
  getStackScreens?: (Stack: AnyStack) => ReactElement[];
}

const stacks = new Map<TabStackName, ComponentType<TabStackProps>>();

/** Call it with a `lazy` component: a tab's code is loaded when the tab is first shown. */
export function registerTabStack(name: TabStackName, component: ComponentType<TabStackProps>): void {
  if (stacks.has(name)) logger.error(`registerTabStack: "${name}" is taken`);
  else stacks.set(name, component);
}

export function tabStack(name: TabStackName): ComponentType<TabStackProps> | undefined {
  return stacks.get(name);
}
