/*
 * Describes the shown line's device: color and storage, IMEI, warranty and a details window with
 * its own reports. The device and its warranty date come from the same line, so the parts belong
 * together.
 */
import type { DeviceInfoData } from "@quarvel/features/wireless/dashboard";
import { dayOf } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import { linkClick, pageReport } from "../services/reports";
import { capacityName, devicePictureUrl } from "../shop/catalogue/devices";
import { deviceContent } from "../wireless-dashboard/deviceContent";
import { DASHBOARD_URL, shownLine } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { device, warrantyEndsOn } = shownLine(call);
  const say = words[call.language];
  // The warranty still counts on its last day, because the comparison includes equality.
  // `warrantyActive` is the text "True" or "False", not a boolean, and both texts are truthy.
  // Expired and inactive share one wording. A line without an end date sends no warranty block at
  // all. Of the page report, only the page load is passed on.
  return {
    deviceName: device.name,
    imageUrl: devicePictureUrl(call, device),
    variant: `${device.color.name} · ${capacityName(device.storageGb)}`,
    identifier: `IMEI ${device.imei}`,
    warranty: warrantyEndsOn
      ? {
          warrantyActive: warrantyEndsOn >= dayOf(call) ? "True" : "False",
          warrantyEndDate: warrantyEndsOn,
          warrantyStatusActive: say.warranty.inWarranty,
          warrantyStatusExpired: say.warranty.outOfWarranty,
          warrantyStatusInactive: say.warranty.outOfWarranty,
        }
      : undefined,
    details: {
      title: say.details,
      linkClick: linkClick("Device_Details", `${DASHBOARD_URL}/info`),
      info: {
        content: deviceContent(call, device),
        currentVariant: { sku: device.sku, upc: device.upc },
        analytics: {
          closeDeviceDetailsModalLinkClick: linkClick("Close", DASHBOARD_URL),
          aalNativePdpPageLoadAnalytics: pageReport("Wireless Dashboard", "services/wireless/devicedetails")
            .pageLoad,
        },
      },
    },
  } satisfies DeviceInfoData;
};

export default card;
