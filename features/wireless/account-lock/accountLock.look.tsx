/*
 * Names the states of the account-lock screens that can be opened for a look, each as a function
 * that renders a screen for a sample customer and brings it to that state. The flow's helpers
 * build on each other: accounts presses Continue on the intro, and confirmation then picks an
 * account.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const UPDATE = `POST ${API_ROUTES.PEMBERLO.updateSafeguardStatus}`;

/**
 * The situation is spread last and can replace the customer; the account number must then be one
 * that suits the new customer.
 */
const lander = (situation?: Situation, ban = "004417285") =>
  renderScreen("WAL_STACK_NAVIGATOR", { customer: "jane", params: { ban }, ...situation });

const intro = (situation?: Situation) =>
  renderScreen("WalStackNavigator", { customer: "cole", flagSet: "new", ...situation });

async function accounts(situation?: Situation) {
  const app = await intro(situation);
  await app.getByRole("button", { name: "Continue" }).click();
  return app;
}

async function confirmation(situation?: Situation) {
  const app = await accounts(situation);
  await app.getByText("Account 004436712").click();
  return app;
}

export default {
  lander: () => lander(),
  landerWithoutLock: () => lander({ customer: "luis" }, "902114377"),
  landerLoading: () => lander({ faults: [{ route: "GET /msapi/*/v1/pages*", delayMs: 10_000 }] }),
  async landerTerms() {
    await (await lander()).getByRole("link", { name: "terms and conditions" }).click();
  },
  intro: () => intro(),
  refused: () => intro({ customer: "dana" }),
  accounts: () => accounts(),
  accountsFailed: () => accounts({ faults: [{ route: "GET /msapi/*/wal-status", status: 404 }] }),
  confirmation: () => confirmation(),
  async terms() {
    await (await confirmation()).getByRole("link", { name: "terms and conditions" }).click();
  },
  // The box comes first, because the button stays disabled until the terms are agreed to.
  async changeRefused() {
    const app = await confirmation({ faults: [{ route: UPDATE, status: 503 }] });
    await app.getByRole("checkbox").click();
    await app.getByRole("button", { name: "Lock account" }).click();
  },
} satisfies Scenes;
