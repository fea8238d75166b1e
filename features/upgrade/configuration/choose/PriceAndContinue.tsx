import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { deviceHeaderIds, nextButtonId } from "../names";
import { useOrder } from "./useOrder";

export const PriceAndContinue = () => (
  <PhonePriceBar
    {...useOrder()}
    testIDs={{
      wrapper: deviceHeaderIds.wrapper,
      price: deviceHeaderIds.monthlyPrice,
      taxesLabel: deviceHeaderIds.fullPrice,
      button: nextButtonId,
    }}
  />
);
