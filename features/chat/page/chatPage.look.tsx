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
  async refused() {
    const app = await chat();
    await sees(app, /I’m Zelvo/);
    const route = `POST ${CHAT_ROUTES.message}`;
    const body = { errorTitle: "Your message is too long", errorMessage: "Use up to 500 characters." };
    await app.haveFaults({ route, status: 413, body, times: 1 }, { route, status: 404, times: 1 });
    for (const message of ["My bill is higher than last month", "Hello?"]) {
      await app.getByRole("textbox", { name: "Message" }).fill(message);
      await app.getByRole("button", { name: "Send", exact: true }).click();
      await sees(app, message);
      await expect.element(app.getByText(/^Not sent/).nth(message === "Hello?" ? 1 : 0)).toBeVisible();
    }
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
