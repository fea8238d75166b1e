import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    wirelessRefresh: { otherLine: "We’re still refreshing another line. This one can follow in a moment." },
  },
  es: {
    wirelessRefresh: { otherLine: "Aún estamos actualizando otra línea. Esta podrá seguir en un momento." },
  },
});
