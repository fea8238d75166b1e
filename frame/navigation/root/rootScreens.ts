import { createScreenRegistry, prepareScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenName } from "@quarvel/frame/navigation/screens";

const rootScreens = createScreenRegistry();

/** Adds screens that lie over the main page: whole flows, modals, pages without the bottom tabs. */
export const registerRootScreens = rootScreens.add;

/** For whoever fetches a screen's data before opening it: its code comes in the same time. */
export function prepareRootScreen(name: ScreenName): void {
  const entry = rootScreens.get().find((screen) => screen.name === name);
  if (entry) void prepareScreen(entry);
}

/** For the app's layout, which draws them. */
export const useRootScreens = rootScreens.use;
