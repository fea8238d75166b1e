/*
 * Draws a broadband cart from fixed data, without asking a server for it: a scrolling card of
 * delivery items, and after it the cost summary with its discounts and credits. The button's
 * handler does nothing, so a press leads nowhere from here.
 */
import {
  BroadbandCartCostSummaryFS,
  type BroadbandCartCostSummaryRecord,
  BroadbandCartDeliveryItemsCard,
} from "@quarvel/features/broadband/cart";
import { ScrollView, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

/**
 * `prices("Credit", 3)` gives "Credit 1" to "Credit 3", each at −$5.00.
 */
const prices = (title: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ title: `${title} ${index + 1}`, price: "−$5.00" }));

/**
 * Prices are finished texts; nothing here adds them up, so a changed row leaves the totals as they
 * are.
 */
const costs: BroadbandCartCostSummaryRecord = {
  title: "Cost summary",
  monthlyPrice: { title: "Monthly total", price: "$80.00" },
  todayPrice: { title: "Due today", price: "$0.00" },
  buttonText: "Check out",
  expandedCostSummary: {
    subtotal: { title: "Subtotal", price: "$95.00" },
    taxesAndFees: { title: "Taxes and fees", price: "Included" },
    totalDiscounts: { title: "Discounts", price: "−$15.00" },
    recurringDiscounts: prices("Discount", 4),
    oneTimePriceSummary: {
      dueToday: { title: "Due today", price: "$0.00" },
      oneTimeDiscounts: prices("Credit", 3),
    },
  },
};

const delivery = {
  title: "Your equipment",
  items: Array.from({ length: 12 }, (_, index) => ({ title: `Item ${index + 1}`, subtitle: "Included" })),
};

/** A full cart under its drawer. */
export default function CartCosts() {
  return (
    <SafeAreaProvider>
      <View style={{ flex: 1 }}>
        <ScrollView style={{ flex: 1 }}>
          <BroadbandCartDeliveryItemsCard groupedByDateItemLists={[delivery]} />
        </ScrollView>
        <BroadbandCartCostSummaryFS {...costs} onButtonPress={() => {}} />
      </View>
    </SafeAreaProvider>
  );
}
