/*
 * Runs the assistant's blocks from the question to the page: payment forms, Apple Pay, lists,
 * chips, modals and a timed card. Tests render an answer, tap by visible words, then read the page
 * or the journal of questions sent. A call of `haveFaults` replaces the faults set before it, and
 * one without arguments lifts them. `holdRequests` keeps requests waiting until the function it
 * returns is called, which lets a test act while an answer is pending.
 */
import { API_ROUTES, ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { ask } from "@quarvel/core/network";
import { storage } from "@quarvel/core/storage";
import {
  addConversation,
  ConversationReqType,
  endChat,
  getChatDecisionConversation,
  getVozidiSelector,
  selectIsAnswering,
  sendText,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { paymentNotice, settleByHistory } from "@quarvel/features/payments/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { applePay } from "@quarvel/platform/apple-pay";
import { holdRequests, loseConnection } from "@quarvel/testing/screens";
import { afterEach, describe, expect, it, vi } from "vitest";
import { renderAnswer } from "./sampleConversation";

type App = Awaited<ReturnType<typeof renderAnswer>>;

/**
 * `exact` matters for a name given as a string; a regular expression is matched as it is.
 */
const button = (app: App, name: string | RegExp) => app.getByRole("button", { name, exact: true });
/**
 * The last match, because tapped words are repeated in the customer's bubble and may occur in
 * earlier answers.
 */
const tap = (app: App, words: string) => app.getByText(words, { exact: true }).last().click();
const shows = (app: App, words: string | RegExp) => expect.element(app.getByText(words).last()).toBeVisible();
/**
 * In the order sent, so the length shows whether something went out twice and `at(-1)` is the
 * newest.
 */
const questions = async (app: App) => (await app.journal(ASSISTANT_ROUTES.question)).map(({ body }) => body);
/**
 * The values stand under a key named like the type: `block("Tip", v)` gives `{ componentType:
 * "Tip", Tip: { values: v } }`.
 */
const block = (componentType: string, values: unknown) => ({ componentType, [componentType]: { values } });

// Spies sit on services that the tests share, so one left in place would answer for the next test.
afterEach(() => vi.restoreAllMocks());

describe("a payment form", () => {
  // Leaves a complete bank account form open and unsent, so a test can go straight to Pay now.
  async function openFilled() {
    const app = await renderAnswer("pay", { customer: "dana" });
    await tap(app, "Choose how to pay");
    await tap(app, "New bank account");
    await app.getByLabelText("Name on account").fill("Dana Reyes");
    await app.getByLabelText("Routing number").fill("021000021");
    await app.getByLabelText("Account number").fill("123456789");
    return app;
  }

  it("stays filled through a link's question, scrolling and a failed send, then pays once for two taps", async () => {
    const app = await openFilled();
    const link = { analyticsData: {}, linkType: "", deepLinkParams: {}, pageParams: {} };
    const { ACTIVE_CHAT_DECISION } = ConversationReqType;
    // A chat decision is passed over by `isCurrentAnswer`, so the form must stay open behind it.
    vozidiDispatch(addConversation(getChatDecisionConversation("my bill", ACTIVE_CHAT_DECISION, link)));
    // The typed values must outlast the row, which the list may unmount here.
    await app.getByTestId("scrollAway").click();
    await app.haveFaults({ route: `POST ${ASSISTANT_ROUTES.question}`, status: 500 });
    const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh");
    await button(app, "Pay now").click();
    await shows(app, /your payment may have gone through/);
    // After a 500 the payment may still have been made, so the other pages are told to refresh
    // even though the form reports a failure.
    expect(refresh.mock.calls).toEqual([["BILL_PAY_STATUS_CHANGED"]]);
    await expect.element(app.getByLabelText("Account number")).toHaveValue("123456789");

    await app.haveFaults();
    const before = (await questions(app)).length;
    // Clicked twice on the element itself with no wait between: an awaited click would give the
    // form time to lock before the second one.
    const pay = button(app, "Pay now").element() as HTMLElement;
    pay.click();
    pay.click();
    await shows(app, /went through/);
    await app.getByTestId("scrollAway").click();
    await shows(app, "You sent this form.");
    expect(await questions(app)).toHaveLength(before + 1);
  });

  it("pays once when it is sent again after a lost answer, also where another card was refused before", async () => {
    const app = await renderAnswer("pay", { customer: "dana" });
    // Counts by the service's own history, since the words on the page cannot show whether one
    // payment was booked twice.
    const payments = async () => {
      const [, history] = await ask<{ paymentActivityList: object[] }>(API_ROUTES.PAYMENTS.paymentHistory);
      return history?.paymentActivityList.length ?? Number.NaN;
    };
    const before = await payments();
    await tap(app, "Choose how to pay");
    await tap(app, "New card");
    await app.getByLabelText("Name on card").fill("Dana Reyes");
    // The service refuses this card and takes the next one. A refusal puts the submission back to
    // open, which is what allows the second try.
    await app.getByLabelText("Card number").fill("4000000000000002");
    await app.getByLabelText("Expiration date (MM/YY)").fill("1239");
    await app.getByLabelText("Security code").fill("123");
    await app.getByLabelText("ZIP code").fill("78704");
    await button(app, "Pay now").click();
    await shows(app, /Nothing was charged/);

    await app.getByLabelText("Card number").fill("4242424242424242");
    // `arrives` lets the service act on the request and loses only the answer, so the payment is
    // made although the page sees a 504. With `times: 1` the repeat gets through.
    await app.haveFaults({
      route: `POST ${ASSISTANT_ROUTES.question}`,
      status: 504,
      arrives: true,
      times: 1,
    });
    await button(app, "Pay now").click();
    await shows(app, /your payment may have gone through/);
    expect(paymentNotice()).toMatchObject({ kind: "unknown", payments: [{ amount: "91.12" }] });
    // What is chosen already is no edit, which would make the form a new one.
    await app.getByRole("radio", { name: /^Account ending in/ }).click();
    // Nothing was edited since the lost answer, so the message id is made from the same draft and
    // the history grows by one payment, not two.
    await button(app, "Pay now").click();
    await shows(app, /went through/);
    expect(paymentNotice()).toBeUndefined();
    expect(await payments()).toBe(before + 1);
  });

  it("is not sent without a connection, and fears no charge then", async () => {
    const app = await openFilled();
    const before = (await questions(app)).length;
    const reconnect = loseConnection();
    await button(app, "Pay now").click();
    // The general failure text, and not the one about a payment that may have gone through:
    // without a connection nothing has left.
    await shows(app, /something went wrong on my end/);
    reconnect();
    await button(app, "Pay now").click();
    await shows(app, /went through/);
    expect(await questions(app)).toHaveLength(before + 1);
  });

  it("arrives although the chat is ended meanwhile, and the other pages and the next chat hear of it", async () => {
    const app = await openFilled();
    const before = (await questions(app)).length;
    const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh");
    // Holds one request, the payment, and lets the questions of the next chat pass.
    const letThrough = holdRequests(ASSISTANT_ROUTES.question, 1);
    await button(app, "Pay now").click();
    // The chat may end only once the payment is under way; ended earlier, there would be nothing
    // left to arrive.
    await expect.poll(() => getVozidiSelector(selectIsAnswering)).toBe(true);
    // The app may be closed, too: its next start has to know of the payment.
    const kept = async () => JSON.stringify(await storage.get("sentPayments"));
    expect(await kept()).toMatch(/91\.12.*underWay/);
    endChat();
    await sendText("pay");
    await tap(app, "Choose how to pay");
    await tap(app, "Card ending in 9930");
    await shows(app, /^Your payment of \$91.12 is on its way/);
    // The new chat offers the same bill, so its form has to wait while the earlier payment is
    // undecided, or the bill could be paid twice.
    await expect.element(button(app, "Pay now")).toBeDisabled();
    letThrough();
    await expect.poll(() => refresh.mock.calls).toEqual([["BILL_PAY_STATUS_CHANGED"]]);
    expect(await kept()).toMatch(/91\.12.*made/);
    await shows(app, "You have paid $91.12. It may not be counted here yet.");
    await expect.element(button(app, "Pay now")).toBeEnabled();
    // Three more: the payment, the words "pay", and one question for choosing how to pay. A second
    // payment would make it four.
    expect(await questions(app)).toHaveLength(before + 3);
    // The late answer belongs to the ended chat and must not turn up in this one.
    await expect.element(app.getByText(/went through/)).not.toBeInTheDocument();
  });

  it("is not taken for paid because another one of the same answer was", async () => {
    // Both forms stand in one answer and differ only in their amounts, 50.00 and 41.12.
    const form = (val: string) => ({ input: { values: [{ key: "amount", type: "amount", val }] } });
    const app = await renderAnswer(
      { isSanity: true, components: [block("MultiForm", [form("50.00"), form("41.12")])] },
      { faults: [{ route: `POST ${ASSISTANT_ROUTES.question}`, status: 504 }] },
    );
    await button(app, "Continue").first().click();
    await expect.poll(() => paymentNotice()?.kind).toBe("unknown");
    const row = { paymentDate: new Date().toISOString(), paymentAmount: "50.00" } as PaymentActivity;
    // The history row covers 50.00 alone: the first form closes as paid, while the one for 41.12
    // must keep a button that works.
    settleByHistory("004417285", [row]);
    await shows(app, "Your payment with this form went through.");
    await expect.element(button(app, "Continue")).toBeEnabled();
  });

  it("names what stops it, and closes when the conversation moves on", async () => {
    const app = await openFilled();
    // Four digits where nine are asked for, so the check stops the press before anything is sent.
    await app.getByLabelText("Routing number").fill("0210");
    await button(app, "Pay now").click();
    await shows(app, "Enter 9 digits");
    // An answer that is no setback makes the payment's answer an earlier one, and its form turns
    // to "closed".
    await sendText("topics");
    await shows(app, "This form is no longer open.");
    await expect.element(button(app, "Pay now")).not.toBeInTheDocument();
    // Neither the stopped press nor the later question may have carried the typed account number.
    expect(JSON.stringify(await questions(app))).not.toContain("123456789");
  });
});

it("pays with Apple Pay what stands on the form, also after a cancelled sheet, and not again", async () => {
  // Offers the button whatever the browser running the test supports.
  vi.spyOn(applePay, "canMakePayments").mockResolvedValue(true);
  const details = {
    paymentData: {},
    paymentMethod: {},
    transactionIdentifier: "t-1",
    billingContact: {
      name: { givenName: "Jane", familyName: "Doe" },
      postalAddress: { postalCode: "78704" },
    },
  };
  // The first sheet is cancelled and later ones succeed, so two presses lead to one payment.
  const show = vi
    .spyOn(applePay, "show")
    .mockRejectedValueOnce(new Error("AbortError"))
    .mockResolvedValue({ details, complete: async () => {} });
  const app = await renderAnswer("pay");
  await tap(app, "Choose how to pay");
  await tap(app, "New card");
  // With 50 of 80 dollars on the form a hint takes the button's place, because Apple Pay is
  // offered for the whole amount only; 80 brings it back.
  await app.getByLabelText("Amount").fill("50");
  await shows(app, "Apple Pay pays the whole $80.00");
  await expect.element(button(app, "Pay with Apple Pay")).not.toBeInTheDocument();
  await app.getByLabelText("Amount").fill("80");
  await button(app, "Pay with Apple Pay").click();
  await expect.poll(() => show.mock.calls.length).toBe(1);
  // The sheet gets the amount as text with two decimals, although "80" was typed.
  expect(show.mock.calls[0]?.[1].total.amount).toEqual({ currency: "USD", value: "80.00" });
  await button(app, "Pay with Apple Pay").click();
  await shows(app, /went through/);
  await shows(app, "You sent this form.");
  // Three: the opening question, the choice of a way to pay and one payment. The cancelled sheet
  // sent nothing.
  expect(await questions(app)).toHaveLength(3);
});

it("says so when a question kept an Apple Pay payment from leaving, and waits for its answer", async () => {
  vi.spyOn(applePay, "canMakePayments").mockResolvedValue(true);
  // Keeps the sheet's completion open until another question has slipped in ahead of the payment.
  const allowed = Promise.withResolvers<void>();
  const details = { paymentData: {}, paymentMethod: {}, transactionIdentifier: "t-1" };
  vi.spyOn(applePay, "show").mockResolvedValue({ details, complete: () => allowed.promise });
  const app = await renderAnswer("pay");
  await tap(app, "Choose how to pay");
  await tap(app, "New card");
  const pay = button(app, "Pay with Apple Pay");
  await pay.click();
  const letThrough = holdRequests(ASSISTANT_ROUTES.question);
  // Occupies the single place for a pending question, so the payment comes back as "unsent" and
  // the form has to say that it did not leave. The button stays disabled until the held answer
  // comes.
  void sendText("topics");
  allowed.resolve();
  await shows(app, /Your payment wasn’t sent/);
  await expect.element(pay).toBeDisabled();
  letThrough();
});

it("loses only the blocks that cannot be drawn", async () => {
  const app = await renderAnswer({
    isSanity: true,
    components: [
      block("Hologram", [{}]),
      block("list", "{broken"),
      block("Form", [{ input: { values: { key: "code" } } }]),
      block("button", JSON.stringify([{ labels: [{ a: "First" }, { b: null }, { c: 3 }] }])),
    ],
  });
  // The key of a label does not matter, a null is skipped, and the number 3 is shown as text.
  await expect
    .poll(() =>
      app
        .getByTestId("chipButton")
        .elements()
        .map((chip) => chip.textContent),
    )
    .toEqual(["First", "3"]);
  // Of the three blocks that cannot be drawn two leave a notice and one leaves nothing; the chips
  // beside them still stand.
  expect(app.getByTestId("VozidiErrorFallback").elements()).toHaveLength(2);
});

it("has words of its own for what can be pressed where the service's are empty", async () => {
  const app = await renderAnswer({
    isSanity: true,
    components: [
      block("Tip", [{ message: "Save", drawer: { linkText: "" } }]),
      block("Modal", [{ linkText: "", title: "", modalBody: "More" }]),
      block("Form", [{ submitLabel: "", input: { values: [] } }]),
    ],
  });
  await expect.element(button(app, "Continue")).toBeVisible();
  // Two, for the tip's drawer and the modal, whose link texts are both empty.
  expect(button(app, "View details").elements()).toHaveLength(2);
});

it("shows cards and choices in whichever place and field their words stand", async () => {
  // `mappings` tells which field plays which part: here the name is read from `what` and the text
  // from `cost`.
  const card = (what: string) => ({
    mappings: { displayName: "what", displayText: "cost" },
    values: [{ what, cost: "$5" }],
  });
  const app = await renderAnswer({
    isSanity: true,
    components: [
      block("list", [card("In values")]),
      { componentType: "list", list: card("Under its name") },
      { componentType: "CardList", ...card("In the component") },
      block("list", [{ displayName: "Only a row" }]),
      block("CardList", ["Only a text"]),
      block("list", JSON.stringify({ footerLinks: null, values: [{ serviceName: "Beside a null" }] })),
      block("list", [{ serviceType: "Only", tn: "a line" }]),
      block("list", [{ note: { CardTitle: "No card", Value: ["but a message"] } }]),
      block("ChoiceList", [
        {
          type: "optionList",
          mappings: { amount: "shownAmount" },
          list: { values: [{ service: "Fiber", amount: 20, shownAmount: "$20.00" }] },
        },
      ]),
      block("Form", [
        {
          mappings: { displayName: "plan" },
          input: {
            values: [
              { key: "plan", type: "optionList", list: { values: [{ plan: "Basic" }, { amount: 9 }] } },
            ],
          },
        },
      ]),
    ],
  });
  // One text for each shape above. "$20.00" shows that the mapped field beats the raw amount of
  // 20, "Only a line" that two fields are joined, and "9" that an amount stands in where there is
  // no name.
  const shown = ["In values", "Under its name", "In the component", "Only a row", "Only a text"];
  for (const words of [...shown, "Beside a null", "Only a line", "but a message", "$20.00", "Basic", "9"])
    await expect.element(app.getByText(words, { exact: true })).toBeVisible();
});

it("pages through ten chips and sends the key of the chosen one", async () => {
  const app = await renderAnswer("topics");
  // Less one for the toggle, which carries the same test id as the chips.
  const chips = () => app.getByTestId("chipButton").elements().length - 1;
  // Four more with each press: 4, 8, then the last two make 10 and the toggle turns to Show Less,
  // which leads back to 4.
  for (const [shown, toggle] of [
    [4, "Show More"],
    [8, "Show More"],
    [10, "Show Less"],
  ] as const) {
    await expect.poll(chips).toBe(shown);
    await tap(app, toggle);
  }
  await expect.poll(chips).toBe(4);
  await tap(app, "Travel");
  await shows(app, /Travel Pass/);
});

it("sends each new option, even one that failed before, and a multi list only by its button", async () => {
  const app = await renderAnswer("lines");
  await expect.element(app.getByRole("button", { name: /Tablet/ })).toBeDisabled();
  await app.haveFaults({ route: `POST ${ASSISTANT_ROUTES.question}`, status: 500 });
  await tap(app, "Jane");
  await shows(app, /something went wrong on my end/);
  await app.haveFaults();
  // The same option once more: a choice that failed must not count as made.
  await tap(app, "Jane");
  await shows(app, /about Jane’s line/);
  // The list starts folded with nothing chosen, so neither its button nor this option is there
  // yet.
  await expect.element(button(app, "Continue")).not.toBeInTheDocument();
  await expect.element(app.getByText("Monthly cost")).not.toBeInTheDocument();
  await tap(app, "Show All");
  await tap(app, "Monthly cost");
  await tap(app, "Plan");
  await tap(app, "Continue");
  await shows(app, "Unlimited Premium");
  // The keys travel, not the words that were tapped: "Monthly cost" is sent as `cost`, and both
  // choices go in one question.
  expect((await questions(app)).at(-1)).toMatchObject({
    payload: { formData: { selectedValues: ["cost", "plan"] } },
  });
  // The list of lines takes another choice although the conversation has moved on, unlike a form,
  // which closes.
  await tap(app, "Theo");
  await shows(app, /about Theo’s line/);
});

describe("a list of times", () => {
  // Ends with a time chosen whose request arrived and whose answer was lost: the visit has been
  // moved, but the page only knows of a failure.
  async function openTimes() {
    const app = await renderAnswer("appointment");
    await tap(app, "Choose a new day");
    // Days are told from the calendar's other buttons by the year in their names, and the first
    // one that is not disabled is taken.
    await app.getByRole("dialog").getByRole("button", { name: /\d{4}/, disabled: false }).first().click();
    await tap(app, "Continue");
    await shows(app, /when should we come/);
    const fault = { route: `POST ${ASSISTANT_ROUTES.question}`, status: 504, arrives: true, times: 1 };
    await app.haveFaults(fault);
    await tap(app, "10 AM – 12 PM");
    await shows(app, /something went wrong on my end/);
    return app;
  }

  it("moves a visit by the second press when the answer to the first was lost", async () => {
    const app = await openTimes();
    await tap(app, "10 AM – 12 PM");
    await shows(app, /Your visit has been moved/);
    await expect.element(app.getByText(/something went wrong on my end/)).not.toBeInTheDocument();
  });

  it("moves it back to a time whose answer was lost before another was chosen", async () => {
    const app = await openTimes();
    const times = (words: string) => app.getByText(words, { exact: true });
    await tap(app, "8 AM – 10 AM");
    // Two, the option and the customer's bubble, so the other choice has been sent before the next
    // press.
    await expect.poll(() => times("8 AM – 10 AM").elements()).toHaveLength(2);
    // The first match is the option in the list; the bubble that repeats it comes later.
    await times("10 AM – 12 PM").first().click();
    await expect.poll(() => app.getByText(/Your visit has been moved/).elements()).toHaveLength(2);
    // Asks the service anew where the visit stands, since the words on the option and in the
    // bubbles prove only what was pressed.
    await sendText("appointment");
    await expect.poll(() => times("10 AM – 12 PM").elements()).toHaveLength(3);
  });
});

it("offers another try where a bill's PDF or modal does not load", async () => {
  const faults = [
    { route: `POST ${ASSISTANT_ROUTES.billPdf}`, status: 404 },
    { route: `GET ${ASSISTANT_ROUTES.modal}`, body: {} },
  ];
  const app = await renderAnswer("bill", { customer: "dana", faults });
  await shows(app, /can’t get your bill’s PDF/);
  // A reply that succeeds but says no PDF was returned has to count as a failure too, and keep the
  // offer of another try.
  const notYet = { content: { pdfReturned: false } };
  await app.haveFaults({ route: `POST ${ASSISTANT_ROUTES.billPdf}`, body: notYet }, faults[1]!);
  await tap(app, "Try again");
  // Waits until the second try has been made; were its fault lifted earlier, that try could
  // succeed and leave no third one to test.
  await expect.poll(async () => (await app.journal(ASSISTANT_ROUTES.billPdf)).length).toBe(2);
  await app.haveFaults(faults[1]!);
  await tap(app, "Try again");
  await shows(app, "Download bill (PDF)");
  await tap(app, "See all charges");
  await shows(app, /can’t load this/);
  await app.haveFaults();
  await tap(app, "Try again");

  // Reads which sections are open from the test ids of their bodies. Opening one closes the other,
  // and pressing the open one leaves none.
  const bodies = () =>
    app
      .getByTestId(/^accordion-body/)
      .elements()
      .map((body) => body.getAttribute("data-testid"));
  await expect.poll(bodies).toEqual(["accordion-body-0"]);
  await app.getByTestId("accordion-header-1").click();
  await expect.poll(bodies).toEqual(["accordion-body-1"]);
  await app.getByTestId("accordion-header-1").click();
  await expect.poll(bodies).toEqual([]);
});

it("takes no answer in a modal while another is awaited, and then does", async () => {
  const app = await renderAnswer("Why is my bill higher?");
  await tap(app, "Compare and save");
  const accept = button(app, "Ways to pay");
  await expect.element(accept).toBeEnabled();
  const letThrough = holdRequests(ASSISTANT_ROUTES.question);
  // Not awaited at once, because the answer is held back and the modal's button has to be seen
  // while it is pending.
  const asked = sendText("topics");
  await expect.element(accept).toBeDisabled();
  letThrough();
  await asked;
  await accept.click();
  await expect.poll(async () => (await questions(app)).at(-1)).toMatchObject({ payload: { type: "Modal" } });
});

it("checks a card's inputs before it sends, and asks again once when its timer runs out", async () => {
  const app = await renderAnswer("restart");
  await tap(app, "Restart now");
  await shows(app, "Enter 10 digits");
  // A plus sign, the country code and punctuation have to pass the card's pattern, although its
  // message speaks of 10 digits.
  await app.getByRole("textbox", { name: /Where can we text you/ }).fill("+1 (555) 010-0142");
  await tap(app, "Restart now");
  await shows(app, /One moment/);
  // The loading item of the timer is no awaited answer, so the customer can still ask something
  // else during the wait.
  expect(getVozidiSelector(selectIsAnswering)).toBe(false);
  // The row may be unmounted in the middle of the wait, which cancels the timer; back in sight it
  // has to start again and still ask.
  await app.getByTestId("scrollAway").click();
  await expect.element(app.getByText(/ending in 0142/)).toBeVisible();
  await expect.element(button(app, "Restart now")).toBeDisabled();
  // Three: the opening question, the one valid send and the timer's own. The press that was
  // refused sent nothing.
  expect(await questions(app)).toHaveLength(3);
});
