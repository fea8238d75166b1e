/*
 * Builds the list of phones for the purchase flow from the shop's device models. Models are
 * filtered by category and sale status, turned into catalogue entries with their colours and
 * lowest monthly price, and then repeated or cut to the number wanted. Each entry names the
 * partition it belongs to, "top" or "value", by that price.
 */
import { centsToDecimal } from "@quarvel/core/utils/pure";
import type { CatalogueColor, CatalogueDevice, DeviceCatalogue } from "@quarvel/features/new-device";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";
import {
  type DeviceModel,
  deviceModels,
  devicePictureUrl,
  devicesOf,
  showpieceOf,
} from "../shop/catalogue/devices";
import { installmentOf } from "../shop/catalogue/items";
import { saleStatusOf } from "../shop/sale";

/** Phones from this monthly price on stand first. */
const TOP_CENTS = 2000;

/** How many devices a test wants, be they the same ones again. */
export const wantedCatalogue = ({ state }: Pick<GuestCall, "state">) =>
  state<{ count?: number }>("newDevice/catalogue", () => ({}));

/** The phones for a new line or an upgrade. Those that can't be had yet can be looked at. */
export function deviceCatalogue(call: GuestCall): DeviceCatalogue {
  const say = speaking(call);
  const phones = deviceModels
    .filter((model) => model.category === "phone" && saleStatusOf(model))
    .map((model) => catalogueDevice(call, model));
  // Without a wanted count the list has each phone once.
  const { count = phones.length } = wantedCatalogue(call);
  return {
    title: say("Phones", "Teléfonos"),
    partitions: [
      { partitionId: "top", partitionContent: say("Newest and best", "Lo más nuevo") },
      { partitionId: "value", partitionContent: say("More for less", "Más por menos") },
    ],
    devices: Array.from({ length: count }, (_, index) => {
      // Starts over when the phones run out: with 3 phones and a count of 5, indexes 3 and 4 give
      // the first two again.
      const phone = phones[index % phones.length]!;
      const round = Math.floor(index / phones.length);
      // Repeats get the round as a suffix, such as "-1", so that product ids stay distinct; the
      // first round keeps the real ids.
      return round ? { ...phone, productId: `${phone.productId}-${round}` } : phone;
    }),
    planGroupId: "unlimited",
    UUID: call.customer?.userId,
    pageLoad: {
      friendlyPageName: "myQuarvel Native Wireless Device List Pg",
      locationUrl: "/myquarvelapp/virtual/buy/phones",
      pageFunction: "Sales",
      lineOfBusiness: "Wireless",
      flowCode: "DSAAL",
    },
  };
}

function catalogueDevice(call: GuestCall, model: DeviceModel): CatalogueDevice {
  const say = speaking(call);
  const shown = showpieceOf(model);
  // In cents, over all variants. 2000 puts the phone in "top", 1999 in "value". It decides the
  // partition even where LowestPrice is left out because the shown device can't be paid monthly.
  const lowest = Math.min(...model.variants.map(installmentOf));
  // Looked up by the model's sale state; undefined means no label.
  const promotions = {
    onSale: undefined,
    past: undefined,
    announced: say("Coming soon", "Muy pronto"),
    earlyOrder: say("By invitation", "Por invitación"),
  };
  // A model without pictures gets no address, for itself or its colours.
  const picture = (device: typeof shown) => (model.pictureCount ? devicePictureUrl(call, device) : undefined);
  const colors = new Map<string, CatalogueColor>();
  // The first device of a colour supplies its picture and skuId, and later ones of that name are
  // skipped. The Map keeps the order in which the colours first came up.
  for (const device of devicesOf(model))
    if (!colors.has(device.color.name))
      colors.set(device.color.name, {
        htmlColor: device.color.hex,
        colorName: device.color.name,
        image: picture(device),
        skuId: device.sku,
      });
  return {
    productId: model.id,
    cpopProductcode: model.id,
    childSKU: shown.sku,
    devicePDPUrl: `/buy/phones/${model.id}?from=app`,
    image: picture(shown),
    saleStatus: saleStatusOf(model),
    analytics: { linkClick: linkClick(model.name, `/buy/phones/${model.id}`) },
    partition: { partitionId: lowest >= TOP_CENTS ? "top" : "value" },
    brand: model.maker,
    deviceName: model.name,
    promotion: promotions[model.sale],
    LowestPrice: shown.payments.includes("monthly") ? centsToDecimal(lowest) : undefined,
    colors: [...colors.values()],
  };
}
