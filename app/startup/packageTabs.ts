import { appNavigationManager } from "@quarvel/frame/navigation/root";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { MyQuarvelMoreTab, tabStack } from "@quarvel/frame/navigation/tab-stacks";
import { tabIcon } from "@quarvel/frame/navigation/tabs";

type PackageStack = "HomeStack" | "ServicesStack" | "DevicesStack" | "ProfilesStack" | "AccountStack";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<PackageStack, undefined> {}
}

/** Gives the tabs of the navigation package what they begin with: the same stacks as on the app's own main page. */
export function fillPackageTabs(): void {
  const beginsWith = (name: PackageStack, screen: Omit<ScreenEntry, "name">) => ({
    name,
    // The stacks bring headers of their own.
    options: { headerShown: false },
    ...screen,
  });
  const HomeTab = () => import("../main-page/PackageHomeTab").then((file) => file.PackageHomeTab);

  appNavigationManager.tabsManager
    .addScreensToHomeTab(beginsWith("HomeStack", { getComponent: HomeTab }))
    .addScreensToServicesTab(beginsWith("ServicesStack", { component: tabStack("services") }))
    .addScreensToDevicesTab(beginsWith("DevicesStack", { component: tabStack("devices") }))
    .addTabInfo("Profiles", {
      screens: [beginsWith("ProfilesStack", { component: tabStack("profiles") })],
      icon: tabIcon("Profiles"),
    })
    .addScreensToAccountTab(beginsWith("AccountStack", { component: MyQuarvelMoreTab }));
}
