/*
 * Drives the flow by the roles and names of its controls. The longer walks build on the shorter:
 * toSummary runs toPaymentDetails, which runs toPayments, so each must start where the flow
 * begins.
 */
import type { Bench } from "@quarvel/testing/screens";

// Ways through the sandbox's flow, for tests and sheets.

export async function tap(app: Bench, ...names: (string | RegExp)[]) {
  // The taps run strictly in turn, because a later button may exist only on the screen that an
  // earlier tap opens.
  for (const name of names) await app.getByRole("button", { name }).click();
}

export async function fill(app: Bench, fields: Record<string, string>) {
  for (const [name, typed] of Object.entries(fields)) await app.getByRole("textbox", { name }).fill(typed);
}

export const toPayments = (app: Bench) => tap(app, /^A payment/, /^Wireless/, "My payment is missing");

export async function toPaymentDetails(app: Bench) {
  await toPayments(app);
  await tap(app, "It isn't listed", "Another card");
  await fill(app, { "Card number": "4242424242424242", "Security code": "739" });
  await tap(app, "Continue", "By phone");
}

export async function toSummary(app: Bench) {
  await toPaymentDetails(app);
  // The date is typed as bare digits, month first: 03102025 stands for March 10, 2025.
  await fill(app, { Amount: "123450", "Payment date": "03102025" });
  await tap(app, "Continue");
}
