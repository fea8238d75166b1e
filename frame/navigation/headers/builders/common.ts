import { rootNavigation } from "@quarvel/frame/navigation/root";

/** Removes the line under the header. */
export const FLAT = { shadowColor: "transparent" } as const;

/** What the focused screen was opened with; screens steer their header by changing it. */
export const params = () => rootNavigation.getCurrentRouteParams() ?? {};
