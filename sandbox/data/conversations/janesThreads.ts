/*
 * Builds a customer's past conversations from a fixed list, so that a chat history has something
 * to show. The list holds only the words in both languages and an age in days; `janesThreads`
 * works out ids, times and senders from positions in it. Nothing is stored or changed: the same
 * `now` gives the same threads, and a later `now` moves them all along, so they never grow older.
 */
import { DAY_MS, MINUTE_MS } from "../../frame/clock";
import type { Utterance } from "./conversation";

interface PastThread {
  /**
   * Counted back from the `now` that is passed in. With 0, every utterance after the first would
   * lie in the future, as each comes a minute after the one before.
   */
  daysAgo: number;
  /** Who answered in the bot's place. */
  agentName?: string;
  /** Jane begins, then they take turns. */
  words: [en: string, es: string][];
}

/**
 * From the oldest to the newest, and the result keeps this order. The place of a thread also makes
 * its id, so one inserted in the middle changes the ids of those behind it. New ones that should
 * leave the ids alone go at the end.
 */
const THREADS: PastThread[] = [
  {
    daysAgo: 61,
    words: [
      ["Does my plan work in Mexico?", "¿Mi plan funciona en México?"],
      [
        "Yes. Calls, texts and data in Mexico and Canada are included.",
        "Sí. Las llamadas, los mensajes y los datos en México y Canadá están incluidos.",
      ],
      ["Do I have to turn anything on?", "¿Tengo que activar algo?"],
      [
        "Only data roaming, in your phone’s settings.",
        "Solo el roaming de datos, en los ajustes de tu teléfono.",
      ],
      ["And on Theo’s phone?", "¿Y en el teléfono de Theo?"],
      ["The same goes for every line on your account.", "Lo mismo vale para todas las líneas de tu cuenta."],
    ],
  },
  {
    daysAgo: 40,
    agentName: "Marisol",
    words: [
      ["I was charged twice for a case", "Me cobraron dos veces una funda"],
      ["I’m sorry about that. I can see both charges.", "Lo siento. Veo los dos cargos."],
      ["Can you take one back?", "¿Puedes anular uno?"],
      [
        "Done. It goes back to your card within five days.",
        "Listo. Vuelve a tu tarjeta en un plazo de cinco días.",
      ],
      ["Thank you!", "¡Gracias!"],
      ["You’re welcome. Have a good day.", "De nada. Que tengas un buen día."],
    ],
  },
  {
    daysAgo: 23,
    words: [
      ["Set up Wi-Fi for guests", "Crear un Wi-Fi para invitados"],
      [
        "Your gateway can open a second network with a password of its own.",
        "Tu puerta de enlace puede abrir una segunda red con su propia contraseña.",
      ],
      ["Can guests see my printer?", "¿Los invitados ven mi impresora?"],
      [
        "No. They reach the internet and nothing else in your home.",
        "No. Llegan a internet y a nada más de tu casa.",
      ],
      ["Where do I turn it on?", "¿Dónde se activa?"],
      [
        "In this app, in the Wi-Fi settings of your home.",
        "En esta app, en los ajustes de Wi-Fi de tu casa.",
      ],
    ],
  },
  {
    daysAgo: 9,
    words: [
      ["Pause the tablet at bedtime", "Pausar la tableta a la hora de dormir"],
      [
        "Put the tablet into a group, then give that group a downtime.",
        "Pon la tableta en un grupo y dale a ese grupo un horario de pausa.",
      ],
      ["Can weekends be different?", "¿Los fines de semana pueden ser distintos?"],
      ["Yes, each downtime has its own days.", "Sí, cada horario tiene sus propios días."],
      ["Does it stop mobile data too?", "¿También detiene los datos móviles?"],
      ["Only for lines that are in the group.", "Solo en las líneas que estén en el grupo."],
    ],
  },
  {
    daysAgo: 2,
    words: [
      ["What is an eSIM?", "¿Qué es una eSIM?"],
      [
        "A SIM that is built into your phone, so there is no card to swap.",
        "Una SIM integrada en tu teléfono, sin tarjeta que cambiar.",
      ],
      ["Do I keep my number?", "¿Conservo mi número?"],
      ["Yes, your number and your plan stay as they are.", "Sí, tu número y tu plan siguen igual."],
      ["How long does it take?", "¿Cuánto tarda?"],
      ["About five minutes, on Wi-Fi.", "Unos cinco minutos, con Wi-Fi."],
    ],
  },
];

/**
 * Takes the time as an argument instead of reading a clock. The first entry becomes "thread-1", as
 * indexes begin at 0.
 */
export const janesThreads = (now: number) =>
  THREADS.map(({ daysAgo, agentName, words }, index) => ({
    id: `thread-${index + 1}`,
    utterances: words.map(([en, es], turn): Utterance => {
      // The age sets the start and the turn adds minutes: in the thread from 2 days ago, the
      // fourth utterance has `turn` 3 and lies at two days before `now` plus three minutes.
      const said = { text: { en, es }, at: now - daysAgo * DAY_MS + turn * MINUTE_MS };
      // Even turns are the customer's, so `words` must alternate strictly and begin with the
      // customer. Two answers in a row would put the second into the customer's mouth.
      return turn % 2 === 0
        ? { ...said, sender: "user" }
        : { ...said, sender: agentName ? "agent" : "bot", agentName };
    }),
  }));
