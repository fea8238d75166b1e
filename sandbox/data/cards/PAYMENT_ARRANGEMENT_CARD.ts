/*
 * Offers to split the bill into payments, through slimCard and with wording in both languages.
 */
import { slimCard } from "../home/slimCard";

export default slimCard(
  "PAYMENT_ARRANGEMENT_CARD",
  {
    en: { title: "Need more time to pay?", subtitle: "Split this bill into up to three payments" },
    es: { title: "¿Necesitas más tiempo para pagar?", subtitle: "Divide esta factura en hasta tres pagos" },
  },
  "/acctmgmt/billandpay/arrangement",
);
