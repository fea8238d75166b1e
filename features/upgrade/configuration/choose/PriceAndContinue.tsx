import { formatMoney } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { deviceHeaderIds, nextButtonId } from "../names";
import { text } from "../texts";
import { selectChoices, totalsOf } from "./choices";
import { useOrder } from "./useOrder";
import { usePhone } from "./usePhone";

export function PriceAndContinue() {
  const { prices } = usePhone();
  const { monthly, formerMonthly, today } = totalsOf(useSkeletonSelector(selectChoices), prices);
  const { press, isOrdering, isIncomplete, isHalted } = useOrder();
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatMoney(monthly)}
        formerPrice={formatMoney(formerMonthly)}
        todayText={text("upgradeConfiguration.today", { price: formatMoney(today) })}
        buttonLabel={text("upgradeConfiguration.continue")}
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
    </AtLowerEdge>
  );
}
