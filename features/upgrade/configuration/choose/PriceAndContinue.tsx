import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import { deviceHeaderIds, nextButtonId } from "../names";
import { useOrder } from "./useOrder";

export const PriceAndContinue = () => (
  <PhonePriceBar
    {...useTradeInSettled(useOrder())}
    testIDs={{
      wrapper: deviceHeaderIds.wrapper,
      price: deviceHeaderIds.monthlyPrice,
      taxesLabel: deviceHeaderIds.fullPrice,
      button: nextButtonId,
    }}
  />
);
