import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  buyNewDevicePDPActions,
  selectNewDevicePurchase,
  selectUnfinishedPurchase,
} from "@quarvel/features/buying/choice";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { hasLeftCart } from "./selectIsInCart";

const purchase = () => getAppSelector(selectNewDevicePurchase);

function begin(): string {
  getAppDispatch()(buyNewDevicePDPActions.beginPurchase());
  return purchase().id;
}

/**
 * Each phone is a purchase of its own, but one that lies in the cart without a plan was left at the plan step: it
 * changes its line and keeps its number. So does one that the cart may have got, also if others were looked at meanwhile.
 * Answers with the purchase's id.
 */
export async function beginNewDevice(productKey: string | undefined): Promise<string> {
  const id = productKey && getAppSelector(selectUnfinishedPurchase(productKey));
  if (id === undefined || !productKey) return begin();
  getAppDispatch()(buyNewDevicePDPActions.resumePurchase(id));
  const { cartItemId, lostAdd } = purchase();
  if (!cartItemId || lostAdd) return id;

  // If the cart can't be read, the next add asks it.
  const isGone = await hasLeftCart(cartItemId.losgid);
  const isStillMeant = purchase().cartItemId?.losgid === cartItemId.losgid;
  return isStillMeant && isGone ? begin() : id;
}

/**
 * For a phone's page. Another phone's may have opened over it meanwhile: back from there the customer goes on with this
 * one's line and number.
 */
export function useNewDevicePurchase(productKey: string | undefined): void {
  const id = useRef<string>(undefined);
  useEffect(() => {
    void beginNewDevice(productKey).then((begun) => {
      id.current = begun;
    });
  }, [productKey]);
  useFocusEffect(
    useCallback(() => {
      if (id.current) getAppDispatch()(buyNewDevicePDPActions.resumePurchase(id.current));
    }, []),
  );
}
