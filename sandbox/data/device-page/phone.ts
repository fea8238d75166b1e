import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { GuestCall } from "../../frame/routes";
import { type DeviceModel, deviceModels, deviceOf, modelOf } from "../shop/catalogue/devices";
import { firstInStock } from "../shop/stock";

/** What the page asks for its cards with. */
export const intentOf = ({ query }: GuestCall) => query.agnosticIntent as AgnosticIntent | undefined;
export const isNewLine = (call: GuestCall) => intentOf(call) === AgnosticIntent.AAL;
export const hasIntent = (call: GuestCall) => !!intentOf(call);

/** What the page can show: all phones that are sold, or will be, or all tablets in the place of one. */
export const modelsFor = ({ query }: Pick<GuestCall, "query">): DeviceModel[] => {
  const wanted = deviceOf(query.userDeviceSkuId)?.category ?? "phone";
  return deviceModels.filter(({ category, sale }) => category === wanted && sale !== "past");
};

/** The phone that the page was opened for, else the newest. */
export function phoneOf(call: GuestCall): { model: DeviceModel; sku: string } {
  const { query } = call;
  const named = deviceOf(query.skuId);
  const model = modelOf(named?.id ?? query.productKey) ?? modelsFor(call)[0]!;
  return {
    model,
    sku: named?.sku ?? firstInStock(call, model).sku,
  };
}
