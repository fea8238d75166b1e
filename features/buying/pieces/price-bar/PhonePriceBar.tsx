import { formatMoney } from "@quarvel/core/utils/pure";
import { text } from "../texts";
import { PriceBar, type PriceBarProps } from "./PriceBar";
import { AtLowerEdge } from "./PurchasePage";

interface PhonePriceBarProps
  extends Pick<PriceBarProps, "isBusy" | "isIncomplete" | "isDisabled" | "onPress" | "testIDs"> {
  /** In dollars. */
  monthlyPrice: number;
  formerMonthlyPrice?: number;
  todayPrice: number;
  /** The back end's words, where it has sent some. */
  todayLabel?: string;
  continueLabel?: string;
}

/** What a phone comes to with all that was chosen for it, at the page's lower edge. */
export const PhonePriceBar = ({
  monthlyPrice,
  formerMonthlyPrice,
  todayPrice,
  todayLabel = text("buyingPieces.today"),
  continueLabel = text("buyingPieces.continue"),
  ...button
}: PhonePriceBarProps) => (
  <AtLowerEdge>
    <PriceBar
      {...button}
      monthlyPrice={formatMoney(Math.max(0, monthlyPrice))}
      formerPrice={formatMoney(formerMonthlyPrice)}
      todayText={`${formatMoney(todayPrice)} ${todayLabel}`}
      buttonLabel={continueLabel}
    />
  </AtLowerEdge>
);
