/*
 * Gives a sample visit to the product page, with a phone that has an EID and takes a physical SIM,
 * so simOf reports a choice.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const deviceDetails = {
  imei: "004402110000019",
  eid: "89001000000000000000000000000177",
  physicalSimCompatible: true,
  deviceFriendlyName: "Lumo 11",
};

export default [{ screen: "ByodNativePDP", params: { deviceDetails } }] satisfies ScreenSample[];
