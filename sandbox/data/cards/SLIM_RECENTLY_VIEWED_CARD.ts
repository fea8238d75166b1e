/*
 * Reminds a customer of one device from the shop, with its monthly price and a link to its page.
 */
import type { RecentlyViewedItem } from "@quarvel/features/wireless/hub";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { dollars } from "../bills/words";
import { impressionString } from "../home/cardLink";
import { devicePictureUrl, devicesOnSale } from "../shop/catalogue/devices";
import { installmentOf } from "../shop/catalogue/items";

/** What a customer last looked at in the shop. */
const lastViewed: Record<string, string> = { jane: "lumo-11", cole: "slate-8" };

export default function card(call: Call): RecentlyViewedItem | undefined {
  // A customer without an entry looks for an undefined id, which matches no device; a device that
  // is no longer on sale is not found either. Both end without a card.
  const device = devicesOnSale.find(({ id }) => id === lastViewed[call.customer.userId]);
  if (!device) return undefined;
  const say = speaking(call);
  // Used twice: on its own and again at the start of the title, which reads "Recently viewed:" and
  // then the device's name.
  const eyebrow = say("Recently viewed:", "Visto hace poco:");
  const price = dollars(installmentOf(device));
  const destLink = `${call.site}/buy/phones/${device.id}`;
  return {
    eyebrow,
    title: `${eyebrow} ${device.name}`,
    subtitle: say(`From ${price} a month`, `Desde ${price} al mes`),
    dataStatus: "Device",
    oldIcon: devicePictureUrl(call, device),
    destLink,
    sku: device.sku,
    adb_reporting: { impressionView: impressionString("Recently viewed", device.name) },
  };
}
