import type { SearchAnswer, SearchLink } from "@quarvel/features/search";
import type { Language, Localized } from "../../frame/language";

/**
 * `words` holds what people type besides the titles, in both languages, and `things` what finds the page only beside
 * another word: "my plan" alone is no wish to cancel it.
 */
type Entry = [path: string, en: string, es: string, words?: string, things?: string];

/** What customers ask for most. The app shows some of these pages itself. */
const QUICK_LINKS: Entry[] = [
  ["/acctmgmt/billandpay/payment", "Pay my bill", "Pagar mi factura", "payment pago"],
  [
    "/acctmgmt/billandpay/autopay",
    "Manage AutoPay",
    "Administrar AutoPay",
    "turn off on stop cancel set up automatic payment desactivar activar quitar cancelar pago automático",
  ],
  ["/deals", "See deals", "Ver ofertas", "offers discounts descuentos"],
  [
    "/stores",
    "Find a store",
    "Encuentra una tienda",
    "near open hours encontrar buscar cerca abierta horario",
  ],
];

const DIRECT_LINKS: Entry[] = [
  ...QUICK_LINKS,
  // Before the internet: a password without another word is that of the sign-in.
  [
    "/acctmgmt/profile",
    "My profile",
    "Mi perfil",
    "change forgot reset name email mail password address contact sign in cambiar olvidé nombre correo electrónico contraseña clave datos dirección",
  ],
  [
    "/acctmgmt/internet",
    "My internet and Wi-Fi",
    "Mi internet y Wi-Fi",
    "password service network name slow restart reboot gateway router guest pause downtime change rename a device devices forgot reset contraseña clave del servicio olvidé red nombre está lento lenta reiniciar puerta de enlace módem para invitados pausar descanso renombrar cambiar el un equipo dispositivo",
  ],
  [
    "/buy/upgrade",
    "Upgrade or trade in your phone",
    "Renueva o canjea tu teléfono",
    "trade-in new a my renovar canjear nuevo un mi entregar",
  ],
  ["/buy/add-a-line", "Add a line", "Agregar una línea", "new number nueva añadir número"],
  [
    "/acctmgmt/wireless/activate",
    "Activate a line",
    "Activar una línea",
    "my new phone sim esim mi nueva nuevo teléfono",
  ],
  [
    "/acctmgmt/wireless/suspend",
    "Suspend a line",
    "Suspender una línea",
    "my pause phone mi pausar teléfono",
  ],
  [
    "/support/cancel-service",
    "Cancel a service",
    "Cancelar un servicio",
    "end close disconnect dar de baja terminar cerrar",
    "my phone line internet plan account service mi línea teléfono cuenta servicio",
  ],
  [
    "/internet/moving",
    "Move your internet",
    "Mudar tu internet",
    "i'm moving house home new address mudanza voy mudarme mudo casa nueva dirección",
  ],
  ["/acctmgmt/wireless/sim", "Your SIM", "Tu SIM", "card change replace new tarjeta chip cambiar nueva"],
  [
    "/acctmgmt/wireless/voicemail",
    "Voicemail password",
    "Clave del buzón de voz",
    "reset forgot contraseña cambiar olvidé",
  ],
  [
    "/acctmgmt/wireless/lock",
    "Lock or unlock my account",
    "Bloquear o desbloquear mi cuenta",
    "wireless number transfer móvil número",
  ],
  [
    "/acctmgmt/usage",
    "Usage history",
    "Historial de uso",
    "data of last month calls texts datos del mes pasado llamadas mensajes",
  ],
  [
    "/acctmgmt/notifications",
    "Notification settings",
    "Configuración de notificaciones",
    "notifications alerts messages avisos alertas",
  ],
  ["/acctmgmt/orders", "Track my order", "Seguir mi pedido", "where delivery orders dónde está entrega"],
  ["/buy/phones", "Shop phones", "Comprar teléfonos", "buy new nuevo celular"],
  ["/buy/byod", "Bring your own phone", "Trae tu teléfono", "byod traer propio"],
  ["/internet/fiber", "Fiber internet plans", "Planes de internet de fibra", "home hogar"],
  [
    "/support/speedtest",
    "Test my internet speed",
    "Probar la velocidad de internet",
    "slow wifi lento lenta prueba medir",
  ],
];

const SHOP: Entry[] = [
  ["/buy/plans", "Unlimited phone plans", "Planes ilimitados para teléfonos", "service servicio"],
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
  [
    "/support/lost-or-stolen-phone",
    "Lost or stolen phone",
    "Teléfono perdido o robado",
    "my was missing mi perdí robaron",
  ],
  ["/support/set-up-voicemail", "Set up voicemail", "Configura el buzón de voz"],
  ["/support/change-your-wi-fi-password", "Change your Wi-Fi password", "Cambia tu contraseña de Wi-Fi"],
  [
    "/support/internet-outages",
    "Internet outages",
    "Interrupciones de internet",
    "wifi service connection down no not working doesn't isn't work sin estoy hay tengo funciona servicio conexión",
  ],
  ["/support/data-usage", "Data usage", "Uso de datos"],
  ["/support/appointments", "Change or cancel an appointment", "Cambia o cancela una cita"],
  ["/support/appointments", "When is my technician’s visit?", "¿Cuándo es la visita del técnico?"],
  ["/support/cases", "Follow your support case", "Sigue tu caso de asistencia", "my ticket mi seguir"],
  [
    "/support/contact-us",
    "Chat with us",
    "Chatea con nosotros",
    "contact customer service talk speak to someone live agent person human call help refund complaint repair contacto atención al cliente servicio hablar con alguien agente una persona ayuda reembolso devolución queja reclamo reparación reparar",
  ],
  [
    "/wireless/call-blocking/start",
    "Stop spam calls",
    "Detén las llamadas de spam",
    "block unwanted robocalls bloquear detener no deseadas",
  ],
  ["/support/set-up-your-esim", "Set up your eSIM", "Configura tu eSIM", "sim"],
];

const HEADINGS = {
  quickLinks: { en: "Quick links", es: "Enlaces rápidos" },
  directLinks: { en: "Go to", es: "Ir a" },
  suggestions: { en: "Suggestions", es: "Sugerencias" },
} satisfies Record<string, Localized>;

/** Without case, accents and hyphens: "wifi" finds "Wi-Fi". */
const wordsIn = (text: string): string[] =>
  text
    .normalize("NFD")
    .replace(/[\p{M}\p{Pd}]/gu, "")
    .toLowerCase()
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
export function titleInSearch(path: string, language: Language): string | undefined {
  const [, en, es] = [...SHOP, ...SUPPORT].find(([known]) => known === path) ?? [];
  return { en, es }[language];
}

/** What the search has about support, as links for a page of the site. */
export const supportLinks = (language: Language) =>
  SUPPORT.map(([url, en, es]) => ({ url, label: { en, es }[language] }));

export function searchSite(query: string, language: Language): SearchAnswer {
  const words = typedWords(query);
  const isIn = (text: string) => {
    const known = wordsIn(text);
    return words.every((word) => known.some((each) => each.startsWith(word)));
  };
  const found = (entries: Entry[], category?: string): SearchLink[] =>
    entries
      .filter(([, en, es, more = "", things = ""]) => {
        const isThingAlone = things !== "" && isIn(things);
        return !isThingAlone && isIn(`${{ en, es }[language]} ${more} ${things}`);
      })
      .map(([url, en, es]) => ({ url, label: { en, es }[language], category }))
      // Pages that are called so come first.
      .sort((one, other) => Number(isIn(other.label)) - Number(isIn(one.label)));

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
