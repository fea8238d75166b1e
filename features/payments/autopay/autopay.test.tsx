import { API_ROUTES } from "@quarvel/core/config/routes";
import { openManageAutopay } from "@quarvel/features/payments/openers";
import { type Bench, renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const [ENROLLED, NOT_ENROLLED] = ["004417285", "318820417"];
const PATH = API_ROUTES.PAYMENTS.manageAutoPayData;

async function open(accountNumber: string, situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManageAutopay({ accountNumber, defaultAutopayUrl: "/acctmgmt/billing/mybillingcenter" });
  return app;
}

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true });
const saves = async (app: Bench) =>
  (await app.journal(PATH)).filter(({ method }) => method === "POST").map(({ body }) => body);

async function swipe(app: Bench, times = 1) {
  const knob = await button(app, /^Swipe/).findElement();
  for (let time = 0; time < times; time++) knob.dispatchEvent(new MouseEvent("click", { bubbles: true }));
}

async function chooseChecking(app: Bench) {
  await button(app, /^Pay with/).click();
  await app.getByRole("radio", { name: /Household checking/ }).click();
}

it("saves no choice before the swipe, then enrols once and offers the open bill", async () => {
  const app = await open(NOT_ENROLLED);
  await expect.element(app.getByText("Save $5 a month with AutoPay")).toBeVisible();
  await chooseChecking(app);
  await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();
  await swipe(app, 2);

  await expect.element(app.getByText("We'll pay your bills with Household checking.")).toBeVisible();
  expect(await saves(app)).toMatchObject([
    {
      accountNumber: NOT_ENROLLED,
      toggle: true,
      termsAndConditions: { tncId: "AP-4" },
      paymentMethod: { profile: { paymentMethodId: `${NOT_ENROLLED}-2` } },
    },
  ]);
  await button(app, "Pay $80.00").click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();
});

it.each([
  {
    how: "a refusal in a 200",
    fault: { body: { error: { errorId: "E1", errorTitle: "Declined" } } },
    says: "Declined",
  },
  { how: "an answer that confirms nothing", fault: { body: {} }, says: "We couldn't confirm your change" },
  { how: "an empty 200", fault: { body: "" }, says: "We couldn't confirm your change" },
  { how: "a 503", fault: { status: 503 }, says: "We couldn't confirm your change" },
])("stays after $how, ready for another swipe", async ({ fault, says }) => {
  const app = await open(NOT_ENROLLED, { faults: [{ route: `POST ${PATH}`, ...fault }] });
  await swipe(app);
  await expect.element(app.getByText(says)).toBeVisible();
  expect(app.route().name).toBe("manageAutoPay");

  await app.haveFaults();
  await swipe(app);
  await expect.element(app.getByText("You're all set")).toBeVisible();
});

it("saves an enrolled account's other method at once, and says what still pays when that fails", async () => {
  const app = await open(ENROLLED, { faults: [{ route: `POST ${PATH}`, status: 503 }] });
  await chooseChecking(app);
  await expect.element(app.getByText(/AutoPay still uses Everyday card/)).toBeVisible();

  await app.haveFaults();
  await swipe(app);
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();
  await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
});

it("turns autopay off only after asking", async () => {
  const app = await open(ENROLLED);
  await button(app, "Turn off AutoPay").click();
  expect(await saves(app)).toEqual([]);
  await button(app, "Turn off").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  expect(await saves(app)).toMatchObject([{ accountNumber: ENROLLED, toggle: false }]);
});

it("saves nothing in the classic look before Save", async () => {
  const app = await open(ENROLLED, { flagSet: "legacy" });
  await expect.element(button(app, "Save")).toBeDisabled();
  await chooseChecking(app);
  await app.getByRole("switch").click();
  await button(app, "Save").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  expect(await saves(app)).toMatchObject([{ toggle: false }]);
});

it("sends an account that the app cannot manage to the web site", async () => {
  const app = await open(ENROLLED, {
    faults: [{ route: `GET ${PATH}`, body: { hasSystemAndDivisionId: false } }],
  });
  await expect.poll(() => JSON.stringify(app.links())).toContain("mybillingcenter");
  expect(app.route().name).not.toBe("manageAutoPay");
});
