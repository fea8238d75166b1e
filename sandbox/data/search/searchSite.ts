import type { SearchAnswer, SearchLink } from "@quarvel/features/search";
import type { Language, Localized } from "../../frame/language";

type Entry = [path: string, en: string, es: string];

/** What customers ask for most. The app shows some of these pages itself. */
const QUICK_LINKS: Entry[] = [
  ["/acctmgmt/billandpay/payment", "Pay my bill", "Pagar mi factura"],
  ["/acctmgmt/billandpay/autopay", "Manage AutoPay", "Administrar AutoPay"],
  ["/deals", "See deals", "Ver ofertas"],
  ["/stores", "Find a store", "Encuentra una tienda"],
];

const DIRECT_LINKS: Entry[] = [
  ...QUICK_LINKS,
  ["/acctmgmt/notifications", "Notification settings", "Configuración de notificaciones"],
  ["/acctmgmt/orders", "Track my order", "Seguir mi pedido"],
  ["/buy/phones", "Shop phones", "Comprar teléfonos"],
  ["/buy/phones", "Trade in your phone", "Canjea tu teléfono"],
  ["/buy/byod", "Bring your own phone", "Trae tu teléfono"],
  ["/buy/add-a-line", "Add a line", "Agregar una línea"],
  ["/internet/fiber", "Fiber internet plans", "Planes de internet de fibra"],
  ["/support/speedtest", "Test my internet speed", "Probar la velocidad de internet"],
];

const SHOP: Entry[] = [
  ["/buy/plans", "Unlimited phone plans", "Planes ilimitados para teléfonos"],
  ["/plans/international-day-pass", "International day pass", "Pase internacional por día"],
  ["/buy/tablets", "Tablets", "Tabletas"],
  ["/buy/accessories", "Phone cases and chargers", "Fundas y cargadores para teléfonos"],
  ["/internet/wi-fi-extenders", "Wi-Fi extenders", "Extensores de Wi-Fi"],
];

const SUPPORT: Entry[] = [
  ["/support/understand-your-bill", "Understand your bill", "Entiende tu factura"],
  ["/support/paperless-billing", "Paperless billing", "Factura electrónica"],
  ["/support/international-roaming", "International roaming", "Roaming internacional"],
  ["/support/unlock-your-phone", "Unlock your phone", "Desbloquea tu teléfono"],
  ["/support/lost-or-stolen-phone", "Lost or stolen phone", "Teléfono perdido o robado"],
  ["/support/set-up-voicemail", "Set up voicemail", "Configura el buzón de voz"],
  ["/support/change-your-wi-fi-password", "Change your Wi-Fi password", "Cambia tu contraseña de Wi-Fi"],
  ["/support/internet-outages", "Internet outages", "Interrupciones de internet"],
  ["/support/data-usage", "Data usage", "Uso de datos"],
  ["/support/appointments", "Change or cancel an appointment", "Cambia o cancela una cita"],
  ["/support/appointments", "When is my technician’s visit?", "¿Cuándo es la visita del técnico?"],
  ["/support/cases", "Follow your support case", "Sigue tu caso de asistencia"],
  ["/support/contact-us", "Chat with us", "Chatea con nosotros"],
  ["/wireless/call-blocking/start", "Stop spam calls", "Detén las llamadas de spam"],
  ["/support/set-up-your-esim", "Set up your eSIM", "Configura tu eSIM"],
];

const HEADINGS = {
  quickLinks: { en: "Quick links", es: "Enlaces rápidos" },
  directLinks: { en: "Go to", es: "Ir a" },
  suggestions: { en: "Suggestions", es: "Sugerencias" },
} satisfies Record<string, Localized>;

/** Without case, accents and hyphens: "wifi" finds "Wi-Fi". */
const plain = (words: string) =>
  words
    .normalize("NFD")
    .replace(/[\p{M}-]/gu, "")
    .toLowerCase();

/** What the search calls a page. */
export function titleInSearch(path: string, language: Language): string | undefined {
  const [, en, es] = [...SHOP, ...SUPPORT].find(([known]) => known === path) ?? [];
  return { en, es }[language];
}

export function searchSite(query: string, language: Language): SearchAnswer {
  const words = plain(query).split(/\s+/).filter(Boolean);
  const found = (entries: Entry[], category?: string): SearchLink[] =>
    entries
      .map(([url, en, es]) => ({ url, label: { en, es }[language], category }))
      .filter(({ label }) => words.every((word) => plain(label).includes(word)));

  if (words.length === 0)
    return { heading: { directLinks: HEADINGS.quickLinks[language] }, quickLinks: found(QUICK_LINKS) };
  return {
    originalKeyword: query,
    heading: {
      directLinks: HEADINGS.directLinks[language],
      categorySuggestions: HEADINGS.suggestions[language],
    },
    directLinks: found(DIRECT_LINKS).slice(0, 3),
    categorySuggestions: [...found(SHOP, "Shop"), ...found(SUPPORT, "Support")].slice(0, 6),
  };
}
