import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import BillSummaryCard from "./BillSummaryCard";
import { BillSummaryPlaceholder } from "./BillSummaryPlaceholder";

const buttons = [
  { label: "Make a payment", destLink: "/pay" },
  { label: "See bill details", destLink: "/bill" },
];

export default function HomeCards() {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();
  return (
    <View style={{ backgroundColor, paddingVertical: 18 }}>
      <BillSummaryCard
        name="BILL_SUMMARY_CARD"
        title="Wireless and Internet"
        subtitle="Account 004417285"
        data={{ amount: 184.37, message: "AutoPay pays this bill on **Jul 16**.", buttons }}
      />
      <BillSummaryCard
        name="BILL_SUMMARY_CARD"
        title="Wireless"
        subtitle="Account 004419930"
        data={{
          amount: 97.15,
          isLate: true,
          message: "This bill was due on **Jul 2**. Pay now to keep your service.",
          buttons,
        }}
      />
      <BillSummaryPlaceholder />
    </View>
  );
}
