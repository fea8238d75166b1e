/*
 * Names the periods for which data usage can be shown, in English and Spanish: three fixed spans
 * of days and the billing cycle.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    last24hrsLabel: "Last 24 hours",
    last7days: "Last 7 days",
    last31DaysLabel: "Last 31 days",
    billingCycle: "Billing cycle",
  },
  es: {
    last24hrsLabel: "Últimas 24 horas",
    last7days: "Últimos 7 días",
    last31DaysLabel: "Últimos 31 días",
    billingCycle: "Ciclo de facturación",
  },
} satisfies LabelSet<"networkDataUsageLabels">;
