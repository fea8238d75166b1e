/*
 * Runs the dashboard in a real browser against simulated routes and checks what a customer sees
 * when saving, reading or loading fails, and when settings change elsewhere. Each test opens the
 * screen through openDashboard, moves to a phone with showPhone if needed, and makes routes fail
 * through haveFaults. Where the screen alone proves too little, the journal of requests is read as
 * well.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { type Bench, comeBackAfter, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";

const { getModalData, ringmoatSettingsToggles, ringmoatUpdateSettingsToggles } = API_ROUTES.MSDB;

/**
 * The situation is spread last, so a test can replace the customer or the flags and add faults.
 */
const openDashboard = (situation?: Situation) =>
  renderScreen("msdbModal", { customer: "jane", flagSet: "legacy", ...situation });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

/**
 * Positions count from 1: for 3 the arrow is pressed twice, with a wait for "Page 2" and then
 * "Page 3". The focus has to be on the group first, or the keys would not reach it.
 */
async function showPhone(app: Bench, position: number) {
  const phones = app.getByRole("group", { name: /^Page 1/ });
  await expect.element(phones).toBeVisible();
  phones.element().focus();
  for (let at = 1; at < position; at++) {
    // The next key would be lost on a card that still slides.
    const isAtRest = new Promise((rest) =>
      addEventListener("scrollend", rest, { capture: true, once: true }),
    );
    await userEvent.keyboard("{ArrowRight}");
    await isAtRest;
    await expect.element(app.getByRole("group", { name: new RegExp(`^Page ${at + 1}`) })).toBeVisible();
  }
}

it("keeps the choice when it cannot be saved, and saves it at the next try", async () => {
  const app = await openDashboard({ faults: [{ route: `POST ${ringmoatSettingsToggles}`, status: 503 }] });
  await showPhone(app, 2);
  await button(app, /^Spam calls Allow/).click();
  await app.getByRole("radio", { name: /^Block/ }).click();
  await button(app, "Save").click();
  await expect.element(app.getByText("We couldn't save your choice.")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: /^Block/ })).toBeChecked();

  // Called with nothing, it lifts the faults, so the next try goes through.
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(button(app, /^Spam calls Block/)).toBeVisible();
});

it("stays open while it saves, and says so when nobody can tell what became of it", async () => {
  const app = await openDashboard();
  await button(app, /^Spam calls/).click();
  await app.getByRole("radio", { name: /^Allow/ }).click();
  // The faults come only now, so that the dashboard could still load its settings. The save runs
  // into a timeout and reading the settings back fails too, which leaves the outcome open.
  await app.haveFaults(
    { route: `POST ${ringmoatSettingsToggles}`, status: 504 },
    { route: `GET ${ringmoatSettingsToggles}`, status: 503 },
  );
  await button(app, "Save").click();
  await expect.element(button(app, "Cancel")).toBeDisabled();
  // Escape must not close the sheet while the save is under way; the message expected next would
  // have no place to appear.
  await userEvent.keyboard("{Escape}");
  await expect.element(app.getByText(/^We don't know yet whether your choice was saved/)).toBeVisible();
});

/**
 * Writes past the app, straight to another route than the one the sheet saves to, so the open
 * dashboard learns nothing of it. The number is that of the default customer's second phone.
 */
const allowFraudElsewhere = () =>
  fetch(ringmoatUpdateSettingsToggles, {
    method: "POST",
    body: JSON.stringify({ ctn: "5550100143", toggle: { id: "Fraud", action: "Allow" } }),
    headers: { "content-type": "application/json" },
  });

it("shows what was changed elsewhere when the customer comes back to the app", async () => {
  const app = await openDashboard();
  await showPhone(app, 2);
  await expect.element(button(app, /^Fraud calls Block/)).toBeVisible();
  await allowFraudElsewhere();
  comeBackAfter(20);
  await expect.element(button(app, /^Fraud calls Allow/)).toBeVisible();
});

// Nothing makes the dashboard read again before the save, so it still shows Block for fraud calls.
// A save that sent this old value along would turn the other page's Allow back.
it("does not undo what another page has changed while the dashboard was open", async () => {
  const app = await openDashboard();
  await showPhone(app, 2);
  await expect.element(button(app, /^Fraud calls Block/)).toBeVisible();
  await allowFraudElsewhere();

  await button(app, /^Spam calls/).click();
  await app.getByRole("radio", { name: /voicemail/ }).click();
  await button(app, "Save").click();
  await expect.element(button(app, /^Spam calls Voicemail/)).toBeVisible();
  await expect.element(button(app, /^Fraud calls Allow/)).toBeVisible();
});

it("doesn't undo the first change by the second while the carrier's systems still answer as before both", async () => {
  const app = await openDashboard();
  // From here on the reads lag behind the writes, so a read after the first save still tells of
  // the old choice for spam calls.
  await app.control("lag", { seconds: 60 });
  await showPhone(app, 2);
  const save = async (calls: RegExp, choice: RegExp) => {
    await button(app, calls).click();
    await app.getByRole("radio", { name: choice }).click();
    await button(app, "Save").click();
    // The sheet has to be gone before the next kind of calls is pressed.
    await expect.element(button(app, "Save")).not.toBeInTheDocument();
  };
  await save(/^Spam calls/, /^Block/);
  await expect.element(button(app, /^Spam calls Block/)).toBeVisible();
  await save(/^Fraud calls/, /^Allow/);
  await expect.element(button(app, /^Fraud calls Allow/)).toBeVisible();

  // The screen could look right while the request was wrong, so the body of the last save is
  // checked: it must carry the first change along with the second.
  const requests = await app.journal(ringmoatSettingsToggles);
  expect(requests.findLast(({ method }) => method === "POST")?.body).toMatchObject({
    toggles: [
      { id: "Spam", action: "Block" },
      { id: "Fraud", action: "Allow" },
    ],
  });
});

it("closes a phone's settings once it has left the list, and never changes another one's", async () => {
  const app = await openDashboard();
  await showPhone(app, 2);
  await button(app, /^Spam calls Allow/).click();
  await app.getByRole("radio", { name: /^Block/ }).click();
  // The real answer is taken and only the second phone is left out of it, so the rest of the
  // dashboard stays as it was.
  const { data } = await (await fetch(getModalData)).json();
  const devices = data.devices.filter(({ ctn }: { ctn: string }) => ctn !== "5550100143");
  await app.haveFaults({ route: `GET ${getModalData}*`, body: { data: { ...data, devices } } });
  comeBackAfter(20);
  await expect.element(button(app, "Save")).not.toBeInTheDocument();
  // The choice of Block was made but not saved. No request to save may follow, neither for the
  // phone that left nor for the one now in its place.
  expect((await app.journal(ringmoatSettingsToggles)).filter(({ method }) => method === "POST")).toEqual([]);
});

it("begins anew when another kind of calls is pressed while the sheet still sinks", async () => {
  const app = await openDashboard();
  await showPhone(app, 2);
  await expect.element(button(app, /^Fraud calls Block/)).toBeVisible();
  // The button is fetched before the sheet covers it. Both clicks below are then made directly on
  // the elements with no wait between them, so the second falls while the sheet is still closing.
  const fraud = button(app, /^Fraud calls/).element() as HTMLElement;
  await button(app, /^Spam calls/).click();
  await app.getByRole("radio", { name: /voicemail/ }).click();
  (button(app, "Cancel").element() as HTMLElement).click();
  fraud.click();
  // Block is the setting for fraud calls; a sheet that had kept its state would still show
  // voicemail.
  await expect.element(app.getByRole("radio", { name: /^Block/ })).toBeChecked();
});

it("offers another try when the settings cannot be read", async () => {
  const app = await openDashboard({ faults: [{ route: `GET ${ringmoatSettingsToggles}`, status: 503 }] });
  await button(app, /^Spam calls/).click();
  await expect.element(app.getByText("We couldn't load this phone's settings.")).toBeVisible();
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(app.getByRole("radio", { name: /^Block/ })).toBeChecked();
});

// The phone is the position that showPhone counts, and the offer is the name of the button on its
// card.
it.each([
  { customer: "cole", phone: 2, offer: "Learn more" },
  { customer: "cole", phone: 3, offer: "Activate protection" },
  { customer: "jane", phone: 2, offer: "Send a message" },
])("the phone $phone of $customer offers: $offer", async ({ customer, phone, offer }) => {
  const app = await openDashboard({ customer });
  await showPhone(app, phone);
  await expect.element(button(app, offer)).toBeVisible();
});

it("lets go of a window's text from which the customer steps back at once", async () => {
  const app = await openDashboard();
  await app.getByText("All features").click();
  await button(app, "Legal details").click();
  // The direct click is made as soon as the button is found, without waiting for the window to
  // come to rest.
  (button(app, "Back").last().element() as HTMLElement).click();
  await expect.element(button(app, "Legal details")).toBeVisible();
  await expect.element(app.getByText("Good to know")).not.toBeInTheDocument();
});

it("has a way out for a customer without phones", async () => {
  const app = await openDashboard({ customer: "ravi" });
  await expect.element(button(app, "Go back")).toBeVisible();
});

it("offers no account lock to a prepaid customer", async () => {
  const app = await openDashboard({ customer: "luis" });
  // Waiting for this button shows that the dashboard has loaded; on an empty screen the check for
  // no account lock would pass for the wrong reason.
  await expect.element(button(app, /^Spam calls Block/)).toBeVisible();
  expect(button(app, /^Account lock/).elements()).toEqual([]);
});

it("offers another try when it does not load", async () => {
  const app = await openDashboard({ faults: [{ route: `GET ${getModalData}`, status: 503 }] });
  await expect.element(app.getByText("We couldn't load your phones")).toBeVisible();
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(app.getByText("Protect your phones")).toBeVisible();
});
