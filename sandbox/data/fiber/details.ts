/*
 * Supplies the page frame and the contents of the sheets that explain Lumaro Pro and the services
 * included with fiber. One function wraps a single named card into a page with its report, and two
 * others build the records with texts and pictures. The records take only the language and the
 * picture addresses from the call. They read neither cart nor address, so what they say is the
 * same for every plan.
 */
import type { FiberLumaroProDetailsRecord } from "@quarvel/features/fiber/add-ons";
import type { WhatsIncludedRecord } from "@quarvel/features/fiber/included";
import { speaking } from "../../frame/language";
import type { Page } from "../../frame/pages";
import { forGuests, type GuestCall } from "../../frame/routes";
import { broadbandPictureUrl } from "../broadband/pictures";
import { linkClick } from "../services/reports";

/**
 * Shared by the page reports and the link clicks below, so that a click is filed under the
 * location of its page. Pages made here differ in the reports by their friendly name alone.
 */
const PAGE_URL = "/myquarvelapp/virtual/buy/internet/addondetails";

/**
 * Both parameters are strings, so the compiler does not notice when they are swapped: the card's
 * name comes first, the name for the reports second.
 */
export const detailsPage = (card: string, friendlyPageName: string): Page =>
  forGuests(() => ({
    sections: [{ id: "details", title: "", cards: [{ name: card, preference: "MANDATORY" }] }],
    analytics: {
      pageLoad: {
        friendlyPageName,
        locationUrl: PAGE_URL,
        pageFunction: "Sales",
        lineOfBusiness: "Internet",
      },
    },
  }));

/**
 * Returns a full record for each call, without a lookup that could come up empty. The product name
 * stays the same in both languages and so does not go through `say`.
 */
export function lumaroProDetails(call: GuestCall): FiberLumaroProDetailsRecord {
  // Takes the English text first and the Spanish one second. Both are plain strings, so a wrong
  // order would show only on the page.
  const say = speaking(call);
  return {
    image: {
      imageUrl: broadbandPictureUrl(call, "everyRoom"),
      accessibilityLabel: say("A house full of Wi-Fi", "Una casa llena de Wi-Fi"),
    },
    title: "Lumaro Pro",
    description: say("Strong Wi-Fi, wherever you are at home", "Buen Wi-Fi en cualquier lugar de tu casa"),
    offers: [
      {
        title: say("Learns your home", "Aprende tu casa"),
        description: say(
          "It finds out where signals are weak and steers around it.",
          "Descubre dónde la señal es débil y la mejora.",
        ),
      },
      {
        title: say("Extenders included", "Extensores incluidos"),
        description: say(
          "We send one now, and more if your home needs them.",
          "Te enviamos uno ahora y más si tu casa los necesita.",
        ),
      },
      {
        title: say("A call never drops", "Tus llamadas no se cortan"),
        description: say(
          "Devices move from one point to the next without a pause.",
          "Los equipos pasan de un punto a otro sin pausas.",
        ),
      },
    ],
    moreInfo: {
      title: say("Nothing to configure", "Nada que configurar"),
      description: say(
        "Plug everything in and follow the app. Lumaro Pro does the rest overnight.",
        "Conecta todo y sigue la app. Lumaro Pro hace el resto durante la noche.",
      ),
    },
    disclaimer: say(
      "Speeds depend on walls, distance and your devices.",
      "Las velocidades dependen de las paredes, la distancia y tus equipos.",
    ),
  };
}

/**
 * The items form one list with optional parts: the gateway has both `itemInfo` and `itemLegal`,
 * Vexlon has only the first, and unlimited data has neither. Code that reads the list has to allow
 * for that.
 */
export function whatsIncluded(call: GuestCall): WhatsIncludedRecord {
  // The names of the gateway and of Vexlon are typed out again in cartPage.ts and productPage.ts.
  // A new wording has to be changed in each of them, or the guest sees two names for one thing.
  const say = speaking(call);
  // The large image and the small icons come from the same picture function and differ only in the
  // key. Link names are plain English, so that the reports do not depend on the language.
  return {
    imageUrl: broadbandPictureUrl(call, "security"),
    subTitle: say("One price, everything in it", "Un precio, todo incluido"),
    whatsIncludedItems: [
      {
        title: say("Wi-Fi gateway", "Puerta de enlace Wi-Fi"),
        iconUrl: broadbandPictureUrl(call, "extenders"),
        description: say(
          "The newest gateway, for as long as you have the plan.",
          "La más nueva mientras tengas el plan.",
        ),
        itemInfo: [
          say("No rental fee", "Sin renta"),
          say("Replaced if it fails", "Se cambia si falla"),
          say("Set up in 15 minutes", "Se configura en 15 minutos"),
        ],
        itemLegal: say("Send it back when the plan ends.", "Devuélvela cuando termine el plan."),
        analyticsLinkClick: linkClick("Gateway", PAGE_URL),
      },
      {
        title: say("Vexlon home security", "Seguridad Vexlon para el hogar"),
        iconUrl: broadbandPictureUrl(call, "firewall"),
        description: say("Guards every device on your Wi-Fi.", "Protege cada equipo conectado a tu Wi-Fi."),
        itemInfo: [
          say("Blocks dangerous sites", "Bloquea sitios peligrosos"),
          say("Tells you what it stopped", "Te avisa de lo que detuvo"),
        ],
        analyticsLinkClick: linkClick("Vexlon", PAGE_URL),
      },
      {
        title: say("Unlimited data", "Datos ilimitados"),
        iconUrl: broadbandPictureUrl(call, "devices"),
        description: say("No caps and no slowdowns.", "Sin límites ni bajas de velocidad."),
        analyticsLinkClick: linkClick("Data", PAGE_URL),
      },
    ],
    cardLegal: say(
      "Included with every fiber plan. Speeds over Wi-Fi vary.",
      "Incluido en cada plan de fibra. La velocidad por Wi-Fi varía.",
    ),
  };
}
