/*
 * Drives the benefits screens inside the running app and checks what the customer sees, which
 * clicks are reported and what the hub's request carries. Tests start from a situation, that is a
 * customer, a flag set and faults that replace or break the hub's answer. While the app runs, the
 * control call changes the state of the verification on the server's side, so the order of that
 * call and of opening the hub decides what a test proves.
 */
import { AnalyticsManager, AnalyticsMORVASK } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderCard, renderInApp, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const HUB = `POST ${API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl}`;
const jane = { customer: "jane", flagSet: "new" } satisfies Situation;

/**
 * The test's own situation is spread last, so its customer replaces the default one while the flag
 * set stays.
 */
const openHub = (situation?: Situation) => renderScreen("BENEFITS_HUB_ROOT_MODAL", { ...jane, ...situation });

it("leads from the hub to its terms, and reports the way back", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await openHub();
  await expect.element(app.getByText("Member since March 2022")).toBeVisible();
  await expect.element(app.getByText("No activation or upgrade fees²")).toBeVisible();
  await app.getByRole("button", { name: "Terms and conditions" }).click();
  // The superscript 2 on the perk above points to this paragraph of the terms.
  await expect.element(app.getByText(/^2\) Fees are returned/)).toBeVisible();

  await app.getByRole("button", { name: "Back" }).click();
  // Polled because the report of the way back may follow the click with a delay. Other links may
  // be reported too, so the list only has to contain this one.
  await expect
    .poll(() => clicks.mock.calls.map(([click]) => click?.linkDestinationUrl))
    .toContain("/myquarvelapp/virtual/benefitshub");
});

it.each([
  { status: "pending", says: "We’re checking your eligibility" },
  { status: "expired", says: "Your verification expired" },
  { status: "cancel", says: "Your verification was canceled" },
  { status: "error", says: "We couldn’t verify you" },
])("tells an Appreciation member of the status $status", async ({ status, says }) => {
  // The app starts without the hub, so the status is in place before the hub first asks for it.
  const app = await renderInApp(null, { ...jane, customer: "dana" });
  await app.control("benefits", { status });
  rootNavigation.navigate("BENEFITS_HUB_ROOT_MODAL");
  await expect.element(app.getByText(says)).toBeVisible();
  await expect.element(app.getByText("Thank you for teaching")).toBeVisible();
});

it("shows what a verification on the site has changed", async () => {
  const app = await openHub({ customer: "dana" });
  await app.getByRole("button", { name: "Upload a document" }).click();
  // Waits until the browser lies over the hub. Going back sooner could leave the hub itself
  // instead of the browser.
  await expect.poll(() => app.route()?.name).toBe("InAppBrowser");
  await app.control("benefits", { status: "success" });
  // The hub is not opened again here: coming back to it must be enough to show the new status.
  rootNavigation.goBack();
  await expect.element(app.getByRole("button", { name: "Shop member deals" })).toBeVisible();
});

it("thanks a member of an unknown kind in general words, and leaves a company's account to the company", async () => {
  const labels = { genericSubHeader: "Thank you" };
  // No subscription type is given, so the hub takes the Appreciation wording. The kind "pilot" has
  // no label of its own, which leaves the generic one. The liability type CRU keeps the button
  // away although the answer brings one.
  const body = {
    title: "Appreciation",
    appreciationType: "pilot",
    labels,
    liabilityType: "CRU",
    button: { label: "Verify" },
  };
  const app = await openHub({ faults: [{ route: HUB, body }] });
  await expect.element(app.getByText("Thank you")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Verify" })).not.toBeInTheDocument();
});

// The rows send null where the types know only a missing value, and a status outside the known
// ones. "review" has no mark of its own and gets the one for a canceled verification. In each case
// the perks must still be drawn.
it.each([
  { screen: "BENEFITS_MODAL", change: { termsAndConditions: null, headerImageUrl: null } },
  { screen: "BENEFITS_MODAL", change: { termsAndConditions: { modalTitle: "Terms", termsText: null } } },
  { screen: "BENEFITS_HUB_ROOT_MODAL", change: { enrollment: { status: "review", title: "In review" } } },
] as const)("$screen shows the perks in spite of $change", async ({ screen, change }) => {
  const body = { perks: { benefits: ["No fees"] }, ...change };
  const app = await renderScreen(screen, { ...jane, faults: [{ route: HUB, body }] });
  await expect.element(app.getByText("No fees")).toBeVisible();
});

it("reports a closed hub, and asks anew when it is opened again", async () => {
  const closed = vi.spyOn(AnalyticsMORVASK, "modalClosed");
  const app = await openHub({ customer: "dana" });
  await expect.element(app.getByText("We need a document")).toBeVisible();
  // Drops whatever was reported while the hub opened, so that the single call expected below can
  // only come from the close button.
  closed.mockClear();
  await app.getByRole("button", { name: "Close" }).click();
  await expect.poll(() => closed.mock.calls).toHaveLength(1);
  await app.control("benefits", { status: "success" });
  // The status changed while the hub was closed. An answer kept from the first opening would still
  // ask for a document.
  rootNavigation.navigate("BENEFITS_HUB_ROOT_MODAL");
  await expect.element(app.getByText("You’re verified")).toBeVisible();
});

it("the header's button opens a member's benefits, and is gone for the next customer", async () => {
  const app = await renderScreen("MoreTabScreen", jane);
  // A locator, not an element: it is looked up anew at each use, so the same constant serves after
  // the next customer has signed in.
  const button = app.getByRole("button", { name: "Your benefits" });
  await button.click();
  await expect.element(app.getByText("Through Harborview Health")).toBeVisible();
  await app.signOut();
  await app.signIn("ravi");
  await app.getByRole("tab", { name: "More" }).click();
  // Waits for the new customer's page first. Checked too early, the missing button would prove
  // nothing, as the page might not be drawn yet.
  await expect.element(app.getByRole("heading", { name: "Ravi", exact: true })).toBeVisible();
  await expect.element(button).not.toBeInTheDocument();
  rootNavigation.navigate("BENEFITS_MODAL");
  await expect.element(app.getByText("No membership yet")).toBeVisible();
});

it("opens the hub of the membership that the profile names", async () => {
  const app = await renderScreen("MoreTabScreen", jane);
  await app.getByText("Kindrel benefits").click();
  await expect.element(app.getByText("Member since March 2022")).toBeVisible();
  // Takes the first request to the hub, whose body must carry the ids of the membership that was
  // tapped.
  const [request] = await app.journal(API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl);
  expect(request?.body).toEqual({ fanId: "04418827", associatedBans: ["004417285"] });
});

it("offers another try when the hub fails", async () => {
  const app = await openHub({ faults: [{ route: HUB, status: 404 }] });
  await expect.element(app.getByText("We can’t load your benefits right now")).toBeVisible();
  // Called without faults, so that the second request is no longer answered with the 404.
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Membership perks")).toBeVisible();
});

it("leads from the card to the page of the membership's account", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNImpressionClick");
  const app = await renderCard("KINDREL_BENEFITS_CARD", jane);
  await app.getByText("Kindrel Program").click();
  // Needs no polling, as the press handler reports before it navigates. The first row has index 0
  // and is reported as order 1.
  expect(clicks.mock.lastCall?.[0]).toMatchObject({
    componentOrder: 1,
    contentFriendlyName: "Kindrel Program",
  });
  // The page gets the first account of the membership. The route is polled because navigation
  // takes its time.
  await expect.poll(() => app.route()?.params).toMatchObject({ accountNumber: "004417285" });
});

it("opens the page by its link, and its terms in a sheet", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  app.openLink("native://KINDREL_BENEFITS_PAGE");
  await expect.element(app.getByText("Account 004417285")).toBeVisible();
  await expect.element(app.getByRole("heading", { name: "Benefits", exact: true })).toBeVisible();
  await app.getByText("See terms and conditions").click();
  await app.getByRole("button", { name: "Got it" }).click();
  // The terms must be gone with their sheet, not merely covered by something else.
  await expect.element(app.getByText(/Fees are returned/)).not.toBeInTheDocument();
});
