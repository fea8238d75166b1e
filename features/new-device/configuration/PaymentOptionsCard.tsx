import { formatMoney, parseHtmlEntities } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedTrevant } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import type { Variants } from "@quarvel/features/buying/price";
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
import { type DevicePageState, isInstallmentPlan } from "./device";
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
  /** May hold "[[price]]" and "[[months]]". */
  legalText?: string;
  legalPath?: string;
}

/** In installments, with or without the upgrade programme, or all at once. */
export function PaymentOptionsCard({ data = {} }: { data?: PaymentOptionsCardData }) {
  const { title, prices, labels = {}, legalText, legalPath } = data;
  const { monthly, onetime } = prices?.[useActiveVariantKey() ?? ""] ?? {};
  const isInstallment = useSkeletonSelector(isInstallmentPlan);
  const { selectedTrevant } = useSkeletonMultiSelector(({ selectedTrevant }: DevicePageState) => ({
    selectedTrevant,
  }));
  const share = useUpdateSkeletonState();
  const perMonth = text("newDevice.perMonth");
  const isTrevant = selectedTrevant === SelectedTrevant.TREVANT;
  const trevantCharge = (monthly?.trevant?.price ?? 0) - (monthly?.base?.price ?? 0);

  const chooseTrevant = (choice: SelectedTrevant) => () => share({ selectedTrevant: choice });
  const pay = (selectedInstallment: PaymentOptionType) => () => share({ selectedInstallment });

  return (
    <OptionCard title={title} testID={buyNewDeviceTestIds.PaymentOptionsCard}>
      <View role="radiogroup" aria-label={title} style={optionStyles.rows}>
        <OptionRow
          testID={ids.payInstallment}
          title={labels.installment ?? ""}
          price={formatMoney(monthly?.base?.price)}
          priceNote={perMonth}
          isChosen={isInstallment}
          onPress={pay(PaymentOptionType.INSTALLMENT)}
        />
        <OptionRow
          title={labels.payInFull ?? ""}
          price={formatMoney(onetime?.price)}
          isChosen={!isInstallment}
          onPress={pay(PaymentOptionType.PAY_IN_FULL)}
        />
      </View>
      {isInstallment && trevantCharge > 0 && !!labels.addTrevant && (
        <View style={optionStyles.rows}>
          <Words isTitle styleName="headingXsMedium" text={labels.trevantTitle} />
          <View role="radiogroup" aria-label={labels.trevantTitle} style={optionStyles.rows}>
            <OptionRow
              title={labels.addTrevant}
              price={`+${formatMoney(trevantCharge)}`}
              priceNote={perMonth}
              isChosen={isTrevant}
              onPress={chooseTrevant(SelectedTrevant.TREVANT)}
            />
            <OptionRow
              testID={ids.noThanksBtn}
              title={labels.noTrevant ?? ""}
              isChosen={!isTrevant}
              onPress={chooseTrevant(SelectedTrevant.BASEPRICE)}
            />
          </View>
        </View>
      )}
      {isInstallment && !!legalText && (
        <View testID={ids.legalText}>
          <CommonShortLegalCard
            legalText={parseHtmlEntities(
              formatShortLegal(
                { price: formatMoney(onetime?.price), months: String(monthly?.base?.contractLength ?? "") },
                legalText,
              ),
            )}
            seeMoreDetailsLabel={labels.seePriceDetails}
            longLegalQueryParams={{ [LEGAL_PATH_KEY]: legalPath }}
            actionSheetId={PRICING_OPTIONS_DETAILS_LONG_LEGAL_ACTION_SHEET}
          />
        </View>
      )}
    </OptionCard>
  );
}
