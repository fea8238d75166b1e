/*
 * Finds out what a customer's text is about, by one table of subjects with their titles, keywords
 * and pages. A text is first made plain, then `mentions` tests the keywords on it as patterns, and
 * `subjectOf` returns the first subject with a hit, so the order of the table is part of its
 * meaning. `isCalledBy` is stricter and wants the whole text to be a name of the subject. In the
 * other direction, `titlesOf` turns subjects into titles to tap, in the order of `OFFERED` and
 * leaving out what is not listed there.
 */
import type { Language, Localized } from "../../frame/language";

/** Where somebody says one of `unless` anywhere, too, they mean something else by these words. */
type Keyword = string | { words: string[]; unless: string[] };

/**
 * The shape that each entry of `SUBJECTS` is checked against. The title should hold a keyword
 * because a tapped title may come back as ordinary text, and then has to be recognized like
 * anything typed. Keywords are put into a regular expression as they are, so signs such as a dot
 * or a question mark keep their special meaning. Pages are given as paths that begin with a slash,
 * and a subject without a page of its own, such as `topics`, leaves the field out.
 */
interface SubjectWords {
  /** What a customer taps to ask for it. It holds one of the keywords. */
  title: Localized;
  /** In both languages, in lower case and without accents. They are patterns: "lost .*phone" is in "I lost my phone". */
  keywords: Keyword[];
  /** Of the site, where the search leads whoever asks for it. */
  page?: string;
}

/**
 * What one can talk about. A subject's script is the file of its name in `chat/` and in `assistant/`. Of several
 * subjects that a text names, the first here wins: "pay my bill" is about paying.
 */
export const SUBJECTS = {
  closed: {
    title: { en: "Help when you are closed", es: "Ayuda con el centro cerrado" },
    // Whoever asks whether a store is closed is not a tester.
    keywords: ["^closed$", "when you are closed", "^cerrado$", "centro cerrado"],
  },
  wifi: {
    title: { en: "What is my Wi-Fi password?", es: "¿Cuál es mi contraseña de Wi-Fi?" },
    page: "/acctmgmt/internet",
    keywords: [
      "wifi.* (password|name)",
      "(password|name).* wifi",
      "wifi.* (contrasena|clave)",
      "(contrasena|clave).* wifi",
    ],
  },
  agent: {
    title: { en: "Talk to an agent", es: "Hablar con un agente" },
    page: "/support/contact-us",
    keywords: [
      "agent",
      "person",
      "human",
      "representative",
      "agente",
      "persona",
      "representante",
      // Nobody else can do it in a chat. Who pauses a line or a child's device does it alone.
      {
        words: ["(suspend|pause|pausar?).* (internet|service|servicio)"],
        unless: [
          "(suspend|pause).* (line|phone|tablet|device|kid|child(ren)?|son|daughter)",
          "(suspend|paus).* (linea|telefono|celular|tableta|dispositivo|equipo|hij[oa])",
        ],
      },
      "suspend.* wifi",
      {
        words: ["(on|for|during) (a |my |our )?vacation", "(de|por) vacaciones"],
        unless: ["line|phone|pay|payment|bill", "linea|telefono|celular|pagar|pago|factura"],
      },
      // "Cancel" alone is what a closed form says. A payment, an order or a visit "for my internet" needs no agent.
      {
        words: [
          "(cancel|disconnect).* (line|internet|service|plan|account)",
          "(cancelar?|dar de baja).* (linea|internet|servicio|plan|cuenta)",
        ],
        unless: [
          "(cancel|disconnect).* ((auto)?pay(ment)?|order(ed)?|appointment|visit)",
          "(cancelar?|dar de baja).* (pago|pedido|cita|visita)",
        ],
      },
      "move (house|home|my (internet|service))",
      "(change|reset|forgot|update).* (e-?mail|password|address)",
      "(cambiar?|olvide|restablecer).* (correo|contrasena|clave|direccion)",
      "unlock.* phone",
      "desbloque.* (telefono|celular)",
      "refund",
      "complain(t|ing)?",
      "paper bill",
      "refer( a)? friend",
      "referral",
      "reembolso",
      "queja",
      "factura en papel",
      "(recomendar|recomienda) a un amigo",
    ],
  },
  stolen: {
    title: { en: "My phone was stolen", es: "Me robaron el teléfono" },
    page: "/support/lost-or-stolen-phone",
    keywords: [
      "stolen",
      "stole",
      "lost (my|our|the|a|his|her)( [^ ]+)? i?phone",
      "lost phone",
      "phone (is|was) (lost|gone|missing)",
      "(robaron|robado|perdi|perdio|perdido)( (mi|el|un|su))? (telefono|celular)",
      "(telefono|celular) (robado|perdido)",
    ],
  },
  lock: {
    title: { en: "Lock my account", es: "Bloquear mi cuenta" },
    page: "/acctmgmt/wireless/lock",
    keywords: ["(un)?lock.* account", "account.* (un)?lock(ed)?", "(des)?bloque.* cuenta"],
  },
  spamCalls: {
    title: { en: "Stop spam calls", es: "Detener el spam telefónico" },
    page: "/wireless/call-blocking/start",
    keywords: [
      "spam",
      "robocall",
      "(unwanted|scam|fraud) call",
      "(block|screen).* call(er)?",
      "llamadas? (no deseada|fraudulenta)",
      "bloque.* llamada",
    ],
  },
  homeNetwork: {
    title: { en: "Who is on my Wi-Fi?", es: "¿Quién usa mi Wi-Fi?" },
    page: "/acctmgmt/internet",
    keywords: [
      "guest (wifi|network|password)",
      "visita(nte)?s.* wifi",
      "(wifi|network|red) .*(guest|visitor|invitado|visitas)",
      "who( is|.s)? (on|using|connected).* (wifi|internet|network|router)",
      "(quien|quienes) (usa|usan|esta|estan).* (wifi|red|internet)",
      "device.* (on|using|connected to) my (wifi|internet|network|router)",
      {
        words: [
          "(pause|block|limit).* (kid|child|children|son|daughter|device|tablet|laptop|console|wifi)('?s)?",
          "(pausar?|bloquear?|limitar?).* (hij[oa]|nin[oa]|dispositivo|equipo|tableta|consola|wifi)",
        ],
        unless: [
          "(pause|block|limit).* (line|call|text)",
          "(pausar?|bloquear?|limitar?).* (linea|llamada|mensaje)",
        ],
      },
      "parental",
      "screen time",
      "downtime",
      "control(es)? parental(es)?",
      "tiempo de pantalla",
    ],
  },
  findPhone: {
    title: { en: "Where is my phone?", es: "¿Dónde está mi teléfono?" },
    page: "/acctmgmt/wireless/locations",
    keywords: [
      {
        words: [
          "(where( is|.s| are)|find|locate|track) (my|our|his|her|[^ ]+['’]s)( [^ ]+){0,2} i?(phone|tablet|watch)",
          "donde esta(n)? (mis?|el|los|la|su) (telefono|celular|tableta)",
          "(encontrar|localizar|rastrear).* (telefono|celular|tableta|hij[oa])",
        ],
        // A new one is an order.
        unless: [
          "new|order(ed)?|case|bill|(phone|tablet|watch) (number|plan|call)",
          "nuevo|pedido|funda|factura",
        ],
      },
      "(find|locate|track) (my|our) (kid|child|children|son|daughter|husband|wife|family)",
    ],
  },
  notifications: {
    title: { en: "Turn off notifications", es: "Desactivar notificaciones" },
    page: "/acctmgmt/notifications",
    keywords: [
      // Who "got a notification" asks what it is about, unless they want to be rid of it.
      "(?<!(got|received) a )notification",
      "(?<!(recibi|llego) una )notificacion(es)?",
      {
        words: [
          "notification.* (turn (it|this) off|(turn off|stop|mute|disable) (it|this))",
          "notificacion.* (la (desactivo|apago|quito|silencio)|(desactivar|apagar|quitar|silenciar)la)",
        ],
        unless: ["notification (about|that|of|for)", "notificacion (de|sobre|que|por)"],
      },
      "(turn off|stop|mute|fewer|no more|change).* (alert|reminder)",
      "(desactivar?|apagar?|quitar?|silenciar?|menos|no.* mas|cambiar?).* (alerta|aviso|recordatorio)",
    ],
  },
  supportCase: {
    title: { en: "Follow my support case", es: "Seguir mi caso de asistencia" },
    page: "/support/cases",
    keywords: [
      // A phone's case is something to buy.
      "(?<!^in )(my|open|support|trouble) (case|ticket)(?! for)",
      "(status|update).* (case|ticket)(?! for)",
      "(?<!^en )(mi|un) (caso|reporte)(?! de que)",
      "(case|ticket) (number|status|update)",
      "(estado|numero).* (caso|reporte)",
      "caso de asistencia",
    ],
  },
  scheduledPayment: {
    title: { en: "Cancel a scheduled payment", es: "Cancelar un pago programado" },
    page: "/acctmgmt/billing/mybillingcenter",
    keywords: ["(cancel|stop|undo).* payment", "scheduled payment", "cancel.* pago", "pago programado"],
  },
  moreTime: {
    title: { en: "I need more time to pay", es: "Necesito más tiempo para pagar" },
    page: "/acctmgmt/billandpay/arrangement",
    keywords: [
      "afford",
      "more time",
      "can.?t pay",
      "cannot pay",
      "payment arrangement",
      "mas tiempo",
      "no puedo pagar",
      "no me alcanza",
      "acuerdo de pago",
    ],
  },
  autopay: {
    title: { en: "Turn AutoPay on or off", es: "Activar o desactivar AutoPay" },
    page: "/acctmgmt/billandpay/autopay",
    keywords: ["auto ?pay", "automatic payment", "pago automatico"],
  },
  paymentHistory: {
    title: { en: "Show my last payments", es: "Ver mis últimos pagos" },
    keywords: [
      "payments? history",
      "(last|latest|past|recent) payment",
      "historial de pago",
      "ultimos? pago",
      "pagos? (anterior|reciente)(es)?",
    ],
  },
  pay: {
    title: { en: "Pay my bill", es: "Pagar mi factura" },
    page: "/acctmgmt/billandpay/payment",
    keywords: ["pay", "payment", "pagar", "pago"],
  },
  bill: {
    title: { en: "Explain my bill", es: "Explicar mi factura" },
    page: "/acctmgmt/billandpay/bill",
    keywords: [
      "bill",
      "(?<!(won.?t|doesn.?t|not) )charge",
      "(was|been|got|were) (over)?charged",
      "charged (me|us|twice|double)",
      "(i|we) owe",
      "balance",
      "due(?! (to|for))",
      "(late|extra|new) fee",
      "factura",
      "cargo",
      "cobr(o|aron|ado|an)",
      "debo(?! [a-z]+[aei]r)",
      "mi saldo",
      "debemos",
      "(se )?vence",
      "vencimiento",
      "recargo",
    ],
  },
  outage: {
    title: { en: "My internet is down", es: "No tengo internet" },
    page: "/support/internet-outages",
    keywords: [
      "outage",
      "offline",
      "(internet|wifi).* (down|out|dead|not working|stopped working|gone)",
      "(internet|wifi).* (won.?t|doesn.?t|does not|isn.?t|is not|keeps?) (work|working|connect|connecting|cutting out|dropping|disconnecting)",
      "no (internet|wifi)",
      "(can.?t|cannot) (connect|get).* (internet|wifi|online)",
      "interrupcion(es)?",
      "(no tengo|no hay|sin) (internet|wifi)",
      "no (me )?(funciona|anda|sirve|conecta).* (internet|wifi)",
      "(internet|wifi).* (no (funciona|anda|sirve|conecta)|se (cayo|corta|fue)|esta caido)",
      "se (me )?(cayo|corta|fue|va).* (internet|wifi)",
    ],
  },
  slow: {
    title: { en: "Why is my internet slow?", es: "¿Por qué está lento mi internet?" },
    page: "/support/speedtest",
    keywords: ["slow", "speed", "extender", "lento", "lenta", "velocidad", "extensor(es)?"],
  },
  restart: {
    title: { en: "Restart my gateway", es: "Reiniciar mi puerta de enlace" },
    page: "/acctmgmt/internet",
    keywords: ["restart", "reboot", "reset (my|the) (router|gateway|modem)", "reinici(a|ar|o)"],
  },
  appointment: {
    title: { en: "Move my visit", es: "Cambiar mi visita" },
    page: "/support/appointments",
    keywords: ["appointment", "visit", "technician", "cita", "visita", "tecnico"],
  },
  tradeIn: {
    title: { en: "Trade in my old phone", es: "Canjear mi teléfono anterior" },
    page: "/buy/upgrade",
    keywords: [
      "trad(e|ing).?in",
      "old phone",
      "hand(ing)? in",
      "send( (in|you))?( (my|an|the))?( old)? phone",
      "canje(ar?)?",
      "(entregar|enviar|mandar)(les|te)?( (mi|el|un))? (telefono|celular)",
      "(telefono|celular) (anterior|viejo)",
    ],
  },
  upgrade: {
    title: { en: "Upgrade my phone", es: "Renovar mi teléfono" },
    page: "/buy/upgrade",
    // Who activates a new phone has one, and who looks for theirs has ordered it.
    keywords: [
      "upgrade",
      "renovar",
      {
        words: ["a new phone", "un (telefono|celular) nuevo"],
        unless: ["(activate|(my|the) order).* new phone", "(activar|activo|pedido).* nuevo"],
      },
      {
        words: ["new phone", "(telefono|celular) nuevo"],
        unless: ["(activate|where|when).* new phone", "(activar|activo|donde|cuando).* nuevo"],
      },
    ],
  },
  order: {
    title: { en: "Where is my order?", es: "¿Dónde está mi pedido?" },
    page: "/acctmgmt/orders",
    keywords: [
      "order(ed)?",
      "delivery",
      "pedido",
      {
        words: ["(where|when).* new phone", "(donde|cuando).* (telefono|celular) nuevo"],
        unless: ["activate.* new phone", "(activar|activo).* nuevo"],
      },
      "(?<!data )package",
      "paquete(?!s? de datos)",
    ],
  },
  usage: {
    title: { en: "Show my usage history", es: "Ver mi historial de uso" },
    page: "/acctmgmt/usage",
    keywords: [
      "(usage|data).* history",
      "history of.* (usage|data)",
      "(usage|data).* (last|previous|past) month",
      "(last|previous|past) month.* (usage|data)",
      "historial de (uso|datos|consumo)",
      "(uso|datos|consumo).* (mes pasado|meses anteriores)",
    ],
  },
  lines: {
    title: { en: "Help with my lines", es: "Ayuda con mis líneas" },
    keywords: ["line", "linea", "activate", "activar", "activo (mi|el|un)( nuevo)? (telefono|celular)"],
  },
  dataLeft: {
    title: { en: "How much data do I have left?", es: "¿Cuántos datos me quedan?" },
    page: "/acctmgmt/usage",
    keywords: ["data", "gigabyte", "gb", "dato"],
  },
  stores: {
    title: { en: "Find a store", es: "Encontrar una tienda" },
    page: "/stores",
    keywords: ["store", "tienda"],
  },
  topics: { title: { en: "More topics", es: "Más temas" }, keywords: ["topic", "tema"] },
  history: {
    title: { en: "Show my chat history", es: "Ver mi historial de chat" },
    keywords: ["history", "historial"],
  },
  idle: { title: { en: "I have been idle", es: "Estuve inactivo" }, keywords: ["idle", "inactivo"] },
  // What only an agent can do. These words say so where nothing plainer was said: a technician's visit may be for a repair.
  agentsWork: {
    title: { en: "Repair my phone", es: "Reparar mi teléfono" },
    page: "/support/contact-us",
    keywords: [
      "moving",
      "e?sim",
      "voicemail",
      "repair",
      "broken",
      "warranty",
      "(suspend|paus).* (internet|service|servicio)",
      "tech support",
      "quellon",
      "mudanza",
      "muda(r|rme|mos)?",
      "me mudo",
      "buzon",
      "repar(ar|acion)",
      "rot[oa]",
      "garantia",
      "soporte tecnico",
    ],
  },
} satisfies Record<string, SubjectWords>;

/**
 * Works because the table is checked with `satisfies`, which keeps its exact keys. With a type
 * annotation of `Record<string, SubjectWords>` this would be plain `string`, and misspelled
 * subjects would pass. An entry in the table is enough for `subjectOf` and `isSubject` to know a
 * new subject, but `titlesOf` shows it only if it is also in `OFFERED`.
 */
export type Subject = keyof typeof SUBJECTS;

/** In the order in which they are offered. */
const OFFERED: Subject[] = [
  "outage",
  "moreTime",
  "slow",
  "bill",
  "pay",
  "appointment",
  "upgrade",
  "restart",
  "lines",
  "dataLeft",
  "order",
  "tradeIn",
  "topics",
  "history",
  "agent",
];

/**
 * Gives undefined for subjects that have no page, for instance `lines`, `history` or `idle`, so
 * whoever calls it needs another answer for those.
 */
export const pageOf = (subject: Subject): string | undefined => {
  // The annotation is needed: the table keeps the exact type of each entry, and some have no
  // `page` at all, so reading it from the bare union would not compile. As `SubjectWords` it is
  // simply optional.
  const { page }: SubjectWords = SUBJECTS[subject];
  return page;
};

/**
 * Looks at the table's own keys only. With `in`, inherited names such as "toString" or
 * "constructor" would pass as subjects, and reading their keywords would then fail. Upper and
 * lower case count: "tradeIn" is a subject, "tradein" is not.
 */
export const isSubject = (name: string): name is Subject => Object.hasOwn(SUBJECTS, name);

/** Without case and accents. Words that people write apart are one. */
export const plain = (text: string) =>
  text
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .trim()
    .toLowerCase()
    .replace(/\bwi[ \p{Pd}]fi\b/gu, "wifi")
    .replace(/\bvoice mail\b/g, "voicemail");

/** Whether the text holds one of the words, whole or in the plural, whatever its case and accents. */
export function mentions(text: string, ...words: string[]): boolean {
  // The group makes the word edges and the plural "s" hold for each alternative: "pay" is found in
  // "pay" and "pays", but not in "payment" or "repay". Only the text is made plain, so a pattern
  // with a capital or an accent can never match. At least one word must be given, because an empty
  // group matches at any word edge, and an empty `unless` would thus rule out its keyword
  // everywhere. A malformed pattern throws here, when a text is tested, not when the table is
  // loaded.
  return new RegExp(`\\b(${words.join("|")})s?\\b`).test(plain(text));
}

/**
 * The return type brings entries with only strings and entries that mix in objects to one type, so
 * the callers can tell the two shapes apart with `typeof`.
 */
const keywordsOf = (subject: Subject): Keyword[] => SUBJECTS[subject].keywords;

/**
 * Takes the text first and returns a test for one keyword, ready for `some`. For "pause my son's
 * internet", the `agent` keyword about pausing the internet does match, but its `unless` finds
 * "son" and rules it out. The search then goes on to `homeNetwork`, which has a keyword for
 * pausing a child. An `unless` belongs to its own keyword alone: other keywords of the same
 * subject may still match.
 */
const isMeant = (text: string) => (keyword: Keyword) =>
  typeof keyword === "string"
    ? mentions(text, keyword)
    : mentions(text, ...keyword.words) && !mentions(text, ...keyword.unless);

/**
 * Subjects are tried in the order of `among`, by default that of the table, since `Object.keys`
 * keeps the order in which such names were written. "Show my data history" fits `usage`,
 * `dataLeft` and `history`, and `usage` wins because it stands first. Moving an entry can
 * therefore change the answer to texts that name several subjects. A caller that passes its own
 * list sets both the choice and the priority. Undefined means that no keyword was found.
 */
export const subjectOf = (text: string, among = Object.keys(SUBJECTS) as Subject[]): Subject | undefined =>
  among.find((subject) => keywordsOf(subject).some(isMeant(text)));

/** The text is the subject's title or a keyword and nothing else: no step of another script may take it. */
export function isCalledBy(subject: Subject, text: string): boolean {
  // Compares whole texts, where `subjectOf` searches within them: "Pay" and "Pay my bill" call
  // `pay`, while "pay now" does not, although `subjectOf` would find `pay` in it.
  const { title } = SUBJECTS[subject];
  // Brings both shapes of keyword into one flat list. The `unless` part is left out, as a text
  // that is nothing but the keyword has no room for other words.
  const words = keywordsOf(subject).flatMap((keyword) =>
    typeof keyword === "string" ? keyword : keyword.words,
  );
  // The names are compared as plain text, not as patterns. The anchors at the start and end are
  // therefore cut off, so that "^closed$" can equal "closed". A keyword that holds other pattern
  // signs, such as "order(ed)?", stays as it is and does not match the typed word "order".
  const names = [title.en, title.es, ...words.map((pattern) => pattern.replace(/^\^|\$$/g, ""))];
  // Titles have capitals and accents, so the name is made plain like the text: "¿donde esta mi
  // pedido?" equals the Spanish title of `order`. Punctuation is kept on both sides and has to
  // agree. The second form allows the simple plural of a keyword, so that "Pagos" calls `pay`
  // through "pago".
  return names.some((name) => [plain(name), `${name}s`].includes(plain(text)));
}

/** The titles to tap. The subjects that only show how the service fails are left to those who type them. */
export const titlesOf = (subjects: Subject[], language: Language): string[] =>
  OFFERED.filter((subject) => subjects.includes(subject)).map((subject) => SUBJECTS[subject].title[language]);
