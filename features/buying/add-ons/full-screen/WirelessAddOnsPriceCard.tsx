/*
 * Feeds the shared price bar with the monthly and today's price of the phone and its extras, and
 * with the state and press of the button.
 */
import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { getMonthlyPriceWithAddOns, getOnetimePrice } from "@quarvel/features/buying/price";
import type { AddOnsPriceCardAnalytics, AddOnsPriceCardData } from "../addOns";
import { useContinueWithAddOns } from "../useContinueWithAddOns";

interface PriceCardProps {
  data?: AddOnsPriceCardData;
  analytics?: AddOnsPriceCardAnalytics;
}

export function WirelessAddOnsPriceCard({ data, analytics }: PriceCardProps) {
  const addOns = useContinueWithAddOns(data, analytics);
  // The props after the spread win over fields of the same name from the hook. The labels are the
  // back end's alone; no texts of the app are added here.
  return (
    <PhonePriceBar
      {...addOns}
      monthlyPrice={getMonthlyPriceWithAddOns(addOns.deviceMonthly, addOns.protection)}
      todayPrice={getOnetimePrice(addOns.deviceToday, addOns.accessoriesPrice)}
      labels={data?.labels}
    />
  );
}
