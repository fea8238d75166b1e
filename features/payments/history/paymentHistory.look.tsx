/*
 * Lists named scenes of both pages, each rendered for a test customer and, where needed, with an
 * altered answer from the payments route. A scene's own settings are spread last, so they win over
 * the defaults.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const route = `GET ${API_ROUTES.PAYMENTS.paymentHistory}`;
const params = { accountNumber: "004417285", headerTitle: "Wireless" };

const history = (situation?: Situation) =>
  renderScreen("PaymentHistoryPageZidarudu", { customer: "jane", params, ...situation });
const classic = (situation?: Situation) =>
  renderScreen("PaymentHistoryPage", { customer: "jane", flagSet: "legacy", params, ...situation });
const none = { faults: [{ route, body: { paymentActivityList: [] } }] };

export default {
  history: () => history(),
  // The screen must have rendered before a row can be looked up and pressed, hence the inner
  // await.
  details: async () => (await history()).getByRole("button", { name: /\$25.00/ }).click(),
  empty: () => history(none),
  failed: () => history({ faults: [{ route, status: 404 }] }),
  classic: () => classic(),
  classicEmpty: () => classic(none),
  classicDetails: async () => (await classic()).getByRole("button", { name: /\$25.00/ }).click(),
} satisfies Scenes;
