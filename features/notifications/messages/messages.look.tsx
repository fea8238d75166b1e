/*
 * Opens the inbox and single messages in the states worth looking at; each scene renders one
 * screen for a set customer, and faults on the list's route bring about the slow and the failing
 * ones.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const { baseUrl, messages } = QUERY_API_ROUTES.MESSAGE_CENTER;
const route = `GET ${baseUrl}/${messages}`;

const inbox = (situation?: Situation) =>
  renderScreen("MessageCenterMainScreen", { customer: "jane", ...situation });

const message = (messageId: string) =>
  renderScreen("MessageCenterExpandedViewScreen", { customer: "jane", params: { messageId } });

export default {
  inbox: () => inbox(),
  async refreshing() {
    const app = await inbox({ flagSet: "legacy" });
    // Comes between the opening and the click, so that the refresh is what has to wait.
    await app.haveFaults({ route, delayMs: 10_000 });
    await app.getByRole("button", { name: "Refresh messages" }).click();
  },
  empty: () => inbox({ customer: "nell" }),
  loading: () => inbox({ faults: [{ route, delayMs: 10_000 }] }),
  warning: () => inbox({ faults: [{ route, body: { statusCode: 503 } }] }),
  sms: () => message("jane-1"),
  push: () => message("jane-2"),
  email: () => message("jane-3"),
} satisfies Scenes;
