import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { GuestCall } from "../../frame/routes";
import { type DeviceModel, deviceModels, deviceOf, devicesOf, modelOf } from "../shop/catalogue/devices";

/** What the page asks for its cards with. */
const intentOf = ({ query }: GuestCall): string | undefined => query.agnosticIntent;
export const isNewLine = (call: GuestCall) => intentOf(call) === AgnosticIntent.AAL;
export const hasIntent = (call: GuestCall) => !!intentOf(call);

/** Phones that the page can show: all that are sold, or will be. */
export const phonesShown = deviceModels.filter(
  ({ category, sale }) => category === "phone" && sale !== "past",
);

/** The phone that the page was opened for, else the newest. */
export function phoneOf({ query }: GuestCall): { model: DeviceModel; sku: string } {
  const named = deviceOf(query.skuId);
  const model = modelOf(named?.id ?? query.productKey) ?? phonesShown[0]!;
  return {
    model,
    sku: named?.sku ?? (devicesOf(model).find(({ inStock }) => inStock) ?? devicesOf(model)[0]!).sku,
  };
}
