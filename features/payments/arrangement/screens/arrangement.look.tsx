/*
 * Renders the outcomes of asking for a payment day, each by typing a date into the opened flow
 * and, for a real date, pressing Continue.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const inDays = (count: number) => Tempo.addDays(Tempo.today(), count);

async function asking(days: number | undefined, situation?: Situation) {
  const params = { accountNumber: "004419930", billDueDate: inDays(-9), maxDate: inDays(14) };
  const app = await renderScreen("PaymentArrangementFlowStack", { customer: "dana", params, ...situation });
  // Without days it types 02302030, a 30 February, and stops before Continue. Zero would count as
  // no days.
  await app.getByRole("textbox").fill(days ? Tempo(inDays(days)).format("MMDDYYYY") : "02302030");
  if (days) await app.getByRole("button", { name: "Continue" }).click();
  return app;
}

export default {
  noSuchDay: () => asking(undefined),
  // 40 days lie past the maxDate of 14 and are declined; 7 lie within it.
  declined: () => asking(40),
  confirmation: () => asking(7),
  approved: () => asking(7, { flagSet: "legacy" }),
} satisfies Scenes;
