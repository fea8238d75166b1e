import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import { buyNewDeviceTestIds as ids } from "../configuration/testIds";
import { type CtaSummaryCardData, useContinue } from "./useContinue";

/** What the phone comes to, and the way on to the plan. */
export const CtaSummaryCard = ({ data = {} }: { data?: CtaSummaryCardData }) => (
  <PhonePriceBar
    {...useTradeInSettled(useContinue(data))}
    labels={data.labels}
    testIDs={{ wrapper: ids.CtaSummaryCard, button: ids.CtaSummaryCardContinueButton }}
  />
);
