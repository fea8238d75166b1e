import { formatMoney } from "@quarvel/core/utils/pure";
import { text } from "../texts";
import { NO_PRICE, PriceBar, type PriceBarProps } from "./PriceBar";
import { AtLowerEdge } from "./PurchasePage";

interface PhonePriceBarProps
  extends Pick<PriceBarProps, "isSending" | "isIncomplete" | "isHalted" | "onPress" | "testIDs"> {
  /** In dollars. Below zero, credits take it off what else the line costs. Absent where the phone has no price. */
  monthlyPrice?: number;
  formerMonthlyPrice?: number;
  todayPrice?: number;
  /** The back end's words, where it has sent some. */
  labels?: { todayLabel?: string; continueLabel?: string };
}

/** What a phone comes to with all that was chosen for it, at the page's lower edge. */
export const PhonePriceBar = ({
  monthlyPrice,
  formerMonthlyPrice,
  todayPrice,
  labels,
  ...button
}: PhonePriceBarProps) => (
  <AtLowerEdge>
    <PriceBar
      {...button}
      {...monthlyTextsOf(monthlyPrice)}
      formerPrice={formerMonthlyPrice ? formatMoney(formerMonthlyPrice) : undefined}
      todayText={
        todayPrice === undefined
          ? undefined
          : `${formatMoney(todayPrice)} ${labels?.todayLabel || text("buyingPieces.today")}`
      }
      buttonLabel={labels?.continueLabel || text("buyingPieces.continue")}
    />
  </AtLowerEdge>
);

function monthlyTextsOf(price: number | undefined): Pick<PriceBarProps, "monthlyPrice" | "perMonth"> {
  if (price === undefined) return { monthlyPrice: NO_PRICE };
  return price < 0
    ? { monthlyPrice: `−${formatMoney(-price)}`, perMonth: text("buyingPieces.onYourBill") }
    : { monthlyPrice: formatMoney(price) };
}
