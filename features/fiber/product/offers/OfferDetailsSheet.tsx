/*
 * Shows one offer's details in a sheet whose open state belongs to the caller. Closing goes
 * through reportedSheet, which gets the reports together with onClose.
 */
import { reportedSheet, type SheetReports } from "@quarvel/core/analytics";
import { PromoText } from "@quarvel/features/buying/pieces";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet } from "@quarvel/ui/page-pieces";
import type { FiberOffer } from "../records";

interface OfferDetailsSheetProps {
  offer: FiberOffer;
  /**
   * The rewards card passes these, the special offers carousel does not.
   */
  reports?: SheetReports;
  isOpen: boolean;
  onClose: () => void;
}

/** All that an offer says. */
export const OfferDetailsSheet = ({ offer, reports, isOpen, onClose }: OfferDetailsSheetProps) => (
  <Sheet isVisible={isOpen} headerText={offer.title} {...reportedSheet(reports, onClose)}>
    <PromoText htmlContent={offer.offerDetailsContent} containerStyle={{ paddingBottom: Space.lg }} />
  </Sheet>
);
