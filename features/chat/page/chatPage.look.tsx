import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { type Bench, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";
import { expect } from "vitest";

const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).first()).toBeVisible();

const chat = (situation?: Situation) =>
  renderScreen("ZELVO_CHAT_STACK", { customer: "jane", flagSet: "new", ...situation });

async function afterSaying(message: string, situation?: Situation) {
  const app = await chat(situation);
  await app.getByRole("textbox", { name: "Message" }).fill(message);
  await app.getByRole("button", { name: "Send" }).click();
  return app;
}

export default {
  welcome: () => chat(),
  newest: () => chat({ flagSet: "newest" }),
  loading: () => chat({ faults: [{ route: `POST ${CHAT_ROUTES.message}`, delayMs: 10_000 }] }),
  failed: () => chat({ faults: [{ route: `POST ${CHAT_ROUTES.message}`, status: 503 }] }),
  queue: async () => sees(await afterSaying("agent"), /Estimated wait/),
  async agent() {
    const app = await afterSaying("agent", {
      prepare: (world) => world.control("chat", { queueMs: 0, typingMs: 0 }),
    });
    await sees(app, /Marisol/);
    await app.haveFaults({ route: `POST ${CHAT_ROUTES.agent}`, status: 503 });
    await app.getByRole("textbox", { name: "Message" }).fill("My bill is higher than last month");
    await app.getByRole("button", { name: "Send" }).click();
    await app
      .getByRole("textbox", { name: "Message" })
      .fill("It has been like that since we moved to the new house in spring");
  },
  async leaving() {
    await (await chat()).getByRole("button", { name: "End chat" }).click();
  },
  async survey() {
    const app = await afterSaying("hello");
    await app.getByRole("button", { name: "End chat" }).click();
    await app.getByRole("button", { name: "Exit anyway" }).click();
    await app.getByRole("radio", { name: "4 of 5" }).first().click();
    await app.getByRole("radio", { name: "Yes" }).click();
    await app.getByRole("button", { name: "Submit feedback" }).click();
  },
} satisfies Scenes;
