/*
 * Holds the IMEI page's own texts in two languages and combines its labels with those that the
 * back end sends.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { TradeInImeiContent } from "./state";

const en = {
  tradeInImei: {
    title: "Which phone do you trade in?",
    hint: "Its IMEI tells us all we need.",
    imei: "IMEI",
    whereIsIt: "Where do I find it?",
    labels: {
      imeiHelp: "<p>Open the phone app and dial *#06#. The IMEI is also on the phone's box.</p>",
      scanIMEI: "Scan the barcode",
      alignFrame: "Align the barcode in the frame.",
      tryAgain: "Try again",
    },
  },
};

/**
 * Typed by the English texts, so a key that is missing here does not compile.
 */
const es: typeof en = {
  tradeInImei: {
    title: "¿Qué teléfono canjeas?",
    hint: "Su IMEI nos dice todo lo necesario.",
    imei: "IMEI",
    whereIsIt: "¿Dónde lo encuentro?",
    labels: {
      imeiHelp: "<p>Abre la app de teléfono y marca *#06#. El IMEI también está en la caja del teléfono.</p>",
      scanIMEI: "Escanear el código de barras",
      alignFrame: "Alinea el código con el marco.",
      tryAgain: "Intentar de nuevo",
    },
  },
};

export const text = registerTexts({ en, es });

type Labels = TradeInImeiContent["tradeInLabels"];

/**
 * There is no text of our own for missingCameraPermissionText, so that one can only come from
 * sent. The translation is looked up on each call.
 */
export const imeiLabelsOver = (sent: Labels) => wordsOver(translate<Labels>("tradeInImei.labels"), sent);
