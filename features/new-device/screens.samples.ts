/*
 * Gives sample parameters for opening the device's page by itself.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "DeviceConfiguration", params: { productKey: "lumo-12" } },
] satisfies ScreenSample[];
