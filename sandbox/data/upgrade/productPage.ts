/*
 * Feeds the cards of the upgrade's product page. Most functions take data that the device page
 * already builds and reshape it into what the upgrade's cards expect, so prices, pictures and
 * offers have one source. The phone shown is found through phoneOf, and the cards agree on it
 * because they pass on the same call.
 */
import type { TradeInCardData } from "@quarvel/features/trade-in/option";
import type {
  DetailsCardData,
  DevicesCarouselCardData,
  PriceSummaryData,
  SpecificationCardData,
  TrevantCardData,
} from "@quarvel/features/upgrade/product-page";
import type { TrevantAnytimeData } from "@quarvel/features/upgrade/trevant";
import { speaking } from "../../frame/language";
import type { Call, GuestCall } from "../../frame/routes";
import { imagesOf, modelsData, priceSummaryData, trevantData } from "../device-page/cards";
import { phoneOf } from "../device-page/phone";
import { linkClick } from "../services/reports";
import { DEVICE_PICTURES_PATH, deviceOf, modelOf } from "../shop/catalogue/devices";
import { variantsOf } from "../shop/variants";
import { tradeInCardData } from "../trade-in/partner";
import { lineOf } from "../wireless/lines";

/** The phones that a line is offered first; the catalogue has all. */
const OFFERED = 5;

export function devicesData(call: GuestCall): DevicesCarouselCardData {
  const { title, models = [], fullCatalog } = modelsData(call);
  const { model: shown } = phoneOf(call);
  // The phone being shown stays in the carousel even when it comes later in the catalogue. If it
  // stands at index 8, the result is indexes 0 to 4 and then 8, six phones; at index 2 it is
  // already among the five. Catalogue order is kept.
  const offered = models.filter(({ pkey }, index) => index < OFFERED || pkey === shown.id);
  // A model without pictures gets no imageUrl, so no address is sent for a file that its catalogue
  // entry doesn't count.
  return {
    title,
    devices: offered.map(({ pkey, defaultSkuId, model, manufacturer }) => ({
      productKey: pkey,
      defaultSkuId,
      name: model,
      brand: manufacturer,
      imageUrl: modelOf(pkey)?.pictureCount ? `${DEVICE_PICTURES_PATH}/${defaultSkuId}.svg` : undefined,
    })),
    fullCatalogLabel: fullCatalog,
    analytics: {
      deviceLinkClick: linkClick("Choose phone", "/myquarvelapp/virtual/buy/wireless/deviceconfig"),
      catalogLinkClick: linkClick("See all phones", "/myquarvelapp/virtual/buy/wireless/catalog"),
    },
  };
}

export function detailsData(call: GuestCall): DetailsCardData {
  const say = speaking(call);
  const { model } = phoneOf(call);
  return {
    deviceName: model.name,
    manufacturer: model.maker,
    variants: variantsOf(model),
    labels: { perMonth: say("per month", "al mes"), retailPrice: say("Full price", "Precio total") },
  };
}

export function specificationData(call: GuestCall): SpecificationCardData {
  return {
    variants: imagesOf(call),
    labels: { viewDeviceDetails: speaking(call)("View device details", "Ver detalles del equipo") },
    analytics: { linkClick: linkClick("devicedetails", "/myquarvelapp/virtual/buy/wireless/phonedetails") },
  };
}

/**
 * The offer itself doesn't depend on the phone; only the variants added here do.
 */
export const trevantCard = (call: GuestCall): TrevantCardData => ({
  ...trevantOffer(call),
  variants: variantsOf(phoneOf(call).model),
});

/** The programme, whichever phone it is for. */
export function trevantOffer(call: GuestCall): TrevantAnytimeData {
  const { labels = {}, offers = [] } = trevantData(call);
  // The same offers serve twice: cut down to icon and title as benefits, and in full as the
  // sections of whatsNew.
  return {
    title: labels.title,
    bodyText: labels.bodyText,
    benefits: offers.map(({ icon, title }) => ({ icon, text: title })),
    linkText: labels.seeDescription,
    whatsNew: { title: labels.whatsNew, sections: offers },
    confirmText: labels.confirm,
    noThanksText: labels.noThanks,
    subText: speaking(call)("The fee ends whenever you like.", "El cargo termina cuando quieras."),
  };
}

/**
 * The call may come without a line. Then undefined is passed on and lineOf isn't asked.
 */
export const tradeInData = (call: Call): TradeInCardData =>
  tradeInCardData(call, deviceOf(call.query.userDeviceSkuId), call.line && lineOf(call, call.line.ctn));

export function summaryData(call: GuestCall): PriceSummaryData {
  const { variants, saleStatus, soldOut, labels = {} } = priceSummaryData(call);
  // Only these three labels are passed on, so a label added to the device page's summary doesn't
  // reach this card by itself.
  const { continueLabel, todayLabel, comingSoon } = labels;
  return { variants, saleStatus, soldOut, labels: { continueLabel, todayLabel, comingSoon } };
}
