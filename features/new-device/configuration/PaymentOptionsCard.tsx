/*
 * Lets the customer choose between monthly payments and paying in full, and, under monthly
 * payments, whether to add Trevant. Nothing is kept in the component: it reads the active variant
 * and the choices from the page's shared state, and each press writes one field back, after which
 * the other cards see the new choice too. Prices decide what is drawn, so a way to pay without a
 * price has no row, and without both prices the card is gone. The legal text follows the variant
 * and the trade-in.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { formatMoney, parseHtmlEntities } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import {
  getVariantPriceDetails,
  termPricesOf,
  usePagePrices,
  type Variants,
} from "@quarvel/features/buying/price";
import {
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { CommonShortLegalCard, formatShortLegal, LEGAL_PATH_KEY } from "@quarvel/ui/library/legal";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { PRICING_OPTIONS_DETAILS_LONG_LEGAL_ACTION_SHEET } from "../names";
import { text } from "../texts";
import { type DevicePageState, isInstallmentPlan, trevantChargeOf } from "./device";
import { OptionCard, optionStyles } from "./OptionCard";
import { buyNewDeviceTestIds, deviceConfigurationTestIds as ids } from "./testIds";
import { useActiveVariantKey } from "./useChoice";

export interface PaymentOptionsCardData {
  title?: string;
  prices?: Variants;
  labels?: {
    installment?: string;
    payInFull?: string;
    /** Trevant lets one upgrade early. */
    trevantTitle?: string;
    addTrevant?: string;
    noTrevant?: string;
    seePriceDetails?: string;
  };
  /** May hold the places of `termPricesOf`. */
  legalText?: string;
  legalPath?: string;
}

/** In installments, with or without the upgrade programme, or all at once. */
export function PaymentOptionsCard({ data = {} }: { data?: PaymentOptionsCardData }) {
  const { legalText, legalPath } = data;
  // An empty title falls back as well as a missing one, which `??` would not do. The radio group
  // uses it as its label too.
  const title = data.title || text("newDevice.sections.payment");
  const label = labelsOver(text, "newDevice.payment", data.labels);
  const prices = usePagePrices(data.prices);
  const skuId = useActiveVariantKey();
  // Anything but PAY_IN_FULL counts as installments, so the monthly row is the chosen one before
  // the customer has pressed anything.
  const isInstallment = useSkeletonSelector(isInstallmentPlan);
  // The trade-in isn't chosen here; it is read because termPricesOf needs it for the legal text.
  const { selectedTrevant, selectedTradeIn } = useSkeletonMultiSelector((page: DevicePageState) => ({
    selectedTrevant: page.selectedTrevant,
    selectedTradeIn: page.selectedTradeIn,
  }));
  const share = useUpdateSkeletonState();
  const perMonth = text("newDevice.perMonth");
  // A missing choice counts as going without, so the second Trevant option is marked until the
  // first is pressed.
  const isTrevant = selectedTrevant === SelectedTrevant.TREVANT;
  // Undefined unless the variant has a monthly price both with Trevant and without. If the
  // catalogue names no charge, it is the difference: 40 with and 34 without give 6, and a negative
  // difference gives 0. Both undefined and 0 hide the Trevant choice below.
  const trevantCharge = trevantChargeOf(prices?.[skuId ?? ""]?.monthly);

  // No Trevant choice is passed, so the monthly row doesn't change with it; the charge is shown in
  // a row of its own.
  const priceOf = (way: SelectedInstallment) => getVariantPriceDetails(prices, skuId, way)?.price;
  const monthlyPrice = priceOf(SelectedInstallment.MONTHLY);
  const fullPrice = priceOf(SelectedInstallment.ONETIME);
  // Must stay below all the hooks, since React needs the same hooks in each render. The test is
  // for undefined, so a price of 0 still gets its row.
  if (monthlyPrice === undefined && fullPrice === undefined) return null;

  // Returns the press handler instead of sharing at once; calling share during render would change
  // the page's state while it is drawn.
  const chooseTrevant = (choice: SelectedTrevant) => () => share({ selectedTrevant: choice });
  // Touches selectedInstallment alone. A Trevant choice therefore survives a switch to full
  // payment and is back when the customer returns to installments; chosenPriceOf ignores it in
  // between.
  const pay = (selectedInstallment: PaymentOptionType) => () => share({ selectedInstallment });

  // The places in the legal text are filled before parseHtmlEntities runs, so entities in the text
  // and in the filled values are decoded together. The text needs a monthly price, as it stands
  // for the installment terms.
  return (
    <OptionCard title={title} testID={buyNewDeviceTestIds.PaymentOptionsCard}>
      <View role="radiogroup" aria-label={title} style={optionStyles.rows}>
        {monthlyPrice !== undefined && (
          <OptionRow
            testID={ids.payInstallment}
            title={label("installment")}
            price={formatMoney(monthlyPrice)}
            priceNote={perMonth}
            isChosen={isInstallment}
            onPress={pay(PaymentOptionType.INSTALLMENT)}
          />
        )}
        {fullPrice !== undefined && (
          <OptionRow
            title={label("payInFull")}
            price={formatMoney(fullPrice)}
            isChosen={!isInstallment}
            onPress={pay(PaymentOptionType.PAY_IN_FULL)}
          />
        )}
      </View>
      {isInstallment && !!trevantCharge && (
        <View style={optionStyles.rows}>
          <Words isTitle styleName="headingXsMedium" text={label("trevantTitle")} />
          <View role="radiogroup" aria-label={label("trevantTitle")} style={optionStyles.rows}>
            <OptionRow
              title={label("addTrevant")}
              price={`+${formatMoney(trevantCharge)}`}
              priceNote={perMonth}
              isChosen={isTrevant}
              onPress={chooseTrevant(SelectedTrevant.TREVANT)}
            />
            <OptionRow
              testID={ids.noThanksBtn}
              title={label("noTrevant")}
              isChosen={!isTrevant}
              onPress={chooseTrevant(SelectedTrevant.BASEPRICE)}
            />
          </View>
        </View>
      )}
      {isInstallment && monthlyPrice !== undefined && !!legalText && (
        <View testID={ids.legalText}>
          <CommonShortLegalCard
            legalText={parseHtmlEntities(
              formatShortLegal(termPricesOf(prices, skuId, selectedTradeIn), legalText),
            )}
            seeMoreDetailsLabel={label("seePriceDetails")}
            longLegalQueryParams={{ [LEGAL_PATH_KEY]: legalPath }}
            actionSheetId={PRICING_OPTIONS_DETAILS_LONG_LEGAL_ACTION_SHEET}
          />
        </View>
      )}
    </OptionCard>
  );
}
