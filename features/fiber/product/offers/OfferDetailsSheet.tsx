import { AnalyticsManager } from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { HtmlView } from "@quarvel/ui/library/html";
import { Sheet } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import type { FiberOffer, FiberOfferAnalytics } from "../records";

interface OfferDetailsSheetProps {
  offer: FiberOffer;
  analytics?: FiberOfferAnalytics["promoDetailsPage"];
  isOpen: boolean;
  onClose: () => void;
}

/** All that an offer says. */
export function OfferDetailsSheet({ offer, analytics, isOpen, onClose }: OfferDetailsSheetProps) {
  const color = useColors("textBody");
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
      <View style={{ paddingBottom: Space.lg }}>
        <HtmlView html={offer.offerDetailsContent} baseStyle={{ color }} />
      </View>
    </Sheet>
  );
}
