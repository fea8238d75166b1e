/*
 * Answers whether a phone can be traded in by its IMEI, and supplies the texts and click reports
 * of the screen that asks for it. A check first finds the phone, then its trade-in model by name,
 * then looks for a block, and only then adds the partner's details. Both refusals are ordinary
 * answers with `INVALID` and a message, not failed calls.
 */
import type { TradeInImeiContent, TradeInImeiDetails } from "@quarvel/features/trade-in/imei";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { modelOf } from "../shop/catalogue/devices";
import { ownPhoneOf } from "../shop/ownPhones";
import { tradeInModels } from "../shop/tradeIns";
import { tradeInDeviceOf } from "./partner";

/** Phones of other makers that people hand in. */
export const PHONES_TO_TRADE_IN = [
  { imei: "004402110000068", name: "Kestrel K7", storageGb: 256 },
  { imei: "004402110000076", name: "Kestrel K5", storageGb: 64 },
  /** The partner has to see it before it names a price. */
  { imei: "004402110000084", name: "Trail 3", storageGb: 64 },
];

/**
 * Own phones come first and take their name from the device catalogue; the list above is searched
 * only if none matches. A missing IMEI is looked up as an empty text.
 */
function phoneBehind(imei: string | undefined) {
  const own = ownPhoneOf(imei ?? "");
  if (own) return { ...own, name: modelOf(own.model)?.name };
  return PHONES_TO_TRADE_IN.find((phone) => phone.imei === imei);
}

/** What the register and the partner know of an IMEI. */
export function checkTradeInImei(call: GuestCall): TradeInImeiDetails {
  const say = speaking(call);
  const phone = phoneBehind(call.params.imei);
  // The name is the only tie between a phone and its model, so it must be spelled exactly as in
  // `tradeInModels`. A phone that is known but has no model there gets the same answer as an
  // unknown IMEI.
  const model = tradeInModels.find(({ name }) => name === phone?.name);
  if (!phone || !model)
    return {
      validationState: "INVALID",
      displayMessage: say(
        "We don't know this phone. Check the digits, or choose it from the list.",
        "No conocemos este teléfono. Revisa los dígitos o elígelo de la lista.",
      ),
    };
  // Phones from the list above have no `isBlocked`, so the `in` test comes before the flag is
  // read.
  if ("isBlocked" in phone && phone.isBlocked)
    return {
      validationState: "INVALID",
      displayMessage: say(
        "This phone was reported lost or stolen. We can't take it.",
        "Este teléfono se reportó perdido o robado. No podemos aceptarlo.",
      ),
    };
  // A phone that the partner can't price yet is still `VALID`; its `modelPrice` is then undefined.
  return {
    validationState: "VALID",
    displayMessage: say("We can take this phone", "Podemos aceptar este teléfono"),
    ...tradeInDeviceOf(call, model, phone.storageGb),
  };
}

const click = (linkName: string) => ({ linkName, linkPosition: "Body", linkDestinationUrl: "" });

export function tradeInImeiContent(call: GuestCall): TradeInImeiContent {
  const say = speaking(call);
  // The texts follow the call's language, while the names in the reports are fixed. `imeiHelp` is
  // HTML, so a change must keep the tags paired in both languages. `flowCode` repeats
  // `tradeInFlowRoot` from the query and is undefined without it.
  return {
    tradeInLabels: {
      imeiHelp: say(
        "<h2>Where to find your IMEI</h2><ol><li>Open the phone app and dial *#06#.</li><li>Or open Settings, General, About.</li><li>It's also on the phone's box.</li></ol>",
        "<h2>Dónde está tu IMEI</h2><ol><li>Abre la app de teléfono y marca *#06#.</li><li>O abre Ajustes, General, Información.</li><li>También está en la caja del teléfono.</li></ol>",
      ),
      scanIMEI: say("Scan the barcode", "Escanear el código de barras"),
      alignFrame: say("Align the barcode in the frame.", "Alinea el código con el marco."),
      missingCameraPermissionText: say(
        "To scan the barcode, allow the camera in your phone's settings.",
        "Para escanear el código, permite la cámara en los ajustes de tu teléfono.",
      ),
      tryAgain: say("Try again", "Intentar de nuevo"),
      toastError400Title: say("We can't check this number", "No podemos revisar este número"),
      toastError400Subtitle: say("Choose your phone from the list.", "Elige tu teléfono de la lista."),
      toastError500Title: say("The check didn't work", "La revisión no funcionó"),
      toastError500Subtitle: say("Your number is still there.", "Tu número sigue ahí."),
    },
    analytics: {
      imeiTypingEventCode: "myQuarvel_Trade_In_IMEI_Typed",
      continueLinkClick: click("Next"),
      imeiScanLinkClick: click("Scan IMEI"),
      closeScanLinkClick: click("Close Scan"),
      imeiScanWirelessPageLoadAnalytics: {
        friendlyPageName: "myQuarvel Native Wireless Trade In Scan IMEI Modal Pg",
        locationUrl: "/myquarvelapp/virtual/buy/wireless/tradein/scanimei/modal",
        pageFunction: "Sales",
        lineOfBusiness: "Wireless",
        flowCode: call.query.tradeInFlowRoot,
      },
    },
  };
}
