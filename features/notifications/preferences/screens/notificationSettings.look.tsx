/*
 * Scenes of the notification settings, each opened for a test customer with the flags or faults
 * that bring out one state. They share the settings helper, whose default customer a scene can
 * override.
 */
import { PUSH_PREFERENCES_PATH } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const route = `GET ${PUSH_PREFERENCES_PATH}`;

const settings = (situation?: Situation) =>
  renderScreen("NotificationSettings", { customer: "jane", ...situation });

export default {
  newest: () => settings(),
  manyAccounts: () => settings({ customer: "cole" }),
  older: () => settings({ flagSet: "new" }),
  legacy: () => settings({ customer: "nell", flagSet: "legacy" }),
  loading: () => settings({ faults: [{ route, delayMs: 10_000 }] }),
  empty: () => settings({ faults: [{ route, body: { status: "SUCCESS", accounts: [] } }] }),
  failed: () => settings({ faults: [{ route, status: 404 }] }),
  // Loading works and the save gets a 503, so the click leads to the refusal.
  async refused() {
    const app = await settings({ faults: [{ route: `POST ${PUSH_PREFERENCES_PATH}`, status: 503 }] });
    await app.getByRole("switch", { name: /Offers/ }).click();
  },
} satisfies Scenes;
