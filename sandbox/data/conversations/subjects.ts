import type { Language, Localized } from "../../frame/language";

interface SubjectWords {
  /** What a customer taps to ask for it. It holds one of the keywords. */
  title: Localized;
  /** In both languages, in lower case and without accents. They are patterns: "lost .*phone" is in "I lost my phone". */
  keywords: string[];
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
    keywords: [
      "wi-?fi.* (password|name)",
      "(password|name).* wi-?fi",
      "wi-?fi.* (contrasena|clave)",
      "(contrasena|clave).* wi-?fi",
    ],
  },
  agent: {
    title: { en: "Talk to an agent", es: "Hablar con un agente" },
    keywords: [
      "agent",
      "person",
      "human",
      "representative",
      "agente",
      "persona",
      "representante",
      // Nobody else can do it in a chat.
      "suspend.* (internet|wi-?fi)",
      // "Cancel" alone is what a closed form says. A payment, an order or a visit "for my internet" needs no agent.
      "(cancel|disconnect)(?!.*(pay|order|appointment|visit)).* (line|internet|service|plan|account)",
      "(cancelar?|dar de baja)(?!.*(pay|pago|pedido|cita|visita)).* (linea|internet|servicio|plan|cuenta)",
      "moving",
      "move (house|home|my (internet|service))",
      "mudanza",
      "muda(r|rme)?",
      "me mudo",
      "e?sim",
      "voice ?mail",
      "buzon",
      "(change|reset|forgot|update).* (e-?mail|password|address)",
      "(cambiar?|olvide|restablecer).* (correo|contrasena|clave|direccion)",
      "unlock.* phone",
      "desbloque.* (telefono|celular)",
      "refund",
      "complain(t|ing)?",
      "repair",
      "warranty",
      "tech support",
      "paper bill",
      "refer( a)? friend",
      "referral",
      "quellon",
      "reembolso",
      "queja",
      "repar(ar|acion)",
      "garantia",
      "soporte tecnico",
      "factura en papel",
      "(recomendar|recomienda) a un amigo",
    ],
  },
  stolen: {
    title: { en: "My phone was stolen", es: "Me robaron el teléfono" },
    keywords: [
      "stolen",
      "stole",
      "lost (my|our|the|a|his|her)( [^ ]+)? i?phone",
      "lost phone",
      "phone (is|was) (lost|gone|missing)",
      "(robaron|robado|perdi|perdido)( (mi|el|un|su))? (telefono|celular)",
      "(telefono|celular) (robado|perdido)",
    ],
  },
  lock: {
    title: { en: "Lock my account", es: "Bloquear mi cuenta" },
    keywords: ["(un)?lock.* account", "account.* (un)?lock(ed)?", "(des)?bloque.* cuenta"],
  },
  spamCalls: {
    title: { en: "Stop spam calls", es: "Detener el spam telefónico" },
    keywords: [
      "spam",
      "robocall",
      "(unwanted|scam|fraud) call",
      "(block|screen).* call",
      "llamadas? (no deseada|fraudulenta)",
      "bloque.* llamada",
    ],
  },
  scheduledPayment: {
    title: { en: "Cancel a scheduled payment", es: "Cancelar un pago programado" },
    keywords: ["(cancel|stop|undo).* payment", "scheduled payment", "cancel.* pago", "pago programado"],
  },
  moreTime: {
    title: { en: "I need more time to pay", es: "Necesito más tiempo para pagar" },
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
    keywords: ["pay", "payment", "pagar", "pago"],
  },
  bill: {
    title: { en: "Explain my bill", es: "Explicar mi factura" },
    keywords: ["bill", "charge", "factura", "cargo"],
  },
  outage: {
    title: { en: "My internet is down", es: "No tengo internet" },
    keywords: [
      "outage",
      "offline",
      "(internet|wi-?fi).* (down|out|dead|not working)",
      "no (internet|wi-?fi)",
      "interrupcion(es)?",
      "(no tengo|sin) (internet|wi-?fi)",
      "(internet|wi-?fi).* no (funciona|anda)",
    ],
  },
  slow: {
    title: { en: "Why is my internet slow?", es: "¿Por qué está lento mi internet?" },
    keywords: ["slow", "speed", "extender", "lento", "lenta", "velocidad", "extensor(es)?"],
  },
  restart: {
    title: { en: "Restart my gateway", es: "Reiniciar mi puerta de enlace" },
    keywords: ["restart", "reboot", "reiniciar", "reinicia"],
  },
  appointment: {
    title: { en: "Move my appointment", es: "Cambiar mi cita" },
    keywords: ["appointment", "visit", "technician", "cita", "visita", "tecnico"],
  },
  tradeIn: {
    title: { en: "Trade in my old phone", es: "Canjear mi teléfono anterior" },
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
    // Who activates a new phone has one.
    keywords: ["upgrade", "(?<!activate .*)new phone", "renovar", "(?<!activar .*)telefono nuevo"],
  },
  order: { title: { en: "Where is my order?", es: "¿Dónde está mi pedido?" }, keywords: ["order", "pedido"] },
  usage: {
    title: { en: "Show my usage history", es: "Ver mi historial de uso" },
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
    keywords: ["line", "linea", "activate", "activar"],
  },
  dataLeft: {
    title: { en: "How much data do I have left?", es: "¿Cuántos datos me quedan?" },
    keywords: ["data", "gigabyte", "gb", "dato"],
  },
  stores: { title: { en: "Find a store", es: "Encontrar una tienda" }, keywords: ["store", "tienda"] },
  topics: { title: { en: "More topics", es: "Más temas" }, keywords: ["topic", "tema"] },
  history: {
    title: { en: "Show my chat history", es: "Ver mi historial de chat" },
    keywords: ["history", "historial"],
  },
  idle: { title: { en: "I have been idle", es: "Estuve inactivo" }, keywords: ["idle", "inactivo"] },
} satisfies Record<string, SubjectWords>;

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

export const isSubject = (name: string): name is Subject => Object.hasOwn(SUBJECTS, name);

const plain = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").trim().toLowerCase();

/** Whether the text holds one of the words, whole or in the plural, whatever its case and accents. */
export function mentions(text: string, ...words: string[]): boolean {
  return new RegExp(`\\b(${words.join("|")})s?\\b`).test(plain(text));
}

export const subjectOf = (text: string, among: Subject[]): Subject | undefined =>
  among.find((subject) => mentions(text, ...SUBJECTS[subject].keywords));

/** The text is the subject's title or a keyword and nothing else: no step of another script may take it. */
export function isCalledBy(subject: Subject, text: string): boolean {
  const { title, keywords } = SUBJECTS[subject];
  const names = [title.en, title.es, ...keywords.map((pattern) => pattern.replace(/^\^|\$$/g, ""))];
  return names.some((name) => [plain(name), `${name}s`].includes(plain(text)));
}

/** The titles to tap. The subjects that only show how the service fails are left to those who type them. */
export const titlesOf = (subjects: Subject[], language: Language): string[] =>
  OFFERED.filter((subject) => subjects.includes(subject)).map((subject) => SUBJECTS[subject].title[language]);
