import { ownLine } from "../../../frame/guards";
import { speaking } from "../../../frame/language";
import { type GuestCall, refuse } from "../../../frame/routes";
import { canHaveVelora, type KnownAddress, knownAddresses } from "../addresses";
import { addToCart, type CartLine, cartOf, replaceItems } from "../cart";
import { accessories, sims } from "../catalogue/accessories";
import { deviceModels, deviceOf, devicesOnSale } from "../catalogue/devices";
import { internetPlans } from "../catalogue/internet";
import { accessoryItem, deviceItem, type Item, internetItem, serviceItem, simItem } from "../catalogue/items";
import { addOns, firstPlanFor, plansOnSale, protections } from "../catalogue/plans";
import { devicesNow, sellable } from "../stock";

const { fiber300, fiber500, fiber1000, velora } = internetPlans;

const SHELVES: Record<string, Item[]> = {
  "/buy/phones": devicesOnSale.map((device) => deviceItem(device)),
  "/buy/tablets": devicesOnSale
    .filter(({ category }) => category === "tablet")
    .map((device) => deviceItem(device)),
  "/buy/plans": plansOnSale.map((plan) => serviceItem("plan", plan)),
  "/buy/accessories": accessories.map(accessoryItem),
  "/buy/add-ons": [
    ...protections.map((protection) => serviceItem("protection", protection)),
    ...Object.values(addOns).map((addOn) => serviceItem("addOn", addOn)),
  ],
  "/buy/byod": Object.values(sims).map((sim) => simItem(sim)),
  "/buy/byod/tablet": Object.values(sims).map((sim) => simItem(sim)),
  "/buy/byod/watch": [simItem(sims.esim)],
  "/internet/fiber": [fiber300, fiber500, fiber1000].map(internetItem),
  "/internet/velora": [internetItem(velora)],
};

/** "/buy/upgrade/5550100143" and "/internet/fiber/GL4100" name whom or what their shelf is for. */
const FOR_SOMEBODY = /^(\/buy\/upgrade|\/internet\/\w+)\/(\w+)$/;

/** The page that an address shows, whomever it is for. */
export const shelfOf = (path: string) =>
  path.replace(FOR_SOMEBODY, "$1").replace("/buy/upgrade", "/buy/phones");

/** What a page of the site sells. A model's own page has it in every color and capacity. */
export function itemsOn(call: GuestCall, path: string): Item[] {
  const model = deviceModels.find(({ id, sale }) => path === `/buy/phones/${id}` && sale === "onSale");
  if (!model) return SHELVES[shelfOf(path)] ?? [];
  return devicesNow(call, model)
    .filter(({ inStock }) => inStock)
    .map((device) => deviceItem(device));
}

export interface Choice {
  value: string;
  name: string;
  isChosen: boolean;
}

/** Whom a thing on a page can be for: one of the customer's lines, or an address where it can be had. */
export function choicesFor(call: GuestCall, path: string): Choice[] {
  const [, , chosen = call.query.addressId] = FOR_SOMEBODY.exec(path) ?? [];
  const choice = (value: string, name: string) => ({ value, name, isChosen: value === chosen });
  const shelf = shelfOf(path);
  if (shelf === "/internet/fiber" || shelf === "/internet/velora") {
    const hasFiber = ({ coverage }: KnownAddress) => coverage === "fiber";
    return knownAddresses
      .filter(shelf === "/internet/fiber" ? hasFiber : canHaveVelora)
      .map(({ glid, street, city }) => choice(glid, `${street}, ${city}`));
  }
  if (!shelf.startsWith("/buy/phones") && shelf !== "/buy/add-ons") return [];
  const lines =
    call.customer?.accounts.flatMap(({ type, lines }) => (type === "wireless" ? lines : [])) ?? [];
  const newLine = choice("", speaking(call)("A new line", "Una línea nueva"));
  return lines.length ? [newLine, ...lines.map(({ ctn, name }) => choice(ctn, name))] : [];
}

/** Puts what a page sells into the cart. A later plan, protection or add-on joins the purchase that it is meant for. */
export function sell(call: GuestCall, id: string, forWhom = ""): CartLine {
  const device = deviceOf(id);
  const item = device?.sale === "onSale" ? deviceItem(sellable(call, id)) : onShelf(id);
  if (item.kind === "accessory") return addToCart(call, { kind: "account" }, [item]);
  if (item.kind === "internet") return addToCart(call, { kind: "address", glid: forWhom }, [item]);

  const ctn = forWhom && call.customer && ownLine(call.customer, forWhom).ctn;
  const newLine = (...items: Item[]) => addToCart(call, { kind: "newLine" }, items);
  if (device) {
    if (ctn) return addToCart(call, { kind: "number", ctn }, [item]);
    return newLine(item, serviceItem("plan", firstPlanFor(device.category)));
  }
  if (item.kind === "sim") return newLine(item, serviceItem("plan", firstPlanFor()));

  const purchase = cartOf(call).lines.findLast(({ owner }) =>
    ctn ? owner.kind === "number" && owner.ctn === ctn : owner.kind === "newLine",
  );
  if (!purchase) {
    if (ctn) return addToCart(call, { kind: "number", ctn }, [item]);
    return newLine(
      simItem(sims.esim),
      ...(item.kind === "plan" ? [] : [serviceItem("plan", firstPlanFor())]),
      item,
    );
  }
  const others = purchase.items.filter((other) => other.kind === "addOn" && other.id !== item.id);
  replaceItems(purchase, [item.kind], item.kind === "addOn" ? [...others, item] : [item]);
  return purchase;
}

const onShelf = (id: string): Item =>
  Object.values(SHELVES)
    .flat()
    .find((item) => item.id === id) ?? refuse(404, { message: "Not for sale" });
