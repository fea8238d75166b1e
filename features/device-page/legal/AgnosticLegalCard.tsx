/*
 * Shows the short legal text of the price now chosen and opens the full terms in a sheet.
 * `legalCard` ties a rule for picking the terms to the card, and `AgnosticLegalCard` is the card
 * with the usual rule. The intent, phone, payment, programme and trade-in are read through the
 * page's selectors, not handed in as props. Short text and `legalPath` come from the same entry,
 * so the sheet asks for the terms that belong to what is read above it.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import {
  getVariantPriceDetails,
  termPricesOf,
  usePagePrices,
  type Variants,
} from "@quarvel/features/buying/price";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import {
  fetchGeneralLongLegal,
  formatShortLegal,
  LEGAL_PATH_KEY,
  LegalLoader,
  LegalText,
  LongLegalText,
  nonBreakText,
} from "@quarvel/ui/library/legal";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { selectInstallment, selectIntent, selectSku, selectTradeIn, selectTrevant } from "../devicePage";
import { agnosticLegalFSTestIds as ids } from "../testIds";
import { text } from "../texts";
import {
  type ByPayment,
  generateRequestUrl,
  getAnalytics,
  getLongLabel,
  getShowButtonLink,
  getVariantObjectLegal,
  type LegalAnalytics,
} from "./legal";

interface Terms {
  /** With places for prices: "[[leasemo]]". */
  shortLegal?: string;
  /** Says which full terms belong to it. */
  legalPath?: string;
}

export interface LegalCardData {
  variants?: Variants;
  terms?: ByPayment<Terms>;
  labels?: { seeOfferDetails?: string; seePriceDetails?: string };
  /** Where the full terms are asked for, if not in the usual place. */
  requestPath?: string;
}

interface LegalCardProps {
  data: LegalCardData;
  analytics?: LegalAnalytics;
}

/** What is read under a price is the page's decision. */
type ChooseTerms = typeof getVariantObjectLegal;

/**
 * Call this once, at module level. A call during rendering would make a new component type each
 * time, and React would mount the card afresh and forget that the sheet was open.
 */
export const legalCard = (termsOf: ChooseTerms) => (card: LegalCardProps) => (
  <LegalCard {...card} termsOf={termsOf} />
);

export const AgnosticLegalCard = legalCard(getVariantObjectLegal);

/** The small print of the chosen price, and its full terms in a sheet. */
function LegalCard({
  data: { variants: ofCard, terms, labels, requestPath },
  analytics,
  termsOf,
}: LegalCardProps & { termsOf: ChooseTerms }) {
  const intent = useSkeletonSelector(selectIntent);
  const skuId = useSkeletonSelector(selectSku);
  const installment = useSkeletonSelector(selectInstallment);
  const trevant = useSkeletonSelector(selectTrevant);
  const tradeIn = useSkeletonSelector(selectTradeIn);
  const variants = usePagePrices(ofCard);
  const [isOpen, setIsOpen] = useState(false);
  const events = getAnalytics(analytics, intent);
  // The hook runs on every render, but gets the event only while the sheet is open.
  useReportedWindow(isOpen ? events?.longLegalModalPageLoad : undefined);
  // With the usual rule, a monthly payment with the programme takes `monthly.trevant`, or
  // `monthly.base` where that is missing. As long as no payment is chosen there are no terms, and
  // the empty object lets the check below end the render.
  const { shortLegal, legalPath } = termsOf(terms, installment, trevant) ?? {};
  const { price } = getVariantPriceDetails(variants, skuId, installment, trevant) ?? {};
  // The price is compared with undefined, not tested for truth: a price of 0 still shows its
  // terms. All hooks must stay above this return.
  if (!shortLegal || price === undefined) return null;

  const legalText = formatShortLegal(termPricesOf(variants, skuId, tradeIn), shortLegal);
  // An upgrade has the link only if there is a `legalPath`; every other intent has it in any case.
  const hasLink = getShowButtonLink(intent, legalPath);
  const label = labelsOver(text, "devicePage.legal", labels);

  // The click is reported before the state changes, so it goes out ahead of the page load, which
  // is handed over on the render that follows.
  function open() {
    reportClick(events?.longLegalOpenModalLinkClick);
    setIsOpen(true);
  }
  function close() {
    reportClick(events?.longLegalCloseModalLinkClick);
    setIsOpen(false);
  }

  return (
    <View testID={ids.LegalDetails} style={styles.card}>
      <LegalText
        testID={ids.OfferLegalText}
        legalText={legalText}
        linkText={
          hasLink
            ? nonBreakText(getLongLabel(intent, label("seeOfferDetails"), label("seePriceDetails")))
            : undefined
        }
        onPressLink={open}
      />
      <Sheet isVisible={isOpen} onCloseModal={close}>
        <View testID={ids.LongLegalModal}>
          <LegalLoader
            load={() =>
              fetchGeneralLongLegal(generateRequestUrl(requestPath), { [LEGAL_PATH_KEY]: legalPath })
            }
          >
            {(payload) => <LongLegalText payload={payload} />}
          </LegalLoader>
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: Space.lg, paddingVertical: Space.sm } });
