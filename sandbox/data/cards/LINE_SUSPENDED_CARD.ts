/*
 * Builds the notice for a suspended line through slimCard, worded in both languages, pointing to
 * bill payment.
 */
import { slimCard } from "../home/slimCard";

export default slimCard(
  "LINE_SUSPENDED_CARD",
  {
    en: { title: "Your line is suspended", subtitle: "Pay your bill to turn it back on" },
    es: { title: "Tu línea está suspendida", subtitle: "Paga tu factura para reactivarla" },
  },
  "/acctmgmt/passthrough/billandpay",
);
