/*
 * Scenes of the bill history page: with bills, empty, loading, with the breakdown sheet open, and
 * with charges that failed to load.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const { billHistory, billBreakdown } = API_ROUTES.PAYMENTS;

const history = (situation?: Situation, accountNumber = "004417285") =>
  renderScreen("billHistoryPage", {
    customer: "jane",
    params: { accountNumber, serviceName: "Wireless" },
    ...situation,
  });

export default {
  bills: () => history(),
  empty: () => history({ customer: "nell" }, "004431001"),
  // The delay of ten seconds keeps the page in its loading state.
  loading: () => history({ faults: [{ route: `GET ${billHistory}`, delayMs: 10_000 }] }),
  async sheet() {
    await (await history()).getByRole("button", { name: "See bill breakdown" }).click();
  },
  // The failure is reported inside the body of the answer. The index counts from zero, so the
  // fourteenth button of the group is pressed.
  async chargesFailed() {
    const app = await history({
      faults: [{ route: `GET ${billBreakdown}`, body: { error: { status: 503 } } }],
    });
    await app.getByRole("group", { name: "Bill history" }).getByRole("button").nth(13).click();
  },
} satisfies Scenes;
