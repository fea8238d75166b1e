import { ownLine } from "../../../frame/guards";
import { type GuestCall, refuse } from "../../../frame/routes";
import { coverageAt, knownAddresses } from "../addresses";
import { addToCart, type CartLine, cartOf, replaceItems } from "../cart";
import { accessories, sims } from "../catalogue/accessories";
import { deviceOf, devicesOnSale } from "../catalogue/devices";
import { internetPlans } from "../catalogue/internet";
import { accessoryItem, deviceItem, type Item, internetItem, serviceItem, simItem } from "../catalogue/items";
import { addOns, plans, plansOnSale, protections } from "../catalogue/plans";

const { fiber300, fiber500, fiber1000, velora } = internetPlans;

/** What each page of the site sells, as it lies on the shelf. */
export const SHELVES: Record<string, Item[]> = {
  "/buy/phones": devicesOnSale.map((device) => deviceItem(device)),
  "/buy/plans": plansOnSale.map((plan) => serviceItem("plan", plan)),
  "/buy/accessories": accessories.map(accessoryItem),
  "/buy/add-ons": [
    ...protections.map((protection) => serviceItem("protection", protection)),
    ...Object.values(addOns).map((addOn) => serviceItem("addOn", addOn)),
  ],
  "/buy/byod": Object.values(sims).map((sim) => simItem(sim)),
  "/internet/fiber": [fiber300, fiber500, fiber1000].map(internetItem),
  "/internet/velora": [internetItem(velora)],
};

/** Whom a thing on a shelf can be for: one of the customer's lines, or an address where it can be had. */
export function choicesFor({ customer }: GuestCall, path: string): { value: string; name: string }[] {
  if (path.startsWith("/internet")) {
    const wanted = path === "/internet/fiber" ? "fiber" : "fixedWireless";
    return knownAddresses
      .filter((address) => coverageAt(address) === wanted)
      .map(({ glid, addressLine1, city }) => ({ value: glid, name: `${addressLine1}, ${city}` }));
  }
  if (!["/buy/phones", "/buy/add-ons"].includes(path)) return [];
  const accounts = customer?.accounts.filter(({ type }) => type === "wireless") ?? [];
  return accounts.flatMap(({ lines }) => lines.map(({ ctn, name }) => ({ value: ctn, name })));
}

/** Puts what a page sells into the cart. A later plan, protection or add-on joins the purchase that it is meant for. */
export function sell(call: GuestCall, id: string, forWhom = ""): CartLine {
  const item = Object.values(SHELVES)
    .flat()
    .find((one) => one.id === id);
  if (!item) return refuse(404, { errorTitle: "Not for sale" });
  if (item.kind === "accessory") return addToCart(call, { kind: "account" }, [item]);
  if (item.kind === "internet") return addToCart(call, { kind: "address", glid: forWhom }, [item]);

  const ctn = forWhom && call.customer && ownLine(call.customer, forWhom).ctn;
  if (item.kind === "device") {
    if (ctn) return addToCart(call, { kind: "number", ctn }, [item]);
    const plan = deviceOf(id)?.category === "tablet" ? plans.tablet : plans.starter;
    return addToCart(call, { kind: "newLine" }, [item, serviceItem("plan", plan)]);
  }
  const newLine = (items: Item[]) => addToCart(call, { kind: "newLine" }, items);
  if (item.kind === "sim") return newLine([item, serviceItem("plan", plans.starter)]);

  const purchase = cartOf(call).lines.findLast(({ owner }) =>
    ctn ? owner.kind === "number" && owner.ctn === ctn : owner.kind === "newLine",
  );
  if (!purchase && ctn) return addToCart(call, { kind: "number", ctn }, [item]);
  if (!purchase) return newLine(item.kind === "plan" ? [simItem(sims.esim), item] : [item]);
  const others = purchase.items.filter(({ kind, id }) => kind === "addOn" && id !== item.id);
  replaceItems(purchase, [item.kind], item.kind === "addOn" ? [...others, item] : [item]);
  return purchase;
}
