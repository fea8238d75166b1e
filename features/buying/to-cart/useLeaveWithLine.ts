import { useAppSelector } from "@quarvel/core/store";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { selectCartLines } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/**
 * For a step that adds to a line of the cart: once the line was ordered or removed on the site, there is nothing left
 * to add to. The customer, back from there, finds the page where the purchase began.
 */
export function useLeaveWithLine(losgId: string | undefined): void {
  const lines = useAppSelector(selectCartLines);
  const isFocused = useIsFocused();
  const lineThatWasThere = useRef<string>(undefined);
  const isThere = !!losgId && !!lines?.some((line) => line.losgId === losgId);
  useEffect(() => {
    if (isThere) lineThatWasThere.current = losgId;
    else if (losgId && losgId === lineThatWasThere.current && lines && isFocused)
      rootNavigation.navigate(MAIN_PAGE);
  }, [isThere, losgId, lines, isFocused]);
}
