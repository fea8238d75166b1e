/*
 * Registers the plan screens' wording in English and Spanish, under keys such as devicePlan.brand
 * that both languages share.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    devicePlan: {
      logo: "Quarvel Wireless Logo",
      brand: "Quarvel Wireless",
      notLoaded: "We can’t show this plan",
    },
  },
  es: {
    devicePlan: {
      logo: "Logotipo de Quarvel Móvil",
      brand: "Quarvel Móvil",
      notLoaded: "No podemos mostrar este plan",
    },
  },
});
