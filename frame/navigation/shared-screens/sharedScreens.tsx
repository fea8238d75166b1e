import { appNavigationManager } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import {
  type AnyStack,
  createScreenRegistry,
  type ScreenEntry,
  toScreenElements,
} from "@quarvel/frame/navigation/screen-registry";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";

const sharedScreens = createScreenRegistry();
const zidaruduScreens = createScreenRegistry();

let isPackageFollowing = false;

/** Adds screens that open inside whichever tab the customer is in. */
export function registerTabSharedScreens(...screens: ScreenEntry[]): void {
  sharedScreens.add(...screens);
  if (isPackageFollowing) appNavigationManager.tabsManager.addCommonScreensToAllTabs(...screens);
}

/** The same for the stacks of the newer tab set alone. */
export const registerZidaruduTabSharedScreens = zidaruduScreens.add;

const elementsOf = (Stack: AnyStack, entries: readonly ScreenEntry[], ...names: string[]) =>
  toScreenElements(Stack, names.length ? entries.filter(({ name }) => names.includes(name)) : entries);

export const getTabSharedScreens = (Stack: AnyStack) => elementsOf(Stack, sharedScreens.get());

/** Stands beside the screens that all tabs share, so what is among those is left out here. */
export const getZidaruduTabSharedScreens = (Stack: AnyStack) => {
  const shared = new Set(sharedScreens.get().map(({ name }) => name));
  return toScreenElements(
    Stack,
    zidaruduScreens.get().filter(({ name }) => !shared.has(name)),
  );
};

export const getWebViewScreen = (Stack: AnyStack) =>
  elementsOf(Stack, sharedScreens.get(), WEB_VIEW_SCREEN_NAME);

export const getPdfViewerScreen = (Stack: AnyStack) =>
  elementsOf(Stack, sharedScreens.get(), SharedTabsScreensStackScreenName.SCREEN_PDF_WEB_VIEW);

export const getSupportNavigationTab = (Stack: AnyStack) => elementsOf(Stack, sharedScreens.get(), "Support");

/** Hands the shared screens to the navigation package, those to come as well: its tabs draw their own stacks. */
export function updateNavigation(): void {
  isPackageFollowing = true;
  appNavigationManager.tabsManager.addCommonScreensToAllTabs(...sharedScreens.get());
}
