import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { devicePlan: { logo: "Quarvel Wireless Logo", brand: "Quarvel Wireless" } },
  es: { devicePlan: { logo: "Logotipo de Quarvel Móvil", brand: "Quarvel Móvil" } },
});
