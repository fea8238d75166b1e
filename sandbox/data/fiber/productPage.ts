/*
 * Builds the product page for fiber internet: its frame, its cards and the reports that go with
 * them. Most cards pass through a wrapper that first finds the address of the call and yields
 * nothing without one. Data for single plans is keyed by plan id, so the page can look up price,
 * offers and fact sheet for the plan chosen in the ring. Two further cards send the guest to the
 * website; they work from the address id in the query, and at most one of them appears for a call.
 */
import type {
  FactSheetCard,
  HeroCard,
  IncludedServicesCard,
  InternetCardLabels,
  PlanSelectionCard,
  PriceSummaryCard,
  RewardsCard,
  ServiceAddressCard,
  ServiceInfoCard,
  ServiceInfoItem,
  SpecialOffersCard,
} from "@quarvel/features/fiber/product";
import { speaking } from "../../frame/language";
import type { Page } from "../../frame/pages";
import { forGuests, type GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { type KnownAddress, knownAddresses } from "../shop/addresses";
import { cartOf } from "../shop/cart";
import { factSheetUrl } from "../shop/factSheets";
import { filmUrl } from "../shop/films";
import { fiberAddress } from "./address";
import { FIBER_GLOW_PATH } from "./glow";
import { FIBER_MARK_PATH } from "./mark";
import { offersByPlan } from "./offers";
import { DEFAULT_PLAN_ID, fiberPlan, fiberPlans, fiberPlansNow } from "./plans";

/**
 * The base for all locations reported here; the sheets that open over the page add a suffix such
 * as `/offer`.
 */
const PAGE_URL = "/myquarvelapp/virtual/buy/internet/productdetails";

/**
 * The location is the page's own unless a sheet passes another, so that its opening is not counted
 * as another view of the page.
 */
const pageLoad = (friendlyPageName: string, locationUrl = PAGE_URL) => ({
  friendlyPageName,
  locationUrl,
  pageFunction: "Sales",
  lineOfBusiness: "Internet",
  flowCode: "NA",
});

/**
 * Both orders are fixed at 1, so impressions are told apart by their content and component names.
 */
const impressionOf = (contentFriendlyName: string, componentName: string) => ({
  slotOrder: 1,
  componentOrder: 1,
  contentSystem: "CMS",
  contentFriendlyName,
  componentName,
});

/**
 * The three ways to leave a sheet, shared by the offer details and the reward details.
 */
const SHEET_CLICKS = {
  closeButton: linkClick("Close_x", PAGE_URL),
  swipeDrawerButton: linkClick("Swipe_Drawer", PAGE_URL),
  backButton: linkClick("Back_Arrow", PAGE_URL),
};

/**
 * `productPage` adds these itself, so its callers name only the other cards.
 */
const REDIRECT_CARDS = ["FIBER_PDP_NATIVE_REDIRECT_CARD", "FIBER_WEB_REDIRECTION_ERROR_CARD"];

/** All cards of one address come together. Those that lead on stand last: they have no place among the bands. */
export const productPage = (...cards: string[]): Page =>
  forGuests(() => ({
    sections: [
      {
        id: "fiber",
        title: "",
        cards: [...cards, ...REDIRECT_CARDS].map((name) => ({ name, groupName: "fiber" })),
      },
    ],
    analytics: { pageLoad: pageLoad("myQuarvel Fiber Product Details Pg") },
  }));

/** A card that an address without plans in the app does not have. */
const card = <Record extends object>(fields: (call: GuestCall, address: KnownAddress) => Record) =>
  forGuests((call) => {
    // With no address `fields` is not called, so the cards below can rely on having one.
    const address = fiberAddress(call);
    return address && fields(call, address);
  });

/**
 * Covers the whole list of plans, not just those sold now. Each plan that `planSelectionCard` can
 * offer therefore has an entry, even if stock changes between two calls.
 */
const byPlan = <Entry>(entryOf: (details: (typeof fiberPlans)[number]) => Entry) =>
  Object.fromEntries(fiberPlans.map((details) => [details.plan.id, entryOf(details)]));

/**
 * Shows only the street, as the bar is a reminder of the address and the way to change it. The
 * availability event reports fixed values for success, since the card exists only when an address
 * was found.
 */
export const addressCard = card((call, { street }): ServiceAddressCard => {
  const say = speaking(call);
  return {
    cardLabels: { addressLine: say("Fiber at", "Fibra en") },
    cardData: { address: street, navigationUrl: "FiberOffer" },
    cardAnalytics: {
      systemEvent: {
        checkAvailability: {
          statusCode: "0",
          successFlag: 1,
          eventCode: "myQuarvel_System_Check_Avail_Response",
        },
      },
      linkClick: { serviceAddressBarButton: linkClick("Change address", PAGE_URL) },
    },
  };
});

/**
 * A function of `isClassic`, because the two kinds of page need different icons and legal texts
 * from `fiberPlan`. All other labels and reports are shared.
 */
export const planSelectionCard = (isClassic: boolean) =>
  card((call, address): PlanSelectionCard => {
    const say = speaking(call);
    // Only plans on sale now enter the ring, in the order of `fiberPlans`. The link click for the
    // included services is an impression with the fields of a click added, so both name the same
    // content.
    return {
      cardData: {
        defaultPlanId: DEFAULT_PLAN_ID,
        plans: fiberPlansNow(call).map((details) => fiberPlan(call, details, address, isClassic)),
      },
      cardLabels: {
        headerTitle: say("Choose your speed", "Elige tu velocidad"),
        isPlanSelectedLabel: say("Your plan", "Tu plan"),
        planRingSpeedLabel: say("Download and upload", "Bajada y subida"),
        planRingFooterPriceLabel: say("with AutoPay", "con AutoPay"),
        disclaimer: {
          prefixLabel: say("Speeds over Wi-Fi vary. No", "La velocidad por Wi-Fi varía. Sin"),
          prefixAccessibilityLabel: say("Speeds over Wi-Fi vary. No", "La velocidad por Wi-Fi varía. Sin"),
          linkText: say("annual contract", "contrato anual"),
          linkAccessibilityLabel: say("annual contract", "contrato anual"),
        },
      },
      cardAnalytics: {
        linkClick: {
          planChangeButton: linkClick("Change plan", PAGE_URL),
          seeOfferDetailsButton: linkClick("Offer details", PAGE_URL),
        },
        includedServices: {
          impressionView: impressionOf("Included services", "FIBER_PDP_PLAN_SELECTION_CARD"),
          impressionLinkClick: {
            ...impressionOf("Included services", "FIBER_PDP_PLAN_SELECTION_CARD"),
            ...linkClick("Included services", PAGE_URL),
          },
        },
        hyperLocalPricing: { impression: impressionOf("Local price", "FIBER_PDP_PLAN_SELECTION_CARD") },
        offerDetailsPage: {
          pageLoad: pageLoad("myQuarvel Fiber Offer Details Modal", `${PAGE_URL}/offer`),
          linkClicks: SHEET_CLICKS,
        },
      },
    };
  });

/**
 * Gives the price and the next page for each plan at once, so that the button can follow the ring
 * without another call. Prices turn from cents into dollars, 6500 into 65.
 */
export const priceCard = card((call, { glid }): PriceSummaryCard => {
  const say = speaking(call);
  // A cart can hold lines for other owners. The kind is tested first, so that `glid` is compared
  // only where the owner is an address.
  const line = cartOf(call).lines.find(({ owner }) => owner.kind === "address" && owner.glid === glid);
  // `cartId` is undefined as long as nothing is in the cart for this address.
  return {
    cardData: {
      cartId: line?.id,
      plans: byPlan(({ plan, addonsPageName }) => ({ finalPrice: plan.monthlyCents / 100, addonsPageName })),
    },
    cardLabels: {
      buttonLabel: say("Continue", "Continuar"),
      priceSummaryFooterLabel: say("Taxes and fees included", "Impuestos y cargos incluidos"),
    },
    cardAnalytics: { plans: byPlan(() => ({ continueButton: linkClick("Continue", PAGE_URL) })) },
  };
});

/**
 * Takes the title in the language of the call, so the content name in these reports varies with
 * it, unlike the fixed English link names.
 */
const offerReport = (title: string) => {
  // Built once and spread into the click, so an offer's impression and its click carry the same
  // content name.
  const impression = impressionOf(title, "FIBER_PDP_REWARD_CARD");
  return {
    impressionEvent: impression,
    impressionClick: { ...impression, ...linkClick("Offer details", PAGE_URL) },
    promoDetailsPage: {
      pageLoad: pageLoad("myQuarvel Fiber Reward Details Modal", `${PAGE_URL}/reward`),
      linkClicks: SHEET_CLICKS,
    },
  };
};

/**
 * The reports mirror the offers: the same plan ids as keys, and under each a list in the same
 * order. The report at index 1 thus belongs to the offer at index 1.
 */
export const rewardCard = card((call): RewardsCard => {
  // Kept in a constant because both the data and the reports are made from it.
  const specialOffers = offersByPlan(call);
  return {
    cardLabels: { title: speaking(call)("Special offers", "Ofertas especiales") },
    cardData: { specialOffers },
    cardAnalytics: {
      specialOffers: Object.fromEntries(
        Object.entries(specialOffers).map(([id, offers]) => [
          id,
          offers.map(({ title }) => offerReport(title)),
        ]),
      ),
    },
  };
});

/**
 * The same offers as in `rewardCard`, without title or reports.
 */
export const specialOffersCard = card((call): SpecialOffersCard => ({ specialOffers: offersByPlan(call) }));

/**
 * Carries only the address of each plan's sheet. The HTML behind it is not part of this record.
 */
export const factSheetCard = card((call): FactSheetCard => {
  const say = speaking(call);
  return {
    cardData: { plans: byPlan(({ plan }) => ({ htmlContentUrl: factSheetUrl(call, plan.id) })) },
    cardLabels: {
      title: say("Service fact sheet", "Hoja informativa del servicio"),
      description: say("Prices and fees as the law has them listed.", "Precios y cargos como pide la ley."),
    },
    cardAnalytics: {
      linkClick: {
        openInternetFactSheetPopup: linkClick("Fact sheet", PAGE_URL),
        onClickSfsCallButton: linkClick("Call", PAGE_URL),
      },
      serviceFactDetailsPage: {
        pageLoad: pageLoad("myQuarvel Fiber Fact Sheet Modal", `${PAGE_URL}/factsheet`),
        linkClicks: { closeButton: linkClick("Close_x", PAGE_URL) },
      },
    },
  };
});

/**
 * The names serve as keys into `filmWords` and as file names, so each one needs its words as well
 * as an `.mp4` and a `.jpg`. Their order matters too: the first is the primary item in
 * `serviceInfoCard`.
 */
const FILMS = ["network", "gateway", "setup"] as const;

/**
 * Shared by the two cards with films. `film` describes the picture for screen readers; the other
 * fields are visible text.
 */
const filmWords = (call: GuestCall) => {
  const say = speaking(call);
  return {
    network: {
      title: say("Light, all the way home", "Luz hasta tu casa"),
      subtitle: say("As fast up as down", "Igual de rápida al subir y al bajar"),
      film: say("Light runs along a fiber into a house", "La luz corre por una fibra hasta una casa"),
      description: say(
        "Fiber carries your data as light. Calls, games and backups share the line without a queue.",
        "La fibra lleva tus datos como luz. Llamadas, juegos y copias comparten la línea sin hacer fila.",
      ),
    },
    gateway: {
      title: say("A gateway that guards", "Un gateway que protege"),
      subtitle: say("Included with every plan", "Incluido en cada plan"),
      film: say("A gateway fills a room with Wi-Fi", "Un gateway llena un cuarto de Wi-Fi"),
      description: say(
        "Wi-Fi for the whole family, with security that stops threats at the door.",
        "Wi-Fi para toda la familia, con una seguridad que frena las amenazas en la puerta.",
      ),
    },
    setup: {
      title: say("Ready in 15 minutes", "Listo en 15 minutos"),
      subtitle: say("The app shows you how", "La app te muestra cómo"),
      film: say("Somebody plugs in a gateway", "Alguien conecta una puerta de enlace"),
      description: say(
        "Plug it in, open the app and follow along. Most homes need no visit.",
        "Conéctalo, abre la app y sigue los pasos. La mayoría de las casas no necesita visita.",
      ),
    },
  };
};

/**
 * Leaves out the longer `description`, which only the service info shows.
 */
export const heroCard = card((call): HeroCard => {
  const words = filmWords(call);
  // One still serves as first and last frame, so the picture before and after the film is the
  // same. The mark is laid over each film as a title image, with its name as the text for screen
  // readers.
  return {
    items: FILMS.map((name) => ({
      videoData: {
        videoUrl: filmUrl(call, `${name}.mp4`),
        videoFirstFrameUrl: filmUrl(call, `${name}.jpg`),
        videoLastFrameUrl: filmUrl(call, `${name}.jpg`),
        videoAccessibility: words[name].film,
      },
      titleImageData: { imageUrl: call.site + FIBER_MARK_PATH, imageAccessibility: "Quarvel Fiber" },
      title: words[name].title,
      subtitle: words[name].subtitle,
    })),
  };
});

/**
 * Uses the same films and words as the hero card, here with the description and, on the first one,
 * the glow.
 */
export const serviceInfoCard = card((call): ServiceInfoCard => {
  const words = filmWords(call);
  return {
    cardData: {
      serviceInfoItems: FILMS.map((name, index): ServiceInfoItem => {
        // Takes `film` out because the page expects it under another name; title, subtitle and
        // description pass through unchanged.
        const { film, ...itemLabels } = words[name];
        const still = filmUrl(call, `${name}.jpg`);
        // Only the first film gets the ring of light as an overlay. For the others the field is
        // undefined.
        const lightModeUris = {
          thumbnailUri: still,
          videoUri: filmUrl(call, `${name}.mp4`),
          lastFrameUri: still,
          overlayLottieUri: index === 0 ? call.site + FIBER_GLOW_PATH : undefined,
        };
        return {
          itemLabels: { ...itemLabels, videoAccessibilityLabel: film },
          itemData: { isPrimary: index === 0, videoData: { lightModeUris } },
        };
      }),
    },
  };
});

/**
 * The texts do not depend on the address, but the wrapper still keeps the card away when there is
 * none.
 */
export const internetCard = card((call): { cardLabels: InternetCardLabels } => {
  const say = speaking(call);
  return {
    cardLabels: {
      headerTitle: say("Fiber at home", "Fibra en casa"),
      headerSubtitle: say("Your own line of light", "Tu propia línea de luz"),
      bodyTitle: say("One price, everything in it", "Un precio, todo incluido"),
      bodySubtitle: say(
        "Gateway, security and unlimited data come with every plan.",
        "La puerta de enlace, la seguridad y los datos ilimitados vienen con cada plan.",
      ),
      footerLine: say("No annual contract", "Sin contrato anual"),
      footerLineAccessibilityLabel: say("There is no annual contract", "No hay contrato anual"),
    },
  };
});

/**
 * A short form of what `whatsIncluded` in details.ts tells at length. The claims are written out
 * in both places and have to be kept in step.
 */
export const includedServicesCard = card((call): IncludedServicesCard => {
  const say = speaking(call);
  // All three items open the same page, so one object is enough.
  const detailsPage = { pageName: "FiberIncludedServices" };
  // The link name is what tells the three apart in the reports. The label has a non-breaking
  // space, which keeps its two words on one line.
  const details = (linkName: string) => ({
    linkLabel: say("Learn\u00a0more", "Más\u00a0información"),
    detailsPage,
    linkClick: linkClick(linkName, `${PAGE_URL}/included`),
  });
  return {
    data: {
      title: say("Included with every plan", "Incluido en cada plan"),
      items: [
        {
          title: say("Wi-Fi gateway", "Puerta de enlace Wi-Fi"),
          iconUrl: "Wifi",
          disclaimer: say("No rental fee, and replaced if it fails.", "Sin renta, y se cambia si falla."),
          details: details("Gateway"),
        },
        {
          title: say("Vexlon home security", "Seguridad Vexlon para el hogar"),
          iconUrl: "CheckShieldSM",
          disclaimer: say("Guards every device on your Wi-Fi.", "Protege cada equipo en tu Wi-Fi."),
          details: details("Vexlon"),
        },
        {
          title: say("Unlimited data", "Datos ilimitados"),
          iconUrl: "CloudUpload",
          disclaimer: say("No caps and no slowdowns.", "Sin límites ni bajas de velocidad."),
          details: details("Data"),
        },
      ],
    },
  };
});

/**
 * The id comes from the query, so it is encoded: "a&b" becomes "a%26b" and stays a single
 * parameter.
 */
const siteOf = ({ site }: GuestCall, addressId: string) =>
  `${site}/internet/fiber?addressId=${encodeURIComponent(addressId)}`;

/**
 * Looks through all known addresses rather than asking `fiberAddress`, as the test must also work
 * for an id that function does not accept. An unknown id gives false.
 */
const isOnSiteOnly = (addressId: string) =>
  knownAddresses.some(({ glid, peculiarity }) => glid === addressId && peculiarity === "onSiteOnly");

/** Where plans are sold on the site alone. */
export const redirectCard = forGuests((call) => {
  const { addressId = "" } = call.query;
  // `webRedirectionCard` tests the same condition the other way round, so the two cards do not
  // appear together.
  if (!isOnSiteOnly(addressId)) return undefined;
  return { cardData: { redirectTarget: { urlToNavTo: siteOf(call, addressId), forceWeb: true } } };
});

/** Where there is no fiber, the site says what can be had. */
export const webRedirectionCard = forGuests((call) => {
  const { addressId = "" } = call.query;
  // Three cases have no need of this card: no id was given, the address has fiber plans to show,
  // or `redirectCard` already leads on. What remains is an id for which `fiberAddress` finds
  // nothing, and its guest is sent to the site.
  if (!addressId || fiberAddress(call) || isOnSiteOnly(addressId)) return undefined;
  return { cardData: { fiberWebUrl: siteOf(call, addressId) } };
});
