/*
 * Tests the agent forms in the running chat, against a simulated agent whose route can be delayed,
 * made to fail or held. `openForm` asks for a form by one of the chat's suggestions and returns
 * the buttons, the fields and a journal of what was sent. Much of it checks that a lost answer, a
 * double tap or a reopened chat leads neither to a second payment nor to a form that can't be
 * left.
 */
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { beginPayment } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";

const TO_AGENT = `POST ${CHAT_ROUTES.agent}`;

/**
 * `prepare` runs when the chat is there but before the agent is asked, so it can change what the
 * form will meet.
 */
async function openForm(chip: string, prepare = async (_app: Bench) => {}) {
  const app = await renderScreen("ZELVO_CHAT_MODAL", { customer: "dana", flagSet: "new" });
  await app.control("chat", { queueMs: 0, typingMs: 0 });
  const button = (name: string) => app.getByRole("button", { name, exact: true });
  await prepare(app);
  await button("Talk to an agent").click();
  await button(chip).click();
  await expect.element(button("Close the form")).toBeVisible();
  // Sent forms only, whatever came back: plain chat messages on the same route carry no `formData`
  // and are dropped.
  const tries = async () =>
    (await app.journal(CHAT_ROUTES.agent)).flatMap(({ status, body }) => {
      const { formData, messageID } = (body ?? {}) as { formData?: object; messageID?: string };
      return formData ? [{ status, formData, messageID }] : [];
    });
  // Only what was answered with 200, so a request that arrived but lost its answer does not count
  // here.
  const records = async () =>
    (await tries()).flatMap(({ status, formData }) => (status === 200 ? [formData] : []));
  return {
    app,
    button,
    tries,
    records,
    field: (title: string) => app.getByLabelText(title, { exact: true }),
  };
}

type Form = Awaited<ReturnType<typeof openForm>>;

async function fillBankForm({ app, button, field }: Form) {
  await button("Account type, Select").click();
  await app.getByRole("radio", { name: "Checking account" }).click();
  await field("Name on account").fill("Dana");
  await field("Routing number").fill("021000021");
  await field("Account number").fill("7700123456");
  await field("Amount").fill("20");
}

async function closeAndReopenChat(app: Awaited<ReturnType<typeof renderScreen>>) {
  rootNavigation.goBack();
  // Opening the link before the old screen is gone could let later checks pass on that screen.
  await expect.element(app.getByRole("textbox", { name: "Message" })).not.toBeInTheDocument();
  await app.openLink("native://zelvoChat");
}

it("tells what is wrong, stays filled when sending fails, and pays once on a double tap, also after a lost answer", async () => {
  const { app, button, field, tries, records } = await openForm("Pay from my bank");
  await button("Account type, Select").click();
  await app.getByRole("radio", { name: "Checking account" }).click();
  await field("Name on account").fill("Dana");
  await field("Routing number").fill("0210");
  await field("Account number").fill("7700123456");
  await field("Amount").fill("20");
  await button("Submit").click();
  await expect.element(app.getByText("Enter a 9-digit routing number")).toBeVisible();

  await field("Routing number").fill("021000021");
  // Faults are used up in order: the first submit gets 504, the second 422, and the third waits
  // 300 ms, long enough for the second tap to fall within it.
  await app.haveFaults(
    { route: TO_AGENT, status: 504, times: 1 },
    { route: TO_AGENT, status: 422, times: 1 },
    { route: TO_AGENT, delayMs: 300 },
  );
  await button("Submit").click();
  await expect.element(app.getByRole("alert").getByText(/may have reached your agent/)).toBeVisible();
  // Neither a refusal of the second nor a choice that stays the same says anything of the first one.
  await button("Account type, Checking account").click();
  await app.getByRole("radio", { name: "Checking account" }).click();
  await button("Submit").click();
  // The warning is on the screen since the first try, so only the journal can tell that the second
  // answer has come.
  await expect
    .poll(async () => (await app.journal(CHAT_ROUTES.agent)).some(({ status }) => status === 422))
    .toBe(true);
  await expect.element(app.getByText(/may have reached your agent/)).toBeVisible();
  await button("Submit").dblClick();

  await expect.element(app.getByText(/Your payment of \$20.00/)).toBeVisible();
  await expect.element(button("Close the form")).not.toBeInTheDocument();
  expect(await records()).toEqual([
    expect.objectContaining({ routing: "021000021", checking_number: "7700123456" }),
  ]);
  // By its id the agent's side knows a further try.
  const ids = (await tries()).map(({ messageID }) => messageID);
  // Lost, refused and accepted: three tries under one id. A double tap that sent twice would make
  // a fourth.
  expect(ids).toEqual([ids[0], ids[0], ids[0]]);
  // Three missing ids would be equal, too.
  expect(ids[0]).toBeTruthy();
});

it("tells nothing of what was paid before the form, though the contact centre's clock is an hour behind", async () => {
  const { app, button } = await openForm("Pay from my bank", async (app) => {
    // The payment is made first; with the clock then set back an hour, the form's time falls
    // before it, although the form came later.
    beginPayment({ id: "earlier", accountNumber: "004419930", amount: "50.00" })("made");
    await app.moveClock(-TimeInMs.HOUR);
  });
  // `elements()` looks once without waiting, so the form must be there first.
  await expect.element(button("Submit")).toBeVisible();
  expect(app.getByText(/You have paid/).elements()).toEqual([]);
});

it.each([
  { when: "the agent has confirmed it", arrives: true, said: "Your payment with this form went through." },
  { when: "nobody knows of it", arrives: false, said: /may have reached your agent/ },
])("ends a form whose payment got no answer without a word to the agent when $when", async (row) => {
  const form = await openForm("Pay from my bank");
  const { app, button, records } = form;
  await fillBankForm(form);
  // Both rows lose the answer with 504; `arrives` says whether the agent got the form all the
  // same.
  await app.haveFaults({ route: TO_AGENT, status: 504, arrives: row.arrives, times: 1 });
  await button("Submit").click();
  await expect.element(app.getByText(row.said)).toBeVisible();
  // Once a payment may exist, the sheet offers "Close" in place of "Cancel".
  await expect.element(button("Cancel")).not.toBeInTheDocument();
  await app.getByRole("dialog").getByRole("button", { name: "Close", exact: true }).click();
  await expect.element(button("Close the form")).not.toBeInTheDocument();

  // A later message that gets its answer gives a cancel record time to show up in the journal, if
  // one had been sent.
  await app.getByRole("textbox", { name: "Message" }).fill("Visit agreement");
  await userEvent.keyboard("{Enter}");
  await expect.element(button("I agree")).toBeVisible();
  expect(await records()).toEqual([]);
});

it("can still be canceled when the answer to a first cancel was lost", async () => {
  const { app, button, records } = await openForm("Pay by card");
  await app.haveFaults({ route: TO_AGENT, status: 503, times: 1 });
  await button("Cancel").click();
  await expect.element(app.getByText(/may have reached your agent/)).toBeVisible();
  await button("Cancel").click();
  await expect.element(button("Close the form")).not.toBeInTheDocument();
  expect(await records()).toEqual([{ cancelled: "user cancelled form" }]);
});

it("pays once when the chat is left while the payment is under way, and opened again", async () => {
  const form = await openForm("Pay from my bank");
  const { app, button, field, records } = form;
  await fillBankForm(form);
  // The submit stays unanswered until `release`, so the chat is left and reopened while it is
  // under way.
  const release = holdRequests(CHAT_ROUTES.agent);
  await button("Submit").click();
  await closeAndReopenChat(app);
  await expect.element(field("Amount")).toHaveValue("20");
  // The element's own click doesn't wait for the button to be enabled, as the locator's would; the
  // press must come while the payment is still held.
  (app.getByRole("button", { name: /Submit/ }).element() as HTMLElement).click();
  release();

  await expect.element(app.getByText(/Your payment of \$20.00/)).toBeVisible();
  await expect.element(button("Close the form")).not.toBeInTheDocument();
  expect(await records()).toHaveLength(1);
});

it("takes an error back that the change of another field has mended", async () => {
  const { app, field } = await openForm("Pay by card");
  await field("Card number").fill("378282246310005");
  await field("Security code").fill("737");
  // Going on to the next field blurs the code, which is when it is first judged.
  await field("Amount").fill("20");
  const problem = app.getByText("Enter the security code on your card");
  await expect.element(problem).toBeVisible();
  await field("Card number").fill("");
  await field("Card number").fill("4242424242424242");
  await expect.element(problem).not.toBeInTheDocument();
});

it("can be put aside when not even a cancel gets through, keeps what was typed, and is gone once cancelled", async () => {
  const { app, button, field, records } = await openForm("Credit check");
  await field("Social security number").fill("219099999");
  await app.haveFaults({ route: TO_AGENT, status: 503, times: 1 });
  await button("Close the form").click();
  await app.getByText("Close for now").click();
  await expect.element(button("Open the form")).toBeVisible();

  // The form opens by itself in the reopened chat: putting it aside lasts only until then. The
  // nine digits show as 219-09-9999.
  await closeAndReopenChat(app);
  await expect.element(field("Social security number")).toHaveValue("219-09-9999");
  await button("Cancel").click();
  await expect.element(app.getByText(/another time/)).toBeVisible();
  expect(await records()).toEqual([{ cancelled: "Customer Canceled the form" }]);

  await closeAndReopenChat(app);
  await expect.element(app.getByText(/another time/)).toBeVisible();
  await expect.element(button("Close the form")).not.toBeInTheDocument();
});

it("lets the customer decline after an agreement whose answer was lost", async () => {
  const { app, button } = await openForm("Visit agreement");
  // The agreement did arrive, yet the notice stays open and takes the opposite answer.
  await app.haveFaults({ route: TO_AGENT, status: 504, arrives: true, times: 1 });
  await button("I agree").click();
  await expect.element(app.getByText(/may have reached your agent/)).toBeVisible();
  await button("Decline").click();
  await expect.element(app.getByText(/we won’t send anyone/)).toBeVisible();
});

it.each(["Credit check", "Credit for a new line"])("says what submitting allows: %s", async (request) => {
  const { app } = await openForm(request);
  await expect.element(app.getByText(/you allow Quarvel to check your credit/)).toBeVisible();
});

it("keeps also what is chosen for a credit check out of recorded sessions", async () => {
  const { app } = await openForm("Credit for a new line");
  // The picker is sought inside the hidden region, so the test fails if it is drawn outside it.
  const hidden = app.getByTestId("hiddenFromReplay");
  await expect.element(hidden.getByRole("button", { name: "Year of birth, Select" })).toBeVisible();
});
