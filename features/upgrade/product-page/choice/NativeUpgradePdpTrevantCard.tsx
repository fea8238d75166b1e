import { formatMoney } from "@quarvel/core/utils/pure";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, type Variants } from "@quarvel/features/buying/price";
import { TrevantAnytimeCard, type TrevantAnytimeData } from "@quarvel/features/upgrade/trevant";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { selectInstallment, selectSku, selectTrevant } from "../pageContext";
import { text } from "../texts";

export interface TrevantCardData extends TrevantAnytimeData {
  variants?: Variants;
}

/** The upgrade programme belongs to monthly payments: who pays at once is not asked. */
export function NativeUpgradePdpTrevantCard({ data: { variants, ...card } }: { data: TrevantCardData }) {
  const share = useUpdateSkeletonState();
  const skuId = useSkeletonSelector(selectSku);
  const isMonthly = useSkeletonSelector(selectInstallment) === SelectedInstallment.MONTHLY;
  const trevant = useSkeletonSelector(selectTrevant);
  const priceWith = (choice: string) => {
    const price = getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, choice)?.price;
    return price === undefined ? undefined : `${formatMoney(price)} ${text("upgradePage.perMonth")}`;
  };
  const confirmPrice = priceWith(SelectedTrevant.TREVANT);
  if (!isMonthly || !confirmPrice) return null;
  return (
    <View style={{ padding: Spacing.M }}>
      <TrevantAnytimeCard
        {...card}
        confirmPrice={confirmPrice}
        noThanksPrice={priceWith(SelectedTrevant.BASEPRICE)}
        isTrevantSelected={trevant === SelectedTrevant.TREVANT}
        onSelect={(isTrevant) =>
          share({ selectedTrevant: isTrevant ? SelectedTrevant.TREVANT : SelectedTrevant.BASEPRICE })
        }
      />
    </View>
  );
}
