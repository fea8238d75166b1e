/*
 * Supplies the data for the cards of one phone's page, from pictures and colors to payment and the
 * cart button. Each exported data function finds its model through askedModel, so a productKey
 * without a model ends in refuse(404) whichever card asks. Variants and prices travel separately:
 * colorVariantsOf lists the devices with their skuId, while pricesOf is an object keyed by SKU,
 * and a card joins the two by that key. Nothing is kept between calls, so the cards agree only
 * because they read the same catalogue, stock and sale helpers.
 */
import type { Promotion } from "@quarvel/features/buying/pieces";
import type { PriceRecord, Variants } from "@quarvel/features/buying/price";
import type {
  CapacitiesCardData,
  CtaSummaryCardData,
  DeviceDetailsCardData,
  DeviceVariant,
  ImageCarouselCardData,
  OptionCardData,
  PaymentOptionsCardData,
} from "@quarvel/features/new-device";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import {
  capacityName,
  type DeviceModel,
  devicePictureUrls,
  devicesOf,
  modelOf,
  showpieceOf,
} from "../shop/catalogue/devices";
import { TREVANT_CENTS } from "../shop/catalogue/items";
import { keptNumberOffer } from "../shop/numberCard";
import { comingSoonOf, saleStatusOf } from "../shop/sale";
import { CART_PATH } from "../shop/site/parts";
import { devicesNow } from "../shop/stock";
import { variantsOf } from "../shop/variants";
import { deviceContent } from "../wireless-dashboard/deviceContent";

/** The model that the page's cards are asked for. */
export const askedModel = ({ query }: GuestCall): DeviceModel => modelOf(query.productKey) ?? refuse(404);

/** This page's prices have their terms in a record of their own. */
const pricesOf = (model: DeviceModel): Variants =>
  Object.fromEntries(
    Object.entries(variantsOf(model)).map(([sku, { monthly, onetime } = {}]) => [
      sku,
      {
        monthly: { base: priceOf(monthly?.base), trevant: priceOf(monthly?.trevant, TREVANT_CENTS / 100) },
        onetime: priceOf(onetime),
      },
    ]),
  );

/**
 * Renames contractLength to termLength and gathers the commitment terms under legalDetails. A
 * missing record stays undefined, so a SKU without, say, a one-time price keeps its entry and
 * lacks only that part. The charge is in dollars and is 0 unless passed: pricesOf passes
 * TREVANT_CENTS / 100 for the trevant price alone, so 1000 cents would arrive as 10.
 */
const priceOf = (record: PriceRecord | undefined, monthlyTrevantCharge = 0): PriceRecord | undefined =>
  record && {
    price: record.price,
    termLength: record.contractLength,
    monthlyTrevantCharge,
    legalDetails: { commitmentTerm: record.commitmentTerm, commitmentTermId: record.commitmentTermId },
  };

/**
 * Lists one entry per device that devicesNow gives, so a color can appear again with another
 * capacity; skuId is what tells such entries apart. The call goes along because inStock is read
 * for the caller at that moment, not from the bare catalogue.
 */
const colorVariantsOf = (call: GuestCall, model: DeviceModel): DeviceVariant[] =>
  devicesNow(call, model).map(({ sku, color, storageGb, inStock }) => ({
    skuId: sku,
    color: { name: color.name, htmlColor: color.hex },
    capacity: capacityName(storageGb),
    inStock,
  }));

/**
 * Pictures are gathered for the model's whole range, in stock or not, since devicesOf is asked
 * here and not devicesNow.
 */
export function imagesData(call: GuestCall): ImageCarouselCardData {
  const model = askedModel(call);
  // Has to be built before the return, which looks up the selected pictures in it. The showpiece
  // must therefore be one of devicesOf(model), or selectedValue would be undefined.
  const bySku = Object.fromEntries(
    devicesOf(model).map((device) => [device.sku, devicePictureUrls(call, device)]),
  );
  return { imageUrls: { selectedValue: bySku[showpieceOf(model).sku], bySku } };
}

/**
 * An empty list, not an error, is the answer for a model without a promotion.
 */
export function promotionsData(call: GuestCall): Promotion[] {
  const say = speaking(call);
  const model = askedModel(call);
  // Both conditions must hold: the model is on sale now, and keptNumberOffer has something for it.
  // A model that is announced but not yet on sale therefore shows no promotion here. The amounts
  // in the texts below are written out, not derived from that offer, so the two have to be kept in
  // step.
  if (model.sale !== "onSale" || !keptNumberOffer(model)) return [];
  return [
    {
      promoOfferId: "keep-your-number",
      eyebrow: say("$120 off when you keep your number", "$120 menos si conservas tu número"),
      shouldDisplayIcon: true,
      details: {
        title: say("Bring your number along", "Trae tu número"),
        content: say(
          "<p>$120 in bill credits over the phone's 36 installments, for a number that moves here and stays active.</p>",
          "<p>$120 en créditos durante las 36 cuotas, para un número que se traslade y siga activo.</p>",
        ),
      },
    },
  ];
}

/**
 * The description comes from the showpiece and stands for the whole model, whereas prices and UPCs
 * are given per SKU. saleStatus and comingSoon come from the same helpers as in summaryData, which
 * keeps the top of the page and its button in agreement.
 */
export function detailsData(call: GuestCall): DeviceDetailsCardData {
  const say = speaking(call);
  const model = askedModel(call);
  return {
    deviceName: model.name,
    prices: pricesOf(model),
    labels: { seeDetails: say("See details", "Ver detalles") },
    details: { content: deviceContent(call, showpieceOf(model)) },
    upcBySku: Object.fromEntries(devicesOf(model).map(({ sku, upc }) => [sku, upc])),
    saleStatus: saleStatusOf(model),
    comingSoon: comingSoonOf(call, model),
  };
}

export const colorsData = (call: GuestCall): OptionCardData => ({
  title: speaking(call)("Color", "Color"),
  variants: colorVariantsOf(call, askedModel(call)),
});

/**
 * Carries prices beside the variants, unlike colorsData, so that a capacity can be shown with what
 * it costs; look up a variant's skuId in prices to find it.
 */
export function capacitiesData(call: GuestCall): CapacitiesCardData {
  const model = askedModel(call);
  return {
    title: speaking(call)("Storage", "Almacenamiento"),
    variants: colorVariantsOf(call, model),
    prices: pricesOf(model),
  };
}

/**
 * The double-bracket marks in legalText are left in place on purpose: nothing here fills them,
 * since the amount and the number of months depend on the SKU chosen. The installment label has
 * its 36 months written out, while termLength comes from the price records, so a new term means
 * changing both.
 */
export function paymentData(call: GuestCall): PaymentOptionsCardData {
  const say = speaking(call);
  return {
    title: say("Payment", "Pago"),
    prices: pricesOf(askedModel(call)),
    labels: {
      installment: say("36 monthly payments", "36 pagos mensuales"),
      payInFull: say("Pay in full", "Pago único"),
      trevantTitle: say("Upgrade early with Trevant?", "¿Cambiarlo antes con Trevant?"),
      addTrevant: say("Add Trevant", "Agregar Trevant"),
      noTrevant: say("No thanks", "No, gracias"),
      seePriceDetails: say("See price details", "Ver detalles del precio"),
    },
    legalText: say(
      "Pay $[[leaseprice]]/mo for [[leasemo]] months at 0% interest. Tax on the full price is due today.",
      "Paga $[[leaseprice]] al mes por [[leasemo]] meses al 0% de interés. El impuesto sobre el total se paga hoy.",
    ),
    legalPath: "offers/installments",
  };
}

/**
 * Gathers what the button at the foot of the page needs to put a device in the cart.
 * deviceDefaultSkuId is the showpiece, the same device whose pictures imagesData selects, so the
 * first picture and the first choice match. The web address for the handoff adds from=app to
 * CART_PATH, while the reported destination is a plain path of its own.
 */
export function summaryData(call: GuestCall): CtaSummaryCardData {
  const say = speaking(call);
  const model = askedModel(call);
  return {
    variants: colorVariantsOf(call, model),
    prices: pricesOf(model),
    saleStatus: saleStatusOf(model),
    planGroupId: "unlimited",
    model: model.name,
    manufacturer: model.maker,
    cpopProductcode: model.id,
    deviceDefaultSkuId: showpieceOf(model).sku,
    handOffURL: `${CART_PATH}?from=app`,
    labels: {
      continueLabel: say("Continue", "Continuar"),
      todayLabel: say("today, plus tax", "hoy, más impuestos"),
    },
    toastMessageTitle: say("Which number?", "¿Qué número?"),
    toastMessageBody: say("Choose one for your new line first.", "Elige primero uno para tu línea nueva."),
    comingSoon: comingSoonOf(call, model),
    webRedirectionToast: {
      title: say("We couldn't add this phone here", "No pudimos agregar este teléfono aquí"),
      text: say("Your cart shows what is in it.", "Tu carrito muestra lo que tiene."),
      actionButtonLabel: say("Go to Cart", "Ir al carrito"),
    },
    addToCartFormEvent: {
      eventCode: "myQuarvel_Add_To_Cart_Submit",
      linkName: "Continue",
      linkPosition: "Footer",
      linkDestinationUrl: "/buy/cart",
    },
  };
}
