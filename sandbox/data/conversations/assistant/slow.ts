/*
 * Answers questions about home internet speed, for guests as well as customers. The words of the
 * question pick one of three answers: where to place an extender, how to run a speed test, or,
 * failing both, why the Wi-Fi is slow. The answers share two small tables, one of follow-up
 * questions and one of support pages, which are built anew for each turn because their texts
 * depend on the language and their addresses on the site. The slow Wi-Fi answer is also fitted to
 * the home: trouble there replaces the usual advice, and the number of connected devices decides
 * how the cause is worded.
 */
import type { GuestCall } from "../../../frame/routes";
import { homesOf } from "../../household/households";
import { internetPictureUrl } from "../../internet/pictures";
import type { AssistantAnswer } from "../answers";
import { defineGuestScript, type Turn } from "../script";
import { mentions } from "../subjects";
import { troubleAtHome } from "../troubleAtHome";

/**
 * Typed for a guest's call, so the customer may be missing and has to be checked before any home
 * is looked up.
 */
type AnyTurn = Turn<GuestCall>;

const SPEED_TEST = "native://speedTest";

const paragraphs = (...texts: string[]) => texts.join("\n\n");

/**
 * Keyed by subject, so that an answer can leave out the question it has just dealt with. The
 * extender and test questions contain the very words that `start` looks for in both languages.
 * Reworded without them, they would fall through to the slow Wi-Fi answer here.
 */
function questions({ say }: AnyTurn) {
  return {
    restart: { question: say("How do I restart my gateway?", "¿Cómo puedo reiniciar mi puerta de enlace?") },
    extender: { question: say("Where should I place an extender?", "¿Dónde debo poner un extensor?") },
    test: { question: say("How do I run a speed test?", "¿Cómo hago una prueba de velocidad?") },
  };
}

function pages({ call, say }: AnyTurn) {
  return {
    slowWifi: {
      title: say("Fix slow Wi-Fi", "Soluciona un Wi-Fi lento"),
      description: say("Five checks that take ten minutes.", "Cinco pasos que toman diez minutos."),
      url: `${call.site}/support/fix-slow-wi-fi`,
    },
    extender: {
      title: say("Place your extender", "Ubica tu extensor"),
      description: say(
        "Find the spot that covers the most rooms.",
        "Encuentra el lugar que cubre más cuartos.",
      ),
      url: `${call.site}/support/place-your-extender`,
    },
    outages: {
      title: say("Internet outages", "Interrupciones de internet"),
      description: say("See whether we are working near you.", "Mira si estamos trabajando cerca de ti."),
      url: `${call.site}/support/internet-outages`,
    },
  };
}

/** Of a customer's own home, or of homes in general. */
function diagnosis({ call, say }: AnyTurn): string {
  const { customer } = call;
  // Guests have no homes to look up. Putting the checked `customer` back into the copied call
  // tells the compiler that it is present.
  const [home] = customer ? homesOf({ ...call, customer }) : [];
  // Counts the first home's devices that use Wi-Fi and have not left. Of four devices, one wired
  // and one with `leftAt` set, two remain. A guest, or a customer without a home, gets 0.
  const count = home?.devices.filter(({ wifi, leftAt }) => wifi && !leftAt).length ?? 0;
  // A single device shares the Wi-Fi with nobody, so 0 and 1 get the general wording. From 2 on
  // the number itself is named.
  if (count < 2) {
    return say(
      "Between 7 and 10 PM, most devices of a home share its Wi-Fi. That is usually the busy part, not the line.",
      "Entre las 7 y las 10 p. m., casi todos los equipos de un hogar comparten el Wi-Fi. Lo saturado suele ser eso, no la línea.",
    );
  }
  return say(
    `Between 7 and 10 PM, ${count} devices share your Wi-Fi. Your gateway still gets its full speed, so the Wi-Fi is the busy part.`,
    `Entre las 7 y las 10 p. m., ${count} equipos comparten tu Wi-Fi. Tu puerta de enlace recibe toda su velocidad, así que lo saturado es el Wi-Fi.`,
  );
}

function whySlow(turn: AnyTurn): AssistantAnswer {
  const { call, say } = turn;
  const { slowWifi, extender, outages } = pages(turn);
  const headIntent = "internet troubleshoot";
  const trouble = troubleAtHome(call);
  // Returns before `diagnosis` is called, because that text may say that the gateway gets its full
  // speed, which should not be told to a home in trouble.
  if (trouble) return { headIntent, response: trouble, organicSearchResults: [outages] };
  return {
    headIntent,
    response: paragraphs(
      diagnosis(turn),
      say(
        "Restarting the gateway often helps. It takes about five minutes.",
        "Reiniciar la puerta de enlace suele ayudar. Toma unos cinco minutos.",
      ),
    ),
    relatedQuestions: Object.values(questions(turn)),
    navigationalLinks: [
      { title: say("Test my speed", "Probar mi velocidad"), url: SPEED_TEST },
      { title: say("Check for outages", "Buscar interrupciones"), url: outages.url },
    ],
    promoDetails: [
      {
        title: say("Strong Wi-Fi in every room", "Buen Wi-Fi en cada cuarto"),
        description: say("Add an extender to your gateway.", "Agrega un extensor a tu puerta de enlace."),
        linkLabel: say("See extenders", "Ver extensores"),
        imageUrl: internetPictureUrl(call, "extender"),
        url: `${call.site}/internet/wi-fi-extenders`,
      },
    ],
    organicSearchResults: [slowWifi, extender],
    source: [
      {
        title: say("How Wi-Fi is shared", "Cómo se comparte el Wi-Fi"),
        url: `${call.site}/support/internet`,
      },
    ],
    outro: say("Still slow after that? Ask me for an agent.", "¿Sigue lento? Pídeme hablar con un agente."),
  };
}

function whereToPlaceExtender(turn: AnyTurn): AssistantAnswer {
  const { say } = turn;
  // The extender question itself is left out, as this is its answer.
  const { restart, test } = questions(turn);
  const { extender } = pages(turn);
  return {
    headIntent: "extender help",
    response: paragraphs(
      say(
        "Put it **halfway** between your gateway and the room with weak Wi-Fi, in the open and off the floor.",
        "Ponlo **a medio camino** entre tu puerta de enlace y el cuarto con Wi-Fi débil, a la vista y lejos del piso.",
      ),
      say(
        `Keep it away from mirrors and the microwave. [Our guide](${extender.url}) shows good spots.`,
        `Aléjalo de espejos y del microondas. [Nuestra guía](${extender.url}) muestra buenos lugares.`,
      ),
    ),
    relatedQuestions: [restart, test],
    source: [extender],
  };
}

function howToTestSpeed(turn: AnyTurn): AssistantAnswer {
  const { say } = turn;
  // The follow-up goes out as `callToAction`, which takes the bare question text and not the
  // object that `relatedQuestions` holds.
  return {
    headIntent: "speed test",
    response: say(
      "Stand near your gateway, pause any downloads and start the test. It takes about a minute.",
      "Acércate a tu puerta de enlace, pausa las descargas e inicia la prueba. Toma cerca de un minuto.",
    ),
    navigationalLinks: [{ title: say("Test my speed", "Probar mi velocidad"), url: SPEED_TEST }],
    callToAction: questions(turn).extender.question,
  };
}

export default defineGuestScript<AssistantAnswer>({
  start(turn) {
    // The extender is tested first and wins when both words occur: "test my extender" gets the
    // placement advice, not the speed test.
    if (mentions(turn.text, "extender", "extensor")) return whereToPlaceExtender(turn);
    return mentions(turn.text, "test", "prueba") ? howToTestSpeed(turn) : whySlow(turn);
  },
});
