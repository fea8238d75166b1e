import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { buyNewDeviceTestIds as ids } from "../configuration/testIds";
import { type CtaSummaryCardAnalytics, type CtaSummaryCardData, useContinue } from "./useContinue";

interface CtaSummaryCardProps {
  data?: CtaSummaryCardData;
  analytics?: CtaSummaryCardAnalytics;
}

/** What the phone comes to, and the way on to the plan. */
export const CtaSummaryCard = ({ data = {}, analytics }: CtaSummaryCardProps) => (
  <PhonePriceBar
    {...useContinue(data, analytics)}
    labels={data.labels}
    testIDs={{ wrapper: ids.CtaSummaryCard, button: ids.CtaSummaryCardContinueButton }}
  />
);
