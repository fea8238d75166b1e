/*
 * Offers the ways to pay for the chosen SKU and, for monthly payment, the choice of TREVANT.
 * Prices are looked up anew in each render, so they follow the SKU picked in the other sections. A
 * way without a price gets no row. Presses write selectedInstallment and selectedTrevant to the
 * shared choices, from which the capacity rows take their prices too.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { getVariantPriceDetails } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { paymentOptionIds as ids } from "../names";
import { selectChoices } from "./choices";
import { LegalLine } from "./LegalLine";
import { Section } from "./Section";
import { usePhone, useUpgrade } from "./usePhone";

const { MONTHLY, ONETIME } = SelectedInstallment;
const { TREVANT, BASEPRICE } = SelectedTrevant;

/** In installments or at once; and with installments, whether the next upgrade may come earlier. */
export function PaymentOptions() {
  const { labels, content } = useUpgrade().payload;
  const { productKey, selectedSku, prices } = usePhone();
  const legal = content.wireless.reference.find((entry) => entry.productKey === productKey);
  const installment = useSkeletonSelector((state) => selectChoices(state).selectedInstallment);
  const trevant = useSkeletonSelector((state) => selectChoices(state).selectedTrevant);
  const choose = useUpdateSkeletonState();
  // Gives undefined where the SKU has no such price. The rows test for undefined and not for
  // falsiness, so a price of 0 is still offered.
  const priceOf = (way: SelectedInstallment, programme?: SelectedTrevant) =>
    getVariantPriceDetails(prices, selectedSku, way, programme)?.price;
  const plain = priceOf(MONTHLY);
  const atOnce = priceOf(ONETIME);
  // The whole monthly price with TREVANT, not the extra. The row shows the difference: 45 with it
  // and 40 without are shown as 5 after a plus sign. Both prices must be known for that, hence the
  // two tests before the section.
  const withTrevant = priceOf(MONTHLY, TREVANT);
  // Paying at once also puts selectedTrevant back to BASEPRICE. The section for it is drawn for
  // monthly payment alone, so a TREVANT left behind would stay in the choices with no row to undo
  // it. Going back to monthly leaves BASEPRICE in place.
  return (
    <>
      <Section isChoice testID={ids.container} title={labels.paymentHeader}>
        {plain !== undefined && (
          <OptionRow
            testID={ids.payInstallment}
            title={labels.payInstallment ?? ""}
            price={formatMoney(plain)}
            priceNote={labels.pricingLabel}
            isChosen={installment === MONTHLY}
            onPress={() => choose({ selectedInstallment: MONTHLY })}
          />
        )}
        {atOnce !== undefined && (
          <OptionRow
            testID={ids.payInFull}
            title={labels.payInFull ?? ""}
            price={formatMoney(atOnce)}
            isChosen={installment === ONETIME}
            onPress={() => choose({ selectedInstallment: ONETIME, selectedTrevant: BASEPRICE })}
          />
        )}
      </Section>
      {installment === MONTHLY && plain !== undefined && withTrevant !== undefined && (
        <Section isChoice title={labels.trevantHeader}>
          <OptionRow
            title={labels.trevantLabel ?? ""}
            price={`+${formatMoney(withTrevant - plain)}`}
            priceNote={labels.pricingLabel}
            isChosen={trevant === TREVANT}
            onPress={() => choose({ selectedTrevant: TREVANT })}
          />
          <OptionRow
            title={labels.trevantNoThanks ?? ""}
            isChosen={trevant !== TREVANT}
            onPress={() => choose({ selectedTrevant: BASEPRICE })}
          />
          <LegalLine
            legal={labels.trevantShortLegal}
            // Else the phone's own terms would be there twice.
            hasLongLegal={!!labels.trevantRelativeUrl}
            longLegal={{
              ...(labels.trevantRelativeUrl
                ? { relativeUrl: labels.trevantRelativeUrl }
                : { skuId: selectedSku }),
              ipIdentifier: legal?.ipIdentifier,
            }}
          />
        </Section>
      )}
    </>
  );
}
