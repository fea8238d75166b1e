import { sessionValue } from "@quarvel/core/session";
import { AddOnCardFlowTypes } from "@quarvel/features/buying/names";
import type { SelectedAccessories, SelectedInsurance, SelectedStrivo } from "./extras";

/** What the customer has ticked for one purchase, also what hasn't been sent yet. What nobody has pressed is absent. */
export interface ChosenExtras {
  /** Declined, it is there and undefined. */
  selectedStrivo?: SelectedStrivo;
  selectedInsurance?: SelectedInsurance;
  selectedAccessory?: SelectedAccessories;
}

interface KnownPurchase {
  /** One of `AddOnCardFlowTypes`. */
  flowType?: string;
  /** The line that is upgraded. The page of a new line may name one, too. */
  subscriber?: string;
  /** The cart's line. */
  losgId?: string;
}

/** An upgrade is known by its phone number: each time that it is sent, it gets another line of the cart. */
export const purchaseOf = ({ flowType, subscriber, losgId }: KnownPurchase): string | undefined =>
  flowType === AddOnCardFlowTypes.NATIVE_UPGRADE ? subscriber : losgId;

const purchases = sessionValue(() => new Map<string, ChosenExtras>());

/** Each page of a purchase begins with it, and each phone that goes into the cart takes it along. */
export const extrasChosenFor = (purchase: string | undefined): ChosenExtras =>
  (purchase && purchases.value.get(purchase)) || {};

/** For what the customer has pressed, never for what a card offers. Without a purchase the next phone would get it. */
export function keepExtras(purchase: string | undefined, ticked: ChosenExtras): void {
  if (purchase) purchases.value.set(purchase, { ...extrasChosenFor(purchase), ...ticked });
}

/** A line that is only now added begins without extras: a carrier may count its ids anew in each cart. */
export const forgetExtras = (purchase: string): void => void purchases.value.delete(purchase);
