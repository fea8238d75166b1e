import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { type PickerSituation, renderPicker } from "@quarvel/features/payments/methods/testing";
import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import {
  billAndPaymentDispatch,
  rewardOfferDetailsSelector,
  setManageAutoPayData,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";

const { PAYMENTS } = API_ROUTES;
const ADD = `POST ${PAYMENTS.addPaymentMethod}`;
const CARD = {
  "Card number": "4242424242424242",
  "Expiry (MM/YY)": "1239",
  "Security code": "123",
  "Billing ZIP code": "78704",
};

const asRavi = (situation?: PickerSituation) => renderPicker({ customer: "ravi", ...situation });
const posted = async (app: Bench, path: string) =>
  (await app.journal(path)).filter(({ method }) => method === "POST").map(({ body }) => body);
const tick = (app: Bench, name: string) => app.getByRole("checkbox", { name }).click();
const webPage = () => page.frameLocator(page.getByTitle("Web page", { exact: true }));

async function withCardTyped(situation?: PickerSituation, change = {}) {
  const flow = await asRavi(situation);
  await flow.press("Credit or debit card");
  await flow.type({ ...CARD, ...change });
  return flow;
}

async function signInAt(app: Bench, bank: string) {
  await webPage().getByRole("button", { name: bank }).click();
  await expect.poll(() => document.querySelector("iframe[src]")).toBeTruthy();
  await webPage().getByLabelText("Username").fill("ravi");
  await webPage().getByLabelText("Password").fill("harbor-days");
  await webPage().getByRole("button", { name: "Sign in" }).click();
  await expect.poll(() => app.route()?.name).not.toBe("InAppBrowser");
}

it.each(["newest", "legacy"] as const)(
  "hands a card that is not stored to the page alone, in %s",
  async (flagSet) => {
    const { app, expectChosen, choices, press } = await withCardTyped({ flagSet });
    await press("Save");

    await expectChosen("•••• 4242");
    const card = { cardNumber: "4242424242424242", expires: "12/39", securityCode: "123", zipCode: "78704" };
    expect(choices.map(({ selection }) => selection)).toEqual([{ creditOrDebitCard: card }]);
    expect(await posted(app, PAYMENTS.addPaymentMethod)).toMatchObject([
      { storePayment: false, flowType: 0 },
    ]);
    expect(
      JSON.stringify([getAppSelector((state) => state), rootNavigation.getCurrentRoute()]),
    ).not.toContain(card.cardNumber);
  },
);

it("stores a card once for two presses, for the account being paid, with its points and on file", async () => {
  const { app, row, expectChosen, type } = await withCardTyped({}, { "Card number": "4012888888881881" });
  billAndPaymentDispatch(setManageAutoPayData({ accountNumber: "318820417" }));
  await tick(app, "Save for future payments");
  await type({ Nickname: "Points card" });
  await tick(app, "Keep this card on file");
  const save = app.getByRole("button", { name: "Save" }).element() as HTMLElement;
  save.click();
  save.click();

  await expectChosen("Points card");
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toHaveLength(1);
  expect(await posted(app, PAYMENTS.addUpdateSecurityCardOnFile)).toHaveLength(1);
  expect(getAppSelector(rewardOfferDetailsSelector)?.maxRedemptionMonetary).toBe("10.00");
  await row.click();
  await expect.element(app.getByRole("radio", { name: /Points card/ })).toBeChecked();
});

const NOT_REACHED = "We couldn’t save this method";

it.each([
  { how: "declined", change: { "Card number": "4000000000000127" }, toast: "We couldn’t verify this card" },
  {
    how: "refused in a 200",
    fault: { body: { error: { errorId: "E1" } } },
    toast: "We couldn’t add this method",
  },
  { how: "answered with nothing", fault: { body: {} }, toast: NOT_REACHED },
  { how: "answered with broken JSON", fault: { body: '{"status":' }, toast: NOT_REACHED },
  { how: "answered with a 503", fault: { status: 503 }, toast: NOT_REACHED },
])("a card that is $how stays in the form, and is not put on file", async ({ change, fault, toast }) => {
  const { app, choices, press } = await withCardTyped(
    { faults: fault && [{ route: ADD, ...fault }] },
    change,
  );
  await tick(app, "Keep this card on file");
  await press("Save");

  await expect.element(app.getByText(toast)).toBeVisible();
  await expect.element(app.getByLabelText("Expiry (MM/YY)")).toHaveValue("12/39");
  expect(choices).toEqual([]);
  expect(await posted(app, PAYMENTS.addUpdateSecurityCardOnFile)).toEqual([]);
});

it("says what is missing and sends nothing; autopay needs the method stored", async () => {
  const { app, press } = await withCardTyped(
    { options: { flowID: "autopay" } },
    { "Expiry (MM/YY)": "0120" },
  );
  await press("Save");
  await expect.element(app.getByText("This card has expired")).toBeVisible();
  await expect.element(app.getByText("Required")).toBeVisible();
  await app.getByLabelText("Expiry (MM/YY)").fill("0139");
  await tick(app, "Save for future payments");
  await press("Save");
  await expect.element(app.getByRole("alert").getByText("Required")).toBeVisible();
  expect(await posted(app, PAYMENTS.addPaymentMethod)).toEqual([]);
});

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
    await type({ "Routing number": "021 000 021", "Account number": "88123456" });
    await press("Save");
    await expectChosen("Savings •••• 3456");
  },
);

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
  expect(Object.keys(choices[0]?.selection ?? {})).toEqual(["profile"]);
});

it("gives up on a link after three fetches, and offers the form", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  await press("Sign in to your bank");
  await signInAt(app, "Stillwater Savings");
  await expect.element(app.getByText("We couldn’t link your account")).toBeVisible();
  expect(await posted(app, PAYMENTS.getTrustlyPaymentData)).toHaveLength(3);
  await press("Enter bank info");
  await expect.element(app.getByLabelText("Routing number")).toBeVisible();
});

it("allows three tries of the bank link", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  for (let tries = 0; tries < 3; tries++) {
    await press("Sign in to your bank");
    await press("Close");
  }
  await press(/Not available after three tries/);
  expect(await posted(app, PAYMENTS.trustlyRequestSignature)).toHaveLength(3);
});

it("cancels the whole flow from its second step", async () => {
  const { app, press } = await asRavi();
  await press("Checking or savings account");
  await expect.element(app.getByRole("progressbar").last()).toHaveAttribute("aria-valuenow", "75");
  await press("Cancel");
  await expect.element(app.getByText("Add a payment method")).not.toBeInTheDocument();
});

it("shows a way back in place of the progress when that is off", async () => {
  const { app, press } = await asRavi({ flags: { SVC_SHOW_ADD_PAYMENT_METHOD_PROGRESS: false } });
  await expect.element(app.getByText("How would you like to pay?")).toBeVisible();
  await expect.element(app.getByRole("progressbar")).not.toBeInTheDocument();
  await press(/back/i);
  await expect.element(app.getByText("How would you like to pay?")).not.toBeInTheDocument();
});

it("opens nothing when the ways to add do not load", async () => {
  const { app, row } = await asRavi({ faults: [{ route: `GET ${PAYMENTS.addPaymentMethod}`, status: 404 }] });
  await expect.element(app.getByRole("alert")).toBeVisible();
  await expect.element(row).toBeEnabled();
});

it("returns to the stored methods with the new one listed", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await openManagePaymentMethods("004417285");
  await expect.element(app.getByText("Payment methods", { exact: true }).first()).toBeVisible();
  await app.getByRole("button", { name: "Credit or debit card" }).click();
  for (const [label, value] of Object.entries({ ...CARD, Nickname: "Spare card" })) {
    await app.getByLabelText(label, { exact: true }).fill(value);
  }
  await app.getByRole("button", { name: "Save" }).click();
  await expect.element(app.getByText("Spare card")).toBeVisible();
  expect(app.route()?.name).toBe("selectPaymentMethodPage");
});
