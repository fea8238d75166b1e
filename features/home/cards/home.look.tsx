/*
 * Stacks the home page's cards with fixed sample data, so that their states can be seen side by
 * side: a bill to come and a late one, the two placeholders, and usage with and without page dots.
 * The two bills share one set of buttons, and the two usage cards share `byLine`.
 */
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import BillSummaryCard from "./BillSummaryCard";
import { BillSummaryPlaceholder } from "./BillSummaryPlaceholder";
import { UsagePlaceholder } from "./UsagePlaceholder";
import UsageSummaryCard from "./UsageSummaryCard";

const buttons = [
  { label: "Make a payment", destLink: "/pay" },
  { label: "See bill details", destLink: "/bill" },
];

/**
 * Values belong to labels by position, so each series needs seven numbers here, one for each day.
 */
const internet = {
  title: "Home internet",
  period: "Last 7 days",
  unit: "GB",
  labels: ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"],
  series: [
    { name: "Download", values: [38, 31, 44, 29, 52, 63, 58] },
    { name: "Upload", values: [9, 7, 12, 8, 10, 17, 14] },
  ],
};
/**
 * The labels need not be days: here each is a line, and the single series holds one figure for
 * each of the three.
 */
const byLine = {
  title: "Data by line",
  period: "This month",
  unit: "GB",
  labels: ["Jane", "Theo", "Tablet"],
  series: [{ name: "Used", values: [14.2, 21.7, 3.9] }],
};

/**
 * The first usage card gets two usages and so shows dots; the second gets one and shows none.
 */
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
      <UsagePlaceholder />
      <SkeletonPageProvider id="home">
        <UsageSummaryCard name="USAGE_SUMMARY_CARD" data={{ usages: [internet, byLine] }} />
        <UsageSummaryCard name="USAGE_SUMMARY_CARD" data={{ usages: [byLine] }} />
      </SkeletonPageProvider>
    </View>
  );
}
