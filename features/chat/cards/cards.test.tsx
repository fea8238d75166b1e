/*
 * Browser tests of the chat's cards. Most open a chat with one message, act on it by visible label
 * and role, and then check the words on screen, the payloads journalled for the message route, or
 * both. The first group runs once for each of two flag sets, so what it expects must hold under
 * both. Some later tests go below the conversation: they hand a made-up answer straight to
 * AnswerCards, or mount the form hook behind a plain button.
 */
import { appConfig } from "@quarvel/core/config";
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { CustomButton } from "@quarvel/features/chat/bubbles";
import { setChatHost, startChat } from "@quarvel/features/chat/conversation";
import { hostServices } from "@quarvel/features/chat/entry";
import { applePay } from "@quarvel/platform/apple-pay";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";
import { AnswerCards } from "./AnswerCards";
import type { CardPlace } from "./CardPlace";
import { useBotForm } from "./form/useBotForm";
import { CARD, openChat } from "./testing/openChat";

/**
 * Lists the payloads in the journal's order. A message without one adds an empty array, which
 * flatMap drops, so positions in the result count payloads and not messages.
 */
const payloadsOf = async (app: Bench) =>
  (await app.journal(CHAT_ROUTES.message)).flatMap(
    ({ body }) => (body as { payload?: object }).payload ?? [],
  );

describe.each(["new", "legacy"] as const)("with the cards of %s", (flagSet) => {
  it("asks where the internet is slow, and sends nothing before it is told", async () => {
    const { app, tap, sees, fill } = await openChat("slow", { flagSet });
    await sees("Let’s find the weak spot");
    // Three digits are too few for the ZIP code and no place is chosen, so a single press has to
    // bring up both complaints below.
    await fill({ "ZIP code": "787", "Anything else?": "Upstairs" });
    await tap("Get advice");
    await sees("Choose a place.");
    await sees("Enter 5 digits.");
    await fill({ "ZIP code": "78701" });
    // The complaint must go once the field is right, without another press of the button.
    await expect.element(app.getByText("Enter 5 digits.")).not.toBeInTheDocument();
    await tap(/^Where is it slow/);
    await tap("In one room", "radio");
    await tap("Get advice");
    await sees(/Place an extender/);
    expect((await payloadsOf(app)).slice(1)).toEqual([
      { step: "slow/advice/", room: "room", zipCode: "78701", note: "Upstairs" },
    ]);
    await tap("run a speed test", "link");
    await expect.poll(() => app.route()?.name).toMatch(/speed/i);
  });

  it("explains the bill and hands over its PDF", async () => {
    // The download ends in a click on an anchor. The stub keeps the browser from acting on that
    // click, and the spy records the anchor as the call's `this`, where its name and address can
    // be read.
    const saved = vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(() => {});
    const { app, tap, sees } = await openChat("bill", { flagSet, customer: "dana" });
    await tap("Download PDF");
    // Polled, because the anchor need not have been clicked yet when the tap returns.
    await expect.poll(() => saved.mock.contexts).toHaveLength(1);
    const { download, href } = saved.mock.contexts[0] as HTMLAnchorElement;
    saved.mockRestore();
    expect(download).toMatch(/^QUARVEL_Bill_\w+\.pdf$/);
    // The s flag lets the dot match line breaks, so the number may stand anywhere after the PDF's
    // opening mark.
    expect(await (await fetch(href)).text()).toMatch(/^%PDF.*004419930/s);

    await tap("Show me tips");
    await tap("Compare my bills");
    // Two quick presses must bring one answer. If each press sent its own message, the count of 1
    // below would fail.
    await app
      .getByRole("button", { name: /Explain my bill of/ })
      .nth(1)
      .dblClick();
    await sees(/^Bill of/);
    expect(app.getByText(/^Bill of/).elements()).toHaveLength(1);

    await tap("Show me tips");
    await tap("Common questions");
    await tap("Why did my total change?");
    await sees(/Days abroad/);
    await tap("What are taxes and fees?");
    await sees(/such as the one for 911/);
    // Opening a second question closes the first, so the words of the first answer must leave the
    // page.
    await expect.element(app.getByText(/Days abroad/)).not.toBeInTheDocument();
  });

  it("pays after a declined card, once however often the button is pressed", async () => {
    const { app, tap, sees, fill, named, field } = await openChat("pay", { flagSet, customer: "dana" });
    await fill({ ...CARD, "Card number": "4000000000000002" });
    // All but the last four digits are masked: 16 digits show as 12 bullets and 0002.
    await expect.element(field("Card number")).toHaveValue("••••••••••••0002");
    await tap("Pay now");
    await sees(/Your card was declined/);

    await fill(CARD);
    // The element is looked up once and clicked twice with no await in between, so the second
    // press comes before any awaited work of the first can finish. Two awaited taps would leave
    // time for the button to be disabled and would not test this.
    const pay = named("Pay now").element() as HTMLElement;
    pay.click();
    pay.click();
    await sees("Your receipt");
    await sees("$0.00");
    // The first payload is the declined try, and {} matches any object, so its content is left
    // open. The length of the list still counts: a payment sent by each of the two clicks would
    // make three entries.
    expect(await payloadsOf(app)).toMatchObject([{}, { cardNumber: CARD["Card number"], expires: "12/39" }]);
    await expect.element(named("Pay now")).not.toBeInTheDocument();
  });

  it("moves the visit by the list of times and by the calendar", async () => {
    const { app, tap, sees, say } = await openChat("appointment", { flagSet });
    await sees("1 PM – 3 PM");
    await tap("Move it");
    await tap("Select Time");
    await tap(/10 AM – 12 PM/);
    await sees("Done, your visit is moved.");

    await say("appointment");
    await tap("Move it");
    await tap("Pick another day");
    // Takes the first enabled button with four digits in its name, so the test depends on no
    // particular date.
    await app.getByRole("dialog").getByRole("button", { name: /\d{4}/, disabled: false }).first().click();
    await tap("Confirm");
    await sees(/Which time on/);
  });

  it("prices an upgrade once a protection is chosen", async () => {
    const { tap, sees, named } = await openChat("upgrade", { flagSet });
    await tap("Show more");
    await tap(/Lumo 9/, "radio");
    await tap("Take this one");
    // A phone alone is not enough: Confirm stays disabled until a protection is picked as well.
    await expect.element(named("Confirm")).toBeDisabled();
    await tap(/Device Protection/, "radio");
    await sees("protection terms");
    await tap("Confirm");
    await sees("$26.00");
  });

  it("compares the ticked lines with a plan", async () => {
    const { app, tap, sees, named } = await openChat("lines", { flagSet });
    // Boxes are ticked and cleared again before Continue. The first payload below holds a single
    // number, so a cleared line must leave no trace.
    await app.getByRole("checkbox").nth(1).click();
    await tap(/Jane/, "checkbox");
    await app.getByRole("checkbox").nth(1).click();
    await tap("Continue");
    await expect.element(named("Compare")).toBeDisabled();
    await tap(/Prepaid/, "radio");
    await tap("Compare");
    await sees(/GB of 15 GB used/);
    // The first message carries the chosen lines, the second the plan for each line, keyed by the
    // line's number.
    expect(await payloadsOf(app)).toEqual([
      { selectedValues: ["5550100142"] },
      { "5550100142": "prepaid-15" },
    ]);
  });

  it("finds an order down to its item", async () => {
    const { app, tap, sees, fill } = await openChat("order", { flagSet });
    await fill({ "Order number (optional)": "235108842" });
    await tap("Look it up");
    await tap("Track it");
    await sees("On its way");
    await tap("See the item");
    await sees("Within 14 days");
    // Seeing the text does not rule out that it is drawn twice, so the matches are counted.
    expect(app.getByText("Within 14 days").all()).toHaveLength(1);
  });

  it("leads through the topics and goes on after the prompt", async () => {
    const { app, tap, sees } = await openChat("topics", { flagSet });
    await tap("Billing");
    await tap("Something else");
    await tap("No, thanks");
    await sees(/Glad to help/);
    // The flag stands in the message's body beside any payload, so payloadsOf would not show it
    // and the journal is read directly.
    expect((await app.journal(CHAT_ROUTES.message)).at(-1)?.body).toMatchObject({ isContinueRequest: true });
  });
});

it("takes what is pasted into a payment's fields, but no amount that would have to be cut", async () => {
  const { fill, field } = await openChat("pay", { customer: "dana" });
  const holds = (label: string, value: string) => expect.element(field(label)).toHaveValue(value);
  // Each field cleans what it is given: "$1,084.50" loses its sign and comma, and " 94107-1234"
  // loses its leading blank and everything after the fifth digit.
  await fill({ Amount: "$1,084.50", "ZIP code": " 94107-1234", "Security code": "7371" });
  await holds("Amount", "1084.50");
  await holds("ZIP code", "94107");
  await holds("Security code", "7371");
  // Cleaned, this would be 1084500.00. Cutting it to fit would leave a different sum, so the whole
  // paste is refused and the field keeps 1084.50.
  await fill({ Amount: "$1,084,500.00" });
  await holds("Amount", "1084.50");
});

it("keeps a form open and filled when it does not arrive, and shuts it when the talk moves on", async () => {
  // The window is lowered from 844 to 600, which makes the viewport checks below stricter. The old
  // height is registered to come back before anything can fail, so a failing run does not pass the
  // low window on to later tests.
  await page.viewport(390, 600);
  onTestFinished(() => page.viewport(390, 844));
  const { app, tap, sees, fill, field, named, say } = await openChat("pay", { customer: "dana" });
  await tap("Bank account", "tab");
  await fill({ Amount: "$9,000", "Routing number": "021000021", "Account number": "123456789" });
  await tap("Pay now");
  await sees(/Enter between/);
  await fill({ Amount: "20" });
  // The two failures differ for the customer: after a 422 the form says that the payment did not
  // go through, after a 504 that it may have. The form must survive both with its fields filled.
  for (const [status, said] of [
    [422, "That didn’t go through. Please try again."],
    [504, /Your payment may have gone through/],
  ] as const) {
    // With times: 1 the fault is used up by one press, so the second round meets its own status. A
    // ratio of 1 then asks for the whole message to be in view, not just an edge of it.
    await app.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, status, times: 1 });
    await tap("Pay now");
    await expect.element(app.getByText(said)).toBeInViewport({ ratio: 1 });
  }
  // To a cancel the bot would answer that nothing was paid.
  await expect.element(named("Cancel")).not.toBeInTheDocument();
  // The number typed before both failures is still there, masked to its last four: 123456789 shows
  // as five bullets and 6789.
  await expect.element(field("Account number")).toHaveValue("•••••6789");
  await expect.element(named("Pay now")).toBeEnabled();

  // A new message moves the talk on. The form stays on the page, but it can no longer be sent and
  // says so.
  await say("topics");
  await sees("What is your question about?");
  await expect.element(named("Pay now")).toBeDisabled();
  await sees(/this form can’t be sent any more/);
});

it("sends only the first of two choices", async () => {
  const { app, named, sees } = await openChat("upgrade");
  await sees("Lumo 11");
  // map finds both radios before the loop clicks the first, so the second element is in hand
  // whatever the first click redraws. With no await between the clicks, both land on the same open
  // card.
  for (const choice of [/Lumo 11/, /Lumo 10/].map((name) => named(name, "radio").element() as HTMLElement))
    choice.click();
  await sees("Take this one");
  expect(await payloadsOf(app)).toEqual([{ selectedValue: "upgrade/phone/lumo-11" }]);
});

it("loses only the cards that it cannot draw", async () => {
  // Each slot has a card name and raw JSON. In turn: a name that no card goes by, text that does
  // not parse, a number where a list belongs, a group that names its own slot as its content and
  // would nest without end, and one sound list. The last must appear despite the four before it.
  const slots = {
    unknown: ["Carousel", "{}"],
    broken: ["ListCard", "{not json"],
    misshapen: ["SelectionCard", '{"choicelist":7}'],
    own: ["GroupCard", '[{"Component":["own"]}]'],
    sound: ["UnorderedList", '{"texts":["Still here"]}'],
  };
  const entries = Object.entries(slots);
  const agentResponse = {
    components: entries.map(([slot, [name]]) => ({ [slot]: name })),
    values: entries.map(([slot, [, value]]) => ({ [slot]: { type: "json", value } })),
  };
  const app = await renderInApp(<AnswerCards entry={{ responseId: "1", agentResponse }} isCurrent />);
  await expect.element(app.getByText("Still here")).toBeVisible();
});

it("draws cards by what they are where their names are new, and links only what can be opened", async () => {
  // Each slot gives a component type, a name that CardContents does not have, and a value, so the
  // card has to be found by its type and shape. The tip's first action asks for modal 7 as a
  // number while the modal's id is the string "7", and these must match. Its second action points
  // at no modal and must give no button.
  const slots = {
    bill: [
      "list",
      "BillCardV2",
      {
        casetype: "billView",
        values: [{ displayName: "Plan", displayText: 42.5 }],
        footerLinks: [{ displayName: "", linkUrl: "/bill" }],
      },
    ],
    tip: ["Tip", "Hint", [{ message: "Save", cta: [{ modalIdToOpen: 7 }, { modalIdToOpen: "none" }] }]],
    lines: [
      "ChoiceList",
      "Lines",
      {
        type: "optionList",
        choicelist: null,
        list: { values: [{ name: "Theo" }] },
        mappings: { displayName: "name" },
      },
    ],
    chips: ["button", "Replies", { values: [{ labels: "Go on" }] }],
  } as const;
  const entries = Object.entries(slots);
  const agentResponse = {
    isSanity: true,
    components: [
      ...entries.map(([slot, [componentType, name]]) => ({ componentType, [slot]: name })),
      { componentType: "Modal", Modal: { values: [{ id: "7", title: "Three ways", description: "One" }] } },
    ],
    values: entries.map(([slot, [, , value]]) => ({
      [slot]: { type: "json", value: JSON.stringify(value) },
    })),
  };
  const app = await renderInApp(<AnswerCards entry={{ responseId: "1", agentResponse }} isCurrent />);
  await expect.element(app.getByText("$42.5")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: "Theo" })).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Go on" })).toBeVisible();
  // The bill's link has no words, and the tip's none either.
  await expect.element(app.getByRole("button", { name: "Details" })).toHaveLength(2);
  // The tip comes after the bill in the answer, so the last of the two buttons is the tip's, and
  // pressing it opens the modal.
  await app.getByRole("button", { name: "Details" }).last().click();
  await expect.element(app.getByText("Three ways")).toBeVisible();
  await expect.element(app.getByText("One", { exact: true })).toBeVisible();
});

it("pays with Apple Pay only once the customer has allowed it", async () => {
  const details = { paymentData: {}, paymentMethod: { network: "Visa" }, transactionIdentifier: "t-1" };
  // The first call is refused and the second succeeds, so the two presses below meet different
  // outcomes.
  const show = vi
    .spyOn(applePay, "show")
    .mockRejectedValueOnce(new Error("No wallet"))
    .mockResolvedValueOnce({ details, complete: async () => {} });
  onTestFinished(() => show.mockRestore());
  const place: CardPlace = {
    answer: {},
    due: { merchantId: "merchant.chat", Amount: "84.50" },
    isCurrent: true,
    generation: "V2",
    memoryId: "wallet",
    child: () => ({ cardName: undefined, card: null }),
  };
  // A small stand for the hook: the failure becomes the button's label, so the test can read it
  // and press the same button again by that name.
  function Wallet() {
    const { payWithWallet, failure } = useBotForm({ input: [] }, place);
    return <CustomButton buttonText={failure ?? "Pay"} onPress={payWithWallet} />;
  }
  const app = await renderInApp(<Wallet />, { customer: "jane" });
  // openChat is not used here, so the test sets the host and starts the conversation itself before
  // the first press.
  setChatHost({ ...hostServices, domain: appConfig.brenlowBaseUrl, navigateToPage() {} });
  await startChat();
  await app.getByRole("button", { name: "Pay" }).click();
  await app.getByRole("button", { name: "That didn’t go through. Please try again." }).click();
  // Two presses, one payload: had the refused one sent anything, the list would be longer and fail
  // to match.
  await expect.poll(() => payloadsOf(app)).toMatchObject([{ applepay: { merchantId: "merchant.chat" } }]);
  // Searched as text, so the check does not depend on where the amount stands among the arguments.
  expect(JSON.stringify(show.mock.lastCall)).toContain("84.50");
});
