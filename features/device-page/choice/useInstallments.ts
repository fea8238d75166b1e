/*
 * Builds the options for paying monthly or in full, priced for the SKU and programme in the shared
 * page state. A press writes only the chosen way back to that state, and the selectors then bring
 * the new choice round to every reader.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { formatMoney, replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedInstallment } from "@quarvel/features/buying/names";
import { contractOf, getVariantPriceDetails, usePagePrices } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { type InstallmentsCardData, selectInstallment, selectSku, selectTrevant } from "../devicePage";
import { text } from "../texts";
import type { Option } from "./OptionRows";
import { getInstallmentsCardType } from "./optionTexts";

/**
 * The order here is the order of the rows. Each entry pairs the type that names a row with the
 * value that is stored and used to look up its price.
 */
const WAYS_TO_PAY = [
  { type: PaymentOptionType.INSTALLMENT, installment: SelectedInstallment.MONTHLY },
  { type: PaymentOptionType.PAY_IN_FULL, installment: SelectedInstallment.ONETIME },
] as const;

export const paymentLabels = (sent: InstallmentsCardData["labels"]) =>
  labelsOver(text, "devicePage.payments", sent);

/** The ways to pay for the chosen variant, each with its price. */
export function useInstallments({ variants: ofCard, labels }: InstallmentsCardData): Option[] {
  const label = paymentLabels(labels);
  const variants = usePagePrices(ofCard);
  const share = useUpdateSkeletonState();
  const skuId = useSkeletonSelector(selectSku);
  const chosen = useSkeletonSelector(selectInstallment);
  const trevant = useSkeletonSelector(selectTrevant);
  return WAYS_TO_PAY.flatMap(({ type, installment }) => {
    const record = getVariantPriceDetails(variants, skuId, installment, trevant);
    // Drops a way to pay that has no record or no price, since flatMap flattens the empty array
    // away. A price of 0 is kept.
    if (record?.price === undefined) return [];
    const title =
      type === PaymentOptionType.INSTALLMENT
        ? replaceBracketsWithValue(label("installment"), String(contractOf(record).contractLength ?? ""))
        : label("payInFull");
    return {
      id: type,
      item: getInstallmentsCardType(type, formatMoney(record.price), title, label("perMonth")),
      isChosen: chosen === installment,
      onPress: () => share({ selectedInstallment: installment }),
    };
  });
}
