/*
 * Lets guests and customers browse short pieces of advice by button. The opening turn makes one
 * button from each entry of a table, and the `topic` step uses the pressed button's key to find
 * the entry again. Its answer gives the advice and offers the subject the entry leads to, the
 * topic list once more, a support link and a way to finish. That last button leads to `done`,
 * which closes politely and still offers the topics.
 */
import type { Localized } from "../../../frame/language";
import type { AssistantAnswer } from "../answers";
import { choice, defineGuestScript } from "../script";
import { SUBJECTS, type Subject } from "../subjects";
import { block, subjectChips, withBlocks } from "./blocks/write";

/**
 * Typing `leadsTo` as a `Subject` makes the compiler reject an entry that leads to a subject that
 * does not exist, so `titleOf` can look up its title without a check.
 */
const topic = (name: Localized, en: string, es: string, leadsTo: Subject) => ({
  name,
  advice: { en, es },
  leadsTo,
});

/**
 * The keys travel to the app with the buttons and come back as `payload.buttonKeyValue`, so
 * renaming one breaks buttons already on screen. They are not subjects: `wifi` leads to `slow`,
 * and both `travel` and `hotspot` lead to `lines`. The order here is the order of the buttons.
 */
const TOPICS: Record<string, ReturnType<typeof topic>> = {
  wifi: topic(
    { en: "Wi-Fi", es: "Wi-Fi" },
    "Keep your gateway in the open, near the middle of your home.",
    "Coloca tu puerta de enlace a la vista, cerca del centro de tu casa.",
    "slow",
  ),
  autopay: topic(
    { en: "AutoPay", es: "AutoPay" },
    "AutoPay pays each bill on its due date.",
    "AutoPay paga cada factura en su fecha de vencimiento.",
    "autopay",
  ),
  travel: topic(
    { en: "Travel", es: "Viajes" },
    "With Travel Pass you pay only for your days abroad.",
    "Con el Pase de Viaje pagas solo tus días en el extranjero.",
    "lines",
  ),
  tradeIn: topic(
    { en: "Trade-in", es: "Canje" },
    "Your old phone can lower the price of a new one.",
    "Tu teléfono anterior puede bajar el precio de uno nuevo.",
    "tradeIn",
  ),
  outages: topic(
    { en: "Outages", es: "Interrupciones" },
    "An outage in your area shows on your home page.",
    "Las interrupciones de tu zona aparecen en tu página de inicio.",
    "restart",
  ),
  hotspot: topic(
    { en: "Hotspot", es: "Hotspot" },
    "Most plans let you share your phone’s data with a laptop.",
    "Casi todos los planes permiten compartir tus datos con una laptop.",
    "lines",
  ),
  moving: topic(
    { en: "Moving", es: "Mudanza" },
    "Tell us two weeks ahead and your internet moves with you.",
    "Avísanos con dos semanas y tu internet se muda contigo.",
    "agent",
  ),
  spam: topic(
    { en: "Spam calls", es: "Llamadas no deseadas" },
    "Call Blocker Plus stops spam before it rings.",
    "Bloqueo de Llamadas Plus detiene el spam antes de que suene.",
    "spamCalls",
  ),
  lost: topic(
    { en: "Lost phone", es: "Teléfono perdido" },
    "Suspend the line at once, so that nobody else can use it.",
    "Suspende la línea de inmediato para que nadie más la use.",
    "stolen",
  ),
  esim: topic(
    { en: "eSIM", es: "eSIM" },
    "An eSIM is downloaded, so there is no card to wait for.",
    "Una eSIM se descarga, así que no hay que esperar una tarjeta.",
    "upgrade",
  ),
};

export default defineGuestScript<AssistantAnswer>({
  // Each label pairs a key with the name in the customer's language, such as { wifi: "Wi-Fi" }.
  // The lookup goes by key and so works the same in English and Spanish.
  start: ({ call, say }) => ({
    response: say("Pick a topic.", "Elige un tema."),
    ...withBlocks(
      block("button", {
        step: choice("topics", "topic"),
        labels: Object.entries(TOPICS).map(([key, { name }]) => ({ [key]: name[call.language] })),
      }),
    ),
  }),
  steps: {
    topic(turn) {
      const { call, say, payload } = turn;
      const found = TOPICS[payload.buttonKeyValue];
      // The key comes from the request and may match no entry. The step then gives no answer
      // instead of failing on `found.advice`.
      if (!found) return undefined;
      // Takes the words from `SUBJECTS`, so that a button reads just like the subject it stands
      // for. For `wifi` that is the title of `slow`.
      const titleOf = (subject: Subject) => SUBJECTS[subject].title[call.language];
      return {
        response: found.advice[call.language],
        ...withBlocks(
          block(
            "button",
            [[titleOf(found.leadsTo)]],
            { labels: [titleOf("topics")] },
            { type: "Link", labels: say("Visit support", "Ir a soporte"), url: `${call.site}/support` },
            { type: "Button", labels: say("That’s all", "Eso es todo"), step: choice("topics", "done") },
          ),
        ),
      };
    },
    done: (turn) => ({
      response: turn.say("Glad I could help.", "Me alegra haberte ayudado."),
      ...withBlocks(subjectChips(turn, "topics")),
    }),
  },
});
