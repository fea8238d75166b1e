import type { AnyStack } from "@quarvel/frame/navigation/screen-registry";
import type { ComponentType, ReactElement } from "react";
import { getTabSharedScreens } from "./sharedScreens";

interface TabContents {
  MoreTabStackScreen: ComponentType;
  ShopMakeoverNavigator: ComponentType<{ getTabSharedScreens: (Stack: AnyStack) => ReactElement[] }>;
}

const contents: Partial<TabContents> = {};

/** The features behind the More and Shop tabs hand in their stacks at start-up. */
export function registerTabContents(given: Partial<TabContents>) {
  Object.assign(contents, given);
}

export function MyQuarvelMoreTab() {
  const { MoreTabStackScreen } = contents;
  return MoreTabStackScreen ? <MoreTabStackScreen /> : null;
}

export function MyQuarvelShopMakeoverTab() {
  const { ShopMakeoverNavigator } = contents;
  return ShopMakeoverNavigator ? <ShopMakeoverNavigator getTabSharedScreens={getTabSharedScreens} /> : null;
}
