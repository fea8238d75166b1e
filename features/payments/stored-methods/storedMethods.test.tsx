import { deviceConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { FlowID } from "@quarvel/features/payments/model";
import { openManageAutopay, openManagePaymentMethods } from "@quarvel/features/payments/openers";
import {
  deletePaymentMethodData,
  getOneClickPaymentData,
  getPaymentMethods,
  getPaymentMethodsData,
} from "@quarvel/features/payments/service";
import { autopayOffersSelector, paymentMethodsDataSelector } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  hurryUntil,
  renderInApp,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { showToast } from "@quarvel/ui/library/toast";
import { afterEach, expect, it, vi } from "vitest";

const BAN = "004417285";
const {
  updateMethod,
  deleteMethod,
  oneClickPayment,
  addUpdateSecurityCardOnFile,
  retrieveAutopayEligibility,
  manageAutoPayData,
  paymentMethods,
} = API_ROUTES.PAYMENTS;

const UNCONFIRMED = /We couldn't confirm your changes/;
const NOT_MADE = "Nothing has changed. Please try again.";
const TIMEOUT_MS = 50_000;

async function open(situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManagePaymentMethods(BAN);
  await expect.element(app.getByText("Travel card")).toBeVisible();
  return app;
}

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true });
const press = (app: Bench, name: string) => (button(app, name).element() as HTMLElement).click();

/** A real click waits for the toast to stand still, which on a busy machine can take longer than it stays. */
async function pressInToast(app: Bench, name: string) {
  const link = app.getByRole("alert").getByRole("button", { name });
  await vi.waitUntil(() => link.query(), { interval: 10 });
  (link.element() as HTMLElement).click();
  await expect.element(link).not.toBeInTheDocument();
}
const sent = async (app: Bench, path: string) => (await app.journal(path)).map(({ body }) => body);
const namesOf = ([, answer]: Awaited<ReturnType<typeof getPaymentMethodsData>>) =>
  answer?.paymentMethods?.map(({ methodName }) => methodName);

async function renewTravelCard(app: Bench) {
  await button(app, /^(Edit )?Travel card/).click();
  await app.getByLabelText("Expiration date").fill("122039");
  await app.getByLabelText("Security code", { exact: true }).fill("7319");
}

const holdClock = () => vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });

/** Deletes it with the clock in the test's hand, and lets the toast come. */
function startDeleting(app: Bench, name: string) {
  holdClock();
  const row = app.getByTestId(/^actionSheetItem/).filter({ hasText: name });
  (
    row.getByRole("button", { name: `Delete: ${name}`, includeHidden: true }).element() as HTMLElement
  ).click();
  vi.advanceTimersByTime(800);
}
const letUndoPass = () => void vi.advanceTimersByTime(5000);

afterEach(() => void vi.useRealTimers().restoreAllMocks());

it("keeps an account's methods when those of one asked for before come late", async () => {
  const app = await open();
  rootNavigation.goBack();
  await app.haveFaults({ route: `*${API_ROUTES.PAYMENTS.getPaymentMethods}*`, delayMs: 2000, times: 1 });
  const late = openManagePaymentMethods("318820417");
  await openManagePaymentMethods(BAN);
  await expect.element(app.getByText("Travel card")).toBeVisible();
  await late;
  await expect.element(app.getByText("Travel card")).toBeVisible();
  await getPaymentMethods("318820417", FlowID.MANAGE_PAYMENT_METHODS, false, () => false);
  await expect.element(app.getByText("Travel card")).toBeVisible();
});

it("renews an expired card once for two presses, puts it on file and on autopay, and keeps no code", async () => {
  const app = await open();
  await renewTravelCard(app);
  await app.getByRole("checkbox", { name: /AutoPay/ }).click();
  await app.getByRole("checkbox", { name: /If my service is canceled/ }).click();
  press(app, "Save");
  press(app, "Save");

  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  await expect.element(app.getByText("Expired", { exact: true })).not.toBeInTheDocument();
  expect(await sent(app, updateMethod)).toMatchObject([
    {
      paymentMethodId: `${BAN}-3`,
      newPaymentMethodInfo: { ccInfo: { expires: "12/2039" } },
      enrollAutopay: true,
      tncId: "AP-4",
    },
  ]);
  expect(await sent(app, addUpdateSecurityCardOnFile)).toMatchObject([
    { tncId: "CF-4", paymentMethod: { profileName: "Travel card" } },
  ]);
  expect(JSON.stringify(getAppSelector((state) => state))).not.toContain('"7319"');
});

it("stores a card as it may be charged, however its fields were filled", async () => {
  const app = await open();
  await renewTravelCard(app);
  await app.getByLabelText("Expiration date").fill("12/39");
  await app.getByLabelText("Billing ZIP code").fill("94107-1234");
  await app.getByLabelText("Nickname").fill("My Visa ");
  press(app, "Save");
  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  const ccInfo = { expires: "12/2039", zipCode: "94107" };
  expect(await sent(app, updateMethod)).toMatchObject([
    { newPaymentMethodInfo: { ccInfo }, newPaymentMethodName: "My Visa" },
  ]);
});

it("a card keeps the name that the carrier gave it, also with signs that no new one may have", async () => {
  const app = await open();
  rootNavigation.goBack();
  const [, answer] = await getPaymentMethodsData(BAN);
  const paymentMethods = answer?.paymentMethods?.map((each) =>
    each.methodName === "Travel card" ? { ...each, methodName: "J. Smith" } : each,
  );
  await app.haveFaults({
    route: `*${API_ROUTES.PAYMENTS.getPaymentMethods}*`,
    body: { ...answer, paymentMethods },
  });
  await openManagePaymentMethods(BAN);
  await button(app, /^(Edit )?J. Smith/).click();
  await app.getByLabelText("Expiration date").fill("122039");
  await app.getByLabelText("Security code", { exact: true }).fill("7319");
  await app.getByLabelText("Billing ZIP code").fill("K1A0B1 ");
  press(app, "Save");
  await expect
    .poll(() => sent(app, updateMethod))
    .toMatchObject([{ newPaymentMethodInfo: { ccInfo: { expires: "12/2039", zipCode: "K1A0B1" } } }]);
});

it("takes an AutoPay that was turned on with a card for on when billing lags and refuses to turn it off", async () => {
  const accountNumber = "318820417";
  const app = await renderInApp(null, { customer: "jane" });
  await openManagePaymentMethods(accountNumber);
  await renewTravelCard(app);
  await app.getByRole("checkbox", { name: /AutoPay/ }).click();
  await app.control("lag", { seconds: 600 });
  press(app, "Save");
  await expect.poll(() => sent(app, updateMethod)).toMatchObject([{ enrollAutopay: true }]);
  await untilQuiet();

  await app.haveFaults({ route: `POST ${manageAutoPayData}`, status: 409 });
  await openManageAutopay({ accountNumber });
  await button(app, "Turn off AutoPay").click();
  await button(app, "Turn off").click();
  await expect.element(app.getByText("We couldn't change AutoPay")).toBeVisible();
  await untilQuiet();
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
});

it("enrols no card in AutoPay once the box that was ticked for it has gone", async () => {
  const faults = [{ route: `POST ${retrieveAutopayEligibility}`, body: { isEligible: false } }];
  const app = await renderInApp(null, { customer: "jane", faults });
  const letThrough = holdRequests(retrieveAutopayEligibility);
  await openManagePaymentMethods(BAN);
  await renewTravelCard(app);
  const box = app.getByRole("checkbox", { name: /AutoPay/ });
  await box.click();
  letThrough();
  await expect.element(box).not.toBeInTheDocument();
  press(app, "Save");
  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  expect((await sent(app, updateMethod))[0]).not.toHaveProperty("enrollAutopay");
});

it.each([
  { status: 422, says: "Your card was updated, but it won't be charged after a cancellation" },
  {
    status: 504,
    says: "Your card was updated, but we don't know yet if it can be charged after a cancellation",
  },
])("says, also once its page has closed, that an edited card isn't on file after a $status", async (each) => {
  const { status, says } = each;
  const app = await open();
  await app.haveFaults(
    { route: `POST ${addUpdateSecurityCardOnFile}`, status },
    { route: `GET ${oneClickPayment}`, status: 404 },
  );
  await renewTravelCard(app);
  await app.getByRole("checkbox", { name: /If my service is canceled/ }).click();
  press(app, "Save");
  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  await button(app, "Edit Travel card").click();
  await expect.element(app.getByLabelText("Nickname")).toBeVisible();
  await expect.element(app.getByText(says)).toBeVisible();
});

it("sends nothing while a field is wrong", async () => {
  const app = await open();
  await button(app, "Edit Travel card").click();
  await app.getByLabelText("Nickname").fill("Everyday card");
  await button(app, "Save").click();
  for (const problem of [
    "This card has expired",
    "This field is required",
    "Another payment method has this nickname",
  ]) {
    await expect.element(app.getByText(problem)).toBeVisible();
  }
  expect(await sent(app, updateMethod)).toEqual([]);
});

it.each([
  {
    how: "a refusal in a 200",
    fault: { body: { error: { errorId: "E1" } } },
    says: /Check your details/,
  },
  { how: "an empty 200", fault: { body: "" }, says: NOT_MADE },
  { how: "broken JSON", fault: { body: '{"status":' }, says: NOT_MADE },
  { how: "a 503", fault: { status: 503 }, says: NOT_MADE },
  {
    how: "a 503 that nobody can look up",
    fault: { status: 503 },
    looks: [{ route: `GET ${paymentMethods}`, status: 404 }],
    says: UNCONFIRMED,
  },
])("keeps what was typed after $how, and saves on the next try", async ({ fault, looks = [], says }) => {
  const app = await open();
  await app.haveFaults({ route: `POST ${updateMethod}`, ...fault }, ...looks);
  await renewTravelCard(app);
  await app.getByRole("checkbox", { name: /If my service is canceled/ }).click();
  holdClock();
  await button(app, "Save").click();
  await hurryUntil(() => app.getByText(says).query());
  await expect.element(app.getByLabelText("Expiration date")).toHaveValue("12/2039");
  expect(await sent(app, addUpdateSecurityCardOnFile)).toEqual([]);

  await app.haveFaults();
  await button(app, "Save").click();
  await expect.element(app.getByText("Payment method updated")).toBeVisible();
});

it.each(["newest", "legacy"] as const)(
  "stays open in %s until the answer, and keeps what was typed when that comes too late",
  async (flagSet) => {
    const app = await open({
      flagSet,
      faults: [{ route: `POST ${updateMethod}`, delayMs: 60_000, times: 1 }],
    });
    await renewTravelCard(app);
    holdClock();
    await button(app, "Save").click();
    await button(app, "Cancel").click();
    vi.advanceTimersByTime(TIMEOUT_MS);
    await hurryUntil(() => app.getByText(NOT_MADE).query());
    expect(app.route().name).toBe("editPaymentMethod");
    await expect.element(app.getByLabelText("Expiration date")).toHaveValue("12/2039");

    await button(app, "Save").click();
    await expect.poll(() => app.route().name).not.toBe("editPaymentMethod");
    await expect.element(app.getByText(/^(Payment method updated|Success!)$/)).toBeVisible();
  },
);

it("deletes nothing after an undo", async () => {
  const app = await open();
  startDeleting(app, "Travel card");
  await pressInToast(app, "Undo");
  letUndoPass();
  expect(await sent(app, deleteMethod)).toEqual([]);
  expect(namesOf(await getOneClickPaymentData(BAN))).toContain("Travel card");
});

it("leaves who has to be led to the button twice the time for an undo", async () => {
  vi.spyOn(deviceConfig, "isScreenReaderOn", "get").mockReturnValue(true);
  const app = await open();
  startDeleting(app, "Travel card");
  letUndoPass();
  expect(await sent(app, deleteMethod)).toEqual([]);
  letUndoPass();
  await expect.poll(() => sent(app, deleteMethod)).toHaveLength(1);
});

it("deletes once although the page was left and another toast came, and offers the card to no payment meanwhile", async () => {
  const app = await open();
  startDeleting(app, "Travel card");
  rootNavigation.goBack();
  showToast({ title: "Something else", toastCustomTimeout: 60 });
  expect(namesOf(await getOneClickPaymentData(BAN))).not.toContain("Travel card");
  expect(await sent(app, deleteMethod)).toEqual([]);

  letUndoPass();
  await expect
    .poll(() => sent(app, deleteMethod))
    .toEqual([{ selectedAcct: BAN, paymentMethodId: `${BAN}-3` }]);
  await expect.element(app.getByText("Something else")).toBeVisible();
});

it("offers no deleted card, and no old date, while billing still answers as before", async () => {
  const app = await open();
  await app.control("lag", { seconds: 600 });
  await renewTravelCard(app);
  press(app, "Save");
  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  startDeleting(app, "Household checking");
  letUndoPass();
  await expect.poll(() => sent(app, deleteMethod)).toHaveLength(1);
  vi.useRealTimers();
  await untilQuiet();

  expect(namesOf(await getOneClickPaymentData(BAN))).not.toContain("Household checking");
  rootNavigation.goBack();
  await openManagePaymentMethods(BAN);
  await button(app, /^(Edit )?Travel card/).click();
  await expect.element(app.getByLabelText("Expiration date")).toHaveValue("12/2039");
  expect(app.getByText("Household checking").query()).toBeNull();
});

it("lets go of a card that was deleted elsewhere when its deletion is refused, and offers no other try", async () => {
  const app = await open();
  const checking = `${BAN}-2`;
  const [failure] = await deletePaymentMethodData({ selectedAcct: BAN, paymentMethodId: checking });
  expect(failure).toBeUndefined();
  await app.haveFaults({ route: `POST ${deleteMethod}`, status: 404 });
  startDeleting(app, "Household checking");
  letUndoPass();
  await expect.poll(() => sent(app, deleteMethod)).toHaveLength(2);
  vi.useRealTimers();
  await expect
    .element(app.getByText("This may have changed since you opened it. Take another look."))
    .toBeVisible();
  await untilQuiet();
  expect(app.getByText("Household checking").query()).toBeNull();
  expect(app.getByText(/try again/i).query()).toBeNull();
});

it("offers two more tries of a deletion that fails, each after a pause, and new ones on the next visit", async () => {
  const app = await open({ faults: [{ route: `POST ${deleteMethod}`, status: 503 }] });
  const requests = vi.spyOn(globalThis, "fetch");
  const tries = () => requests.mock.calls.filter(([url]) => String(url).includes(deleteMethod)).length;
  const failAnew = () => {
    startDeleting(app, "Travel card");
    letUndoPass();
  };
  failAnew();
  for (const made of [1, 2]) {
    await pressInToast(app, "Try again");
    expect(tries()).toBe(made);
    vi.advanceTimersByTime(5000);
    await expect.poll(tries).toBe(made + 1);
  }
  const giveUp = app.getByText("We can't delete it right now");
  await expect.element(giveUp).toBeVisible();
  await expect.element(button(app, "Edit Travel card")).toBeVisible();

  showToast({ show: false });
  await expect.element(giveUp).not.toBeInTheDocument();
  failAnew();
  await expect.element(giveUp).toBeVisible();

  rootNavigation.goBack();
  await expect.element(app.getByText("Travel card")).not.toBeInTheDocument();
  await openManagePaymentMethods(BAN);
  await expect.element(button(app, "Edit Travel card")).toBeVisible();
  failAnew();
  await expect.element(button(app, "Try again")).toBeVisible();
});

it.each([
  { how: "it wasn't made", looks: [], says: "We couldn't delete your payment method" },
  {
    how: "nobody knows",
    looks: [{ route: `GET ${paymentMethods}`, status: 404 }],
    says: "We don't know yet whether it was deleted",
  },
])("brings the card back after a lost answer when $how", async ({ looks, says }) => {
  const app = await open();
  await app.haveFaults({ route: `POST ${deleteMethod}`, status: 504 }, ...looks);
  startDeleting(app, "Travel card");
  await hurryUntil(() => app.getByText(says).query());
  await expect.element(app.getByText("It may still be saved.")).toBeVisible();
  await expect.element(button(app, "Edit Travel card")).toBeVisible();
});

const listed = () => namesOf([undefined, getAppSelector(paymentMethodsDataSelector(BAN)) ?? {}]);

it("knows that an edit was made, though its answer was lost", async () => {
  const app = await open({ faults: [{ route: `POST ${updateMethod}`, status: 504, arrives: true }] });
  await renewTravelCard(app);
  await app.getByLabelText("Nickname").fill("Trips");
  await button(app, "Save").click();
  await expect.element(app.getByText("Payment method updated")).toBeVisible();
  await expect.poll(listed).toEqual(["Everyday card", "Household checking", "Trips"]);
});

it("doesn't take AutoPay for turned on because the card has its new date, where the answer was lost", async () => {
  const app = await open({ faults: [{ route: `POST ${updateMethod}`, status: 504, arrives: true }] });
  await renewTravelCard(app);
  await app.getByRole("checkbox", { name: /AutoPay/ }).click();
  await button(app, "Save").click();
  await expect.element(app.getByText(/^We couldn't confirm your changes/)).toBeVisible();
});

it("knows that a card is deleted, though the answer was lost", async () => {
  const app = await open({ faults: [{ route: `POST ${deleteMethod}`, status: 504, arrives: true }] });
  startDeleting(app, "Travel card");
  letUndoPass();
  await expect.poll(listed).toEqual(["Everyday card", "Household checking"]);
  expect(app.getByRole("alert").query()).toBeNull();
});

it("deletes a card also when the customer signs out before the undo is over", async () => {
  const app = await open();
  startDeleting(app, "Travel card");
  await app.signOut();
  expect(await sent(app, deleteMethod)).toMatchObject([{ paymentMethodId: `${BAN}-3` }]);
});

/** Which card autopay charges comes a little after the list. */
async function openWithAutopay() {
  const app = await open();
  await vi.waitUntil(() => getAppSelector(autopayOffersSelector(BAN)).autoPayMethodId);
  return app;
}

it("keeps the card that pays autopay, and says at once why", async () => {
  const app = await openWithAutopay();
  startDeleting(app, "Everyday card");
  await expect.element(app.getByText("AutoPay uses this payment method")).toBeVisible();
  await expect.element(button(app, "Edit Everyday card")).toBeVisible();
  letUndoPass();
  expect(await sent(app, deleteMethod)).toEqual([]);
});

it.each([
  { when: "has been turned off since", fault: { body: { autoPayDetails: { enrolled: false } } } },
  { when: "can't be asked for", fault: { status: 404 } },
])("deletes a card that paid autopay when that $when", async ({ fault }) => {
  const app = await openWithAutopay();
  await app.haveFaults({ route: `GET ${manageAutoPayData}`, ...fault });
  startDeleting(app, "Everyday card");
  await expect.element(button(app, "Undo")).toBeVisible();
});

it("shows on the classic page when a card expired, and says that it has", async () => {
  const app = await open({ flagSet: "legacy" });
  await expect.element(app.getByLabelText(/^Travel card .*1186 Exp\. [\d/]+ Expired$/)).toBeVisible();
  await expect.element(app.getByText(/^Exp\. /).first()).toBeVisible();
});

it("lets the classic page give two methods one name, and deletes the one that was meant", async () => {
  const app = await open({ flagSet: "legacy" });
  await button(app, "Options: Household checking").click();
  await button(app, "Edit").click();
  await app.getByLabelText("Nickname").fill("Travel card");
  await button(app, "Save").click();
  await expect.element(button(app, "Options: Travel card")).toHaveLength(2);

  await button(app, "Options: Travel card").last().click();
  holdClock();
  await button(app, "Delete").click();
  vi.advanceTimersByTime(5800);
  await expect.element(app.getByText("•••• 1186")).not.toBeInTheDocument();
  await expect.element(app.getByText("•••• 7730")).toBeVisible();
});
