/*
 * Pairs each of the three device screens with one shared set of sample params.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { macId: "02:c9:e9:92:20:02", ban: "318820417" };

export default [
  { screen: "DeviceDetailsPage", params },
  { screen: "EditDeviceDetailsPage", params },
  { screen: "DeviceNameAndTypeDetails", params },
] satisfies ScreenSample[];
