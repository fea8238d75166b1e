import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { getMonthlyPriceWithAddOns, getOnetimePrice } from "@quarvel/features/buying/price";
import { formatPrice } from "@quarvel/ui/library/price-summary";
import type { AddOnsPriceCardAnalytics, AddOnsPriceCardData } from "../addOnsPage";
import { addOnsPriceTestIds } from "../names";
import { text } from "../texts";
import { useContinueWithAddOns } from "../useContinueWithAddOns";

interface PriceCardProps {
  data?: AddOnsPriceCardData;
  analytics?: AddOnsPriceCardAnalytics;
}

export function WirelessAddOnsPriceCard({ data, analytics }: PriceCardProps) {
  const addOns = useContinueWithAddOns(data, analytics);
  const today = getOnetimePrice(addOns.deviceToday, addOns.accessoriesPrice);
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatPrice(getMonthlyPriceWithAddOns(addOns.deviceMonthly, addOns.protection))}
        todayText={`${formatPrice(today)} ${data?.labels?.todayLabel ?? text("buyingAddOns.today")}`}
        buttonLabel={data?.labels?.continueLabel ?? text("buyingAddOns.continue")}
        isBusy={addOns.isSending}
        isIncomplete={addOns.isIncomplete}
        isDisabled={addOns.isHalted}
        onPress={addOns.onPress}
        testIDs={addOnsPriceTestIds}
      />
    </AtLowerEdge>
  );
}
