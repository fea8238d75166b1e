import { AnalyticsManager } from "@quarvel/core/analytics";
import { PromoText } from "@quarvel/features/buying/pieces";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet } from "@quarvel/ui/page-pieces";
import type { FiberOffer, FiberOfferAnalytics } from "../records";

interface OfferDetailsSheetProps {
  offer: FiberOffer;
  analytics?: FiberOfferAnalytics["promoDetailsPage"];
  isOpen: boolean;
  onClose: () => void;
}

/** All that an offer says. */
export function OfferDetailsSheet({ offer, analytics, isOpen, onClose }: OfferDetailsSheetProps) {
  function close() {
    reportClick(analytics?.linkClicks?.closeButton);
    onClose();
  }
  return (
    <Sheet
      isVisible={isOpen}
      headerText={offer.title}
      onModalShow={() => analytics?.pageLoad && AnalyticsManager.sendRNPageLoad(analytics.pageLoad)}
      onCloseModal={close}
    >
      <PromoText htmlContent={offer.offerDetailsContent} containerStyle={{ paddingBottom: Space.lg }} />
    </Sheet>
  );
}
