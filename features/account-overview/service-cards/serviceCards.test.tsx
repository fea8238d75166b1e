/*
 * Draws the service cards for sample customers and checks what they show, what they report and
 * where their presses lead. Navigation is held, mocked or read from the list of opened links,
 * depending on the way the press takes.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { selectInternetDetails } from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { holdNavigation, renderCard } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const card = (name: string, customer: string) => renderCard(name, { customer, flagSet: "legacy" });

it("each internet service has a row with its state, and a fixed-wireless one leads to the hub", async () => {
  // Spied on before the card is drawn, because impressions sent during drawing would otherwise be
  // missed.
  const seen = vi.spyOn(AnalyticsManager, "sendRNImpression");
  const app = await card("WBB_CARD", "wes");
  await expect.element(app.getByText(/will be suspended from \w+\s\d+ to \w+\s\d+/)).toBeVisible();
  await expect.element(app.getByText("Canceled service")).toBeVisible();
  expect(app.getByRole("button", { name: /card button/ }).elements()).toHaveLength(7);
  expect(seen).toHaveBeenCalledWith(
    expect.objectContaining({ slotOrder: 5, contentFriendlyName: "WBB - SUSPENDED card" }),
  );

  // Set up before the click, so that `opened` can tell which page the click asked for.
  const opened = holdNavigation();
  await app.getByRole("button", { name: /Orchard Bend/ }).click();
  expect(opened()?.name).toBe("internetHubPage");
  // The fallback of -1 finds no service, so a selection that was never stored fails the test
  // instead of passing for the first row.
  const { accountServicesList, selectedInternetIndex = -1 } = getAppSelector(selectInternetDetails);
  expect(accountServicesList[selectedInternetIndex]?.accountNumber).toBe("541210079");
});

it("the box of an unpaid service leads to the payment of that very account", async () => {
  // The mock keeps the press from really navigating. Its removal is registered at once, so it also
  // happens when an expectation fails and later tests get the real handler.
  const navigate = vi.spyOn(nativeFlowNavigationHandler, "navigate").mockReturnValue();
  onTestFinished(() => navigate.mockRestore());
  const app = await card("WBB_CARD", "wes");
  await app.getByRole("button", { name: "Pay to restore service" }).click();
  // Matching the whole list of calls also proves that there was exactly one.
  expect(navigate.mock.calls).toMatchObject([
    [{ nativeFlowId: "oneClickPayment", accountNumber: "541210079" }],
  ]);
});

// `signsInAnew` is the expected `alwaysUseFirstTimeUrl` of the opened link; the two internet
// management pages and the business page set it.
it.each([
  {
    name: "WBB_CARD",
    customer: "wes",
    press: /Old Mill Road/,
    path: "/acctmgmt/internet/dsl",
    signsInAnew: true,
  },
  {
    name: "WBB_CARD",
    customer: "jane",
    press: /Alder Lane/,
    path: "/acctmgmt/internet/plan",
    signsInAnew: true,
  },
  {
    name: "WBB_CARD",
    customer: "jane",
    press: /Move your service/,
    path: "/internet/moving",
    signsInAnew: false,
  },
  {
    name: "SMB_CARD",
    customer: "studio",
    press: /business account/,
    path: "/acctmgmt/business",
    signsInAnew: true,
  },
  {
    name: "PREPAID_CARD",
    customer: "luis",
    press: /prepaid account/,
    path: "/acctmgmt/prepaid",
    signsInAnew: false,
  },
])("$press opens $path", async ({ name, customer, press, path, signsInAnew }) => {
  const app = await card(name, customer);
  await app.getByText(press).click();
  // Polled, as the link may be opened some time after the click.
  await expect.poll(app.links).toMatchObject([{ url: location.origin + path }]);
  // A link without the flag counts as false.
  expect(Boolean(app.links()[0]?.alwaysUseFirstTimeUrl)).toBe(signsInAnew);
});
