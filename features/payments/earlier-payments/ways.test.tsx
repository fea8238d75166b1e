/*
 * Pays the same bill through four parts of the running app and checks that each of the others
 * learns of it. waysOf gives them the same three steps, open, pay and isShut, so that a test can
 * pair them by name. The path of a way lets a test hold its requests or make them fail, and so
 * decide whether a payment is under way, lost or made. A way has to be opened before it can pay.
 */
import { API_ROUTES, ASSISTANT_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";

const { oneClickPayment } = API_ROUTES.PAYMENTS;

interface Way {
  /** Where its payments go. */
  path: string;
  /** Comes to the point where the customer can pay. */
  open: () => Promise<void>;
  /**
   * Resolves once the button is pressed, without waiting for the answer, so a test can go on while
   * the payment is held.
   */
  pay: () => Promise<void>;
  /** Nobody can pay here now. */
  isShut: () => Promise<void>;
}

/**
 * Takes the last match, since the same words can also stand in an earlier message or screen.
 */
const seeIn = (app: Bench) => (words: string | RegExp) =>
  expect.element(app.getByText(words).last()).toBeVisible();

function waysOf(app: Bench) {
  const see = seeIn(app);
  const button = (name: string | RegExp) => app.getByRole("button", { name }).last();
  const fill = async (fields: Record<string, string>) => {
    for (const [label, value] of Object.entries(fields))
      await app.getByLabelText(label, { exact: true }).last().fill(value);
  };
  // The key press goes to whatever has the focus, so the box is filled first.
  const write = async (box: ReturnType<typeof app.getByRole>, words: string) => {
    await box.fill(words);
    await userEvent.keyboard("{Enter}");
  };
  const openChat = async () => {
    rootNavigation.navigate("ZELVO_CHAT_STACK", { screen: "ZELVO_CHAT_MODAL" });
    // Waits for the greeting, so that nothing is written or pressed before the chat is there.
    await expect.element(app.getByText(/I’m Zelvo/).first()).toBeVisible();
  };

  return {
    "the payment page": {
      path: oneClickPayment,
      async open() {
        const params = { accountNumber: "004419930" };
        rootNavigation.navigate("oneClickPaymentHome", { screen: "oneClickPaymentLandingPage", params });
        await see("Pay with");
      },
      // As a screen reader does it.
      pay: async () => (button(/^Swipe to pay \$91.12/).element() as HTMLElement).click(),
      // Here the swipe control is gone altogether, where the other ways keep a disabled button.
      // The pattern leaves out the amount, so no wording of the swipe can slip through.
      isShut: () => expect.element(app.getByRole("button", { name: /^Swipe to/ })).not.toBeInTheDocument(),
    },
    "the assistant": {
      path: ASSISTANT_ROUTES.question,
      // The form comes only after a question and a choice, both of which have to be answered
      // before a card can be picked.
      async open() {
        rootNavigation.navigate("VOZIDI_NAVIGATOR", { screen: "VOZIDI_CHAT" });
        await write(app.getByRole("textbox").last(), "pay my bill");
        await button("Choose how to pay").click();
        await app
          .getByText(/^Card ending in/)
          .last()
          .click();
      },
      pay: () => button("Pay now").click(),
      isShut: () => expect.element(button("Pay now")).toBeDisabled(),
    },
    "the chat": {
      path: CHAT_ROUTES.message,
      async open() {
        await openChat();
        await write(app.getByRole("textbox", { name: "Message" }), "pay my bill");
        // The amount is left as the form offers it; the test of a typed amount fills it in
        // afterwards.
        await fill({
          "Card number": "4242424242424242",
          "Expiration date (MM/YY)": "1239",
          "Security code": "737",
          "ZIP code": "78701",
        });
      },
      pay: () => button("Pay now").click(),
      isShut: () => expect.element(button("Pay now")).toBeDisabled(),
    },
    "an agent's form": {
      path: CHAT_ROUTES.agent,
      // This form needs its amount typed. It is 91.12 because the notice in the other way is
      // expected to name that sum.
      async open() {
        await openChat();
        await button("Talk to an agent").click();
        await button("Pay from my bank").click();
        await button("Account type, Select").click();
        await app.getByRole("radio", { name: "Checking account" }).click();
        await fill({
          "Name on account": "Dana",
          "Routing number": "021000021",
          "Account number": "7700123456",
          Amount: "91.12",
        });
      },
      pay: () => button("Submit").click(),
      isShut: () => expect.element(button("Submit")).toBeDisabled(),
    },
  } satisfies Record<string, Way>;
}

/**
 * Taken from the object itself, so a misspelt way in a table does not type-check.
 */
type Name = keyof ReturnType<typeof waysOf>;

// Six of the twelve possible pairs, chosen so that each way both pays and looks on at least once.
it.each<{ paying: Name; other: Name }>([
  { paying: "the payment page", other: "the assistant" },
  { paying: "the payment page", other: "the chat" },
  { paying: "the assistant", other: "an agent's form" },
  { paying: "the assistant", other: "the payment page" },
  { paying: "the chat", other: "the assistant" },
  { paying: "an agent's form", other: "the payment page" },
])("while $paying takes money, $other takes none, and after a lost answer it says so", async (row) => {
  const app = await renderInApp(null, { customer: "dana", flagSet: "new" });
  await app.control("chat", { queueMs: 0, typingMs: 0 });
  const [see, ways] = [seeIn(app), waysOf(app)];
  const [paying, other] = [ways[row.paying], ways[row.other]];
  // Has to be done before requests are held: the assistant and the chat send their questions by
  // the same path as their payments, so the form would never come.
  await paying.open();
  // All of them: the chat also asks there for its agent's words.
  const release = holdRequests(paying.path);
  await paying.pay();
  await other.open();
  await see(/^Your payment of \$91.12 is on its way/);
  await other.isShut();

  // Set while the payment is still held, so that this very request gets the 504 once it is
  // released.
  await app.haveFaults({ route: `POST ${paying.path}`, status: 504 });
  release();
  // The other way has stayed open all along, so its notice must change by itself from under way to
  // unknown.
  await see(/^Your payment may have gone through/);
});

it.each(["the assistant", "the chat"] as const)("charges in %s the amount that was typed", async (name) => {
  const app = await renderInApp(null, { customer: "dana", flagSet: "new" });
  const way = waysOf(app)[name];
  await way.open();
  await app.getByLabelText("Amount", { exact: true }).last().fill("50");
  await way.pay();
  await seeIn(app)(/went through/);
  const [, data] = await getOneClickPaymentData("004419930");
  // The bill was 91.12, so paying the typed 50 leaves 41.12. Had the offered amount been charged,
  // nothing would be left.
  expect(data?.amountToPay?.amountDue).toBe("41.12");
});

it.each(["the assistant", "the chat"] as const)(
  "ends the form of %s once the history shows the payment whose answer it had lost",
  async (name) => {
    const app = await renderInApp(null, { customer: "dana", flagSet: "new" });
    const [see, way] = [seeIn(app), waysOf(app)[name]];
    await way.open();
    // The payment is made but its answer is lost. Set after the form has come, since the single
    // fault would otherwise be spent on the question that brings it.
    await app.haveFaults({ route: `POST ${way.path}`, status: 504, arrives: true, times: 1 });
    await way.pay();
    await see(/^Your payment may have gone through/);
    // While the outcome is unknown there must be no Cancel, because the bot would then say that
    // nothing was paid.
    await expect.element(app.getByRole("button", { name: "Cancel", exact: true })).not.toBeInTheDocument();
    // Visiting the history is what lets the form learn that its payment was made.
    await app.getByText("See payment history").last().click();
    await expect.poll(() => app.route().name).toMatch(/^PaymentHistoryPage/);
    rootNavigation.goBack();
    const paid = "Your payment with this form went through.";
    // The alert role stands for being read aloud, which waits until the chat has the focus again.
    await expect.element(app.getByRole("alert").getByText(paid)).toBeVisible();
    await expect.element(app.getByRole("button", { name: /^(Cancel|Pay now)$/ })).not.toBeInTheDocument();

    // It is said aloud once, and stays there to be read.
    rootNavigation.goBack();
    // Makes sure the chat has really gone, so that what follows looks at a newly drawn message.
    await expect.element(app.getByText(paid)).not.toBeInTheDocument();
    if (name === "the chat") rootNavigation.navigate("ZELVO_CHAT_STACK", { screen: "ZELVO_CHAT_MODAL" });
    else rootNavigation.navigate("VOZIDI_NAVIGATOR", { screen: "VOZIDI_CHAT" });
    await see(paid);
    // Checked after the words are seen, or the missing alert could merely mean that nothing was
    // drawn yet.
    await expect.element(app.getByRole("alert").getByText(paid)).not.toBeInTheDocument();
  },
);

it("tells a form that is open in a chat of a payment that was scheduled since", async () => {
  const app = await renderInApp(null, { customer: "dana" });
  const ways = waysOf(app);
  // The form is opened first, so that its amount was asked for before the payment is scheduled;
  // the notice looks at payments since then.
  await ways["the assistant"].open();
  await ways["the payment page"].open();
  for (const name of [/^Payment date/, "Continue", "Confirm date"])
    await app.getByRole("button", { name }).last().click();
  // Waits for the label to change from paying to scheduling, which shows that the chosen day has
  // been taken over.
  const swipe = await app.getByRole("button", { name: /^Swipe to schedule \$91.12/ }).findElement();
  (swipe as HTMLElement).click();
  await seeIn(app)("You have paid or scheduled $91.12. It may not be counted here yet.");
});
