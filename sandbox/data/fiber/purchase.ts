/*
 * Puts a fiber plan and its extras into the cart as the purchase for one address, and finds that
 * purchase again later. An order is checked first, then added as one line owned by the address,
 * and only after that is the line it replaces dealt with. Plans are looked up in two ways: among
 * all fiber plans to recognise what a cart holds, and among those on sale now to accept an order.
 */
import type { FiberCartAnswer, FiberItemsToAdd } from "@quarvel/features/fiber/names";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import { keepDelivery } from "../broadband/deliveryAddresses";
import { type KnownAddress, needsTechnician } from "../shop/addresses";
import { addToCart, type CartLine, cartOf, lineInCart, removeFromCart } from "../shop/cart";
import { type InternetExtra, internetExtras, isIncluded } from "../shop/catalogue/internet";
import { internetExtraItem, internetItem } from "../shop/catalogue/items";
import { fiberAddress } from "./address";
import { fiberPlans, fiberPlansNow } from "./plans";

const { lumaroPro, extender, techProtection } = internetExtras;
const extras: InternetExtra[] = [lumaroPro, extender, techProtection];

/**
 * Searches plans that are no longer sold too, so that a cart line holding one still counts as
 * fiber in `fiberLineAt`.
 */
export const planNamed = (id = "") => fiberPlans.find(({ plan }) => plan.id === id)?.plan;

/** One that can be ordered now. */
export const planSold = (call: GuestCall, id: string | undefined) =>
  fiberPlansNow(call).find(({ plan }) => plan.id === id)?.plan;

/** The fiber purchase for an address, if the cart holds one. */
export const fiberLineAt = (call: GuestCall, { glid }: KnownAddress): CartLine | undefined =>
  cartOf(call).lines.find(
    ({ owner, items }) =>
      owner.kind === "address" && owner.glid === glid && items.some(({ id }) => planNamed(id)),
  );

/** Sets what is bought for an address: the plan, the chosen extras, and those that come along. */
export function addItems(call: GuestCall): FiberCartAnswer {
  const { addressId, planId, addons = [], cartId }: FiberItemsToAdd = call.body;
  // `fiberAddress` takes the id from the query, while here it comes in the body, so it gets a copy
  // of the call with the id moved there.
  const address = fiberAddress({ ...call, query: { addressId } });
  const plan = planSold(call, planId);
  if (!address || !plan) {
    const say = speaking(call);
    return refuse(409, {
      errorTitle: say("This plan isn't sold there", "Este plan no se vende ahí"),
      errorMessage: say("Choose your plan again.", "Vuelve a elegir tu plan."),
    });
  }
  const bought = [plan.id, ...addons.map(({ id }) => id)];
  // Filtering `extras` fixes the order of the items and drops unknown add-on ids. An included
  // extra comes along even if it was not chosen.
  const items = extras.filter((extra) => bought.includes(extra.id) || isIncluded(extra, bought));
  // Looked up before `addToCart`, because afterwards the search could find the new line instead of
  // the one before it.
  const former = fiberLineAt(call, address);
  const line = addToCart(call, { kind: "address", glid: address.glid }, [
    internetItem(plan),
    ...items.map((extra) => internetExtraItem(extra, ...bought)),
  ]);
  if (former) keepDelivery(call, former.id, line.id);
  // A second thought about the address. Nothing but home internet gives way to it.
  if (cartId && cartId !== line.id && lineInCart(call, cartId)?.owner.kind === "address")
    removeFromCart(call, cartId);
  return {
    cartId: line.id,
    cartPageName: needsTechnician(address) ? "FiberCartTechInstall" : "FiberCartSelfInstall",
  };
}
