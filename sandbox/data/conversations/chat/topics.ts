/*
 * Narrows a vague question down by chips. A guest picks a topic, then one of its subjects or
 * "Something else", which shows articles and asks whether to go on. The id of the topic travels
 * inside the chip's value and comes back as the turn's text, so the steps share a constant table
 * and need no memory.
 */
import { NativeUrl } from "@quarvel/core/types";
import { ROUTING_GUIDE_ID } from "@quarvel/features/chat/wire";
import type { GuestCall } from "../../../frame/routes";
import type { ChatAnswer } from "../answers";
import { choice, defineGuestScript, type Turn } from "../script";
import { SUBJECTS, type Subject } from "../subjects";
import { chips, withCards } from "./cards/write";

/**
 * Titles and articles keep English before Spanish, the order in which say takes its words; a title
 * is spread straight into it.
 */
interface Topic {
  title: [en: string, es: string];
  subjects: Subject[];
  articles: [path: string, en: string, es: string][];
}

/**
 * The keys go out in the chips and are looked up again when they return, and their order here is
 * the order of the chips.
 */
const TOPICS: Record<string, Topic> = {
  billing: {
    title: ["Billing", "Facturación"],
    subjects: ["bill", "pay"],
    articles: [
      [NativeUrl.AUTOPAY, "Set up AutoPay", "Configurar AutoPay"],
      ["/support/first-bill", "Understand your first bill", "Entender tu primera factura"],
    ],
  },
  internet: {
    title: ["Internet", "Internet"],
    subjects: ["slow", "appointment"],
    articles: [
      ["/support/wifi-coverage", "Improve your Wi-Fi coverage", "Mejorar tu cobertura Wi-Fi"],
      [
        "/support/gateway-lights",
        "What the gateway’s lights mean",
        "Qué significan las luces de la puerta de enlace",
      ],
    ],
  },
  wireless: {
    title: ["Wireless", "Móvil"],
    subjects: ["upgrade", "lines", "order"],
    articles: [
      ["/support/travel", "Use your phone abroad", "Usar tu teléfono en el extranjero"],
      ["/support/esim", "Move to an eSIM", "Cambiar a una eSIM"],
    ],
  },
};

const start = (turn: Turn<GuestCall>): ChatAnswer => ({
  response: turn.say("What is your question about?", "¿Sobre qué es tu pregunta?"),
  ...withCards(
    turn,
    chips(
      Object.entries(TOPICS).map(([id, { title }]) => ({
        labels: turn.say(...title),
        value: choice("topics", "topic", id),
      })),
    ),
  ),
  uuid: ROUTING_GUIDE_ID,
  displayType: "topicPicker",
});

export default defineGuestScript<ChatAnswer>({
  start,
  steps: {
    again: start,

    topic(turn) {
      const { call, say, text } = turn;
      const topic = TOPICS[text];
      // Words that name no topic, such as "hello", are declined.
      if (!topic) return undefined;
      // These chips have no value, only the subject's title, which subjectOf recognizes in both
      // languages. "Something else" names no subject and therefore needs a value.
      const subjects = topic.subjects.map((subject) => ({ labels: SUBJECTS[subject].title[call.language] }));
      return {
        response: say("Which of these comes closest?", "¿Cuál se acerca más?"),
        ...withCards(
          turn,
          chips([
            ...subjects,
            { labels: say("Something else", "Otra cosa"), value: choice("topics", "search", text) },
          ]),
        ),
        displayType: "subTopicOptions",
      };
    },

    search(turn) {
      const { say, text } = turn;
      // For an unknown topic the whole chain gives undefined, which the check below turns into a
      // refusal to answer.
      const links = TOPICS[text]?.articles.map(([path, en, es], rank) => {
        // The rank counts from 0: the second article on billing gets {"query":"billing","rank":1}.
        // JSON brings double quotes, so the attribute around it has single ones.
        const query = JSON.stringify({ query: text, rank });
        return `<li><a href="${path}" data-vozidiquerydata='${query}'>${say(en, es)}</a></li>`;
      });
      if (!links) return undefined;
      return {
        response: [
          `${say("These articles may help:", "Estos artículos pueden ayudarte:")}<ul>${links.join("")}</ul>`,
          say("Shall we go on?", "¿Seguimos?"),
        ],
        ...withCards(
          turn,
          chips([
            { labels: say("Yes, go on", "Sí, sigamos"), value: choice("topics", "again") },
            { labels: say("No, thanks", "No, gracias"), value: choice("topics", "done") },
          ]),
        ),
        displayType: "searchLinks",
        isContinuePrompt: true,
      };
    },

    done: ({ say }) => ({
      response: say(
        "Glad to help. I’m here if you need me.",
        "Un gusto ayudarte. Aquí estoy si me necesitas.",
      ),
    }),
  },
});
