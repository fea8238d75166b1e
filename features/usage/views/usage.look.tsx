/*
 * Scenes that open the usage screens in different states to be looked at. The lander and account
 * helpers render a screen for a default customer, and a scene's own situation is spread last, so
 * it can name another customer or add faults. Some scenes then go on to press a radio, an
 * accordion or the time range sheet.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { type Bench, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

/**
 * Method and path together pick out the call that the last two scenes delay or break.
 */
const route = `POST ${API_EXPERIENCE}${API_ROUTES.USAGE.wirelessUsage}`;

const lander = (usageType: "wireless" | "internet", situation?: Situation) =>
  renderScreen("DataUsageLander", { customer: "jane", params: { landerProps: { usageType } }, ...situation });

const account = (situation?: Situation) =>
  renderScreen("AccountUsageLander", { customer: "jane", ...situation });

const openSheet = (app: Bench) => app.getByRole("button", { name: /^Time range/ }).click();

async function inRange(app: Bench, name: string) {
  await openSheet(app);
  await app.getByRole("radio", { name }).click();
  await app.getByRole("button", { name: "Save" }).click();
}

export default {
  async wireless() {
    await (await lander("wireless")).getByRole("radio", { name: "Jane" }).click();
  },
  wirelessBills: async () => inRange(await lander("wireless"), "Previous bills"),
  internet: () => lander("internet"),
  internetToday: async () => inRange(await lander("internet"), "Today"),
  // Ends with the sheet open, unlike inRange, which saves and so closes it.
  sheet: async () => openSheet(await lander("internet", { customer: "noor" })),
  async account() {
    await (await account()).getByRole("button", { name: /^Calls/ }).click();
  },
  async hotspot() {
    await (await account()).getByRole("button", { name: /^Hotspot/ }).click();
  },
  accountInternet: () => account({ customer: "ravi" }),
  empty: () => lander("wireless", { customer: "nell" }),
  loading: () => lander("wireless", { faults: [{ route, delayMs: 10_000 }] }),
  failed: () => lander("wireless", { faults: [{ route, status: 503 }] }),
} satisfies Scenes;
