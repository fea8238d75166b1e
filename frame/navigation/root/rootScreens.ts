import { createScreenRegistry } from "@quarvel/frame/navigation/screen-registry";

const rootScreens = createScreenRegistry();

/** Adds screens that lie over the main page: whole flows, modals, pages without the bottom tabs. */
export const registerRootScreens = rootScreens.add;

/** For the app's layout, which draws them. */
export const useRootScreens = rootScreens.use;
