/*
 * Serves the page of add-ons to a fiber plan and the contents of its cards. addOnsPage lists the
 * cards by name, with or without Lumaro Pro as its caller decides, and the other exports answer
 * for the single cards. Each of them is wrapped in card, which reads the address and the plan from
 * the query on every request and hands both to the function that fills the fields. Cards for
 * extras with a price share offered, which adds price, cart state and inclusion; texts are picked
 * in the caller's language by speaking. Nothing here changes the cart.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import type { BroadbandAddonsServiceAddressCardProps } from "@quarvel/features/broadband/add-ons";
import type {
  FiberAddonRecord,
  FiberAddonsCostRecord,
  FiberHomeTechProtectionRecord,
  FiberVexlonRecord,
} from "@quarvel/features/fiber/add-ons";
import { speaking } from "../../frame/language";
import type { Page } from "../../frame/pages";
import { forGuests, type GuestCall } from "../../frame/routes";
import { type BroadbandPicture, broadbandPictureUrl } from "../broadband/pictures";
import { linkClick } from "../services/reports";
import { inOneLine, type KnownAddress, needsTechnician } from "../shop/addresses";
import {
  type InternetExtra,
  type InternetPlan,
  internetExtras,
  isIncluded,
} from "../shop/catalogue/internet";
import { SHOP_PICTURES_PATH } from "../shop/pictures";
import { fiberAddress } from "./address";
import { fiberLineAt, planSold } from "./purchase";

/**
 * Goes into the page's load report and into the link reports of its cards, so that both name the
 * same page.
 */
const PAGE_URL = "/myquarvelapp/virtual/buy/internet/addons";

/** Extras that the plan knows of, then what comes with every plan, then the total. */
export const addOnsPage = (hasLumaroPro: boolean): Page =>
  forGuests(() => ({
    sections: [
      {
        id: "addOns",
        title: "",
        cards: [
          "FIBER_ADDONS_TITLE_CARD",
          "FIBER_ADDONS_SERVICE_ADDRESS_CARD",
          ...(hasLumaroPro ? ["FIBER_ADDONS_LUMARO_PRO_CARD"] : []),
          "FIBER_ADDONS_EXTENDERS_CARD",
          "FIBER_ADDONS_HOME_TECH_PROTECTION_CARD",
          "FIBER_ADDONS_VEXLON_CARD",
          "FIBER_ADDONS_INSTALLATION_CARD",
          "FIBER_ADDONS_COST_SUMMARY_CARD",
        ].map((name) => ({ name, groupName: "addOns" })),
      },
    ],
    analytics: {
      pageLoad: {
        friendlyPageName: "myQuarvel Fiber Add-ons Pg",
        locationUrl: PAGE_URL,
        pageFunction: "Sales",
        lineOfBusiness: "Internet",
        flowCode: "NA",
      },
    },
  }));

/**
 * Wraps a function that fills a card into a handler for guests. The function can rely on a plan
 * and on an address where fiber is sold in the app, and needs no checks of its own.
 */
const card = <Record extends object>(
  fields: (call: GuestCall, plan: InternetPlan, address: KnownAddress) => Record,
) =>
  forGuests((call) => {
    // Undefined unless the query's addressId is a known fiber address that is not limited to sale
    // on site.
    const address = fiberAddress(call);
    const plan = planSold(call, call.query.planId);
    // If address or plan is missing, the fields are never built and the handler gives back the
    // missing value instead of a card.
    return address && plan && fields(call, plan, address);
  });

/**
 * Needs neither plan nor address for its text, but through the wrapper it is missing under the
 * same conditions as the other cards.
 */
export const titleCard = card((call) => ({
  title: speaking(call)("Make it yours", "Hazlo a tu medida"),
}));

/**
 * The picture's address is made absolute with the site of the call, and the address is shown as
 * one line.
 */
export const serviceAddressCard = card(
  (call, { name }, address): BroadbandAddonsServiceAddressCardProps => ({
    planName: name,
    address: inOneLine(address),
    imageUrl: `${call.site}${SHOP_PICTURES_PATH}/gateway.svg`,
    itemType: "ROUTER",
  }),
);

/** What every extra's card says of its price. */
function offered(
  call: GuestCall,
  plan: InternetPlan,
  extra: InternetExtra,
): Pick<FiberAddonRecord, "id" | "button" | "isIncluded" | "isInCart"> {
  // Looked up again from the call, since callers pass only plan and extra. It is the same address
  // that card has already found.
  const address = fiberAddress(call);
  // No fiber line in the cart for this address gives an empty list, so every extra then counts as
  // not chosen.
  const inCart = (address && fiberLineAt(call, address)?.items) ?? [];
  // Prices are kept in cents and sent twice: 1000 cents become the number 10 for monthlyPrice and
  // a ready text for formattedPrice. isInCart and isIncluded are independent: an extra that is in
  // the cart at 0 cents is not marked as chosen, while isIncluded asks only whether the current
  // plan brings it.
  return {
    id: extra.id,
    // What came along was not chosen.
    isInCart: inCart.some(({ id, monthlyCents }) => id === extra.id && monthlyCents > 0),
    isIncluded: isIncluded(extra, [plan.id]),
    button: {
      addonName: extra.name[call.language],
      monthlyPrice: extra.monthlyCents / 100,
      formattedPrice: formatCents(extra.monthlyCents),
      recurrenceLabel: speaking(call)("a month", "al mes"),
    },
  };
}

/**
 * The name goes only into the reports, not into the visible text. Callers pass it in English, so
 * "Extender" is reported as "Extender details" in both languages.
 */
const detailsLink = (call: GuestCall, name: string) => ({
  text: speaking(call)("See details", "Ver detalles"),
  linkClickAnalytics: linkClick(`${name} details`, PAGE_URL),
  detailsPageCloseButtonLinkClickAnalytics: linkClick(`Close ${name} details`, PAGE_URL),
});

/**
 * Takes the description already translated, because it has no words of its own to choose from.
 */
const picture = (call: GuestCall, name: BroadbandPicture, imageAccessibility: string) => ({
  imageUrl: broadbandPictureUrl(call, name),
  imageAccessibility,
});

/**
 * The included texts are sent whether or not the plan contains the extra; isIncluded, from
 * offered, tells the two cases apart. The handler doesn't look at hasLumaroPro, which only decides
 * whether the page lists this card.
 */
export const lumaroProCard = card((call, plan): FiberAddonRecord => {
  const say = speaking(call);
  return {
    ...offered(call, plan, internetExtras.lumaroPro),
    title: say("Wi-Fi in every room", "Wi-Fi en cada cuarto"),
    description: say(
      "Lumaro Pro learns how your family moves and steers each device to the strongest signal. Extenders come with it.",
      "Lumaro Pro aprende cómo se mueve tu familia y lleva cada equipo a la mejor señal. Incluye extensores.",
    ),
    image: picture(call, "everyRoom", say("A house full of Wi-Fi", "Una casa llena de Wi-Fi")),
    descriptionCta: detailsLink(call, "Lumaro Pro"),
    included: {
      modeLabel: say("Included", "Incluido"),
      bundleLabel: say(`with ${plan.name}`, `con ${plan.name}`),
      disclaimerLabel: say("Set it up in the app.", "Configúralo en la app."),
    },
  };
});

/**
 * Unlike the other extras, this one can come with another extra: includedWith holds the id of
 * Lumaro Pro, and the bundle label names it instead of the plan. isIncluded still speaks of the
 * plan alone, so the two fields must be read together.
 */
export const extendersCard = card((call, plan): FiberAddonRecord => {
  const say = speaking(call);
  const { lumaroPro, extender } = internetExtras;
  return {
    ...offered(call, plan, extender),
    includedWith: lumaroPro.id,
    title: say("Reach the far corners", "Llega a cada rincón"),
    description: say(
      "An extender carries the signal upstairs, to the garage or to the porch.",
      "Un extensor lleva la señal al piso de arriba, al garaje o al porche.",
    ),
    image: picture(call, "extenders", say("A gateway and an extender", "Un gateway y un extensor")),
    descriptionCta: detailsLink(call, "Extender"),
    included: {
      modeLabel: say("Included", "Incluido"),
      bundleLabel: say("with Lumaro Pro", "con Lumaro Pro"),
      disclaimerLabel: say(
        "We send one. If you need more after setting up, ask for them in the app.",
        "Te enviamos uno. Si necesitas más al configurarlo, pídelos en la app.",
      ),
    },
  };
});

/**
 * Adds a list of questions to the usual card. Its amounts, such as $49 a claim and the $2,000
 * limit a year, are fixed words in both languages and not taken from the catalogue, so a change
 * must be made in each text.
 */
export const techProtectionCard = card((call, plan): FiberHomeTechProtectionRecord => {
  const say = speaking(call);
  return {
    ...offered(call, plan, internetExtras.techProtection),
    title: say("If it breaks, we fix it", "Si se rompe, lo arreglamos"),
    description: say(
      "TVs, laptops, tablets and game consoles at home, under one protection.",
      "Televisores, laptops, tabletas y consolas de tu casa con una sola protección.",
    ),
    image: picture(call, "devices", say("A laptop and a phone", "Una laptop y un teléfono")),
    faq: {
      lineText: say("See our FAQ", "Preguntas frecuentes"),
      title: say("Home tech protection", "Protección de equipos"),
      items: [
        {
          title: say("What is covered?", "¿Qué cubre?"),
          isBulletItem: true,
          itemInfo: [
            { description: say("Drops, spills and cracked screens", "Caídas, derrames y pantallas rotas") },
            { description: say("Failures after the maker's warranty", "Fallas después de la garantía") },
            { description: say("Surges of the power line", "Descargas de la línea eléctrica") },
          ],
        },
        {
          title: say("What does a repair cost?", "¿Cuánto cuesta una reparación?"),
          itemInfo: [
            {
              subtitle: say("Phones and tablets", "Teléfonos y tabletas"),
              description: say("$49 for each claim.", "$49 por cada reclamo."),
            },
            {
              subtitle: say("TVs and computers", "Televisores y computadoras"),
              description: say("$99 for each claim.", "$99 por cada reclamo."),
            },
          ],
          footer: say("Up to $2,000 a year.", "Hasta $2,000 al año."),
        },
        {
          title: say("Can I cancel?", "¿Puedo cancelar?"),
          itemInfo: [
            {
              description: say(
                "At any time. What you paid ahead comes back to you.",
                "Cuando quieras. Te devolvemos lo pagado por adelantado.",
              ),
            },
          ],
        },
      ],
      cta: say("Done", "Listo"),
      analytics: {
        faqPageLoad: {
          friendlyPageName: "myQuarvel Home Tech Protection FAQ Modal",
          pageFunction: "Sales",
          lineOfBusiness: "Internet",
        },
        linkClick: {
          closeDrawerButton: linkClick("Close_x", PAGE_URL),
          doneButton: linkClick("Done", PAGE_URL),
        },
      },
    },
  };
});

/**
 * Does without offered, since this comes with every plan: there is no price, button or cart state,
 * only a footer that names the plan.
 */
export const vexlonCard = card((call, plan): FiberVexlonRecord => {
  const say = speaking(call);
  const image = picture(call, "security", say("A house behind a shield", "Una casa detrás de un escudo"));
  // The same picture serves light and dark mode, whereas the name is itself a picture and has one
  // version for each. The fallback title gives that name as plain text.
  return {
    image: { ...image, darkMode: image },
    titleImage: {
      imageUrl: broadbandPictureUrl(call, "vexlonName"),
      darkMode: { imageUrl: broadbandPictureUrl(call, "vexlonNameDark") },
    },
    fallbackTitleText: "Vexlon",
    description: say(
      "Your gateway stops threats before they reach your devices.",
      "Tu puerta de enlace detiene las amenazas antes de que lleguen a tus equipos.",
    ),
    descriptionCta: detailsLink(call, "Vexlon"),
    footer: {
      text: say("Vexlon home security", "Seguridad Vexlon para el hogar"),
      description: say("Works from the first day", "Funciona desde el primer día"),
      modeTitle: say("Included", "Incluido"),
      modeSubtitle: say(`with ${plan.name}`, `con ${plan.name}`),
    },
  };
});

/**
 * Depends on the address alone; the unused plan parameter keeps the address in third place, where
 * card passes it. Mode 1 goes with the technician's texts and mode 0 with setting up alone, so
 * mode and words have to change together.
 */
export const installationCard = card((call, _plan, address) => {
  const say = speaking(call);
  return needsTechnician(address)
    ? {
        // A technician
        installationMode: 1,
        title: say("A technician connects your home", "Un técnico conecta tu casa"),
        description: say(
          "No fiber leads into your house yet. A technician brings it in, sets up the gateway and tests it.",
          "Todavía no llega fibra a tu casa. Un técnico la instala, configura la puerta de enlace y la prueba.",
        ),
        disclaimer: say(
          "It takes two to four hours. Somebody over 18 must be at home.",
          "Toma de dos a cuatro horas. Debe haber un mayor de 18 años en casa.",
        ),
      }
    : {
        installationMode: 0,
        title: say("Set it up yourself", "Configúralo tú mismo"),
        description: say(
          "Your gateway comes by mail. Plug it in, and the app shows you the rest.",
          "Tu puerta de enlace llega por correo. Conéctala y la app te muestra lo demás.",
        ),
        disclaimer: say(
          "If you need help, a technician comes for free.",
          "Si necesitas ayuda, un técnico te visita gratis.",
        ),
      };
});

/**
 * Reads only the plan, not the cart: a plan of 5500 cents gives a monthly price of 55. The amount
 * due today is a fixed 0. Prices are plain numbers here, with the currency sign in a field of its
 * own.
 */
export const costSummaryCard = card((call, { monthlyCents }): FiberAddonsCostRecord => {
  const say = speaking(call);
  return {
    button: { title: say("Continue", "Continuar") },
    monthlyPrice: {
      title: say("Monthly total", "Total mensual"),
      currencySign: "$",
      price: monthlyCents / 100,
    },
    todayPrice: { title: say("Due today", "A pagar hoy"), currencySign: "$", price: 0 },
    taxesAndFeesLabel: say("Taxes and fees included", "Impuestos y cargos incluidos"),
    analytics: { continueButton: linkClick("Continue", PAGE_URL) },
  };
});
