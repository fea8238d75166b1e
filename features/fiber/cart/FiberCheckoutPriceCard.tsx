import type { LinkClick } from "@quarvel/core/analytics";
import { useBroadbandCheckout } from "@quarvel/features/broadband/checkout";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { openOnSite } from "@quarvel/frame/web/browser";

export interface FiberCheckoutPriceRecord {
  /** "$75.00" */
  monthlyPrice: string;
  todayText?: string;
  buttonText: string;
  /** Where one pays. */
  checkoutUrl: string;
  analytics?: { button?: LinkClick };
}

/** The way to the payment, once it is settled where everything goes. */
export function FiberCheckoutPriceCard(record: FiberCheckoutPriceRecord) {
  const { monthlyPrice, todayText, buttonText, checkoutUrl, analytics } = record;
  const { areCardsValid, emphasizeMissingData } = useBroadbandCheckout();
  function goOn() {
    if (!areCardsValid) return emphasizeMissingData();
    reportClick(analytics?.button);
    void openOnSite(checkoutUrl);
  }
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={monthlyPrice}
        todayText={todayText}
        buttonLabel={buttonText}
        isIncomplete={!areCardsValid}
        onPress={goOn}
      />
    </AtLowerEdge>
  );
}
