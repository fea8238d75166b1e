import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { totalsOf } from "@quarvel/features/upgrade/order/hand-off";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { deviceHeaderIds, nextButtonId } from "../names";
import { selectChoices } from "./choices";
import { useOrder } from "./useOrder";
import { usePhone } from "./usePhone";

export function PriceAndContinue() {
  const { prices } = usePhone();
  const totals = totalsOf(useSkeletonSelector(selectChoices), { variants: prices });
  const { press, isOrdering, isIncomplete, isHalted } = useOrder();
  return (
    <PhonePriceBar
      {...totals}
      isBusy={isOrdering}
      isIncomplete={isIncomplete}
      isDisabled={isHalted}
      onPress={press}
      testIDs={{
        container: deviceHeaderIds.wrapper,
        monthlyPrice: deviceHeaderIds.monthlyPrice,
        todayPrice: deviceHeaderIds.fullPrice,
        button: nextButtonId,
      }}
    />
  );
}
