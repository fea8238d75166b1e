/*
 * Opens the chat screen for a test, waits for the greeting, sends a first message and returns
 * helpers bound to that page. The helpers take the first match, so repeated labels lead to the
 * newest entry.
 */
import { renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect } from "vitest";

/** The chat after its first message, with a customer's words for going on. */
export async function openChat(message: string, situation?: Situation) {
  const app = await renderScreen("ZELVO_CHAT_STACK", { customer: "jane", flagSet: "new", ...situation });
  // The newest entry comes first in the page.
  const named = (name: string | RegExp, role: "button" | "radio" | "checkbox" | "tab" | "link" = "button") =>
    app.getByRole(role, { name }).first();
  // An exact match keeps a label from also finding longer labels that contain it.
  const field = (label: string) => app.getByLabelText(label, { exact: true }).first();
  const chat = {
    app,
    named,
    field,
    tap: (...target: Parameters<typeof named>) => named(...target).click(),
    sees: (words: string | RegExp) => expect.element(app.getByText(words).first()).toBeVisible(),
    async fill(values: Record<string, string>) {
      for (const [label, value] of Object.entries(values)) await field(label).fill(value);
    },
    async say(words: string) {
      await app.getByRole("textbox", { name: "Message" }).fill(words);
      await app.getByRole("button", { name: "Send", exact: true }).click();
    },
  };
  // The message must wait for this greeting, which shows that the chat is ready.
  await chat.sees(/I’m Zelvo/);
  await chat.say(message);
  return chat;
}

/**
 * The keys are field labels, so the whole object can go to fill.
 */
export const CARD = {
  "Card number": "4242424242424242",
  "Expiration date (MM/YY)": "1239",
  "Security code": "737",
  "ZIP code": "78701",
};
