import type { GuestCall } from "../../frame/routes";
import { lineTaxesCents } from "../wireless/lines";
import { type CartLine, type Costs, costsOf } from "./cart";
import { deviceOf } from "./catalogue/devices";
import type { Item } from "./catalogue/items";
import { AUTOPAY_CENTS } from "./catalogue/plans";
import { accountForNewLine, lacksAutopay } from "./fulfilment";

const SALES_TAX = 0.0825;

/** What is paid for an order: the first bill of what it opens says the same. */
export interface Total extends Costs {
  /** Of what is due at once. */
  salesTaxCents: number;
  /** On top of each month's costs, for new lines. Internet plans hold theirs. */
  monthlyTaxesCents: number;
  /** Of each month's costs, for whoever pays bills by hand. */
  byHandCents: number;
}

type Caller = Pick<GuestCall, "browser" | "customer" | "now">;
type Purchase = Pick<CartLine, "owner" | "items">;

/** Its plan costs more until AutoPay is turned on for the account that it joins, or opens. */
export function needsAutopay({ customer, ...call }: Caller, { owner }: Pick<Purchase, "owner">): boolean {
  if (owner.kind !== "newLine") return owner.kind === "address";
  const account = customer && accountForNewLine(customer);
  return !account || lacksAutopay({ ...call, customer }, account);
}

/** A device is taxed at once on its full price, however it is paid for. */
const taxedCents = ({ kind, id, nowCents }: Item) =>
  kind === "device" ? (deviceOf(id)?.priceCents ?? 0) : nowCents;

function monthlyTaxesOf({ owner, items }: Purchase): number {
  if (owner.kind !== "newLine") return 0;
  const category = items.map(({ id }) => deviceOf(id)?.category).find(Boolean);
  return lineTaxesCents("wireless", category);
}

const sumOf = <T>(all: T[], centsOf: (each: T) => number) =>
  all.reduce((sum, each) => sum + centsOf(each), 0);

export function totalOf(call: Caller, purchases: Purchase[], hasAutopay = true): Total {
  const items = purchases.flatMap((purchase) => purchase.items);
  const { nowCents, monthlyCents } = costsOf(items);
  const salesTaxCents = Math.round(sumOf(items, taxedCents) * SALES_TAX);
  const byHand = hasAutopay ? [] : purchases.filter((purchase) => needsAutopay(call, purchase));
  const byHandCents = byHand.length * AUTOPAY_CENTS;
  return {
    nowCents: nowCents + salesTaxCents,
    monthlyCents: monthlyCents + byHandCents,
    salesTaxCents,
    monthlyTaxesCents: sumOf(purchases, monthlyTaxesOf),
    byHandCents,
  };
}
