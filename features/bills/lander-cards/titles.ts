import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { billTitles: { billsAndPayments: "Bills and payments" } },
  es: { billTitles: { billsAndPayments: "Facturas y pagos" } },
});
