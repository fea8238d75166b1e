import { useAppSelector } from "@quarvel/core/store";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { selectIsInCart } from "./selectIsInCart";

/**
 * For a step that adds to a line of the cart: once the line was ordered or removed on the site, there is nothing left
 * to add to. The customer, back from there, finds the page where the purchase began.
 */
export function useLeaveWithLine(losgId: string | undefined): void {
  const isInCart = useAppSelector(selectIsInCart(losgId));
  const isFocused = useIsFocused();
  const lineThatWasThere = useRef<string>(undefined);
  useEffect(() => {
    if (!losgId || isInCart === undefined) return;
    if (isInCart) lineThatWasThere.current = losgId;
    else if (losgId === lineThatWasThere.current && isFocused) rootNavigation.navigate(MAIN_PAGE);
  }, [losgId, isInCart, isFocused]);
}

/** For a product page: where the steps that follow leave no trace, the customer comes back from the site to it. */
export function LeaveWithLine({ losgId }: { losgId: string }) {
  useLeaveWithLine(losgId);
  return null;
}
