/*
 * Tries the choice for spam calls on the rendered device page, and the blocked calls on their own.
 * The page tests open a line with `openPhone`, press a radio found by `spamCalls`, and then look
 * at the radio, the toast or the journal of requests. The journal shows what a press has really
 * sent, which the screen alone would not tell.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import {
  type Bench,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { BlockedCalls } from "./calls/BlockedCalls";

const { ringmoatUpdateSettingsToggles } = API_ROUTES.MSDB;

/**
 * `situation` is spread last, so it can add faults or replace the customer, as the test with
 * "cole" does. Params given there would replace the line as well.
 */
const openPhone = (lineNumber: string, situation?: Situation) =>
  renderScreen("MSDB_DEVICE_DETAILS", { customer: "jane", params: { lineNumber }, ...situation });
const [THEOS, ROBINS] = ["5550100143", "5550100192"];

/**
 * Searches within the group for spam calls, so a choice of the same name in another group does not
 * match.
 */
const spamCalls = (app: Bench, choice: string) =>
  app.getByRole("radiogroup", { name: "Spam calls" }).getByRole("radio", { name: choice });

it.each([0, 60])(
  "has the cards below tell of the phone in focus, on which a choice stands (lag: %s s)",
  async (seconds) => {
    const app = await openPhone(THEOS);
    await app.control("lag", { seconds });
    await spamCalls(app, "Voicemail").click();
    const toast = app.getByText("Your choice is saved");
    await expect.element(toast).toBeVisible();
    await app.getByRole("tab", { name: /^Jane/ }).click();
    // Jane's line has its own choice. Seeing "Block" here shows that the cards have changed phones
    // and that Theo's "Voicemail" has not been carried over.
    await expect.element(spamCalls(app, "Block")).toBeChecked();
    await app.getByRole("tab", { name: /^Theo/ }).click();
    await expect.element(spamCalls(app, "Voicemail")).toBeChecked();
    // It would go with the customer to any other page.
    await expect.element(toast).not.toBeInTheDocument();
  },
);

it("does not deny the blocked calls of its title where their kinds are missing", async () => {
  const none = [{ kind: "spam", label: "Spam", count: 0 } as const];
  const app = await renderInApp(
    <>
      <BlockedCalls title="47 calls blocked" />
      <BlockedCalls title="12 calls blocked" kinds={[]} />
      <BlockedCalls title="Blocked calls" kinds={none} />
    </>,
  );
  await expect.element(app.getByText("47 calls blocked")).toBeVisible();
  // Only the card whose kinds are given, with a count of 0, may say so; a missing or an empty list
  // must stay silent. `all()` does not wait, so the awaited title above makes sure that the cards
  // are drawn.
  expect(app.getByText(/^No call had to be blocked/).all()).toHaveLength(1);
});

it("puts a switch back whose change has failed, and has it follow when the toast's second try succeeds", async () => {
  // The fault strikes once: the first change gets a 503, and the one sent by "Try again" goes
  // through.
  const app = await openPhone(THEOS, {
    faults: [{ route: `POST ${ringmoatUpdateSettingsToggles}`, status: 503, times: 1 }],
  });
  await spamCalls(app, "Block").click();
  await expect.element(app.getByText("We couldn't save your choice")).toBeVisible();
  await expect.element(spamCalls(app, "Allow")).toBeChecked();
  await app.getByText("Try again").click();
  await expect.element(spamCalls(app, "Block")).toBeChecked();
});

it("sends a change once for two presses", async () => {
  const app = await openPhone(THEOS);
  await expect.element(spamCalls(app, "Allow")).toBeChecked();
  // Holds the first request back, so that the second press comes while it is still under way.
  const letThrough = holdRequests(ringmoatUpdateSettingsToggles);
  await spamCalls(app, "Block").click();
  await spamCalls(app, "Block").click();
  letThrough();
  // The journal is read once, without retrying, so the toast has to show first that the change is
  // through.
  await expect.element(app.getByText("Your choice is saved")).toBeVisible();
  expect(await app.journal(ringmoatUpdateSettingsToggles)).toHaveLength(1);
});

it("changes nothing on a line that nobody has enrolled, and leads to the page where that is done", async () => {
  const app = await openPhone(ROBINS, { customer: "cole" });
  await spamCalls(app, "Block").click();
  await expect.element(app.getByText("Start call blocking first")).toBeVisible();
  await expect.element(spamCalls(app, "Allow")).toBeChecked();
  // The press was answered with the message alone; no request may have gone out.
  expect(await app.journal(ringmoatUpdateSettingsToggles)).toEqual([]);
});
