import { formatMoney } from "@quarvel/core/utils/pure";
import { text } from "../texts";
import { PriceBar, type PriceBarProps } from "./PriceBar";
import { AtLowerEdge } from "./PurchasePage";

interface PhonePriceBarProps
  extends Pick<PriceBarProps, "isSending" | "isIncomplete" | "isHalted" | "onPress" | "testIDs"> {
  /** In dollars. Below zero, credits take it off what else the line costs. */
  monthlyPrice: number;
  formerMonthlyPrice?: number;
  todayPrice: number;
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
      monthlyPrice={monthlyPrice < 0 ? `−${formatMoney(-monthlyPrice)}` : formatMoney(monthlyPrice)}
      perMonth={monthlyPrice < 0 ? text("buyingPieces.onYourBill") : undefined}
      formerPrice={formerMonthlyPrice ? formatMoney(formerMonthlyPrice) : undefined}
      todayText={`${formatMoney(todayPrice)} ${labels?.todayLabel ?? text("buyingPieces.today")}`}
      buttonLabel={labels?.continueLabel ?? text("buyingPieces.continue")}
    />
  </AtLowerEdge>
);
