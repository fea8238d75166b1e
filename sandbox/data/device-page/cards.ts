/*
 * Builds the data for the cards of a phone's product page, one function per card, worded in the
 * language of the call. The phone comes from phoneOf, its prices from variantsOf and its stock
 * from devicesNow, so cards about the same phone agree as long as they are given the same call.
 * Nothing is kept between the functions, and they can run in any order. Two of them may return
 * undefined, which means that there is nothing to choose or to ask.
 */
import { centsToDecimal, formatMoney } from "@quarvel/core/utils/pure";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import type {
  ColorCapacityCardData,
  FulfillmentCardData,
  InstallmentsCardData,
  IntentCardData,
  LegalCardData,
  ModelsCardData,
  PriceSummaryCardData,
  PromoCardData,
  TrevantCardData,
} from "@quarvel/features/device-page";
import { DAY_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { monthAndDay } from "../overview/wording";
import { capacityName, devicePictureUrls, devicesOf } from "../shop/catalogue/devices";
import { TREVANT_CENTS, UPGRADE_AFTER } from "../shop/catalogue/items";
import { keptNumberOffer } from "../shop/numberCard";
import { DAYS_TO_DELIVER } from "../shop/orders";
import { shopPictureUrl } from "../shop/pictures";
import { comingSoonOf, saleStatusOf } from "../shop/sale";
import { CART_PATH } from "../shop/site/parts";
import { devicesNow, firstInStock } from "../shop/stock";
import { variantsOf } from "../shop/variants";
import { findStores } from "../stores/stores";
import { hasIntent, intentOf, isNewLine, modelsFor, phoneOf } from "./phone";

/**
 * Offers the colors of the model and, under each, the storage sizes it comes in. Stock is read
 * from the devices and prices from the variants, and the two are joined here by SKU.
 */
export function colorCapacityData(call: GuestCall): ColorCapacityCardData | undefined {
  const say = speaking(call);
  const { model, sku } = phoneOf(call);
  // A model without a choice has no such card. The check stands before the lookups, so they are
  // not made for nothing.
  if (model.isWithoutChoice) return undefined;
  const prices = variantsOf(model);
  const devices = devicesNow(call, model);
  // Leaves one color per name, in the order in which the names first appear, since a Map keeps the
  // place of a key that is set again. Black 128 GB, Black 256 GB and Blue 128 GB give Black and
  // Blue. If two devices share a name but not a hex, the later hex is used.
  const colors = [...new Map(devices.map(({ color }) => [color.name, color])).values()];
  // Accepts a missing record, so a device without a price, or without monthly payments, still gets
  // the full shape of onetime, base and trevant. What is shown for it is up to formatMoney.
  const written = (record?: { price?: number }) => ({ price: formatMoney(record?.price) });
  // A sold-out device stays in its color's list and is marked, not removed, so sizes do not vanish
  // as stock changes. The SKU selected at first is the one that phoneOf settled on.
  return {
    productKey: model.id,
    defaultSkuId: sku,
    deviceName: model.name,
    manufacturer: model.maker,
    colors: colors.map(({ name, hex }) => ({
      common: { name, htmlColor: hex },
      capacities: devices
        .filter(({ color }) => color.name === name)
        .map(({ sku: skuId, storageGb, inStock }) => ({
          skuId,
          capacity: capacityName(storageGb),
          capacityDescription: inStock ? undefined : say("Sold out", "Agotado"),
          inStock,
          price: {
            onetime: written(prices[skuId]?.onetime),
            monthly: {
              base: written(prices[skuId]?.monthly?.base),
              trevant: written(prices[skuId]?.monthly?.trevant),
            },
          },
        })),
    })),
    labels: {
      color: "Color",
      capacity: say("Storage", "Almacenamiento"),
      perMonth: say("per month", "al mes"),
    },
    saleStatus: saleStatusOf(model),
    comingSoon: comingSoonOf(call, model),
  };
}

/** By SKU; none where the maker has not sent any. */
export const imagesOf = (call: GuestCall) =>
  Object.fromEntries(
    devicesOf(phoneOf(call).model).map((device) => [device.sku, devicePictureUrls(call, device)]),
  );

/**
 * Lists the models to choose from, each with the SKU that firstInStock picks for it.
 */
export function modelsData(call: GuestCall): ModelsCardData {
  const say = speaking(call);
  const models = modelsFor(call);
  // The title follows the first model alone, so a list has to be of one category for the title to
  // fit. An empty list is titled as phones, because models[0] is then undefined.
  return {
    title: models[0]?.category === "tablet" ? "Tablet" : say("Phone", "Teléfono"),
    models: models.map((model) => ({
      pkey: model.id,
      defaultSkuId: firstInStock(call, model).sku,
      model: model.name,
      manufacturer: model.maker,
    })),
    fullCatalog: say("See all phones", "Ver todos los teléfonos"),
  };
}

/**
 * The amounts travel in variants and none of the labels names a price, so the same labels hold
 * whichever variant is chosen.
 */
export function installmentsData(call: GuestCall): InstallmentsCardData {
  const say = speaking(call);
  return {
    variants: variantsOf(phoneOf(call).model),
    labels: {
      title: say("Payment", "Pago"),
      installment: say("[[months]] monthly payments", "[[meses]] pagos mensuales"),
      payInFull: say("Pay in full", "Pagar todo hoy"),
      perMonth: say("per month", "al mes"),
    },
  };
}

/**
 * The fee and the number of payments are written into the texts here, since they do not depend on
 * the variant. Both come from the shop's constants, so a change there reaches these texts by
 * itself.
 */
export function trevantData(call: GuestCall): TrevantCardData {
  const say = speaking(call);
  // The constant is in cents and has to become decimal dollars before it enters a sentence. The
  // dollar sign is added here.
  const fee = `$${centsToDecimal(TREVANT_CENTS)}`;
  // Read once for both the body text and the first offer, so the two name the same number of
  // payments.
  const payments = UPGRADE_AFTER.withTrevant;
  return {
    variants: variantsOf(phoneOf(call).model),
    labels: {
      title: "Trevant",
      bodyText: say(
        `For ${fee} a month, upgrade after ${payments} payments.`,
        `Por ${fee} al mes, cambia de equipo tras ${payments} pagos.`,
      ),
      confirm: say("With Trevant", "Con Trevant"),
      noThanks: say("Without", "Sin Trevant"),
      perMonth: say("per month", "al mes"),
      seeDescription: say("How Trevant works", "Cómo funciona Trevant"),
      whatsNew: say("Trevant, upgrade when you like", "Trevant, cambia cuando quieras"),
    },
    offers: [
      {
        icon: "device",
        title: say("Upgrade early", "Cambia antes"),
        description: say(
          `Hand in your phone once ${payments} payments are made, and choose a new one.`,
          `Entrega tu teléfono tras ${payments} pagos y elige uno nuevo.`,
        ),
      },
      {
        icon: "dollar",
        title: say("Nothing left to pay", "Sin saldo pendiente"),
        description: say(
          "The rest of its price is forgiven when you hand it in whole.",
          "El resto del precio se perdona si lo entregas en buen estado.",
        ),
      },
      {
        icon: "check",
        title: say("Leave at any time", "Déjalo cuando quieras"),
        description: say(
          "The fee ends, and your installments go on.",
          "El cargo termina y tus cuotas continúan.",
        ),
      },
    ],
  };
}

/**
 * The trade-in offer is always in the list and always first. The offer for a kept number follows
 * it when it applies, so the result is never empty.
 */
export function promotionsFor(call: GuestCall): PromoCardData {
  const say = speaking(call);
  const tradeIn: PromoCardData[number] = {
    promoOfferId: "trade-in",
    promoType: "BILL_CREDITS",
    eyebrow: say("Up to $800 for your old phone", "Hasta $800 por tu teléfono"),
    description: say("In credits on your bill", "En créditos en tu factura"),
    details: {
      title: say("Trade in, trade up", "Canjea el tuyo y estrena"),
      imageUrl: shopPictureUrl(call, "tradeInPoster"),
      content: say(
        "<p>How to get it:</p><ol><li>Choose monthly payments.</li><li>Tell us what your old phone is like.</li><li>Send it in the box that comes with the new one.</li></ol>",
        "<p>Cómo recibirlo:</p><ol><li>Elige pagos mensuales.</li><li>Dinos cómo está tu teléfono.</li><li>Envíalo en la caja que llega con el nuevo.</li></ol>",
      ),
      legalText: say("Credits end when the line is canceled.", "Los créditos terminan al cancelar la línea."),
      seeMoreDetailsLabel: say("See offer details", "Ver detalles de la oferta"),
      legalPath: "offers/trade-in",
    },
  };
  // The kept number offer is looked up for a new line alone. For another purchase it is undefined,
  // and the list ends with the trade-in.
  const offer = isNewLine(call) ? keptNumberOffer(phoneOf(call).model) : undefined;
  if (!offer) return [tradeIn];
  // The amount shown comes from the same record as the promoOfferId below, so the text and the
  // offer it stands for cannot drift apart.
  const { value } = offer.discount;
  return [
    tradeIn,
    {
      promoOfferId: offer.promoOfferId,
      eyebrow: say(`$${value} for bringing your number`, `$${value} por traer tu número`),
      description: say("Off your monthly payments", "Menos en tus pagos mensuales"),
      details: {
        title: say("Keep your number and save", "Conserva tu número y ahorra"),
        imageUrl: shopPictureUrl(call, "ownPhonePoster"),
        content: say(
          "<p>Choose “Keep my number” on this page. The credit comes in equal parts over the phone's monthly payments.</p>",
          "<p>Elige “Conservar mi número” en esta página. El crédito llega en partes iguales durante los pagos del teléfono.</p>",
        ),
        legalText: say("For a number that stays active.", "Para un número que siga activo."),
        seeMoreDetailsLabel: say("See offer details", "Ver detalles de la oferta"),
        legalPath: "offers/keep-your-number",
      },
    },
  ];
}

/** Asked where the way to the page has not told. */
export function intentData(call: GuestCall): IntentCardData | undefined {
  if (hasIntent(call)) return undefined;
  const say = speaking(call);
  // The upgrade option brings a native URL that leads to a further step, while the option for a
  // new line has none. Code that handles the choice has to allow for an option without a url.
  return {
    title: say("What's it for?", "¿Para qué es?"),
    options: [
      {
        intent: AgnosticIntent.UPGRADE,
        title: say("Upgrade a line", "Cambiar el equipo de una línea"),
        subtitle: say("Keep your number and plan", "Conserva tu número y tu plan"),
        imageUrl: shopPictureUrl(call, "phones"),
        url: "native://agnosticIntentDeviceSelection",
      },
      {
        intent: AgnosticIntent.AAL,
        title: say("Add a line", "Agregar una línea"),
        subtitle: say("With a number of its own", "Con su propio número"),
        imageUrl: shopPictureUrl(call, "newLine"),
      },
    ],
    differentDevice: say("Choose a different phone", "Elegir otro teléfono"),
  };
}

/**
 * The terms are nested as the prices are: monthly with base and trevant, then onetime. The markers
 * in double brackets stay in the texts, so the amounts have to be filled in from the variant
 * chosen. The entity in the Trevant terms calls for showing them as HTML, or it would appear as
 * typed.
 */
export function legalData(call: GuestCall): LegalCardData {
  const say = speaking(call);
  // The three terms share this path, so they lead to the same full text.
  const legalPath = "offers/installments";
  return {
    variants: variantsOf(phoneOf(call).model),
    terms: {
      monthly: {
        base: {
          shortLegal: say(
            "$[[leaseprice]] a month for [[leasemo]] months at 0% interest. Tax on the full price is due at purchase.",
            "$[[leaseprice]] al mes por [[leasemo]] meses con 0% de interés. El impuesto sobre el precio total se paga al comprar.",
          ),
          legalPath,
        },
        trevant: {
          shortLegal: say(
            "$[[trevantprice]] a month with Trevant&reg; for [[leasemo]] months. Tax on the full price is due at purchase.",
            "$[[trevantprice]] al mes con Trevant&reg; por [[leasemo]] meses. El impuesto sobre el precio total se paga al comprar.",
          ),
          legalPath,
        },
      },
      onetime: {
        shortLegal: say(
          "The full price plus tax is due today.",
          "Hoy se paga el precio total más impuestos.",
        ),
        legalPath,
      },
    },
    labels: {
      seeOfferDetails: say("See offer details", "Ver detalles de la oferta"),
      seePriceDetails: say("See price details", "Ver detalles del precio"),
    },
  };
}

/**
 * Tells of delivery and pickup in one answer. Delivery is a day counted from now, and pickup is
 * the first store that the search finds for a fixed city. Without a store pickupStore is
 * undefined, and the delivery part still stands.
 */
export function fulfillmentData(call: GuestCall): FulfillmentCardData {
  // Made from the call as it came, so the card speaks the customer's language. The copy passed to
  // findStores is set to English, and opensToday depends on that, because it looks for the English
  // ending "a.m." in the status text.
  const say = speaking(call);
  // Its words are the page's own: the store's record tells only the hours.
  const [store] = findStores({ ...call, language: "en", query: { city: "Austin", state: "TX" } });
  // No store, or a store without hours, gives an empty list and leaves hours undefined. The
  // store's name can then still be told, without its operatingHours.
  const [hours] = store?.dailyOperatingHours ?? [];
  // "Opens at 10:00 a.m.": another day would be named.
  const opensToday = store?.currentStoreStatus?.currentStoreStatusText?.endsWith("a.m.");
  // The tomorrowLabel changes with the store: a status of "Opens at 10:00 a.m." ends as opensToday
  // expects, so the label reads "today". Another ending, or no status at all, makes it "tomorrow".
  return {
    title: say("Get it your way", "Recíbelo a tu manera"),
    subtitle: say("Delivery is free.", "El envío es gratis."),
    fulfillment: {
      deliveryDate: monthAndDay(call, call.now() + DAYS_TO_DELIVER * DAY_MS),
      pickupStore: store && {
        name: store.storeName,
        operatingHours: hours && {
          isOpen: store.currentStoreStatus?.currentStoreStatusLabel !== "Closed",
          openTime: hours.opens,
          closeTime: hours.closes,
        },
      },
    },
    labels: {
      deliveryLabel: say("Free delivery", "Envío gratis"),
      toLabel: say("to", "a"),
      asSoonAsLabel: say("as soon as", "desde el"),
      legalForArrival: say("The day depends on where you live.", "El día depende de dónde vives."),
      availableForPickup: say("Pick it up at", "Recógelo en"),
      openLabel: say("Open", "Abre"),
      todayLabel: say("today", "hoy"),
      untilLabel: say("until", "hasta las"),
      tomorrowLabel: opensToday ? say("today", "hoy") : say("tomorrow", "mañana"),
      fromLabel: say("from", "de"),
      legalForPickup: say("Bring a photo ID.", "Trae una identificación con foto."),
      notAvailableInStores: say("Not available in stores", "No disponible en tiendas"),
    },
  };
}

/**
 * Gives the summary what it needs to follow the customer's choice without asking again: the prices
 * of the variants, the SKUs that are sold out and where to hand off to the cart. The chosen SKU
 * itself is not part of the answer.
 */
export function priceSummaryData(call: GuestCall): PriceSummaryCardData {
  const say = speaking(call);
  const { model } = phoneOf(call);
  // For soldOut, flatMap filters and maps in one pass: a device in stock gives an empty array,
  // which disappears, and a sold-out one gives its SKU. If the first of two devices is in stock
  // and the second is not, the list holds the second SKU alone.
  return {
    agnosticIntent: intentOf(call),
    manufacturer: model.maker,
    saleStatus: saleStatusOf(model),
    variants: variantsOf(model),
    soldOut: devicesNow(call, model).flatMap(({ sku, inStock }) => (inStock ? [] : [sku])),
    isUpSellEnabled: true,
    handOffURL: `${CART_PATH}?flow=phone`,
    labels: {
      continueLabel: say("Continue", "Continuar"),
      todayLabel: say("today, plus tax", "hoy, más impuestos"),
      comingSoon: comingSoonOf(call, model),
      webRedirectionToast: {
        title: say("Finish this line in your cart", "Termina esta línea en tu carrito"),
        text: say("It can only be added there.", "Solo se puede agregar allí."),
        actionButtonLabel: say("Go to cart", "Ir al carrito"),
      },
    },
  };
}
