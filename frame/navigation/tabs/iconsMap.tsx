/*
 * Pairs tabs with functions that draw their icon, leaving the place empty until the drawing code
 * has loaded.
 */
import { lazy, Suspense } from "react";
import type { TabScreenName } from "./tabScreenName";
import type { TabIcon } from "./types";

// The drawings come with the tabs that show them.
const Drawing = lazy(() => import("./TabDrawing"));

export const tabIcon =
  (tab: TabScreenName): TabIcon =>
  ({ color }) => (
    <Suspense fallback={null}>
      <Drawing tab={tab} color={color} />
    </Suspense>
  );

/**
 * Profiles has no entry, so it is not among the default tabs and has no icon unless one is added.
 */
export const iconsMap: Partial<Record<TabScreenName, TabIcon>> = {
  Home: tabIcon("Home"),
  Services: tabIcon("Services"),
  Devices: tabIcon("Devices"),
  Account: tabIcon("Account"),
};
