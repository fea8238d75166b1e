/*
 * Puts the main page into the states in which it is worth a look. Every scene renders it for a
 * customer; some change the answers of routes through faults, others go on to scroll or press
 * until the wanted state is there.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const home = (customer: string) => renderScreen("MainPage", { customer });

/**
 * The cards come after the page, so the words get up to 15 seconds to turn up before they are
 * scrolled to.
 */
async function scrolledTo(words: string, block: ScrollLogicalPosition = "start") {
  const app = await home("jane");
  const found = await app.getByText(words).findElement({ timeout: 15_000 });
  found.scrollIntoView({ block });
  return app;
}

export default {
  jane: () => home("jane"),
  omar: () => home("omar"),
  editedInHurry: () =>
    renderScreen("MainPage", {
      customer: "jane",
      prepare: ({ control }) => control("editor", { isInHurry: true }),
    }),
  // The page's answer is held back for 20 seconds, which leaves the placeholder on the screen.
  loading: () =>
    renderScreen("MainPage", {
      customer: "jane",
      faults: [{ route: "GET /msapi/*/pages/page", delayMs: 20_000 }],
    }),
  // Takes both answers: a page without sections counts as failed as long as the customer has an
  // active account.
  canceled: () =>
    renderScreen("MainPage", {
      customer: "jane",
      faults: [
        { route: "GET *user-accounts-info*", body: { accounts: [{ ban: "287301445", status: "C" }] } },
        { route: "GET /*/pages/page", body: { sections: [] } },
      ],
    }),
  async alerts() {
    const app = await home("jane");
    await app.getByRole("button", { name: /Show all/ }).click();
  },
  orders: () => scrolledTo("Order on its way", "center"),
  offers: () => scrolledTo("Up to $800 off Lumo 12", "center"),
  async offerDetails() {
    const app = await scrolledTo("Up to $800 off Lumo 12", "center");
    await app
      .getByRole("button", { name: /^See offer details/ })
      .first()
      .click();
  },
  async tourOfTabs() {
    const app = await home("jane");
    await app.getByRole("button", { name: /Take the tour/ }).click();
  },
  // The tour opens at its first step, and three presses, for step 1, 2 and 3, bring it to the
  // fourth.
  async tourOfHeader() {
    const app = await home("jane");
    await app.getByRole("button", { name: /Take the tour/ }).click();
    for (let step = 1; step < 4; step++) await app.getByTestId("next-button").click();
  },
} satisfies Scenes;
