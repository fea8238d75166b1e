/*
 * Drives the method picker in a real browser against the app's test services, mostly through
 * renderPicker, which opens the list and gathers the choices. The cases cover choosing, refusals,
 * reward points, both ways into click-to-pay with their failures, and the Apple Pay sheet. Reward
 * points are read straight from the store, while requests are checked in the app's journal.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig, settings } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { rewardCardDetailsSelector, rewardOfferDetailsSelector } from "@quarvel/features/payments/state";
import { type Bench, holdRequests } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { loadRewardOffer } from ".";
import { ucsHtml } from "./click-to-pay/ucs";
import { buildUrlForNativeWebView } from "./click-to-pay/webCheckout";
import { pressInFrame, renderPicker } from "./testing";

const { PAYMENTS } = API_ROUTES;
const method = (app: Bench, name: string) => app.getByRole("radio", { name, exact: false });
/**
 * Reads the store at the moment of the call, without waiting, so a test has to await whatever
 * brings the offer first.
 */
const points = () => getAppSelector(rewardOfferDetailsSelector)?.maxRedemptionMonetary;

it.each(["newest", "legacy"] as const)("a card's points come and go with it in %s", async (flagSet) => {
  const { app, row, expectChosen } = await renderPicker({ flagSet });
  await expect.element(method(app, "Everyday card")).toBeChecked();
  await method(app, "Everyday card").click();
  await expect.element(method(app, "Everyday card")).not.toBeInTheDocument();
  // Nothing waits here: the test holds only if the list stays until the offer has been stored.
  expect(points()).toBe("25.00");

  // Opens the list again; a bank account then clears the points and asks for no new ones, since
  // loadRewardOffer asks for cards only.
  await row.click();
  await method(app, "Household checking").click();
  await expectChosen("Household checking");
  expect(points()).toBeUndefined();
});

it("takes a method by the space bar", async () => {
  const { app, expectChosen } = await renderPicker();
  await expect.element(method(app, "Household checking")).toBeVisible();
  // Focus without a click, so that the key alone makes the choice.
  (method(app, "Household checking").element() as HTMLElement).focus();
  await userEvent.keyboard(" ");
  await expectChosen("Household checking");
});

it("drops an offer that answers for an earlier method", async () => {
  const { app, choices } = await renderPicker();
  await method(app, "Everyday card").click();
  // Left running on purpose. It has already marked its card and sent its request when the next
  // line starts, because an async function runs at once up to its first await.
  const earlier = loadRewardOffer(choices[0]?.displayed, "50.00");
  // Clears the mark and returns without a request, so the earlier answer finds another state than
  // its own and is dropped.
  await loadRewardOffer(undefined);
  await earlier;
  expect(points()).toBeUndefined();
});

// The offer is an extra: its failure is logged, while the list still closes and the card is chosen
// exactly once.
it("takes a card whose offer does not load", async () => {
  const { app, choices } = await renderPicker({
    faults: [{ route: `POST ${PAYMENTS.retrieveRewardsPoints}`, status: 503 }],
  });
  await method(app, "Everyday card").click();
  await expect.element(method(app, "Everyday card")).not.toBeInTheDocument();
  expect(choices).toHaveLength(1);
});

/**
 * A later day that cards may pay on and bank accounts may not. Apple Pay is refused as well,
 * although card is true, because the rule for later days knows just the two types CARD and
 * BANKACCOUNT.
 */
const later = { hasFutureDate: true, eligibility: { card: true, bank: false } };

// The first two rows are refused by kind, where Click to Pay counts as a card; the last two by
// date. Each shows its own toast and leaves the page's choice alone.
it.each([
  { name: "Household checking", options: { acceptCheck: false }, toast: "This method can’t be used" },
  { name: "Click to Pay", options: { acceptCreditCard: false }, toast: "This method can’t be used" },
  { name: "Household checking", options: later, toast: "This method can’t pay on that day" },
  { name: "Apple Pay", options: later, toast: "This method can’t pay on that day" },
])("refuses $name for $options", async ({ name, options, toast }) => {
  const { app, choices } = await renderPicker({ options });
  await method(app, name).click();
  await expect.element(app.getByText(toast)).toBeVisible();
  expect(choices).toEqual([]);
});

it("asks for no points for a later day, and reports the closing once", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const { app } = await renderPicker({ options: later });
  // Drops what was sent while the picker opened, so that only the choice is counted.
  clicks.mockClear();
  await method(app, "Everyday card").click();
  await expect.element(method(app, "Everyday card")).not.toBeInTheDocument();
  // With hasFutureDate the picker passes no amount on, and loadRewardOffer stops before its
  // request.
  expect(await app.journal(PAYMENTS.retrieveRewardsPoints)).toEqual([]);
  // The choice reports the closing with the method's type. When the sheet then closes, nothing is
  // due any more, so no second click follows.
  expect(clicks.mock.calls.map(([click]) => click?.linkName)).toEqual(["CARD"]);
});

/**
 * The flag set decides how the card network's page is shown, and the title is how the test finds
 * its frame.
 */
const ROADS = [
  { road: "the modal", flagSet: "newest", title: "Click to Pay" },
  { road: "the browser", flagSet: "legacy", title: "Web page" },
] as const;

it.each(ROADS)(
  "chooses a click-to-pay card in $road, without the last card's points",
  async ({ flagSet, title }) => {
    const { app, row, expectChosen, choices } = await renderPicker({ flagSet });
    await method(app, "Everyday card").click();
    await expect.element(method(app, "Everyday card")).not.toBeInTheDocument();
    await row.click();
    await expect.element(method(app, "Click to Pay")).toBeVisible();
    // Watched only from here, after the first card and the reopening. One click is expected: the
    // press itself, since closed() sends none for click-to-pay.
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockClear();
    await method(app, "Click to Pay").click();
    await pressInFrame(title, "Visa •••• 6411");

    await expectChosen("Click to Pay");
    expect(clicks.mock.calls.map(([click]) => click?.linkName)).toEqual(["Click to Pay"]);
    expect(choices.at(-1)?.selection).toEqual({
      clicktopay: { paymentToken: expect.any(String), shortCardNumber: "6411" },
    });
    // The card chosen before had left its details in the store; choosing click-to-pay must clear
    // them.
    expect(getAppSelector(rewardCardDetailsSelector)).toBeUndefined();
  },
);

// The first fault answers the chosen card with an empty body, the second refuses the token, and
// the third delivers a token answer whose address is no web page.
it.each([
  { ...ROADS[0], fault: { route: `POST ${PAYMENTS.clickToPayData}`, body: {} } },
  { ...ROADS[1], fault: { route: `GET ${PAYMENTS.clickToPayToken}`, status: 404 } },
  {
    ...ROADS[1],
    fault: {
      route: `GET ${PAYMENTS.clickToPayToken}`,
      body: { clickToPayBaseUrl: "javascript:steal()//", allowedCardTypes: [] },
    },
  },
])("keeps the method when $fault.route fails", async ({ flagSet, title, fault }) => {
  const { app, choices } = await renderPicker({ flagSet, faults: [fault] });
  await method(app, "Click to Pay").click();
  // Only the POST comes after a card was pressed. The token is asked for earlier, so with those
  // faults there is no frame to press in.
  if (fault.route.startsWith("POST")) await pressInFrame(title, /Visa/);
  await expect.element(app.getByText("Click to Pay didn’t work")).toBeVisible();
  expect(choices).toEqual([]);
});

it("drops a click-to-pay card that arrives after the list was left", async () => {
  const { app, choices, press } = await renderPicker();
  // Holds the card's data back, so that the list can be cancelled while the answer is still on its
  // way.
  const letThrough = holdRequests(PAYMENTS.clickToPayData);
  await method(app, "Click to Pay").click();
  await pressInFrame("Click to Pay", /Visa/);
  await expect.element(page.getByTitle("Click to Pay")).not.toBeInTheDocument();
  await press("Cancel");
  letThrough();
  await expect.poll(() => app.journal(PAYMENTS.clickToPayData)).toMatchObject([{ status: 200 }]);
  // Awaited once more to leave the app a moment to handle the answer; an empty list of choices
  // would prove little too early.
  await app.journal(PAYMENTS.clickToPayData);
  expect(choices).toEqual([]);
});

it("keeps the older page's row busy until the card from the browser is there", async () => {
  const { app, row, expectChosen } = await renderPicker({ flagSet: "legacy" });
  const letThrough = holdRequests(PAYMENTS.clickToPayData);
  await method(app, "Click to Pay").click();
  await pressInFrame("Web page", /Visa/);
  // The list has stepped aside by now, and the row shows as loading until the promise given to
  // onStepAside settles.
  await expect.element(row).toBeDisabled();
  letThrough();
  await expectChosen("Click to Pay");
  await expect.element(row).toBeEnabled();
});

// An HTML parser ends a script at the first closing tag, even inside a string, so the amount must
// not bring one in unchanged.
it("lets no amount end the script of the card network's page", () => {
  expect(ucsHtml("</script><script>steal()")).not.toContain("<script>steal");
});

it("closes the modal when the card network's script does not load", async () => {
  // Replaces the getter for the environment in use. The settings are shared with the other tests,
  // hence the restoring at the end.
  const script = vi.spyOn(
    settings.clickToPay[appConfig.isProd ? "production" : "sandbox"],
    "scriptUrl",
    "get",
  );
  script.mockReturnValue(`${location.origin}/partners/gone.js`);
  onTestFinished(() => script.mockRestore());
  const { app } = await renderPicker();
  await method(app, "Click to Pay").click();
  await expect.element(app.getByText("Click to Pay didn’t work")).toBeVisible();
  await expect.element(page.getByTitle("Click to Pay")).not.toBeInTheDocument();
});

// The address has a query already, so the parameters follow "v=2" with "&". They are form-encoded:
// "a b" becomes "a+b" and the comma between card types "%2C".
it("puts the checkout's parameters behind those of its address", () => {
  const checkout = { checkOutId: "a b", cartId: "7", allowedCardTypes: ["master", "visa"] };
  expect(
    buildUrlForNativeWebView({ ...checkout, clickToPayBaseUrl: "https://pay.example/go?v=2" }, "9.50"),
  ).toBe(
    "https://pay.example/go?v=2&checkoutId=a+b&cartId=7&allowedCardTypes=master%2Cvisa&currency=USD&channel=mobile" +
      "&masterCryptoFormat=UCAF%2CICC&suppressShippingAddress=false&locale=en_US&amount=9.50",
  );
});

// Cancelling is no error: both halves of the pair are undefined then.
it.each([
  { button: "Pay", data: expect.objectContaining({ cardHolderName: "Jane" }) },
  { button: "Cancel", data: undefined },
])("the browser's Apple Pay sheet closes on $button", async ({ button, data }) => {
  await renderPicker();
  // Not awaited yet, because it settles only after a button in the sheet is pressed.
  const outcome = authorizeApplePay({ amount: { amountDue: "12.50" } });
  await expect.element(page.getByTitle("Apple Pay")).toBeVisible();
  await pressInFrame("Apple Pay", button);
  expect(await outcome).toEqual([undefined, data]);
  await expect.element(page.getByTitle("Apple Pay")).not.toBeInTheDocument();
});
