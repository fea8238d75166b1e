/*
 * Supplies the card on which a customer keeps a number or takes a new one, along with the
 * analytics for its clicks and pages. The texts are made for each request, in its language, while
 * the analytics are one constant in English. keptNumberOffer decides on the credit for both this
 * card and the phone's booking in the cart, so what is promised here matches what is booked there.
 */
import type { NumberPortInCardAnalytics, NumberPortInCardData } from "@quarvel/features/buying/number";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { type DeviceModel, deviceOf, modelOf } from "./catalogue/devices";

/** What a customer gets for bringing a number along, in bill credits. */
const KEPT_NUMBER_OFFER = {
  promoOfferId: "keep-your-number",
  discount: { value: 120, type: "flat-off" },
} as const;

/** Only the phones of some makers bring credits for a number that is kept. */
export const keptNumberOffer = (device: Pick<DeviceModel, "maker"> | undefined) =>
  device?.maker === "Trail" ? undefined : KEPT_NUMBER_OFFER;

/** A phone of one's own brings none. */
export function numberCardData(call: GuestCall): NumberPortInCardData {
  const say = speaking(call);
  const { offerCategory, skuId, productKey } = call.query;
  // The SKU is tried first, then the product key. If neither finds a device the offer still
  // stands, because only one maker is excluded.
  const offer =
    offerCategory === "byod" ? undefined : keptNumberOffer(deviceOf(skuId) ?? modelOf(productKey));
  // Offer and legal text are added together or not at all. The legal text spells out its $120, so
  // it has to change along with discount.value.
  return {
    title: say("Your number", "Tu número"),
    subtitle: say("Keep the one you have, or get a new one.", "Conserva el que tienes o recibe uno nuevo."),
    keepMyNumber: {
      text: say("Keep my number", "Conservar mi número"),
      subtext: say("Move it from another carrier", "Trasládalo de otra compañía"),
      saveText: say("Save", "Ahorra"),
      perMonthText: say("with bill credits", "con créditos en factura"),
      chooseDifferentLinkText: say("Choose a different number", "Elegir otro número"),
    },
    newNumber: {
      text: say("Get a new number", "Recibir un número nuevo"),
      subtext: say("From the area code you like", "Del código de área que prefieras"),
      chooseDifferentLinkText: say("Choose a different area code", "Elegir otro código de área"),
    },
    ...(offer && {
      offer,
      legal: {
        shortLegalText: say(
          "$120 in bill credits over the phone's monthly plan, for a number that stays active.",
          "$120 en créditos durante el plan de pagos del teléfono, para un número que siga activo.",
        ),
        longLegalCTAText: say("See offer details", "Ver detalles de la oferta"),
        longLegalPath: "offers/keep-your-number",
      },
    }),
  };
}

const click = (linkName: string) => ({
  data: { linkName, linkPosition: "Body", linkDestinationUrl: "" },
});
/**
 * "Keep My Number" with "keep" becomes the page "myQuarvel Keep My Number Pg" at a path ending in
 * number/keep.
 */
const opened = (friendlyPageName: string, path: string) => ({
  data: {
    friendlyPageName: `myQuarvel ${friendlyPageName} Pg`,
    locationUrl: `/myquarvelapp/virtual/shop/wireless/number/${path}`,
    pageFunction: "Sales",
    lineOfBusiness: "Wireless",
    flowCode: "NA",
  },
});
/**
 * Both forms are sent with Save, so the event repeats that click's data and puts its code beside
 * it.
 */
const answered = (eventCode: string) => ({ data: { ...click("Save").data, eventCode } });

export const numberCardAnalytics: NumberPortInCardAnalytics = {
  keepMyNumberLinkClick: click("Keep my number"),
  chooseADifferentNumberLinkClick: click("Choose a different number"),
  addNewNumberLinkClick: click("Get a new number"),
  chooseADifferentAreaCodeLinkClick: click("Choose a different area code"),
  keepMyNumberPageLoad: opened("Keep My Number", "keep"),
  keepMyNumberExitLinkClick: click("Close"),
  keepMyNumberSaveLinkClick: click("Save"),
  keepMyNumberFormResponse: answered("myQuarvel_Port_In_Eligibility_Submit"),
  addNewNumberPageLoad: opened("New Number", "new"),
  addNewNumberSaveLinkClick: click("Save"),
  addNewNumberFormResponse: answered("myQuarvel_New_Number_Area_Codes_Submit"),
};
