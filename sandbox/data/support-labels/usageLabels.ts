/*
 * Holds the titles of the wireless, internet and account usage pages, with the same three keys in
 * each language.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    wirelessUsagePageTitle: "Wireless usage",
    internetUsagePageTitle: "Internet usage",
    accountUsagePageTitle: "Account usage",
  },
  es: {
    wirelessUsagePageTitle: "Uso móvil",
    internetUsagePageTitle: "Uso de internet",
    accountUsagePageTitle: "Uso de la cuenta",
  },
} satisfies LabelSet<"usageLabels">;
