import { TotalBill, type TotalBillProps } from "@quarvel/features/shop/pieces";
import { EdgeBar } from "@quarvel/ui/page-pieces";

type FiberAddonsCostSummaryFsProps = Pick<
  TotalBillProps,
  "btnLabel" | "legals" | "monthlyPayment" | "onPress" | "isLoading"
>;

/** The total in the newer design. Without a price there is none to show. */
export function FiberAddonsCostSummaryFs({ monthlyPayment, ...bill }: FiberAddonsCostSummaryFsProps) {
  const hasPrice = !!monthlyPayment && monthlyPayment.price > 0;
  return (
    <EdgeBar aria-live="polite">
      <TotalBill {...bill} monthlyPayment={hasPrice ? monthlyPayment : undefined} />
    </EdgeBar>
  );
}
