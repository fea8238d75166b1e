/*
 * Builds the data of the services page's cards from the customer's accounts, homes and lines.
 * Cards that need a certain account, line or device check for it first and give undefined without
 * it, while the support and explore cards need only the language. Shown words follow the call's
 * language, but link names in reports are taken from the English words, so that a click counts
 * under one name in both languages.
 */
import type {
  ExploreMoreData,
  FlagshipData,
  MoreService,
  SupportUpsellData,
} from "@quarvel/features/services/more-cards";
import type { AddALineData, BuildAPlanData } from "@quarvel/features/services/wireless-cards";
import type { Localized } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { reportsOf } from "../home/cardLink";
import { homesOf } from "../household/households";
import { isUnitOnline, smartHomeStateOf } from "../household/status";
import { lineState } from "../wireless/lines";
import { postpaidLinesOf } from "./lines";
import { servicePictureUrl } from "./pictures";

// The services page's cards that lead to something more. Each is nothing for a customer whom it does not concern.

const has = ({ customer }: Call, type: Account["type"]) =>
  customer.accounts.some((account) => account.type === type);

/**
 * The type and the status must hold for the same account: a suspended wireless account beside an
 * active one of another type does not qualify.
 */
const canBuy = ({ customer }: Call) =>
  customer.accounts.some(({ type, status }) => type === "wireless" && status === "active");

/**
 * One destLink feeds both the card's link and its report, so the two cannot drift apart.
 */
const leadingTo = (destLink: string, cardName: string, linkName: string) => ({
  destLink,
  analytics: reportsOf(cardName, linkName, destLink),
});

/**
 * The card and its two device choices each get a label and a report from the same helper. The path
 * serves the report alone: the result holds no link.
 */
export function addALine(call: Call): AddALineData | undefined {
  if (!canBuy(call)) return undefined;
  const labelled = (label: Localized, path: string) => ({
    label: label[call.language],
    analytics: reportsOf("WIRELESS_ADD_A_LINE_CARD", label.en, `/myquarvelapp/virtual/${path}`),
  });
  // The first spread puts the card's own label and analytics at the top level, beside the two
  // nested choices.
  return {
    ...labelled({ en: "Add a line", es: "Agregar una línea" }, "addaline"),
    buyNewDevice: labelled({ en: "Buy a new device", es: "Comprar un equipo nuevo" }, "buy/phones"),
    bringOwnDevice: labelled({ en: "Bring your own device", es: "Traer tu propio equipo" }, "buy/byod"),
  };
}

/**
 * Shares its condition with addALine, so a customer gets both cards or neither.
 */
export function buildAPlan(call: Call): BuildAPlanData | undefined {
  if (!canBuy(call)) return undefined;
  const title = { en: "Build a plan", es: "Arma tu plan" }[call.language];
  return { title, icon: "PhonePlans", linkDestinationUrl: "/buy/plans" };
}

export function smallBusiness(call: Call): FlagshipData | undefined {
  if (!has(call, "business")) return undefined;
  const words = {
    en: {
      title: "Your business account",
      subtitle: "Manage your team's lines, orders and invoices in one place.",
      btnText: "Manage your business",
    },
    es: {
      title: "Tu cuenta de empresa",
      subtitle: "Administra las líneas, los pedidos y las facturas de tu equipo en un solo lugar.",
      btnText: "Administrar tu empresa",
    },
  };
  // The link is reported under the English button text. The prepaid card has no button text and
  // reports its title instead.
  return {
    ...words[call.language],
    ...leadingTo("/acctmgmt/business", "SMB_ZIDARUDU_CARD", words.en.btnText),
  };
}

/**
 * Any prepaid account is enough, whatever its status, because only the type is compared.
 */
export function prepaid(call: Call): FlagshipData | undefined {
  if (!has(call, "prepaid")) return undefined;
  const words = {
    en: { title: "Quarvel Prepaid", subtitle: "Refill your plan" },
    es: { title: "Quarvel Prepago", subtitle: "Recarga tu plan" },
  };
  return {
    ...words[call.language],
    ...leadingTo("/acctmgmt/prepaid", "PREPAID_ZIDARUDU_CARD", words.en.title),
  };
}

export function smartHome(call: Call): FlagshipData | undefined {
  // The kind of internet is recorded on the account, not on the home, so the two are matched by
  // ban. The first fiber home decides alone: if it yields no card below, a second one is not
  // tried.
  const home = homesOf(call).find(({ ban }) =>
    call.customer.accounts.some((account) => account.ban === ban && account.internet?.kind === "fiber"),
  );
  if (!home) return undefined;
  // A home that is ready keeps its card while the gateway is offline. Only a home still to be set
  // up needs the gateway online.
  const isReady = smartHomeStateOf(call, home) === "ready";
  // Setting it up begins with the gateway.
  if (!isReady && !isUnitOnline(call, home, home.gateway)) return undefined;
  // Both variants lead to the same destination under the same card name. The reported link name
  // tells them apart: "Your smart home" or "A smarter home".
  const words = isReady
    ? {
        en: { title: "Your smart home", subtitle: "See motion, lights and rules." },
        es: { title: "Tu hogar inteligente", subtitle: "Revisa movimiento, luces y rutinas." },
      }
    : {
        en: { title: "A smarter home", subtitle: "Let your Wi-Fi notice motion and run your lights." },
        es: { title: "Un hogar más listo", subtitle: "Tu Wi-Fi detecta movimiento y maneja tus luces." },
      };
  const imageUrl = servicePictureUrl(call, "smartHome");
  return {
    ...words[call.language],
    imageUrl,
    ...leadingTo("native://smartHome", "TESSALY_ZIDARUDU_CARD", words.en.title),
  };
}

/**
 * Collects the tiles in a fixed order. A missing insured line, home or active line leaves
 * undefined in the list, which the filter takes out, so a customer with none of them sees just the
 * tile for cases.
 */
export function moreServices(call: Call): { services: MoreService[] } | undefined {
  const tile = (
    ban: string,
    icon: string,
    url: string,
    title: Localized,
    planName: Localized,
  ): MoreService => ({
    ban,
    planName: planName[call.language],
    ctaData: {
      icon,
      url,
      title: title[call.language],
      requiresAuth: true,
      analytics: { impressionLinkClick: reportsOf("SERVICES_SUPPORT_FOOTER_CARD", title.en, url).linkClick },
    },
  });
  // Only the first protected line gets a tile, named after its device, however many lines are
  // protected.
  const insured = postpaidLinesOf(call).find(({ protection }) => protection);
  // Lines that are suspended or not yet activated are passed over, as there is nothing to suspend.
  // This may be another line than the insured one, so each tile carries its own line's ban.
  const line = postpaidLinesOf(call).find((each) => lineState(call, each) === "active");
  const { account } = call;
  // The first home stands for all of them. Without a home the mail tile is dropped.
  const [home] = homesOf(call);
  const included = { en: "Included", es: "Incluido" };
  const services = [
    insured &&
      tile(
        insured.ban,
        "CheckShieldSM",
        "/acctmgmt/wireless/protection",
        { en: "Device protection", es: "Protección" },
        { en: insured.device.name, es: insured.device.name },
      ),
    home && tile(home.ban, "Mail", "/acctmgmt/email", { en: "Quarvel Mail", es: "Quarvel Mail" }, included),
    line &&
      tile(
        line.ban,
        "PauseCircle",
        "/acctmgmt/wireless/suspend",
        { en: "Suspend a line", es: "Suspender una línea" },
        { en: "It keeps its number", es: "Conserva su número" },
      ),
    tile(
      account.ban,
      "Message2",
      "native://caseDetails",
      { en: "Your cases", es: "Tus casos" },
      { en: "See how they stand", es: "Mira cómo van" },
    ),
  ].filter((service) => !!service);
  return services.length ? { services } : undefined;
}

/**
 * One full set of words for each language, with the same keys, so that a single lookup fills the
 * card. The price is written into both subtitles and has to be changed in each.
 */
const UPSELL = {
  en: {
    title: "Help with all your tech",
    subtitle: "Experts set up and fix your devices, day and night, for $7 a month.",
    btnText: "Get tech support",
    legalText: "Taxes &amp; fees are extra. Cancel at any time.",
    linkText: "See offer details",
    terms: {
      title: "Offer details",
      paragraphs: [
        "Tech support covers the phones, tablets, computers and smart devices of one household, by chat or by phone. Parts and visits are not included.",
        "It is added to your bill each month until you cancel, and ends with the billing cycle in which you do.",
      ],
    },
  },
  es: {
    title: "Ayuda con toda tu tecnología",
    subtitle: "Expertos configuran y arreglan tus equipos, de día y de noche, por $7 al mes.",
    btnText: "Obtener soporte técnico",
    legalText: "Impuestos y cargos aparte. Cancela cuando quieras.",
    linkText: "Ver detalles de la oferta",
    terms: {
      title: "Detalles de la oferta",
      paragraphs: [
        "El soporte técnico cubre los teléfonos, tabletas, computadoras y equipos inteligentes de un hogar, por chat o por teléfono. No incluye piezas ni visitas.",
        "Se agrega a tu factura cada mes hasta que lo canceles, y termina con el ciclo de facturación en que lo hagas.",
      ],
    },
  },
};

/**
 * The link name comes from UPSELL.en whatever the language, so Spanish clicks are reported as "Get
 * tech support" too.
 */
export const supportUpsell = ({ language }: Call): SupportUpsellData => ({
  ...UPSELL[language],
  pictogram: "Devices",
  ...leadingTo("/buy/tech-support", "SUPPORT_UPSELL_CARD", UPSELL.en.btnText),
});

/**
 * The caller brings the text in both languages, even though one is shown, because the English one
 * names the link in the report.
 */
export const exploreMore = ({ language }: Call, text: Localized): ExploreMoreData => ({
  text: text[language],
  variant: "secondary",
  analytics: reportsOf("SUPPORT_EXPLORE_MORE_CARD", text.en, "/myquarvelapp/virtual/shop"),
});
