import { API_ROUTES } from "@quarvel/core/config/routes";
import type { DeviceDetailsInfoData } from "@quarvel/features/wireless/device-info";
import { deviceOf } from "../data/shop/catalogue/devices";
import { upgradeDetails } from "../data/upgrade/details";
import { deviceContent } from "../data/wireless-dashboard/deviceContent";
import { guarded } from "../frame/guards";
import { defineGuestRoutes, type GuestCall, refuse } from "../frame/routes";

const { baseUrl, getDeviceDetailsInfo } = API_ROUTES.DEVICE_UPGRADE;

/** What there is to know about one phone. */
function deviceInfo(call: GuestCall): DeviceDetailsInfoData {
  const device = deviceOf(call.query.skuId) ?? refuse(404);
  return { content: deviceContent(call, device), currentVariant: { sku: device.sku, upc: device.upc } };
}

/** With a mode it is an upgrade that asks what it can offer a line. */
export default defineGuestRoutes({
  [`GET ${baseUrl}/${getDeviceDetailsInfo}`]: (call) =>
    call.query.mode ? guarded(upgradeDetails, call) : deviceInfo(call),
});
