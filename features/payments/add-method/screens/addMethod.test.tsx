/*
 * Drives the add-method flow in a browser, against a bench that keeps a journal of requests and
 * can delay, fail or hold them. Tests go to a form by pressing what a customer would press, then
 * compare the screen with what was posted. As ravi they go through the picker of a payment; as
 * jane they add on the page of stored methods. Many of them guard one rule: a card is stored once,
 * whatever becomes of the answer.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector, store } from "@quarvel/core/store";
import { provideIndividualId } from "@quarvel/features/payments/add-flow";
import { type PickerSituation, renderPicker } from "@quarvel/features/payments/methods/testing";
import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import {
  billAndPaymentDispatch,
  rewardOfferDetailsSelector,
  setManageAutoPayData,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, loseConnection, renderInApp } from "@quarvel/testing/screens";
import { afterEach, expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";
import { trustly } from "../bank-link/trustly";

const { PAYMENTS } = API_ROUTES;
/**
 * Faults are matched by method and path. A fault on ADD leaves the GET on the same path alone,
 * which loads the ways to add.
 */
const ADD = `POST ${PAYMENTS.addPaymentMethod}`;
/**
 * The keys are the labels by which the fields are found. The expiry is typed without its slash:
 * 1239 reads 12/39 in the form.
 */
const CARD = {
  "Card number": "4242424242424242",
  "Expiry (MM/YY)": "1239",
  "Security code": "123",
  "Billing ZIP code": "78704",
};

const asRavi = (situation?: PickerSituation) => renderPicker({ customer: "ravi", ...situation });
/**
 * Filters by method because the same path also answers a GET, which would spoil the counts.
 */
const posted = async (app: Bench, path: string) =>
  (await app.journal(path)).filter(({ method }) => method === "POST").map(({ body }) => body);
const tick = (app: Bench, name: string) => app.getByRole("checkbox", { name }).click();
/**
 * The provider's pages run in a frame, where the app's own queries don't reach.
 */
const webPage = () => page.frameLocator(page.getByTitle("Web page", { exact: true }));

/**
 * `change` is spread last, so a test can replace one value and keep the rest of CARD.
 */
async function withCardTyped(situation?: PickerSituation, change = {}) {
  const flow = await asRavi(situation);
  await flow.press("Credit or debit card");
  await flow.type({ ...CARD, ...change });
  return flow;
}

/** The app drops what pages say twice within a second, also when the first time was in the test before. */
const untilHeard = () => new Promise((resolve) => setTimeout(resolve, 1000));

/**
 * Plays the customer at the provider, from choosing a bank to signing in.
 */
async function signInAt(app: Bench, bank: string) {
  await untilHeard();
  await webPage().getByRole("button", { name: bank }).click();
  // The sign-in fields belong to the page that follows the bank's button, so this waits for a
  // frame with a source before looking for them.
  await expect.poll(() => document.querySelector("iframe[src]")).toBeTruthy();
  await webPage().getByLabelText("Username").fill("ravi");
  await webPage().getByLabelText("Password").fill("harbor-days");
  await webPage().getByRole("button", { name: "Sign in" }).click();
  // Returns once the browser has left the front, so callers can go straight on with the app's next
  // screen.
  await expect.poll(() => app.route()?.name).not.toBe("InAppBrowser");
}

/** Fills the card form on jane's page of stored methods. */
async function withSpareCardTyped(situation?: PickerSituation, change = {}) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManagePaymentMethods("004417285");
  await app.getByRole("button", { name: "Credit or debit card" }).click();
  // The nickname can be filled at once: on this page no box has to be ticked first, as it has in
  // the picker.
  for (const [label, value] of Object.entries({ ...CARD, Nickname: "Spare card", ...change })) {
    await app.getByLabelText(label, { exact: true }).fill(value);
  }
  // Saving is left to the caller, who can set faults or cut the connection between typing and
  // pressing.
  return { app, save: () => app.getByRole("button", { name: "Save" }).click() };
}

// Spies put on the shared AnalyticsManager would otherwise go on counting in the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it.each(["newest", "legacy"] as const)(
  "hands a card that is not stored to the page alone, in %s",
  async (flagSet) => {
    const { app, expectChosen, choices, press } = await withCardTyped({ flagSet });
    // Keeps each state that the store passes through. A card number that was there for one update
    // and then removed would be missed by a look at the final state alone.
    const states: string[] = [];
    onTestFinished(store.subscribe(() => states.push(JSON.stringify(store.getState().billAndPayment))));
    await expect.element(app.getByTestId("hiddenFromReplay").getByLabelText("Card number")).toBeVisible();
    await press("Save");

    await expectChosen("•••• 4242");
    // The card is handed over with plain digits and a formatted expiry: 1239 has become 12/39.
    // Comparing the whole list of choices also shows that it was chosen once.
    const card = { cardNumber: "4242424242424242", expires: "12/39", securityCode: "123", zipCode: "78704" };
    expect(choices.map(({ selection }) => selection)).toEqual([{ creditOrDebitCard: card }]);
    // A card that isn't to be stored is still posted, with storePayment false.
    expect(await posted(app, PAYMENTS.addPaymentMethod)).toMatchObject([
      { storePayment: false, flowType: 0 },
    ]);
    // Searches the recorded states, the whole store as it is now, and the current route with its
    // params.
    expect(JSON.stringify([states, store.getState(), rootNavigation.getCurrentRoute()])).not.toContain(
      card.cardNumber,
    );
  },
);

it("stores a card once for two presses, for the account being paid, with its points and on file", async () => {
  const { app, row, expectChosen, type } = await withCardTyped({}, { "Card number": "4012888888881881" });
  billAndPaymentDispatch(setManageAutoPayData({ accountNumber: "318820417" }));
  await tick(app, "Save for future payments");
  await type({ Nickname: "Points card" });
  await tick(app, "If my service is canceled, charge this card for what I still owe");
  const save = app.getByRole("button", { name: "Save" }).element() as HTMLElement;
  // Both clicks fall in the same task, with no await between them, so the second comes before the
  // app can have redrawn the button. Clicks through the locator would leave it time to do so.
  save.click();
  save.click();

  await expectChosen("Points card");
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(1);
  expect(await posted(app, PAYMENTS.addUpdateSecurityCardOnFile)).toHaveLength(1);
  expect(getAppSelector(rewardOfferDetailsSelector)?.maxRedemptionMonetary).toBe("10.00");
  // Opens the picker again, to see that the new card is the one checked there.
  await row.click();
  await expect.element(app.getByRole("radio", { name: /Points card/ })).toBeChecked();
});

/**
 * Stands for answers that say nothing about the card, such as a 503 or JSON that breaks off, as
 * against a refusal by the service.
 */
const NOT_REACHED = "We couldn’t save this method";

// `change` types another card, which the bench itself declines; `fault` replaces the answer. A 200
// can carry a refusal too, so the status code doesn't settle it. Where the service sends a
// message, as in "Use another card.", that text is shown in place of the general one.
it.each([
  { how: "declined", change: { "Card number": "4000000000000127" }, toast: "We couldn’t verify this card" },
  {
    how: "refused in a 200",
    fault: { body: { error: { errorId: "E1" } } },
    toast: "We couldn’t add this method",
  },
  {
    how: "refused with a message alone",
    fault: { status: 400, body: { error: { errorId: "E1", errorMessage: "Use another card." } } },
    toast: "Use another card.",
  },
  {
    how: "answered with another status than success",
    fault: { body: { status: "FAILED" } },
    toast: "We couldn’t add this method",
  },
  { how: "answered with broken JSON", fault: { body: '{"status":' }, toast: NOT_REACHED },
  { how: "answered with a 503", fault: { status: 503 }, toast: NOT_REACHED },
])("a card that is $how stays in the form, and is not put on file", async ({ change, fault, toast }) => {
  // For the row without a fault, `fault && [...]` stays undefined and the request gets the bench's
  // ordinary answer.
  const { app, choices, press } = await withCardTyped(
    { faults: fault && [{ route: ADD, ...fault }] },
    change,
  );
  await tick(app, "If my service is canceled, charge this card for what I still owe");
  await press("Save");

  await expect.element(app.getByText(toast)).toBeVisible();
  await expect.element(app.getByLabelText("Expiry (MM/YY)")).toHaveValue("12/39");
  expect(choices).toEqual([]);
  // The on-file box was ticked, so a post here would mean that the second step ran although the
  // first had failed.
  expect(await posted(app, PAYMENTS.addUpdateSecurityCardOnFile)).toEqual([]);
});

it("takes a press right after a wrong field, and tells of that field when the next is entered", async () => {
  // Three digits where five are needed, so the field has a problem as soon as it is left.
  const { app } = await withCardTyped({}, { "Billing ZIP code": "787" });
  const box = app.getByRole("checkbox", { name: "Save for future payments" });
  // The press lasts 150 ms, which leaves time for a redraw between pointer down and up. If the ZIP
  // code's message came in at that moment, the box would move from under the pointer and the click
  // would be lost. So the message has to wait until the next field is entered.
  await box.click({ delay: 150 });
  await expect.element(box).toBeChecked();
  await app.getByLabelText("Nickname").click();
  await expect.element(app.getByText("Enter 5 digits")).toBeVisible();
});

it("cannot be left while the card is on its way", async () => {
  const { app, press, expectChosen } = await withCardTyped();
  // The request stays under way until letThrough is called, which gives the test a moment to try
  // to leave.
  const letThrough = holdRequests(PAYMENTS.addPaymentMethod);
  await press("Save");
  rootNavigation.goBack();
  // Looked at right after goBack, while the request is still held. Once it is let through, the
  // card is chosen as usual.
  expect(app.route()?.name).toBe("makePaymentAddCreditDebitCard");
  letThrough();
  await expectChosen("•••• 4242");
});

/** The answer is lost, and nobody can look. */
const NOTHING_KNOWN = [
  { route: ADD, status: 504, arrives: true },
  { route: `GET ${PAYMENTS.paymentMethods}`, status: 503 },
];

it("keeps the form while nobody knows whether the card was stored, and lists it once that is seen", async () => {
  const { app, save } = await withSpareCardTyped();
  // The post arrives at the bench but is answered with a 504, and the list that could settle the
  // matter answers with a 503. The form therefore can say neither that the card was stored nor
  // that it was not.
  await app.haveFaults(...NOTHING_KNOWN);
  await save();

  await expect.element(app.getByText("This method may have been saved", { exact: false })).toBeVisible();
  await expect.element(app.getByLabelText("Expiry (MM/YY)")).toHaveValue("12/39");
  // Called without arguments it clears the faults, so the next press can read the list and find
  // the card.
  await app.haveFaults();
  await save();
  await expect.element(app.getByText("Spare card")).toBeVisible();
});

it("keeps a card that was typed without a connection, and stores it once at the next press", async () => {
  const { app, save } = await withSpareCardTyped();
  // Cuts the connection after the form is open and returns the function that restores it.
  const reconnect = loseConnection();
  await save();
  await expect.element(app.getByText("You're offline")).toBeVisible();
  await expect.element(app.getByLabelText("Card number")).toHaveValue("4242 4242 4242 4242");
  reconnect();
  await save();
  await expect.element(app.getByText("Payment method added")).toBeVisible();
  // One post for two presses: the first one, without a connection, left nothing in the journal.
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(1);
});

// In both rows the card has been stored, but the answer doesn't say under what identity: it is
// lost on the way, or it comes without `profile`. The app has to find the card among the stored
// methods, as sending it again would store it twice.
it.each([
  { answer: "was lost", fault: { status: 504, arrives: true } },
  { answer: "does not name it", fault: { without: ["profile"] } },
])("finds a card among the stored ones whose answer $answer, and sends it once", async ({ fault }) => {
  const { app, press, type, expectChosen } = await withCardTyped({ faults: [{ route: ADD, ...fault }] });
  await tick(app, "Save for future payments");
  await type({ Nickname: "Spare card" });
  await press("Save");
  await expectChosen("Spare card");
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(1);
});

it("doesn't take the expired card for the renewed one, which has its name and number", async () => {
  const renewed = { "Card number": "5555555555531186", Nickname: "Travel card" };
  const { app, save } = await withSpareCardTyped({}, renewed);
  // This fault has no `arrives`, so the new card is not stored. The older card of the same name
  // and number is still in the list; a match by these two alone would report a success, which is
  // why the failure message is expected.
  await app.haveFaults({ route: ADD, status: 503 });
  await save();
  await expect.element(app.getByText(NOT_REACHED)).toBeVisible();
});

// The second row takes the ids out of the picker's list, so the older card and the new one have to
// be told apart by something else.
it.each([
  { list: "with", hidden: [] },
  { list: "without", hidden: ["paymentMethodId"] },
])("tells a renewed card from the older one of a list $list ids, and stores it once", async ({ hidden }) => {
  // The two ADD faults are used in turn. The first post gets a 503 and is not stored, and `times:
  // 1` uses that fault up. The second is stored but answered with an empty body, so the app must
  // recognise the new card in the list by itself.
  const { app, press, type, expectChosen } = await renderPicker({
    faults: [
      { route: `GET ${PAYMENTS.oneClickPayment}`, without: hidden },
      // Stored methods have their numbers among their details.
      { route: `GET ${PAYMENTS.paymentMethods}`, without: ["shortCardNumber"] },
      { route: ADD, status: 503, times: 1 },
      { route: ADD, body: {}, arrives: true },
    ],
  });
  await press("Add a payment method");
  await press("Credit or debit card");
  await tick(app, "Save for future payments");
  await type({ ...CARD, "Card number": "4242424242414821", Nickname: "Renewed card" });
  await press("Save");
  await expect.element(app.getByText(NOT_REACHED)).toBeVisible();
  await press("Save");
  await expectChosen("Renewed card");
  // Two posts are right here: the first stored nothing, and the second is not followed by a third.
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(2);
});

it("looks before it sends a card again of which nobody knew whether it was stored", async () => {
  const { app, press, type, expectChosen } = await withCardTyped({ faults: NOTHING_KNOWN });
  await tick(app, "Save for future payments");
  await type({ Nickname: "Spare card" });
  await press("Save");
  await expect.element(app.getByText("Press Save again. We’ll check first", { exact: false })).toBeVisible();
  await app.haveFaults();
  // The form now reads "Another name", but the card that may have been stored went out as "Spare
  // card". The app must look for what it sent, not for what is typed now. That "Spare card" is
  // chosen after a single post shows that it looked first and sent nothing more.
  await type({ Nickname: "Another name" });
  await press("Save");
  await expectChosen("Spare card");
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(1);
});

it("no longer says that nothing was sent once the card is chosen", async () => {
  const { app, press, expectChosen } = await withCardTyped();
  const reconnect = loseConnection();
  await press("Save");
  await expect.element(app.getByText("You're offline")).toBeVisible();
  reconnect();
  await press("Save");
  await expectChosen("•••• 4242");
  // The notice belongs to the first press and must not outlast the success of the second.
  await expect.element(app.getByText("You're offline")).not.toBeInTheDocument();
});

it("tells that the card is not on file, though it was stored", async () => {
  // Storing a card and putting it on file are separate requests, and this fails the second. The
  // card is listed all the same, with a message about the part that didn't work.
  const faults = [{ route: `POST ${PAYMENTS.addUpdateSecurityCardOnFile}`, status: 503 }];
  const { app, save } = await withSpareCardTyped({ faults });
  await tick(app, "If my service is canceled, charge this card for what I still owe");
  await save();
  await expect.element(app.getByText("Spare card")).toBeVisible();
  await expect
    .element(app.getByText("it won’t be charged after a cancellation", { exact: false }))
    .toBeVisible();
});

// The listed card ends in 4242. A typed number with that ending pays by the listed card, while one
// ending in 1881 counts as new. In the third row the endings agree, but the listed card has
// expired and can't stand in for the typed one.
it.each([
  { number: "4242424242424242", chosen: "Listed card" },
  { number: "4012888888881881", chosen: "Typed card" },
  { number: "4242424242424242", expired: true, chosen: "Typed card" },
])("a fixed-wireless account that stores $number pays by $chosen", async ({ number, expired, chosen }) => {
  provideIndividualId(() => "individual-7");
  // The provider outlives the test and restoring mocks doesn't touch it, so it is put back here.
  // Its value is expected in the individualid header below.
  onTestFinished(() => provideIndividualId(() => undefined));
  const listed = {
    methodName: "Listed card",
    methodSubLabel: "",
    methodType: "CARD",
    methodIcon: "VISA",
    shortCardNumber: "4242",
    expired,
  } as const;
  const { app, press, type, expectChosen } = await renderPicker({
    customer: "wes",
    options: { account: { accountNumber: "541210031", isDravielBan: true }, methods: [listed] },
  });
  await press("Add a payment method");
  await press("Credit or debit card");
  await tick(app, "Save for future payments");
  await type({ ...CARD, "Card number": number, Nickname: "Typed card" });
  await expect
    .element(app.getByText("If my service is canceled, charge this card for what I still owe"))
    .not.toBeInTheDocument();
  await press("Save");

  await expectChosen(chosen);
  // Takes the latest request on this path, since the journal can also hold the GET for the ways to
  // add.
  expect((await app.journal(PAYMENTS.addPaymentMethod)).at(-1)).toMatchObject({
    headers: { individualid: "individual-7" },
    body: { flowType: 1, accountNumber: "541210031" },
  });
});

it("adds on the web site while adding in the app is off", async () => {
  const { app } = await asRavi({ flags: { SVC_BP_NATIVE_ADD_PAYMENT: false } });
  await expect.poll(() => app.route()?.name).toBe("InAppBrowser");
  await expect
    .poll(() => document.querySelector("iframe")?.contentWindow?.location.href)
    .toContain("billandpay");
  // Holds for each method on the path: not even the ways to add were asked for.
  expect(await app.journal(PAYMENTS.addPaymentMethod)).toEqual([]);

  // No link is under way, so no page speaks for its provider.
  trustly({ module: "Trustly", functionName: "trustlyClose" });
  trustly({
    module: "Trustly",
    functionName: "invokeOauthBankSuccess",
    data: { pwmbTransactionUrl: "/harbor" },
  });
  // Neither message had an effect: the browser was not closed and the loading page didn't open.
  expect(app.route()?.name).toBe("InAppBrowser");
});

it("lists no way that it does not know, and takes a form without limits", async () => {
  // A maxLength of null or "0" must mean no limit; taken as a number, either would cut each entry
  // to nothing. The missing and null titles fall back to the app's own labels, by which the fields
  // are found below. "Gift card" is a way the app doesn't know, and must be left out without
  // upsetting the known one.
  const body = {
    addBankAccountFormPage: {
      routingNumber: { fieldTitle: null, maxLength: null },
      bankAccountNumber: { maxLength: "0" },
    },
    paymentMethodPageList: [
      { methodId: "giftCard", methodName: "Gift card" },
      { methodId: "enterBankInfo", methodName: "Enter bank info" },
    ],
  };
  const { app, press, type } = await asRavi({
    faults: [{ route: `GET ${PAYMENTS.addPaymentMethod}`, body }],
  });
  await press("Enter bank info");
  expect(document.body.textContent).not.toContain("Gift card");
  await type({ "Routing number": "021000021", "Account number": "12345678" });
  await press("Where is my routing number?");
  await expect.element(app.getByText("It is the first 9 digits", { exact: false })).toBeVisible();
  await press("Close");
  await expect
    .element(app.getByLabelText("Routing number", { exact: true }).first())
    .toHaveValue("021000021");
  await expect.element(app.getByLabelText("Account number", { exact: true }).first()).toHaveValue("12345678");
});

it("says what is missing and sends nothing; autopay needs the method stored", async () => {
  // Makes two problems at once: 0120 reads as January 2020, long past, and the nickname is still
  // empty.
  const { app, press } = await withCardTyped(
    { options: { flowID: "autopay" } },
    { "Expiry (MM/YY)": "0120" },
  );
  await press("Save");
  await expect.element(app.getByText("This card has expired")).toBeVisible();
  await expect.element(app.getByText("Required")).toBeVisible();
  await app.getByLabelText("Nickname").fill("Mom’s Visa");
  await expect.element(app.getByText(/character spaces\s+Letters, numbers/)).toBeVisible();
  await app.getByLabelText("Expiry (MM/YY)").fill("0139");
  // The nickname could be filled without ticking this box first, so it was already on. The click
  // takes it off, and Save then asks for it, because autopay can't use a method that isn't stored.
  await tick(app, "Save for future payments");
  await press("Save");
  await expect.element(app.getByRole("alert").getByText("Required")).toBeVisible();
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toEqual([]);
});

// Different ways lead to the same form. The "new" set offers it as a way of its own, and with the
// bank link switched off the first press opens it directly, with no choice between linking and
// typing.
it.each([
  { flagSet: "newest", way: ["Checking or savings account", "Enter bank info"] },
  { flagSet: "legacy", way: ["Checking or savings account", "Enter bank info"] },
  { flagSet: "new", way: ["Enter bank account by hand"] },
  {
    flagSet: "newest",
    flags: { SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY: false },
    way: ["Checking or savings account"],
  },
] as (PickerSituation & { way: string[] })[])(
  "takes a typed bank account in $flagSet by $way",
  async ({ way, ...situation }) => {
    const { app, expectChosen, press, type } = await asRavi(situation);
    for (const name of way) await press(name);
    await app.getByRole("radio", { name: "Option 2 of 2: Savings" }).click();
    // The blanks must go before the length cut. With a limit of 9, cutting first would leave "021
    // 000 0" and lose the last two digits.
    await type({ "Routing number": "021 000 021", "Account number": "88123456" });
    await press("Save");
    await expectChosen("Savings •••• 3456");
  },
);

// The sets differ in the steps to the provider and in how the account is saved: by "Save" in the
// newest, by the form's own footer text in the other.
it.each([
  { flagSet: "newest", way: ["Checking or savings account", "Sign in to your bank"], save: "Save" },
  { flagSet: "new", way: ["Checking or savings account"], save: "Use this account" },
] as const)("links and stores a bank account in $flagSet", async ({ flagSet, way, save }) => {
  const { app, expectChosen, choices, press } = await asRavi({ flagSet });
  for (const name of way) await press(name);
  await signInAt(app, "Harbor Bank");
  await tick(app, "Save for future payments");
  await press(save);
  await expectChosen("Harbor Bank •••• 5512");
  // A stored account is handed over as a profile alone, without the bank account's numbers beside
  // it.
  expect(Object.keys(choices[0]?.selection ?? {})).toEqual(["profile"]);
});

it("gives up on a link after three fetches, and offers the form", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  await press("Sign in to your bank");
  await signInAt(app, "Stillwater Savings");
  await expect.element(app.getByText("We couldn’t link your account")).toBeVisible();
  // The sign-in at this bank succeeds but its account data doesn't come, so the loading page asks
  // three times before it shows the failure.
  expect(await posted(app, PAYMENTS.getTrustlyPaymentData)).toHaveLength(3);
  // Follows the failure page's first button, which leads to the form for typing the account.
  await press("Enter bank info");
  await expect.element(app.getByLabelText("Routing number", { exact: true })).toBeVisible();
});

it.each([
  { choice: "Granite Trust", status: "Error", screen: "makePaymentAddPaymentMethodError" },
  { choice: "Not now", status: "Canceled", screen: "makePaymentAddPaymentMethodLinkingPage" },
])("reports a link that ends by $choice once, as $status", async ({ choice, status, screen }) => {
  const events = vi.spyOn(AnalyticsManager, "sendRNSystemEvent");
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  await press("Sign in to your bank");
  // Looks for the web page inside the hiddenFromReplay wrapper, so the step fails if the
  // provider's page is shown outside it.
  await app.getByTestId("hiddenFromReplay").getByTitle("Web page").hover();
  await untilHeard();
  await webPage().getByRole("button", { name: choice }).click();

  await expect.poll(() => app.route()?.name).toBe(screen);
  // Other events go through the same method, so this keeps those of the bank link by their code.
  const reported = () => events.mock.calls.filter(([event]) => event?.eventCode?.includes("PWMB"));
  // Matching against an array compares its length too, so a second report made by then would not
  // pass.
  await expect.poll(reported).toMatchObject([[{ optionalData: { statusMessage: status } }]]);
});

it("allows three tries of the bank link", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  for (let tries = 0; tries < 3; tries++) {
    await press("Sign in to your bank");
    await press("Close");
  }
  await press(/Not available after three tries/);
  // The option is pressed a fourth time, after its label has changed. The count shows that this
  // press asked for no further signature.
  expect(await posted(app, PAYMENTS.trustlyRequestSignature)).toHaveLength(3);
});

it("cancels the whole flow from its second step", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  // The first step can still be mounted beneath with a progress bar of its own, so the last one is
  // that of the step in front.
  await expect.element(app.getByRole("progressbar").last()).toHaveAttribute("aria-valuenow", "75");
  await press("Cancel");
  await expect.element(app.getByText("Add a payment method")).not.toBeInTheDocument();
});

it("shows a way back in place of the progress when that is off", async () => {
  const { app, press } = await asRavi({ flags: { SVC_SHOW_ADD_PAYMENT_METHOD_PROGRESS: false } });
  await expect.element(app.getByText("How would you like to pay?")).toBeVisible();
  await expect.element(app.getByRole("progressbar")).not.toBeInTheDocument();
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  await press("Checking or savings account");
  await press(/back/i);
  await expect.poll(() => app.route()?.name).toBe("makePaymentAddPaymentMethod");
  // Read after the route has changed, so the latest click is the press on Back. Its destination
  // must be the step gone back to, not the one being left.
  expect(clicks.mock.lastCall?.[0]?.linkDestinationUrl).toMatch(/addmethod$/);
  await expect.element(app.getByText("Add your bank account")).not.toBeInTheDocument();
  await press(/back/i);
  // The second press on Back leaves the first step, and with it the whole flow.
  await expect.element(app.getByText("How would you like to pay?")).not.toBeInTheDocument();
});

// An empty list is a proper answer and says that nothing can be added here. An answer without the
// list is treated like a failed load.
it.each([
  { when: "the ways to add do not load", fault: { status: 404 }, says: "Something went wrong" },
  {
    when: "there are none",
    fault: { body: { paymentMethodPageList: [] } },
    says: "You can't add a payment method here",
  },
  { when: "the answer leaves them out", fault: { body: { labels: {} } }, says: "Something went wrong" },
])("opens nothing when $when, and says $says", async ({ fault, says }) => {
  const { app, row } = await asRavi({ faults: [{ route: `GET ${PAYMENTS.addPaymentMethod}`, ...fault }] });
  await expect.element(app.getByRole("alert").getByText(says)).toBeVisible();
  // The row must be free again after the failure, so that the customer can try once more.
  await expect.element(row).toBeEnabled();
});

// With a lag of 600 s the billing list can't name the card while the test runs, so the page has to
// show it by other means than waiting for that list.
it.each([0, 600])(
  "returns to the stored methods with the new one listed, %i s before billing lists it",
  async (seconds) => {
    const { app, save } = await withSpareCardTyped();
    await app.control("lag", { seconds });
    await save();
    await expect.element(app.getByText("Spare card")).toBeVisible();
    // The form has closed and the page it was opened from is in front again.
    expect(app.route()?.name).toBe("selectPaymentMethodPage");
  },
);
