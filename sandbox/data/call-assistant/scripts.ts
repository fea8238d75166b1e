/*
 * Holds the conversations that the assistant can have, as fixed lines with the second at which
 * they are due. A stored call keeps just the name of its script and its start, so what has been
 * said follows from the time passed since then. The end of the call and its filing are copied when
 * the call is created. Changing words here therefore changes past calls too, while a new endsAfter
 * or filedAs reaches only calls created later.
 */
import type { CallHistoryCardType } from "@quarvel/features/call-assistant/names";
import type { Localized } from "../../frame/language";
import type { Topic } from "./topics";

/**
 * Two of these do not speak in the call: a warning is advice to the customer, a flag a short label
 * such as “Sales call”.
 */
type Speaker = "assistant" | "caller" | "warning" | "flag";

/**
 * Both languages travel with the line, so one script serves customers of either.
 */
export interface ScriptLine extends Localized {
  /** Seconds since the call began. */
  at: number;
  by: Speaker;
}

/** What happens in a call that the assistant answers, second by second. */
export interface CallScript {
  /**
   * Missing when the caller is not identified: “unknown” has a number but no name, “silence” has
   * neither.
   */
  callerName?: string;
  callerNumber?: string;
  /**
   * Compared with the customer's rejected topics before a call begins. A script without one cannot
   * be turned away by topic, so “unknown” and “silence” come through whatever is on that list.
   * Where it is set, topicAt is set as well.
   */
  topic?: Topic;
  /** When the assistant has understood what it is about. */
  topicAt?: number;
  /**
   * Sorted by time, beginning with the greeting at second 0. Keep that order when adding a line.
   */
  lines: ScriptLine[];
  /**
   * Seconds from the start, not from the last line, and later than that line in all scripts here.
   * “offer” has its last words at 85 and ends at 90; “unknown” falls silent after 16 and stays
   * open until 75, which leaves time to take over.
   */
  endsAfter: number;
  /**
   * Where the call is filed unless the customer steps in: taking it over files it as IMPORTANT,
   * turning it away as BLOCKED.
   */
  filedAs: CallHistoryCardType;
}

/**
 * Fixes the speaker first, so that the scripts below read as a time followed by the words in
 * English and Spanish. It has to stand above the greeting and the scripts, which call its results
 * while the module loads.
 */
const by =
  (speaker: Speaker) =>
  (at: number, en: string, es: string): ScriptLine => ({ at, by: speaker, en, es });
const assistant = by("assistant");
const caller = by("caller");
const warning = by("warning");
const flag = by("flag");

/** "[[name]]" is what the customer wants to be called. */
const greeting = assistant(
  0,
  "Hello, [[name]] can’t talk right now. May I ask who’s calling, and why?",
  "Hola, [[name]] no puede hablar en este momento. ¿Quién llama y por qué motivo?",
);

/**
 * Checked with satisfies rather than annotated, which keeps the exact keys for ScriptName. In
 * “talkative” the greeting and 199 generated lines make 200. They come two seconds apart, from
 * second 3 to 3 + 198 * 2 = 399, just before the topic is understood at 400. Even indexes belong
 * to the caller, so line / 2 + 1 is whole and counts from 1 to 100.
 */
export const callScripts = {
  delivery: {
    callerName: "Northway Parcels",
    callerNumber: "(555) 010-0371",
    topic: "parcel",
    topicAt: 7,
    lines: [
      greeting,
      caller(
        5,
        "Hi, it’s the driver from Northway. I have a parcel that somebody has to sign for.",
        "Hola, soy el conductor de Northway. Traigo un paquete que alguien tiene que firmar.",
      ),
      assistant(11, "Thank you. Where are you right now?", "Gracias. ¿Dónde está usted ahora?"),
      caller(
        16,
        "At the front door. I can wait two minutes, or bring it back tomorrow.",
        "En la puerta. Puedo esperar dos minutos o volver mañana.",
      ),
      assistant(
        23,
        "I’ll let [[name]] know. One moment, please.",
        "Le aviso a [[name]]. Un momento, por favor.",
      ),
      caller(100, "All right, then I’ll try again tomorrow.", "Está bien, entonces vuelvo mañana."),
      assistant(105, "Thank you for your call.", "Gracias por su llamada."),
    ],
    endsAfter: 110,
    filedAs: "IMPORTANT",
  },
  doctor: {
    callerName: "Dr. Imani Osei’s office",
    callerNumber: "(555) 010-0352",
    topic: "appointment",
    topicAt: 8,
    lines: [
      greeting,
      caller(
        5,
        "Good morning, this is Dr. Osei’s office. We have to move Tuesday’s appointment.",
        "Buenos días, llamo del consultorio de la Dra. Osei. Tenemos que cambiar la cita del martes.",
      ),
      assistant(12, "Which day would suit you?", "¿Qué día les conviene?"),
      caller(
        17,
        "Thursday at 9:40. Could you confirm that by noon?",
        "El jueves a las 9:40. ¿Podría confirmarlo antes del mediodía?",
      ),
      assistant(24, "I’ll pass that on. Is there anything else?", "Se lo comunico. ¿Algo más?"),
      caller(90, "No, that’s all. Have a good day.", "No, eso es todo. Que tenga buen día."),
    ],
    endsAfter: 96,
    filedAs: "IMPORTANT",
  },
  bikes: {
    callerName: "Alder Bikes",
    callerNumber: "(555) 010-0388",
    topic: "bike",
    topicAt: 6,
    lines: [
      greeting,
      caller(
        4,
        "Hi, this is Sam from Alder Bikes. Theo’s bike is ready.",
        "Hola, soy Sam de Alder Bikes. La bicicleta de Theo está lista.",
      ),
      assistant(10, "Great. Until when can they pick it up?", "Muy bien. ¿Hasta cuándo pueden recogerla?"),
      caller(
        15,
        "We’re open until six. Or I could bring it over around seven.",
        "Abrimos hasta las seis. O puedo llevarla a eso de las siete.",
      ),
      assistant(22, "I’ll pass that on. Thank you, Sam.", "Se lo comunico. Gracias, Sam."),
    ],
    endsAfter: 30,
    filedAs: "IMPORTANT",
  },
  offer: {
    callerName: "Brightlane Deals",
    callerNumber: "(555) 010-0399",
    topic: "internetOffer",
    topicAt: 7,
    lines: [
      greeting,
      caller(
        4,
        "Congratulations! Your address was selected for an internet offer that ends today.",
        "¡Felicidades! Su domicilio fue elegido para una oferta de internet que termina hoy.",
      ),
      flag(8, "Sales call", "Llamada de ventas"),
      assistant(10, "Which company are you calling from?", "¿De qué empresa llama?"),
      caller(
        15,
        "I only need the card number to hold the price.",
        "Solo necesito el número de la tarjeta para reservar el precio.",
      ),
      warning(
        17,
        "The caller asks for payment details. Don’t share them.",
        "La persona que llama pide datos de pago. No los compartas.",
      ),
      assistant(
        20,
        "I can’t share that. Would you like to leave a message?",
        "No puedo dar ese dato. ¿Desea dejar un mensaje?",
      ),
      caller(85, "The offer won’t come back!", "¡Esta oferta no se repite!"),
    ],
    endsAfter: 90,
    filedAs: "BLOCKED",
  },
  unknown: {
    callerNumber: "(555) 010-0344",
    lines: [
      greeting,
      caller(6, "Uh, is this the bakery?", "Eh, ¿es la panadería?"),
      assistant(
        10,
        "No, this is a private number. Whom are you looking for?",
        "No, es un número particular. ¿A quién busca?",
      ),
      caller(
        16,
        "Oh. I’m not sure. I’ll check the number again.",
        "Ah. No estoy seguro. Voy a revisar el número.",
      ),
    ],
    endsAfter: 75,
    filedAs: "UNCATEGORIZED",
  },
  silence: {
    lines: [
      greeting,
      assistant(8, "Hello? I can’t hear you.", "¿Hola? No le escucho."),
      warning(
        14,
        "Nobody speaks. Such calls often only test whether a number is in use.",
        "Nadie habla. Estas llamadas suelen comprobar si el número está en uso.",
      ),
      assistant(18, "I’ll hang up now. Goodbye.", "Voy a colgar. Adiós."),
    ],
    endsAfter: 22,
    filedAs: "UNCATEGORIZED",
  },
  warranty: {
    callerName: "Auto Shield",
    callerNumber: "(555) 010-0311",
    topic: "warranty",
    topicAt: 5,
    lines: [
      greeting,
      caller(
        4,
        "This is the final notice about your car’s warranty.",
        "Este es el último aviso sobre la garantía de su auto.",
      ),
      flag(6, "Possible fraud", "Posible fraude"),
      assistant(9, "Please don’t call this number again.", "Por favor, no vuelva a llamar a este número."),
    ],
    endsAfter: 13,
    filedAs: "BLOCKED",
  },
  survey: {
    callerName: "Opinion Point",
    callerNumber: "(555) 010-0327",
    topic: "survey",
    topicAt: 7,
    lines: [
      greeting,
      caller(
        5,
        "We pay twenty dollars for ten questions about your kitchen.",
        "Pagamos veinte dólares por diez preguntas sobre su cocina.",
      ),
      assistant(11, "Thank you, there is no interest.", "Gracias, no hay interés."),
    ],
    endsAfter: 15,
    filedAs: "UNCATEGORIZED",
  },
  /** Two hundred lines, for whoever wants to see a long conversation. */
  talkative: {
    callerName: "Great-aunt Odile",
    callerNumber: "(555) 010-0360",
    topic: "bike",
    topicAt: 400,
    lines: [
      greeting,
      ...Array.from({ length: 199 }, (_, line) =>
        line % 2
          ? assistant(3 + line * 2, "I see. Please go on.", "Entiendo. Continúe, por favor.")
          : caller(
              3 + line * 2,
              `And another thing, number ${line / 2 + 1}: the garden, and then Theo’s bicycle.`,
              `Y otra cosa, la número ${line / 2 + 1}: el jardín, y luego la bicicleta de Theo.`,
            ),
      ),
    ],
    endsAfter: 900,
    filedAs: "IMPORTANT",
  },
} satisfies Record<string, CallScript>;

/**
 * Follows the keys above, so a new script is a valid name at once. It does not join the usual
 * calls by itself; those are listed in lines.ts.
 */
export type ScriptName = keyof typeof callScripts;

/**
 * For names that arrive from outside as unknown. Own keys alone pass, so “toString” is no script,
 * and after this check the name can go to scriptNamed without a cast.
 */
export const isScript = (name: unknown): name is ScriptName =>
  typeof name === "string" && Object.hasOwn(callScripts, name);

/**
 * Returns the general type instead of the exact one, so that topic or callerName can be read from
 * any script, also from one that leaves them out.
 */
export const scriptNamed = (name: ScriptName): CallScript => callScripts[name];
