/*
 * Renders the whole dashboard after signing up for a trial and activating its eSIM, then checks
 * what a customer sees. Two sets of flags cover both engines that can draw the page. Other tests
 * leave fields out of the answers to see that the page copes, and the last one follows the presses
 * for sharing, questions and terms.
 */
import { activateEsim, activateTrial } from "@quarvel/features/trial/activation";
import { resetTrialActivationData } from "@quarvel/features/trial/state";
import { host } from "@quarvel/platform/host";
import { renderScreen } from "@quarvel/testing/screens";
import { afterEach, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

// Trial data outlives a rendered screen, so without this reset one test's trial would leak into
// the next.
afterEach(resetTrialActivationData);

async function tryNetwork() {
  // Started first but not awaited, so the activation below begins while the sign-up may still be
  // under way.
  void activateTrial({
    fname: "Maya",
    lname: "Torres",
    phoneNumber: "555.010.0199",
    email: "maya@mail.example",
    address1: "88 Maple Row",
    address2: "",
    city: "Raleigh",
    state: "NC",
    zip: "27608",
    country: "",
    imeiType: "S6",
  });
  await activateEsim({});
}

// A card that is unknown to the engine that draws its page leaves no trace there.
it.each(["newest", "legacy"] as const)("the dashboard of “%s” has all its cards", async (flagSet) => {
  const app = await renderScreen("TryQuarvelDashboard", { flagSet, prepare: tryNetwork });
  // The match is exact because a short title such as "Data" also occurs inside longer texts, and
  // the first match is taken in case a title appears twice.
  for (const title of [
    "30 days left",
    "Data",
    "Try this next",
    "Protected from spam",
    "Keep this phone",
    "Good to know",
    "Questions",
    "Invite a friend",
    "Happy so far? See plans",
    "Terms of the trial",
  ])
    await expect.element(app.getByText(title, { exact: true }).first()).toBeVisible();
});

it("shows the trial's number without the words for sharing it, and no card that leads nowhere", async () => {
  // Leaves these two fields out of the answers on every route.
  const faults = [{ route: "*", without: ["trialNumberData", "cta"] }];
  const app = await renderScreen("TryQuarvelDashboard", { prepare: tryNetwork, faults });
  await expect.element(app.getByText("(555) 010-0377")).toBeVisible();
  // Waits for a card that stays, since the absence checked next would also hold before the cards
  // have loaded.
  await expect.element(app.getByText("Questions", { exact: true })).toBeVisible();
  await expect.element(app.getByText("Keep this phone")).not.toBeInTheDocument();
});

it("offers no sharing of the number without the text for it", async () => {
  const faults = [{ route: "*", without: ["shareMyNumberText"] }];
  const app = await renderScreen("TryQuarvelDashboard", { prepare: tryNetwork, faults });
  // Seeing the number first proves that the page is drawn, so the missing button is not just late.
  await expect.element(app.getByText("(555) 010-0377")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Share my number" })).not.toBeInTheDocument();
});

it("shares the number once, answers questions and shows the terms", async () => {
  const app = await renderScreen("TryQuarvelDashboard", { flagSet: "legacy", prepare: tryNetwork });
  // Replaces the platform's sharing, so that the call can be inspected and nothing is opened.
  const shared = vi.spyOn(host.general, "shareMyInfo").mockReturnValue();
  // Two quick presses must lead to one call only.
  await userEvent.dblClick(app.getByRole("button", { name: /Share my number$/ }));
  // The text carries the number as formatted for display, not its bare digits.
  expect(shared).toHaveBeenCalledExactlyOnceWith(
    "I'm trying out Quarvel. You can also reach me at (555) 010-0377.",
    "Share your trial number",
    "Let people know how to reach you",
  );

  // The answer is looked for only after its question has been pressed.
  await app.getByText("What happens after 30 days?").click();
  await expect.element(app.getByText(/^The line stops working/)).toBeVisible();
  await app.getByText("Terms of the trial").click();
  await expect.element(app.getByRole("button", { name: "Close" })).toBeVisible();
});
