import type { FiberCartScreenName } from "./screens";

/** What the cards of every fiber page share from the start, and name to the server. */
export interface FiberPageState {
  /** Of the address service. */
  addressId: string;
  /** Without it the page is about all plans of the address. */
  planId?: string;
  cartId?: string;
}

/** An extra that the customer has chosen. */
export interface SelectedFiberAddon {
  id: string;
  /** Dollars. */
  monthlyPrice: number;
  /** The extra beside which this one costs nothing. */
  includedWith?: string;
}

export interface SelectedFiberItems {
  plan: { id: string; monthlyPrice: number };
  /** By the extra's id. What is not here is not chosen. */
  addons: Record<string, SelectedFiberAddon | undefined>;
}

/** What the cards of an add-ons page share. Its `selectedItems` are the one truth: buttons, total and order read them. */
export interface FiberAddonsPageState extends FiberPageState {
  selectedItems: SelectedFiberItems;
}

/** The purchase for an address as it shall be: it takes the place of an earlier one there. */
export interface FiberItemsToAdd {
  addressId: string;
  planId: string;
  /** Those that the customer chose. What comes along is added by the server. */
  addons: { id: string }[];
  /** A purchase for another address that this one takes the place of, once it is in the cart. */
  cartId?: string;
}

export interface FiberCartAnswer {
  cartId?: string;
  /** The cart page that goes with the way of installation. */
  cartPageName?: FiberCartScreenName;
}
