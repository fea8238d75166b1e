import { register } from "@quarvel/frame/register";
import { BillSummaryPlaceholder } from "./BillSummaryPlaceholder";
import { UsagePlaceholder } from "./UsagePlaceholder";

export default {
  init() {
    register.skeletonCard("BILL_SUMMARY_CARD", () => import("./BillSummaryCard"), BillSummaryPlaceholder);
    register.pageBuilderCard("BILL_SUMMARY_CARD", () => import("./BillSummaryCard"), BillSummaryPlaceholder);
    register.pageBuilderCard("USAGE_SUMMARY_CARD", () => import("./UsageSummaryCard"), UsagePlaceholder);
  },
};
