/*
 * Describes states of the assistant's screens and the steps that lead to each. The helpers build
 * on one another: doorway opens the navigator, asking sends a question there, answered waits for
 * the reply, and queued waits for an agent instead. Delays hold a state in place, and error
 * statuses bring about the failures.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { type Bench, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";
import { expect } from "vitest";

/**
 * The situation is spread last so that it wins: the guest scene passes an undefined customer to
 * replace "jane".
 */
const doorway = (situation?: Situation) =>
  renderScreen("VOZIDI_NAVIGATOR", { customer: "jane", ...situation });

const press = (app: Bench, name: string) => app.getByRole("button", { name }).click();
const see = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words).last()).toBeVisible();

async function asking(question: string, situation?: Situation) {
  const app = await doorway(situation);
  await app.getByRole("textbox").fill(question);
  await press(app, "Send");
  return app;
}

async function answered(situation?: Situation) {
  const app = await asking("Why is my internet slow in the evening?", situation);
  await see(app, "Related questions");
  return app;
}

async function queued() {
  // A queue of four minutes keeps the customer waiting while the scene is drawn.
  const app = await doorway({ prepare: (world) => world.control("chat", { queueMs: 240_000 }) });
  await press(app, "Chat with a live agent");
  await see(app, /to go/);
  return app;
}

/**
 * Both lists of the doorway, so that the loading and failed scenes meet them together.
 */
const lists = [`GET ${ASSISTANT_ROUTES.forYou}`, `GET ${ASSISTANT_ROUTES.threads}`];
const question = `POST ${ASSISTANT_ROUTES.question}`;

export default {
  doorway: () => doorway(),
  guest: () => doorway({ customer: undefined, flagSet: "new" }),
  loading: () => doorway({ faults: lists.map((route) => ({ route, delayMs: 10_000 })) }),
  failed: () => doorway({ faults: lists.map((route) => ({ route, status: 404 })) }),
  threads: () => renderScreen("CHAT_THREADS", { customer: "jane" }),
  async answer() {
    await (await answered()).getByRole("textbox").fill("How long does a restart take?");
  },
  async followUp() {
    const app = await answered();
    await press(app, "Where should I place an extender?");
    await see(app, "Our guide");
    // Five times 43 characters make 215, which shows the field with a long text.
    await app.getByRole("textbox").fill("My office is two floors above the gateway. ".repeat(5));
  },
  thinking: () => asking("Why is my internet slow?", { faults: [{ route: question, delayMs: 10_000 }] }),
  unanswered: () => asking("Why is my internet slow?", { faults: [{ route: question, status: 500 }] }),
  refused: () =>
    asking("Why is my internet slow?", {
      faults: [
        {
          route: question,
          status: 413,
          body: { errorTitle: "Your message is too long", errorMessage: "Use up to 500 characters." },
        },
      ],
    }),
  more: async () => press(await answered(), "More options"),
  queued,
  closing: async () => press(await queued(), "Close chat"),
  async agent() {
    const app = await queued();
    // Five minutes pass the queue of four, so the agent has joined.
    await app.moveClock(300_000);
    await see(app, /connected/);
    // Set before the message goes out, so that the typing notice it brings lasts for ten minutes.
    await app.control("chat", { typingMs: 600_000 });
    await app.getByRole("textbox").fill("My Wi-Fi drops every evening.");
    await press(app, "Send");
    await see(app, "Agent is Typing");
  },
} satisfies Scenes;
