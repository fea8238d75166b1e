/*
 * Registers the usage card by name with a lazy import, while its placeholder is imported at once.
 */
import { register } from "@quarvel/frame/register";
import { UsagePlaceholder } from "./UsagePlaceholder";

export default {
  init() {
    register.pageBuilderCard("USAGE_SUMMARY_CARD", () => import("./UsageSummaryCard"), UsagePlaceholder);
  },
};
