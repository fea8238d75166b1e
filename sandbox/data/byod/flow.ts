/*
 * Supplies the texts, links and analytics for bringing one's own device: choosing its kind,
 * entering or scanning its numbers, and choosing a SIM. The builders translate what the customer
 * reads, while the names and paths meant for analytics stay the same in both languages. They keep
 * no state between them. One of them also looks at the customer's accounts, to tell whether the
 * device joins an existing plan.
 */
import type { ByodCategories, DeviceInfo, Fulfillments, SimInfo } from "@quarvel/features/byod";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { SIM_SKU } from "../shop/catalogue/accessories";
import { shopPictureUrl } from "../shop/pictures";

/**
 * Only the name and the last part of the path vary. "EID Help" with "eid-help" gives the page name
 * "myQuarvel Native Buy BYOD EID Help Pg" and a location that ends in /buy/byod/eid-help.
 */
const pageLoad = (name: string, path: string) => ({
  friendlyPageName: `myQuarvel Native Buy BYOD ${name} Pg`,
  locationUrl: `/myquarvelapp/virtual/buy/byod/${path}`,
  flowCode: "DSAAL",
  pageFunction: "Sales",
  lineOfBusiness: "Wireless",
});

/** Customers with wireless service add to their plans; anybody else begins with a plan of their own. */
export const planGroupOf = ({ customer }: GuestCall): { planGroupId?: string } =>
  customer?.accounts.some(({ type }) => type === "wireless") ? { planGroupId: "unlimited" } : {};

/**
 * The plan group is spread into the answer, so for a guest without a wireless account the
 * planGroupId key is absent rather than present and undefined.
 */
export function categories(call: GuestCall): ByodCategories {
  const say = speaking(call);
  // The name serves as identifier and as the link's name in analytics, so it must not be
  // translated; the title is what the customer sees. The picture's type is taken from
  // shopPictureUrl itself, so it follows whatever names that function accepts.
  const onSite = (
    name: string,
    title: string,
    picture: Parameters<typeof shopPictureUrl>[1],
    path: string,
  ) => ({
    name,
    title,
    iconUrl: shopPictureUrl(call, picture),
    handoffUrl: path,
    analytics: { linkClick: linkClick(name, path) },
  });
  return {
    title: say("What device are you bringing?", "¿Qué equipo vas a traer?"),
    subtitle: say("You keep it, and we bring the network.", "Tú lo conservas y nosotros ponemos la red."),
    categories: [
      onSite("phone", say("Phone", "Teléfono"), "ownPhone", "/buy/byod"),
      onSite("tabletOrPC", say("Tablet or laptop", "Tableta o laptop"), "tablet", "/buy/byod/tablet"),
      onSite("smartwatch", say("Smart-watch", "Reloj inteligente"), "watch", "/buy/byod/watch"),
    ],
    ...planGroupOf(call),
    analytics: { pageLoad: pageLoad("Device Categories", "categories") },
  };
}

/**
 * The instructions and both help texts are HTML, while labels, titles and toasts are plain text.
 * Markup put into one of the plain ones would go out as it is written. The toasts come in two
 * pairs: one for a number that was refused and one for a check that failed on the server's side.
 */
export function deviceInfo(call: GuestCall): DeviceInfo {
  const say = speaking(call);
  // What both scanners report alike. scan("IMEI") names the page "Scan IMEI" and lowers the path
  // to scan-imei. Each caller adds its own click for opening the scanner beside the spread,
  // because that key differs: scanImeiLinkClick or scanEidLinkClick.
  const scan = (id: string) => ({
    pageLoad: pageLoad(`Scan ${id}`, `scan-${id.toLowerCase()}`),
    enterManuallyLinkClick: linkClick("Enter manually", ""),
    closeScanLinkClick: linkClick("Close", ""),
  });
  return {
    title: say("Which phone is it?", "¿Qué teléfono es?"),
    instructions: say(
      "<p>Dial <b>*#06#</b> on the phone you bring. It shows both numbers.</p>",
      "<p>Marca <b>*#06#</b> en el teléfono que vas a traer. Verás los dos números.</p>",
    ),
    imeiInputText: say("IMEI, 15 digits", "IMEI, 15 dígitos"),
    eidInputText: say("EID, 32 digits", "EID, 32 dígitos"),
    nextButton: say("Next", "Siguiente"),
    scanDeviceBarcodes: say("Scan barcodes", "Escanear códigos"),
    scanIMEI: say("Scan the IMEI", "Escanea el IMEI"),
    alignFrame: say("Align its barcode in the frame.", "Alinea su código de barras en el marco."),
    scanEID: say("Scan the EID", "Escanea el EID"),
    alignEIDFrame: say("Align its barcode in the frame.", "Alinea su código de barras en el marco."),
    missingCameraPermissionText: say(
      "To scan a barcode, let the app use your camera.",
      "Para escanear un código, permite que la app use tu cámara.",
    ),
    tryAgain: say("Try again", "Intentar de nuevo"),
    imeiHelp: {
      title: say("What is an IMEI?", "¿Qué es un IMEI?"),
      content: say(
        "<p>The number that each phone has for itself. Dial *#06#, or look for it on the phone's box.</p>",
        "<p>El número propio de cada teléfono. Marca *#06# o búscalo en la caja.</p>",
      ),
    },
    eidHelp: say(
      "<p>The number of the phone's eSIM. With it we can activate your line without a card. A phone without an eSIM has none: leave the field empty.</p>",
      "<p>El número de la eSIM del teléfono. Con él activamos tu línea sin tarjeta. Si el teléfono no tiene eSIM, deja el campo vacío.</p>",
    ),
    toastError400Title: say("We couldn't check this number", "No pudimos revisar este número"),
    toastError400Subtitle: say("Look at its digits again.", "Vuelve a mirar sus dígitos."),
    toastError500Title: say("We can't check phones right now", "Ahora no podemos revisar teléfonos"),
    toastError500Subtitle: say("What you typed is still here.", "Lo que escribiste sigue aquí."),
    analytics: {
      pageLoad: pageLoad("Device Validation", "validation"),
      imeiScan: { scanImeiLinkClick: linkClick("Scan IMEI", ""), ...scan("IMEI") },
      eidScan: { scanEidLinkClick: linkClick("Scan EID", ""), ...scan("EID") },
      systemEvents: {
        imei: { eventCode: "myQuarvel_BYOD_IMEI_Validation" },
        eid: { eventCode: "myQuarvel_BYOD_EID_Validation" },
      },
      nextButton: linkClick("Next", "/myquarvelapp/virtual/buy/byod/productdetails"),
      eidHelp: { linkClick: linkClick("EID help", ""), pageLoad: pageLoad("EID Help", "eid-help") },
    },
  };
}

/**
 * onDemand is the eSIM and mail is the card. That both are free, and that the card takes three
 * days, is said in these texts alone, so a change has to be made in both languages.
 */
export function fulfillments(call: GuestCall): Fulfillments {
  const say = speaking(call);
  return {
    title: say("Choose your SIM", "Elige tu SIM"),
    onDemand: {
      text: say("eSIM", "eSIM"),
      subtext: say("Activated in your phone, free", "Se activa en tu teléfono, gratis"),
    },
    mail: {
      text: say("SIM card", "Tarjeta SIM"),
      subtext: say("Sent by mail in three days, free", "Por correo en tres días, gratis"),
    },
  };
}

/**
 * A constant and not a function, since nothing in it depends on language or customer. Whoever
 * imports it gets the same object, so it must not be modified for a single order. The term is the
 * string "0" while the contract length is the number 0. The SKU comes from the accessories
 * catalogue, which keeps the two in step.
 */
export const simInfo: SimInfo = {
  productId: "own-phone-sim",
  productSku: SIM_SKU,
  commitmentTerm: "0",
  commitmentTermId: "no-commitment",
  contractLength: 0,
  contractType: "NC",
  offerId: "own-phone",
};
