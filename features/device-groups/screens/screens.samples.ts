/*
 * Gives sample route parameters and a customer for the group editing screen.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "EditDeviceGroups", params: { groupId: "group-318820417-1" }, customer: "jane" },
] satisfies ScreenSample[];
