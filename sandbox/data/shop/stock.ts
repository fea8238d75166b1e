import { valueIn } from "../../frame/browsers";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import { type Device, type DeviceModel, deviceModels, deviceOf, devicesOf } from "./catalogue/devices";
import { type InternetPlan, internetPlans } from "./catalogue/internet";

type Visitor = Pick<GuestCall, "browser">;

/** What has run out since this browser began, by SKU, and the fiber plans that are gone, by id. */
const soldOutFor = ({ browser }: Visitor) => valueIn(browser, "sold out", () => new Set<string>());

const withStock =
  (call: Visitor) =>
  (device: Device): Device => ({ ...device, inStock: device.inStock && !soldOutFor(call).has(device.sku) });

/** A model's colors and capacities, with what is there of them now. */
export const devicesNow = (call: Visitor, model: DeviceModel): Device[] =>
  devicesOf(model).map(withStock(call));

/** What shows first of a model: what can be had, if anything can. */
export function firstInStock(call: Visitor, model: DeviceModel): Device {
  const devices = devicesNow(call, model);
  return devices.find(({ inStock }) => inStock) ?? devices[0]!;
}

export const isPlanSold = (call: Visitor, { id }: InternetPlan) => !soldOutFor(call).has(id);

export const fiberPlansSold = (call: Visitor): InternetPlan[] =>
  Object.values<InternetPlan>(internetPlans).filter(
    (plan) => plan.kind === "fiber" && isPlanSold(call, plan),
  );

/** By the SKU of one in that color: all its capacities go. Or a fiber plan, by its id. */
export function sellOut(call: Visitor, sku: string) {
  if (fiberPlansSold(call).some(({ id }) => id === sku)) return void soldOutFor(call).add(sku);
  const sold = deviceOf(sku) ?? refuse(400, { message: `The shop has no ${sku}` });
  const model = deviceModels.find(({ id }) => id === sold.id)!;
  for (const { color, sku } of devicesOf(model)) if (color === sold.color) soldOutFor(call).add(sku);
}

/** Each phone in each color that can be had: the SKU of one like it, and "Lumo 12, Harbor". */
export const colorsInStock = (call: Visitor): [sku: string, name: string][] =>
  deviceModels
    .filter(({ sale }) => sale === "onSale")
    .flatMap((model) => {
      const devices = devicesNow(call, model).filter(({ inStock }) => inStock);
      const skus = new Map(devices.map(({ color, sku }) => [color.name, sku]));
      return [...skus].map(([color, sku]): [string, string] => [sku, `${model.name}, ${color}`]);
    });

/** A phone that is only announced, or sold out in this color, can't be ordered. */
export function sellable(call: Visitor & Pick<GuestCall, "language">, sku: string | undefined): Device {
  const device = withStock(call)(deviceOf(sku) ?? refuse(400, { error: { errorId: "UNKNOWN_SKU" } }));
  if (device.inStock && (device.sale === "onSale" || device.sale === "earlyOrder")) return device;
  const say = speaking(call);
  return refuse(409, {
    errorTitle: say("This one isn't available", "Este no está disponible"),
    errorMessage: say("Choose another color or phone.", "Elige otro color u otro teléfono."),
  });
}
