import type { SearchAnswer, SearchLink } from "@quarvel/features/search";
import type { Language, Localized } from "../../frame/language";
import { pageOf, plain, subjectOf } from "../conversations/subjects";

interface Entry {
  path: string;
  title: Localized;
  /** What people type besides the title. */
  words?: Localized;
  /** What finds the page only beside another word: "my plan" alone is no wish to cancel it. */
  things?: Localized;
}

const entry = (path: string, en: string, es: string, more?: Pick<Entry, "words" | "things">): Entry => ({
  path,
  title: { en, es },
  ...more,
});

/** What customers ask for most. The app shows some of these pages itself. */
const QUICK_LINKS = [
  entry("/acctmgmt/billandpay/payment", "Pay my bill", "Pagar mi factura", {
    words: { en: "payment", es: "pago" },
  }),
  entry("/acctmgmt/billandpay/autopay", "Manage AutoPay", "Administrar AutoPay", {
    words: {
      en: "turn off on stop cancel set up automatic payment",
      es: "desactivar activar quitar cancelar pago automático",
    },
  }),
  entry("/deals", "See deals", "Ver ofertas", { words: { en: "offers discounts", es: "descuentos" } }),
  entry("/stores", "Find a store", "Encuentra una tienda", {
    words: { en: "near open hours", es: "encontrar buscar cerca abierta horario" },
  }),
];

const DIRECT_LINKS = [
  ...QUICK_LINKS,
  // Before the internet: a password without another word is that of the sign-in.
  entry("/acctmgmt/profile", "My profile", "Mi perfil", {
    words: {
      en: "change forgot reset name email mail password address contact sign in",
      es: "cambiar olvidé nombre correo electrónico contraseña clave datos dirección",
    },
  }),
  entry("/acctmgmt/internet", "My internet and Wi-Fi", "Mi internet y Wi-Fi", {
    words: {
      en: "password service network name slow restart reboot gateway router guest pause downtime change rename a device devices forgot reset",
      es: "contraseña clave del servicio olvidé red nombre está lento lenta reiniciar puerta de enlace módem para invitados pausar descanso renombrar cambiar el un equipo dispositivo",
    },
  }),
  entry("/buy/upgrade", "Upgrade or trade in your phone", "Renueva o canjea tu teléfono", {
    words: { en: "trade-in new a my", es: "renovar canjear nuevo un mi entregar" },
  }),
  entry("/buy/add-a-line", "Add a line", "Agregar una línea", {
    words: { en: "new number", es: "nueva añadir número" },
  }),
  entry("/acctmgmt/wireless/activate", "Activate a line", "Activar una línea", {
    words: { en: "my new phone sim esim", es: "mi nueva nuevo teléfono" },
  }),
  entry("/acctmgmt/wireless/suspend", "Suspend a line", "Suspender una línea", {
    words: { en: "my pause phone", es: "mi pausar teléfono" },
  }),
  entry("/support/cancel-service", "Cancel a service", "Cancelar un servicio", {
    words: { en: "end close disconnect pause", es: "dar de baja terminar cerrar pausar" },
    things: { en: "my phone line internet plan account service", es: "mi línea teléfono cuenta servicio" },
  }),
  entry("/internet/moving", "Move your internet", "Mudar tu internet", {
    words: {
      en: "i'm moving house home new address",
      es: "mudanza voy mudarme mudo casa nueva dirección",
    },
  }),
  entry("/acctmgmt/wireless/sim", "Your SIM", "Tu SIM", {
    words: { en: "card change replace new", es: "tarjeta chip cambiar nueva" },
  }),
  entry("/acctmgmt/wireless/voicemail", "Voicemail password", "Clave del buzón de voz", {
    words: { en: "reset forgot", es: "contraseña cambiar olvidé" },
  }),
  entry("/acctmgmt/wireless/lock", "Lock or unlock my account", "Bloquear o desbloquear mi cuenta", {
    words: { en: "wireless number transfer", es: "móvil número" },
  }),
  entry("/acctmgmt/wireless/locations", "Find a phone", "Encontrar un teléfono", {
    words: {
      en: "my locate where location map family",
      es: "mi localizar dónde está ubicación mapa familia",
    },
  }),
  entry("/acctmgmt/usage", "Usage history", "Historial de uso", {
    words: { en: "data of last month calls texts", es: "datos del mes pasado llamadas mensajes" },
  }),
  entry("/acctmgmt/notifications", "Notification settings", "Configuración de notificaciones", {
    words: { en: "notifications alerts messages", es: "avisos alertas" },
  }),
  entry("/acctmgmt/orders", "Track my order", "Seguir mi pedido", {
    words: { en: "where delivery orders", es: "dónde está entrega" },
  }),
  entry("/buy/phones", "Shop phones", "Comprar teléfonos", { words: { en: "buy new", es: "nuevo celular" } }),
  entry("/buy/byod", "Bring your own phone", "Trae tu teléfono", {
    words: { en: "byod", es: "traer propio" },
  }),
  entry("/internet/fiber", "Fiber internet plans", "Planes de internet de fibra", {
    words: { en: "home", es: "hogar" },
  }),
  entry("/support/speedtest", "Test my internet speed", "Probar la velocidad de internet", {
    words: { en: "slow wifi", es: "lento lenta prueba medir" },
  }),
  entry("/support/coverage-map", "Coverage map", "Mapa de cobertura", {
    words: { en: "signal network cell towers 5g area", es: "señal red torres celulares zona área" },
  }),
  entry("/acctmgmt/billandpay/bill", "See my bill", "Ver mi factura"),
  entry("/acctmgmt/billing/mybillingcenter", "Scheduled payments", "Pagos programados"),
  entry("/acctmgmt/billandpay/arrangement", "More time to pay", "Más tiempo para pagar"),
];

const SHOP = [
  entry("/buy/plans", "Unlimited phone plans", "Planes ilimitados para teléfonos", {
    words: { en: "service", es: "servicio" },
  }),
  entry("/plans/international-day-pass", "Travel Pass", "Pase de Viaje", {
    words: { en: "international day pass abroad", es: "pase internacional por día diario extranjero" },
  }),
  entry("/buy/tablets", "Tablets", "Tabletas"),
  entry("/buy/accessories", "Phone cases and chargers", "Fundas y cargadores para teléfonos"),
  entry("/internet/wi-fi-extenders", "Wi-Fi extenders", "Extensores de Wi-Fi"),
];

const SUPPORT = [
  entry("/support/understand-your-bill", "Understand your bill", "Entiende tu factura"),
  entry("/support/paperless-billing", "Paperless billing", "Factura electrónica"),
  entry("/support/international-roaming", "International roaming", "Roaming internacional"),
  entry("/support/unlock-your-phone", "Unlock your phone", "Desbloquea tu teléfono"),
  entry("/support/lost-or-stolen-phone", "Lost or stolen phone", "Teléfono perdido o robado", {
    words: { en: "my was missing", es: "mi perdí robaron" },
  }),
  entry("/support/set-up-voicemail", "Set up voicemail", "Configura el buzón de voz"),
  entry("/support/change-your-wi-fi-password", "Change your Wi-Fi password", "Cambia tu contraseña de Wi-Fi"),
  entry("/support/internet-outages", "Internet outages", "Interrupciones de internet", {
    words: {
      en: "wifi service connection down no not working doesn't isn't work",
      es: "sin estoy hay tengo funciona servicio conexión",
    },
  }),
  entry("/support/data-usage", "Data usage", "Uso de datos"),
  entry("/support/appointments", "Change or cancel a visit", "Cambia o cancela una visita", {
    words: { en: "appointment technician", es: "cita técnico" },
  }),
  entry("/support/appointments", "When is my technician’s visit?", "¿Cuándo es la visita del técnico?"),
  entry("/support/cases", "Follow your support case", "Sigue tu caso de asistencia", {
    words: { en: "my ticket", es: "mi seguir" },
  }),
  entry("/support/contact-us", "Chat with us", "Chatea con nosotros", {
    words: {
      en: "contact customer service talk speak to someone live agent person human call help refund complaint repair",
      es: "contacto atención al cliente servicio hablar con alguien agente una persona ayuda reembolso devolución queja reclamo reparación reparar",
    },
  }),
  entry("/wireless/call-blocking/start", "Stop spam calls", "Detén las llamadas de spam", {
    words: { en: "block unwanted robocalls", es: "bloquear detener no deseadas" },
  }),
  entry("/support/set-up-your-esim", "Set up your eSIM", "Configura tu eSIM", {
    words: { en: "sim", es: "chip" },
  }),
];

const HEADINGS = {
  quickLinks: { en: "Quick links", es: "Enlaces rápidos" },
  directLinks: { en: "Go to", es: "Ir a" },
  suggestions: { en: "Suggestions", es: "Sugerencias" },
} satisfies Record<string, Localized>;

/** Without case, accents and hyphens: "wifi" and "wi fi" find "Wi-Fi". */
const wordsIn = (text: string): string[] =>
  plain(text)
    .replace(/\p{Pd}/gu, "")
    .replaceAll("’", "'")
    .split(/\s+/)
    .map((word) => word.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, ""))
    .filter(Boolean);

/** "my", "a", "de": they say nothing beside longer words. */
function typedWords(query: string): string[] {
  const words = wordsIn(query);
  const telling = words.filter(({ length }) => length > 2);
  return telling.length > 0 ? telling : words;
}

/** What the search calls a page. */
export const titleInSearch = (path: string, language: Language): string | undefined =>
  [...SHOP, ...SUPPORT].find((known) => known.path === path)?.title[language];

const linkIn =
  (language: Language, category?: string) =>
  ({ path, title }: Entry): SearchLink => ({ url: path, label: title[language], category });

/** What the search has about support, as links for a page of the site. */
export const supportLinks = (language: Language) => SUPPORT.map(linkIn(language));

/** The page of the subject that a whole sentence is about. */
export function pageAbout(query: string): Entry[] {
  const subject = subjectOf(query);
  const path = subject && pageOf(subject);
  return [...DIRECT_LINKS, ...SUPPORT].filter((known) => known.path === path).slice(0, 1);
}

const both = ({ en, es }: Localized = { en: "", es: "" }) => `${en} ${es}`;

export function searchSite(query: string, language: Language): SearchAnswer {
  const words = typedWords(query);
  const isIn = (text: string) => {
    const known = wordsIn(text);
    return words.every((word) => known.some((each) => each.startsWith(word)));
  };
  const found = (entries: Entry[], category?: string): SearchLink[] =>
    entries
      .filter(({ title, words, things }) => {
        const isThingAlone = things !== undefined && isIn(both(things));
        return !isThingAlone && isIn([title, words, things].map(both).join(" "));
      })
      .map(linkIn(language, category))
      // Pages that are called so come first.
      .sort((one, other) => Number(isIn(other.label)) - Number(isIn(one.label)));

  if (words.length === 0)
    return { heading: { directLinks: HEADINGS.quickLinks[language] }, quickLinks: found(QUICK_LINKS) };
  const directLinks = found(DIRECT_LINKS).slice(0, 3);
  const categorySuggestions = [...found(SHOP, "Shop"), ...found(SUPPORT, "Support")].slice(0, 6);
  const isFound = directLinks.length + categorySuggestions.length > 0;
  return {
    originalKeyword: query,
    heading: {
      directLinks: HEADINGS.directLinks[language],
      categorySuggestions: HEADINGS.suggestions[language],
    },
    directLinks: isFound ? directLinks : pageAbout(query).map(linkIn(language)),
    categorySuggestions,
  };
}
