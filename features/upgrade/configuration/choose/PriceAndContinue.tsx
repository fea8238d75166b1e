/*
 * Ends the page with the price bar and its button, fed by the order that useOrder builds and
 * useTradeInSettled passes on. Once the order names a line in the cart, LeaveWithLine is mounted
 * beside the bar.
 */
import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { LeaveWithLine } from "@quarvel/features/buying/to-cart";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import { deviceHeaderIds, nextButtonId } from "../names";
import { useOrder } from "./useOrder";

export function PriceAndContinue() {
  // lineInCart is taken out here so that it doesn't reach the bar as a prop. As a key it mounts
  // LeaveWithLine afresh for another line.
  const { lineInCart, ...order } = useTradeInSettled(useOrder());
  return (
    <>
      {lineInCart && <LeaveWithLine key={lineInCart} losgId={lineInCart} />}
      <PhonePriceBar {...order} testIDs={testIDs} />
    </>
  );
}

const testIDs = {
  wrapper: deviceHeaderIds.wrapper,
  price: deviceHeaderIds.monthlyPrice,
  taxesLabel: deviceHeaderIds.fullPrice,
  button: nextButtonId,
};
