/*
 * Sets up named scenes of the internet page and of the suspension flow, each left standing at the
 * point worth looking at. Every scene starts from one sample account, which open places in the
 * store, and the later ones click their way on from there.
 */
import { getAppDispatch } from "@quarvel/core/store";
import {
  type InternetService,
  setAccountServicesList,
  setSelectedInternetIndex,
} from "@quarvel/features/internet/details";
import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";

/**
 * Has one line for each of three cost groups, which add up to 65 + 10 - 5 = 70. The highlights
 * carry tags and an escaped ampersand, so the scenes also show how that text is taken apart.
 */
const account: InternetService = {
  internetType: "WBB",
  accountName: "Velora Internet",
  accountNumber: "541210031",
  serviceAddress: "310 Mesa Drive, Tulsa, OK",
  planHighlights: "<li>Speeds up to 300 Mbps</li><li>Unlimited data &amp; no annual contract</li>",
  addOns: [{ name: "Extended Wi-Fi Coverage Service" }],
  costLines: [
    { lineType: "PLAN", lineName: "Velora", linePrice: 65 },
    { lineType: "ADDONS", lineName: "Extended Wi-Fi Coverage Service", linePrice: 10 },
    { lineType: "DISCOUNTS", lineName: "Kindrel discount", discountName: "KRL", linePrice: -5 },
  ],
  equipment: [{ name: "Gateway", description: "QV-450" }],
};

/**
 * Fields in change replace those of the sample, as in the overdue scene, which differs only by its
 * account number.
 */
const open = (screen: "internetHubPage" | "SuspensionFlowStack", change?: InternetService) =>
  renderScreen(screen, {
    customer: "wes",
    async prepare() {
      getAppDispatch()(setAccountServicesList([{ ...account, ...change }]));
      getAppDispatch()(setSelectedInternetIndex(0));
    },
  });

/**
 * Takes the last match, as more than one button on the page can bear the same name.
 */
const tap = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();

/** The flow, up to the page that shows the last of these words. */
async function suspend(pages: string[], change?: InternetService) {
  // Waiting for the words after each Continue makes sure the next page is there before the next
  // tap. Two entries mean two taps, and an empty list stops at the reasons with one chosen.
  const app = await open("SuspensionFlowStack", change);
  await app.getByRole("radio", { name: /Vacation/ }).click();
  for (const words of pages) {
    await tap(app, "Continue");
    await app.getByText(words, { exact: false }).first().findElement();
  }
  return app;
}

export default {
  hub: () => open("internetHubPage"),
  cost: async () => tap(await open("internetHubPage"), "See cost details"),
  reasons: () => suspend([]),
  dates: () => suspend(["How long"]),
  review: () => suspend(["How long", "Review your"]),
  overdue: () => suspend(["Past due"], { accountNumber: "541210048" }),
  async suspended() {
    const app = await suspend(["How long", "Review your"]);
    await app.getByRole("checkbox").click();
    await tap(app, "Suspend service");
    await app.getByText("Your suspension is set").findElement();
  },
} satisfies Scenes;
