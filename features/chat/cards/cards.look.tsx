/*
 * A table of named scenes, each an async function that opens a chat with one message and brings it
 * to a certain state. Most are built by one helper, which taps its targets in order and ends by
 * looking for words that belong to that state. The few written out by hand fill in a payment, make
 * a request fail, or press one of several buttons with the same name.
 */
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import type { Scenes, Situation } from "@quarvel/testing/screens";
import { CARD, openChat } from "./testing/openChat";

type Tap = Parameters<Awaited<ReturnType<typeof openChat>>["tap"]>;

const scene =
  (message: string, taps: (string | Tap)[], words: string | RegExp, situation?: Situation) => async () => {
    const chat = await openChat(message, situation);
    // Taps run strictly one after another, since a target may be drawn only once the tap before it
    // has been answered. A bare "Continue" becomes a call with one argument, while [/Jane/,
    // "checkbox"] passes the role too.
    for (const target of taps) await chat.tap(...(typeof target === "string" ? ([target] as Tap) : target));
    await chat.sees(words);
  };

const older = { flagSet: "legacy" } as const;
const lumo: Tap = [/Lumo 11/, "radio"];
const protection: Tap = [/Device Protection/, "radio"];
const lines: (string | Tap)[] = [[/Jane/, "checkbox"], "Continue", [/Starter/, "radio"]];

export default {
  slow: scene("slow", [], /weak spot/),
  charges: scene("bill", ["See every charge"], "Your charges"),
  tips: scene("bill", ["Show me tips"], "How it works"),
  olderTips: scene("bill", ["Show me tips"], "How it works", older),
  accordion: scene("bill", ["Show me tips", "Common questions", "What are taxes and fees?"], /911/),
  drawer: scene("bill", ["Show me tips", "How it works"], /reminder/),
  async pay() {
    const chat = await openChat("pay", { customer: "dana" });
    // Standing after the spread, this date wins over the one in CARD. Read as MM/YY, 0120 is
    // January 2020, which has passed.
    await chat.fill({ ...CARD, "Expiration date (MM/YY)": "0120" });
    await chat.tap("Pay now");
  },
  async unsurePayment() {
    const chat = await openChat("pay", { customer: "dana" });
    await chat.fill(CARD);
    // Set after openChat, whose own message takes the same route: set earlier, the 504 could
    // strike that message instead of the payment.
    await chat.app.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, status: 504 });
    await chat.tap("Pay now");
    await chat.sees("Your payment may have gone through");
  },
  async bank() {
    const chat = await openChat("pay", { customer: "dana", ...older });
    await chat.tap("Bank account", "tab");
    // Several buttons share this name. nth counts from 0, so the second one is pressed.
    await chat.app
      .getByRole("button", { name: /^Help with this field/ })
      .nth(1)
      .click();
  },
  times: scene("appointment", ["Move it"], /earliest/),
  phones: scene("upgrade", [], "Show more"),
  olderPhones: scene("upgrade", [], "Show more", older),
  protection: scene("upgrade", [lumo, "Take this one", protection], /protection terms/),
  total: scene("upgrade", [lumo, "Take this one", protection, "Confirm"], "Monthly total"),
  lines: scene("lines", [[/Jane/, "checkbox"]], "Continue"),
  usage: scene("lines", [...lines, [/Prepaid/, "radio"], "Compare"], /GB used/),
  item: scene("order", ["Look it up", "Track it", "See the item"], "Returns"),
  topics: scene("topics", ["Billing", "Something else"], "Set up AutoPay"),
} satisfies Scenes;
