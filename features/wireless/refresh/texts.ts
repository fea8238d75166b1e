/*
 * Holds the refresh window's own wording in English and Spanish. useRefreshConnection lays it over
 * the texts from the data while another line is refreshing, or when a refresh failed without an
 * answer but has probably worked.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    wirelessRefresh: {
      otherLine: "We’re still refreshing another line. This one can follow in a moment.",
      likelyTitle: "Your line is probably refreshed",
      likelyText:
        "A refresh interrupts the connection, so its answer can get lost. Make a call or open a web page: if that works, you’re all set.",
    },
  },
  es: {
    wirelessRefresh: {
      otherLine: "Aún estamos actualizando otra línea. Esta podrá seguir en un momento.",
      likelyTitle: "Es probable que tu línea ya esté actualizada",
      likelyText:
        "Una actualización interrumpe la conexión, y su respuesta puede perderse. Haz una llamada o abre una página web: si funciona, ya está todo listo.",
    },
  },
});
