import { NumberPortInSelectionEnum, type PortInOfferDiscountType } from "@quarvel/features/buying/names";
import type { PayloadAction } from "@reduxjs/toolkit";
import type { ForPhone } from "./extras";

export interface NumberPortInSelection {
  option: NumberPortInSelectionEnum;
  /** The offer for a kept number, if it has one. */
  offerId?: string;
}

/** What keeping a number takes off the phone's price. */
export interface PortInDiscount {
  value: number;
  type: PortInOfferDiscountType;
}

/** What the back end answered for the number that the customer keeps. */
export interface KeepMyNumberPortInDetails {
  ctn?: string;
  portEligibilityInd?: string;
  [answered: string]: unknown;
}

/** The place that the new number comes from. */
export interface NewNumberPortInDetails {
  areaCode?: string;
  serviceAreaId?: string;
  city?: string;
  zipCode?: string;
}

/** A line in the cart and the product that it holds. While a page knows its line, its next add changes that line. */
export interface CartItemId {
  losgid: string;
  skuId: string;
  /** The phone's product key until the line has a plan. Opened again meanwhile, that phone is the same purchase. */
  phoneWithoutPlan?: string;
}

/** By which the cart knows the product that a line holds. */
export const itemIdOf = ({ losgid, skuId }: CartItemId): string => `${losgid}-li-${skuId}`;

/** An add whose answer was lost: the cart may hold its line, which is none of those that were there before. */
export interface LostAdd {
  skuId: string;
  /** Of a phone: opened again, it is the same purchase. */
  productKey?: string;
  /** Nothing where the cart could not be read: then a line with this product may be another purchase. */
  linesBefore?: string[];
  itemsBefore: number;
}

/** A new line, from its product page into the cart. */
export interface LinePurchase {
  id?: string;
  /** Those that a step back may lead to again. */
  earlier?: Record<string, LinePurchase>;
  numberPortInSelection: NumberPortInSelection;
  keepMyNumberPortInDetails?: KeepMyNumberPortInDetails;
  newNumberPortInDetails?: NewNumberPortInDetails;
  portInDiscount?: PortInDiscount & ForPhone;
  cartItemId?: CartItemId;
  lostAdd?: LostAdd;
}

const NO_NUMBER: NumberPortInSelection = { option: NumberPortInSelectionEnum.NOTHING_SELECTED };

export const newPurchase: LinePurchase = { numberPortInSelection: NO_NUMBER };

/** For what an answer brings: it belongs to the purchase that asked, though another may have begun since. */
const forPurchase = <Payload>(keep: (purchase: LinePurchase, payload: Payload) => void) => ({
  prepare: (payload: Payload, id?: string) => ({ payload, meta: { id } }),
  reducer(state: LinePurchase, { payload, meta }: PayloadAction<Payload, string, { id?: string }>) {
    const purchase = !meta.id || meta.id === state.id ? state : state.earlier?.[meta.id];
    if (purchase) keep(purchase, payload);
  },
});

/** Each flow that adds a line has these in a slice of its own. */
export const linePurchaseReducers = {
  setNumberPortInSelection(state: LinePurchase, { payload }: PayloadAction<NumberPortInSelection>) {
    state.numberPortInSelection = payload;
  },
  setKeepMyNumberPortInDetails(state: LinePurchase, { payload }: PayloadAction<KeepMyNumberPortInDetails>) {
    state.keepMyNumberPortInDetails = payload;
  },
  setNewNumberPortInDetails(state: LinePurchase, { payload }: PayloadAction<NewNumberPortInDetails>) {
    state.newNumberPortInDetails = payload;
  },
  /** The details stay: the customer may choose the same number again. */
  clearNumberPortInSelection(state: LinePurchase) {
    state.numberPortInSelection = NO_NUMBER;
    state.portInDiscount = undefined;
  },
  setPortInDiscount(state: LinePurchase, { payload }: PayloadAction<PortInDiscount & ForPhone>) {
    state.portInDiscount = payload;
  },
  setCartItemId: forPurchase<CartItemId>((purchase, line) => {
    purchase.cartItemId = line;
  }),
  /** The line is whole: the same phone again is for another one. */
  setHasPlan(state: LinePurchase, { payload: losgid }: PayloadAction<string | undefined>) {
    for (const { cartItemId } of [state, ...Object.values(state.earlier ?? {})])
      if (cartItemId?.losgid === losgid) delete cartItemId?.phoneWithoutPlan;
  },
  setLostAdd: forPurchase<LostAdd | undefined>((purchase, lost) => {
    purchase.lostAdd = lost;
  }),
};
