/*
 * Builds the pages and cards of the cart and the checkout for fiber internet, with texts in the
 * language of the call. Most cards go through one wrapper, which finds the address and then the
 * cart line bought for it, and yields nothing when either is absent. The card that names the
 * address does these lookups itself, because it also has words for an empty cart. A line's items
 * are split into equipment and services, and one of two converters shapes them for the classic or
 * the newer cart. Sums in the cart and at checkout come from the same cost calculation.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import type {
  BroadbandCartCostSummaryRecord,
  CartItem,
  DeliveryGroup,
  FsCartItem,
  ServiceAddressTexts,
} from "@quarvel/features/broadband/cart";
import type { BroadbandCheckoutDeliveryAddressCardProps } from "@quarvel/features/broadband/checkout";
import type { FiberCheckoutPriceRecord } from "@quarvel/features/fiber/cart";
import type { FiberStackScreenName } from "@quarvel/features/fiber/names";
import { DAY_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Page } from "../../frame/pages";
import { forGuests, type GuestCall } from "../../frame/routes";
import { deliveryAddressOf } from "../broadband/deliveryAddresses";
import { monthAndDay } from "../overview/wording";
import { linkClick } from "../services/reports";
import { inOneLine, type KnownAddress, needsTechnician } from "../shop/addresses";
import { type CartLine, costsOf } from "../shop/cart";
import { internetExtras } from "../shop/catalogue/internet";
import type { Item } from "../shop/catalogue/items";
import { AUTOPAY_CENTS } from "../shop/catalogue/plans";
import { INSTALLATION_HOURS } from "../shop/fulfilment";
import { DAYS_TO_DELIVER } from "../shop/orders";
import { SHOP_PICTURES_PATH } from "../shop/pictures";
import { CHECKOUT_PATH } from "../shop/site/parts";
import { windowText } from "../support/visitWords";
import { fiberAddress } from "./address";
import { fiberLineAt } from "./purchase";

const CART_URL = "/myquarvelapp/virtual/buy/internet/cart";
const CHECKOUT_URL = "/myquarvelapp/virtual/buy/internet/checkout";

/**
 * Takes the names for the reports first and the cards later, so that cart and checkout differ only
 * in their two strings. Both pages use "cart" as the section id and as the group of their cards,
 * which appear in the order given.
 */
const pageOf =
  (friendlyPageName: string, locationUrl: string) =>
  (...cards: string[]): Page =>
    forGuests(() => ({
      sections: [{ id: "cart", title: "", cards: cards.map((name) => ({ name, groupName: "cart" })) }],
      analytics: {
        pageLoad: {
          friendlyPageName,
          locationUrl,
          pageFunction: "Sales",
          lineOfBusiness: "Internet",
          flowCode: "NA",
        },
      },
    }));

export const cartPage = pageOf("myQuarvel Fiber Cart Pg", CART_URL);
export const checkoutPage = pageOf("myQuarvel Fiber Checkout Pg", CHECKOUT_URL);

/** A card about what is bought for the address; there is none once that has left the cart. */
const card = <Record extends object>(
  fields: (call: GuestCall, line: CartLine, address: KnownAddress) => Record,
) =>
  forGuests((call) => {
    // Each step stops the next: without an address no line is looked up, and without a line
    // `fields` does not run. The callbacks below can therefore use both without checking them.
    const address = fiberAddress(call);
    const line = address && fiberLineAt(call, address);
    return line && fields(call, line, address);
  });

/** Says it, too, when nothing is left. */
export const serviceAddressCard = forGuests((call): ServiceAddressTexts | undefined => {
  const say = speaking(call);
  const address = fiberAddress(call);
  if (!address) return undefined;
  // The first item of the line is taken for the plan, so the order of the items matters here. With
  // no line, or one without items, `plan` is undefined and the other prefix is chosen.
  const plan = fiberLineAt(call, address)?.items[0]?.name[call.language];
  // The three parts are read as one sentence, which is why each prefix ends in a space and the
  // full stop stands in a field of its own.
  return {
    addressPrefix: plan
      ? say(`${plan} for `, `${plan} para `)
      : say("There is nothing in your cart for ", "No hay nada en tu carrito para "),
    address: inOneLine(address),
    addressSuffix: ".",
  };
});

const { lumaroPro, extender, techProtection } = internetExtras;

/**
 * How an item is presented. The classic cart reads `itemType`, while `icon` and `detailsPage`
 * serve the newer one.
 */
interface Look {
  icon: string;
  /** Chooses the picture in the classic cart. */
  itemType?: string;
  /**
   * Without it the newer cart gets no navigation for the item, as with `techProtection`.
   */
  detailsPage?: FiberStackScreenName;
}

/**
 * Keyed by item id. The literal keys `gateway` and `vexlon` must equal the ids of the two
 * constants below, or those entries lose their look. The plan has no entry, and both converters
 * have a fallback for that.
 */
const LOOKS: Record<string, Look> = {
  [lumaroPro.id]: { icon: "Wifi", itemType: "LUMARO_PRO", detailsPage: "FiberLumaroProDetails" },
  [extender.id]: { icon: "Extender", itemType: "EXTENDER", detailsPage: "FiberExtenderDetails" },
  [techProtection.id]: { icon: "Devices2", itemType: "HOMETECH_PROTECTION" },
  gateway: { icon: "Gateway", itemType: "ROUTER" },
  vexlon: { icon: "CheckShieldSM", itemType: "VEXLON_INTERNET_SECURITY", detailsPage: "FiberVexlonDetails" },
};

/**
 * The few fields the converters need, so that the gateway and Vexlon can stand in the same list as
 * items from the cart.
 */
type Entry = Pick<Item, "id" | "name" | "monthlyCents">;

/**
 * Not read from the cart line but added to the equipment of each one. A monthly price of 0 makes
 * the converters write "Included" in place of an amount.
 */
const gateway: Entry = {
  id: "gateway",
  name: { en: "Wi-Fi gateway", es: "Puerta de enlace Wi-Fi" },
  monthlyCents: 0,
};
/**
 * Added to the services of each line, in the same way as the gateway is added to the equipment.
 */
const vexlon: Entry = {
  id: "vexlon",
  name: { en: "Vexlon home security", es: "Seguridad Vexlon para el hogar" },
  monthlyCents: 0,
};

/**
 * An id that is not listed here counts as a service, so new hardware has to be added or it would
 * appear among the plan and extras.
 */
const EQUIPMENT: string[] = [lumaroPro.id, extender.id];
const isEquipment = ({ id }: Entry) => EQUIPMENT.includes(id);

/** The equipment goes into a box or a technician's van; the rest is a service. */
const equipmentIn = ({ items }: CartLine): Entry[] => [gateway, ...items.filter(isEquipment)];
/**
 * Uses the opposite test to `equipmentIn`, so each item lands in exactly one of the two lists. A
 * line with a plan, Lumaro Pro and tech protection gives gateway and Lumaro Pro there, and plan,
 * tech protection and Vexlon here.
 */
const servicesIn = ({ items }: CartLine): Entry[] => [...items.filter((item) => !isEquipment(item)), vexlon];

/**
 * Writes the price as finished text. Since each look has an `itemType`, an entry gets either that
 * or an `imageUrl`, not both.
 */
function classicItem(call: GuestCall, { id, name, monthlyCents }: Entry): CartItem {
  const say = speaking(call);
  return {
    title: name[call.language],
    subtitle: monthlyCents ? formatCents(monthlyCents) + say("/mo.", "/mes") : say("Included", "Incluido"),
    itemType: LOOKS[id]?.itemType,
    // The plan has no picture that stands in for one.
    imageUrl: LOOKS[id] ? undefined : `${call.site}${SHOP_PICTURES_PATH}/gateway.svg`,
  };
}

/**
 * Hands over the price as a number in dollars, so 1000 cents become 10, and leaves the formatting
 * to the page.
 */
function newerItem(call: GuestCall, { id, name, monthlyCents }: Entry): FsCartItem {
  // An id without a look falls back to the Wi-Fi icon. `detailsPage` is then undefined, and so is
  // `navigation`. The link names below use the English name in both languages, so that reports do
  // not vary with the language.
  const { icon, detailsPage } = LOOKS[id] ?? { icon: "Wifi" };
  return {
    title: name[call.language],
    cost: monthlyCents
      ? { price: monthlyCents / 100, billingRecurrenceLabel: "month" }
      : { includedLabel: speaking(call)("Included", "Incluido") },
    icon: { name: icon },
    navigation: detailsPage && {
      redirectScreenName: detailsPage,
      itemLinkClick: linkClick(`${name.en} details`, CART_URL),
      closeDetailsLinkClick: linkClick(`Close ${name.en} details`, CART_URL),
    },
  };
}

/**
 * Lets each card be written once and built twice, with the converter deciding the shape of its
 * items.
 */
type ToItem<Shown> = (call: GuestCall, entry: Entry) => Shown;

/**
 * Yields a list with a single group, as all the equipment travels together. The arrival date is
 * counted from the clock of the call, not from the time when something was put into the cart.
 */
const deliveryCard = <Shown>(toItem: ToItem<Shown>) =>
  card((call, line): { groupedByDateItemLists: DeliveryGroup<Shown>[] } => {
    const say = speaking(call);
    return {
      groupedByDateItemLists: [
        {
          title: say("Comes by mail", "Llega por correo"),
          subtitle: say("Arrives ", "Llega el "),
          estimatedDeliveryDate: monthAndDay(call, call.now() + DAYS_TO_DELIVER * DAY_MS),
          items: equipmentIn(line).map((entry) => toItem(call, entry)),
          legal: say(
            "Send the equipment back within 21 days of ending the service.",
            "Devuelve el equipo antes de 21 días si cancelas el servicio.",
          ),
        },
      ],
    };
  });

/**
 * Shows the same equipment as the delivery card; only the words around it differ.
 */
const installationCard = <Shown>(toItem: ToItem<Shown>) =>
  card((call, line) => {
    const say = speaking(call);
    // Same reckoning as for the delivery by mail, so for the same moment both cards name the same
    // day.
    const day = monthAndDay(call, call.now() + DAYS_TO_DELIVER * DAY_MS);
    const hours = windowText(INSTALLATION_HOURS);
    return {
      title: say("A technician installs it", "Lo instala un técnico"),
      subtitle: say(
        `The technician comes on ${day}, ${hours}, and needs two to four hours.`,
        `El técnico llega el ${day}, ${hours}, y necesita de dos a cuatro horas.`,
      ),
      items: equipmentIn(line).map((entry) => toItem(call, entry)),
      legal: say("Somebody over 18 must be at home.", "Debe haber un mayor de 18 años en casa."),
    };
  });

const servicesCard = <Shown>(toItem: ToItem<Shown>) =>
  card((call, line) => ({
    title: speaking(call)("Your plan and extras", "Tu plan y tus extras"),
    items: servicesIn(line).map((entry) => toItem(call, entry)),
  }));

/**
 * The pairs are put together once, when the module loads. Address, line and dates are worked out
 * for each call.
 */
export const deliveryItems = { classic: deliveryCard(classicItem), newer: deliveryCard(newerItem) };
export const installationItems = {
  classic: installationCard(classicItem),
  newer: installationCard(newerItem),
};
export const addonItems = { classic: servicesCard(classicItem), newer: servicesCard(newerItem) };

/** A technician's visit, which nobody is charged for. */
const INSTALLATION_CENTS = 9_900;

/**
 * The monthly price already has the AutoPay discount in it. The subtotal therefore adds it back,
 * and the discount line takes it off again: with a price of 6500 and a discount of 1000, say, 7500
 * less 1000 is 6500. The waived installation is only displayed and enters none of these sums.
 */
export const costSummaryCard = card((call, { items }): BroadbandCartCostSummaryRecord => {
  const say = speaking(call);
  const { nowCents, monthlyCents } = costsOf(items);
  // A negative amount is formatted as a positive one with a minus sign in front: −9900 goes to
  // `formatCents` as 9900.
  const price = (title: string, cents: number) => ({
    title,
    price: cents < 0 ? `−${formatCents(-cents)}` : formatCents(cents),
  });
  // Both this and `today` are used twice, in the short summary and in the expanded one, so the two
  // cannot disagree.
  const monthly = price(say("Each month", "Cada mes"), monthlyCents);
  const today = price(say("Due today", "A pagar hoy"), nowCents);
  return {
    title: say("What you pay", "Lo que pagas"),
    monthlyPrice: monthly,
    todayPrice: today,
    buttonText: say("Check out", "Continuar al pago"),
    expandedCostSummary: {
      subtotal: price(say("Monthly items", "Cargos mensuales"), monthlyCents + AUTOPAY_CENTS),
      taxesAndFees: {
        title: say("Taxes and fees", "Impuestos y cargos"),
        price: say("Included", "Incluidos"),
      },
      totalDiscounts: price(say("Discounts", "Descuentos"), -AUTOPAY_CENTS),
      recurringDiscounts: [price("AutoPay", -AUTOPAY_CENTS)],
      monthlyTotal: monthly,
      oneTimePriceSummary: {
        dueToday: today,
        oneTimeDiscounts: [price(say("Installation waived", "Instalación sin costo"), -INSTALLATION_CENTS)],
      },
    },
    analytics: {
      button: linkClick("Check out", CART_URL),
      openDrawer: linkClick("Open cost summary", CART_URL),
      closeDrawer: linkClick("Close cost summary", CART_URL),
    },
  };
});

export const deliveryAddressCard = card(
  (call, { id }, address): BroadbandCheckoutDeliveryAddressCardProps => {
    const say = speaking(call);
    const { glid, street, city, state, zip } = address;
    // Shaped like a delivery address, with `glid` as its id, so that it can be used in either
    // branch.
    const home = { id: glid, street, cityStateZipCode: `${city}, ${state} ${zip}` };
    // A technician goes to the home itself, so this branch ignores any other delivery address and
    // offers no button to change it.
    if (needsTechnician(address))
      return {
        title: say("A technician brings your equipment to", "Un técnico lleva tu equipo a"),
        withAddress: { data: home, isFixed: true },
      };
    // An address found for this cart line comes first; the home address is used when there is
    // none.
    return {
      title: say("We send your equipment to", "Enviamos tu equipo a"),
      withAddress: {
        data: deliveryAddressOf(call, id) ?? home,
        editButton: {
          text: say("Change", "Cambiar"),
          linkClickAnalytic: linkClick("Change delivery address", CHECKOUT_URL),
        },
      },
    };
  },
);

/**
 * Uses the same cost calculation as the summary in the cart, so the sums stay equal from one page
 * to the next as long as the items do.
 */
export const checkoutPriceCard = card((call, { items }): FiberCheckoutPriceRecord => {
  const say = speaking(call);
  const { nowCents, monthlyCents } = costsOf(items);
  const now = formatCents(nowCents);
  return {
    monthlyPrice: formatCents(monthlyCents),
    todayText: say(`${now} today`, `${now} hoy`),
    buttonText: say("Go to payment", "Ir al pago"),
    checkoutUrl: `${call.site}${CHECKOUT_PATH}`,
    analytics: { button: linkClick("Go to payment", CHECKOUT_URL) },
  };
});
