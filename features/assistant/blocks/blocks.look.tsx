/*
 * Describes scenes of assistant answers by the question asked and the texts tapped after it.
 * `after` is enough where the service works throughout; the payment with an unknown outcome has a
 * function of its own, because its fault has to come between the choice of a card and the press
 * that pays.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import type { Scenes } from "@quarvel/testing/screens";
import { renderAnswer } from "./sampleConversation";

/** The newest answer after these taps. */
const after =
  (customer: string, question: string, ...taps: string[]) =>
  async () => {
    const app = await renderAnswer(question, { customer, newest: 1 });
    // The last match is tapped, as the same words can stand in the conversation more than once.
    for (const words of taps) await app.getByText(words, { exact: true }).last().click();
  };

export default {
  bill: after("dana", "bill"),
  charges: after("dana", "bill", "See all charges"),
  explained: after("dana", "bill", "What changed?"),
  drawer: after("dana", "bill", "What changed?", "How to read your bill"),
  modal: after("dana", "bill", "What changed?", "Compare and save"),
  waysToPay: after("dana", "pay", "Choose how to pay"),
  form: after("dana", "pay", "Choose how to pay", "New card"),
  refusedForm: after("dana", "pay", "Choose how to pay", "New card", "Pay now"),
  async unsurePayment() {
    const app = await renderAnswer("pay", { customer: "dana", newest: 2 });
    for (const words of ["Choose how to pay", "Card ending in 9930"])
      await app.getByText(words, { exact: true }).last().click();
    // Hovering waits until the button is there, so the steps that lead to it are over before the
    // fault is set and only the payment meets it.
    await app.getByRole("button", { name: "Pay now" }).hover();
    await app.haveFaults({ route: `POST ${ASSISTANT_ROUTES.question}`, status: 504 });
    await app.getByRole("button", { name: "Pay now" }).click();
  },
  visit: after("jane", "appointment"),
  calendar: after("jane", "appointment", "Choose a new day"),
  offer: after("jane", "upgrade"),
  phones: after("jane", "upgrade", "Get started", "Theo"),
  extras: after("jane", "upgrade", "Get started", "Theo", "Lumo 12", "Photo Storage"),
  lines: after("jane", "lines"),
  facts: after("jane", "lines", "Theo", "Data used"),
  restart: after("jane", "restart"),
  topics: after("jane", "topics", "Show More"),
} satisfies Scenes;
