/*
 * Gives example params for three screens; the DeviceDetails one names no line, so that page
 * doesn't load a price.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const selectedDeviceParams = { subscriberNumber: "5550100142", ban: "004417285" };

export default [
  { screen: "ChooseNewDevice", params: { selectedDeviceParams } },
  { screen: "DeviceDetails", params: { productKey: "lumo-12", skuId: "6712A" } },
  { screen: "LegalDetailsPage", params: { title: "Offer details", htmlContent: "<p>36 installments</p>" } },
] satisfies ScreenSample[];
