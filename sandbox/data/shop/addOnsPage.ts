/*
 * Supplies the shop's add-ons page with its choices and labels, and takes in what the customer
 * chose. The functions that describe the page find the device by the query's skuId, and
 * protectionData finds the cart's line by losgId. addAddOns takes the device from that line
 * instead, checks the request against what such a device is offered, replaces the line's items and
 * answers with the way to the cart.
 */
import { centsToDecimal } from "@quarvel/core/utils/pure";
import type {
  AccessoriesCardData,
  AddOnDeviceCardData,
  AddOnsPriceCardData,
  ProtectionCardData,
} from "@quarvel/features/buying/add-ons";
import type { Accessory } from "@quarvel/features/buying/choice";
import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import type { AddAddOnsAnswer, AddAddOnsRequest } from "@quarvel/features/buying/to-cart";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import { lineOf } from "../wireless/lines";
import { type CartLine, lineInCart, replaceItems } from "./cart";
import { accessories as sold } from "./catalogue/accessories";
import { capacityName, type Device, deviceOf, devicePictureUrls } from "./catalogue/devices";
import { accessoryItem, endOfProtection, serviceItem } from "./catalogue/items";
import { protections } from "./catalogue/plans";
import { shopPictureUrl } from "./pictures";
import { CART_PATH } from "./site/parts";

/**
 * The sku is derived from the id: "device-protection" gives "sku-device-protection".
 */
export const skuOf = (id: string) => `sku-${id}`;

/** Of the line that a purchase is for. */
const protectionOfLine = ({ customer, ...call }: GuestCall, purchase: CartLine | undefined) =>
  customer && purchase?.owner.kind === "number"
    ? lineOf({ ...call, customer }, purchase.owner.ctn).protection
    : undefined;

/** What goes on, or ends, unless the customer chooses otherwise. */
function currentIn(call: GuestCall, purchase: CartLine | undefined): string | undefined {
  // The cart comes first. A refusal lies there too, as the item that endOfProtection makes;
  // otherwise the page would still mark the protection that the line has until the order is
  // placed.
  const inCart = purchase?.items.find(({ kind }) => kind === "protection");
  return (inCart ?? protectionOfLine(call, purchase))?.id;
}

/**
 * Only a known device can be without extras. When the device is unknown, everything is offered.
 */
const protectionsFor = (device: Device | undefined) => (device?.isWithoutExtras ? [] : protections);

/** The cases are made for phones, all else goes with any device. */
const accessoriesFor = (device: Device | undefined) =>
  sold.filter(
    ({ category }) => category !== "Cases" || !(device?.isWithoutExtras || device?.category === "tablet"),
  );

/**
 * Unless the caller passes the current choice, it is worked out from the cart's line. Passing
 * undefined counts as leaving it out.
 */
export function protectionData(
  call: GuestCall,
  current = currentIn(call, lineInCart(call, call.query.losgId)),
): ProtectionCardData {
  const say = speaking(call);
  const { language } = call;
  const device = deviceOf(call.query.skuId);
  const claims = protections.map(
    ({ name, deductibleCents }) => `<li>${name[language]}: $${centsToDecimal(deductibleCents)}</li>`,
  );
  // For a device without extras, insurances is undefined rather than empty, so not even the option
  // to decline is there. An unknown device gets the phone's title, no retail price and no tooltip
  // about going without protection. The double brackets are left in the texts as they are; the
  // price for [[devicePrice]] travels separately in fullRetailPrice.
  return {
    title:
      device?.category === "tablet"
        ? say("Protect your tablet", "Protege tu tableta")
        : say("Protect your phone", "Protege tu teléfono"),
    description: say("Cancel it any month.", "Puedes cancelarla cualquier mes."),
    extraInfo: say(
      "A claim has a cost. [[See what's covered]]",
      "Cada reclamo tiene un costo. [[Ver qué cubre]]",
    ),
    insurances: device?.isWithoutExtras
      ? undefined
      : [
          {
            productId: NO_THANKS_OPTION,
            offerId: NO_THANKS_OPTION,
            title: say("No protection", "Sin protección"),
            isCurrent: current === NO_THANKS_OPTION,
          },
          ...protections.map(({ id, name, covers, monthlyCents }) => ({
            productId: id,
            skuId: skuOf(id),
            offerId: id,
            title: name[language],
            description: covers[language],
            priceFormatted: `$${centsToDecimal(monthlyCents)}`,
            longPerMonth: say("per month", "al mes"),
            isCurrent: id === current,
          })),
        ],
    fullRetailPrice: device && `$${centsToDecimal(device.priceCents)}`,
    details: {
      linkLabel: say("See what's covered", "Ver qué cubre"),
      title: say("What protection covers", "Qué cubre la protección"),
      subtitle: say("It starts on the day your order arrives.", "Empieza el día que llega tu pedido."),
      tooltips: [
        ...(device
          ? [
              {
                heading: say("Without protection", "Sin protección"),
                content: say(
                  "<p>Another one like yours costs [[devicePrice]].</p>",
                  "<p>Otro equipo como el tuyo cuesta [[devicePrice]].</p>",
                ),
              },
            ]
          : []),
        ...protections.map(({ name, covers }) => ({
          heading: name[language],
          content: `<p>${covers[language]}.</p>`,
        })),
      ],
      deductibleLabel: say("See what a claim costs", "Ver cuánto cuesta un reclamo"),
      deductibleTitle: say("What a claim costs", "Cuánto cuesta un reclamo"),
      deductible: `<ul>${claims.join("")}</ul>`,
      continueLabel: say("Got it", "Entendido"),
    },
  };
}

/**
 * Amounts go from cents to dollars. The discount is subtracted in whole cents before the division,
 * which avoids the rounding errors of subtracting fractions: 2400 against a list price of 3000
 * gives 24, 30 and a discount of 6.
 */
function accessoryOffer(call: GuestCall, accessory: (typeof sold)[number]): Accessory {
  const { id, name, cents, listCents, category, picture } = accessory;
  return {
    productId: id,
    skuId: skuOf(id),
    name: name[call.language],
    price: cents / 100,
    listPrice: listCents / 100,
    onlineDiscount: (listCents - cents) / 100,
    masterImageUrl: shopPictureUrl(call, picture),
    accessorySubCategory: category,
  };
}

/**
 * The last entry, for declining, has just an id and a name, so not every entry has a price or a
 * sku. The 20 percent is written into the discount and the texts, not worked out from the prices,
 * and has to be kept in step with the catalogue by hand.
 */
export function accessoriesData(call: GuestCall): AccessoriesCardData {
  const say = speaking(call);
  return {
    accessoriesTitle: say("Add accessories", "Agrega accesorios"),
    accessoriesDescription: say("They come along with your order.", "Llegan junto con tu pedido."),
    accessories: [
      ...accessoriesFor(deviceOf(call.query.skuId)).map((accessory) => accessoryOffer(call, accessory)),
      { productId: NO_THANKS_OPTION, name: say("No accessories", "Sin accesorios") },
    ],
    labels: {
      noThanksBtnText: say("No thanks", "No, gracias"),
      updateItemBtnText: say("Add my selection", "Agregar mi selección"),
      itemDiscountTitleIRU: say("Employer discount.", "Descuento de tu empresa."),
      itemDiscountTitleSale: say("Online sale.", "Oferta en línea."),
      originalItemDiscountPriceTitle: say("Was $[X]", "Antes $[X]"),
    },
    discounts: [{ discountType: "globalDiscount", discountPercentage: 20 }],
    globalOfferRibbonText: say("Save up to 20% with your order", "Ahorra hasta 20% con tu pedido"),
    offerDetailsText: say("Up to 20% off with a new device.", "Hasta 20% menos con un equipo nuevo."),
    offerDetailsLink: say("See offer details", "Ver detalles de la oferta"),
    offerDetailsModalTitle: say("Offer details", "Detalles de la oferta"),
    legalOfferDetails: say(
      "The lower prices hold for accessories that are ordered together with a device, while supplies last.",
      "Los precios rebajados valen para accesorios que se piden junto con un equipo, hasta agotar existencias.",
    ),
  };
}

/**
 * Labels alone: no amount is worked out here.
 */
export function addOnsPriceData(call: GuestCall): AddOnsPriceCardData {
  const say = speaking(call);
  return {
    labels: {
      free: say("Free", "Gratis"),
      monthly: say("Monthly", "Al mes"),
      onetime: say("Due today", "Hoy"),
      plusTaxes: say("plus tax", "más impuestos"),
      continueLabel: say("Continue", "Continuar"),
      todayLabel: say("today, plus tax", "hoy, más impuestos"),
      goToCartLabel: say("Go to Cart", "Ir al carrito"),
    },
  };
}

export function upgradedDeviceData(call: GuestCall): AddOnDeviceCardData {
  const device = deviceOf(call.query.skuId);
  // An unknown device gives an empty card, not a refusal.
  if (!device) return {};
  return {
    productDisplayName: device.name,
    imageUrl: devicePictureUrls(call, device)[0],
    color: device.color.name,
    capacity: capacityName(device.storageGb),
  };
}

/** Puts protection and accessories on the phone's line, in the place of those chosen before. */
export function addAddOns(call: GuestCall): AddAddOnsAnswer {
  // Accessories that are left out of the request count as an empty list, which clears those chosen
  // earlier.
  const { losgId, insurance, insuranceIntentIndicator, accessories = [] }: AddAddOnsRequest = call.body;
  // refuse does not return, so from here on the line is certain to exist.
  const line = lineInCart(call, losgId) ?? refuse(404, { error: { errorId: "NO_SUCH_LINE" } });
  const device = deviceOf(line.items.find(({ kind }) => kind === "device")?.id);
  const protection = protectionsFor(device).filter(({ id }) => id === insurance?.offerId);
  // Compared with false on purpose: a missing indicator is no refusal and leaves the protection as
  // it was.
  const isDeclined = insuranceIntentIndicator === false;
  // There is something to end only if the number already has protection.
  const former = isDeclined ? protectionOfLine(call, line) : undefined;
  const wanted = accessoriesFor(device).filter(({ id }) => accessories.some(({ offerId }) => offerId === id));
  // The filters drop what is not offered, and the counts reveal it: two accessories asked for and
  // one found is refused, and so is the same id sent twice, which matches one entry. This has to
  // come before replaceItems, so that a refused request leaves the cart untouched.
  if (protection.length !== (insurance ? 1 : 0) || wanted.length !== accessories.length) refuse(400);
  // Protection is replaced only if the request speaks of it, while accessories are replaced each
  // time. A page that showed no protection therefore cannot wipe out an earlier choice.
  replaceItems(line, insurance || isDeclined ? ["protection", "accessory"] : ["accessory"], [
    ...protection.map((each) => serviceItem("protection", each)),
    ...(former ? [endOfProtection(former)] : []),
    ...wanted.map(accessoryItem),
  ]);
  return { nextStep: { url: `${CART_PATH}?line=${line.id}`, isWebLoader: true } };
}
