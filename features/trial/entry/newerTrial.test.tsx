/*
 * Walks through the newer trial in a browser: the form, the installation, the link into it, and
 * the home tab while a trial runs and after it. renderScreen brings up the app, and the tests
 * steer the phone and the faults of the back end around it. Tests that begin with a trial set it
 * in prepare, with dates counted from now so that they do not age. The helpers find controls by
 * their accessible names, as a visitor would.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  latestTrialActivationData,
  readStoredTrial,
  resetTrialActivationData,
  setTrialActivationData,
} from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { host } from "@quarvel/platform/host";
import { type Bench, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { afterEach, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

// The trial lives in the state module and not in a rendered screen, so without the reset one
// test's trial would greet the next.
afterEach(resetTrialActivationData);

/**
 * The last match is pressed because pages lower in the stack can still be in the document with a
 * button of the same name. exact keeps a short name such as "Next" from matching a longer one.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).last().click();
const field = (app: Bench, name: string) => app.getByRole("textbox", { name }).last();

/**
 * The state is in lower case on purpose: the page that repeats the details is expected to show it
 * as TX.
 */
const DETAILS = {
  "First name": "Maya",
  "Last name": "Torres",
  "Phone number": "(555) 010-0199",
  Email: "maya@mail.example",
  "Street address": "1 Main Street",
  City: "Austin",
  State: "tx",
  "ZIP code": "78704",
};

/**
 * Lays the changed fields over the valid details. A replaced key keeps its place, so the fields
 * are filled in the same order whatever is changed.
 */
async function register(app: Bench, changed: Partial<typeof DETAILS> = {}) {
  for (const [name, text] of Object.entries({ ...DETAILS, ...changed })) await field(app, name).fill(text);
  await press(app, "Continue");
}

const openForm = () =>
  renderScreen("TryQuarvelStackNavigator", { params: { screen: "TryQuarvelRegistration" } });

// Each row spoils one field and leaves the others valid, so the focus shows that the form has
// found the right one. The foreign number is complete but gets its own message, and three spaces
// count as nothing typed.
it.each([
  { field: "Phone number", typed: "555 010", says: "Invalid phone number" },
  { field: "Phone number", typed: "+44 20 7946 0958", says: "Enter a US number with its 10 digits" },
  { field: "Email", typed: "maya@mail", says: "Invalid email address" },
  { field: "State", typed: "zz", says: "Use the state's two letters, such as TX" },
  { field: "ZIP code", typed: "7870", says: "Invalid ZIP / Postal code" },
  { field: "Last name", typed: "   ", says: "This field is required" },
])("the form stays open at $field with “$typed”", async ({ field: name, typed, says }) => {
  const app = await openForm();
  await register(app, { [name]: typed });
  await expect.element(app.getByText("You forgot something!")).toBeVisible();
  await expect.element(app.getByText(says)).toBeVisible();
  await expect.element(field(app, name)).toHaveFocus();
});

it("repeats the details before they are sent, and keeps them for a change", async () => {
  const app = await openForm();
  await register(app);
  await expect.element(app.getByText("Maya Torres")).toBeVisible();
  await expect.element(app.getByText("Austin, TX 78704")).toBeVisible();
  await press(app, "Change");
  await expect.element(field(app, "First name")).toHaveValue("Maya");
  // Looking at the details and going back to change them must not create a profile.
  expect(await app.journal("create-profile")).toEqual([]);
});

it("says what may be wrong where no network reaches the address, and keeps what was typed", async () => {
  const app = await openForm();
  await register(app, { City: "Terlingua", "ZIP code": "79852" });
  // The address passes the form and the confirmation; the refusal shows only after the last of
  // these presses, at the installation.
  for (const label of ["Confirm", "Next", "Next", "Install the eSIM"]) await press(app, label);
  await expect.element(app.getByText(/^Our network may not reach this address yet/)).toBeVisible();
  // elements() looks at the page at once and does not wait, which is enough here because the
  // message of the same page has been waited for before.
  expect(app.getByRole("button", { name: "Try again" }).elements()).toEqual([]);
  for (const label of ["Close", "Start your trial", "Continue"]) await press(app, label);
  await expect.element(field(app, "City")).toHaveValue("Terlingua");
});

it("goes on after a cancel, registers again where the phone refused, and ends with one trial, which the shop knows", async () => {
  const app = await renderScreen("MainPage", { flagSet: "new" });
  // The phone refuses at first and is switched to "installs" further down, so one run covers both
  // the failure and the second try.
  await app.control("phone", { esim: "refuses" });
  await app.getByText("Start your trial").click();
  await press(app, "Start your trial");
  await press(app, "Continue");
  await register(app);
  // Cancel comes after the registration, so the next start goes on with the tutorial: the presses
  // that follow begin with "Next", with no form in between.
  for (const label of ["Confirm", "Cancel", "Start your trial"]) await press(app, label);
  for (const label of ["Next", "Next", "Install the eSIM"]) await press(app, label);
  await expect.element(app.getByText("Your trial couldn't begin")).toBeVisible();
  await app.control("phone", { esim: "installs" });
  // After the refusal the way is another one than after Cancel: closeEsimError passes
  // registersAgain, and the start page leads through "Continue" to the form again.
  for (const label of ["Close", "Start your trial", "Continue"]) await press(app, label);
  await register(app);
  for (const label of ["Confirm", "Next", "Next", "Install the eSIM"]) await press(app, label);
  await expect.element(app.getByText("(555) 010-0377")).toBeVisible();

  // Replaces the phone's share sheet, so that nothing opens and the calls can be counted.
  const share = vi.spyOn(host.general, "shareMyInfo").mockReturnValue();
  const number = app.getByRole("button", { name: /^\(555\) 010-0377/ });
  // Two quick clicks on the number must share it once.
  await userEvent.dblClick(number);
  expect(share).toHaveBeenCalledExactlyOnceWith(
    expect.stringContaining("(555) 010-0377"),
    expect.anything(),
    expect.anything(),
  );

  // The shop has to know of the trial without being told in this test: it offers to keep the
  // number that the installation has just brought.
  rootNavigation.navigate("ShopMakeover");
  await press(app, "Wireless");
  await expect.element(app.getByText("Keep your trial number").first()).toBeInTheDocument();
});

it.each([
  { when: "comes back", activated: false },
  { when: "comes back, also if the phone is done meanwhile", activated: true },
])("leads whoever has registered and $when to the installation", async ({ activated }) => {
  // The trial has an iccid but is not marked as activated: registered, with the installation still
  // ahead.
  const trial = { ban: "550100377", iccid: "89010000000000000042" };
  const app = await renderScreen("MainPage", {
    prepare: () => setTrialActivationData(trial, { store: true }),
  });
  await app.getByText("Install it").click();
  // The update comes when the start page is already open. In the second row the trial turns
  // activated there, which would lead a new call of handleTryQuarvelNavigation to the dashboard,
  // yet the open page must still go on to the installation.
  await setTrialActivationData({ ...trial, activated }, { store: true });
  await press(app, "Start your trial");
  await expect.element(app.getByRole("button", { name: "Next" })).toBeVisible();
});

it("tells a phone without room for an eSIM before anything is typed", async () => {
  const app = await renderScreen("TryQuarvelStackNavigator", {
    params: { screen: "TryQuarvelCheckEligibility" },
    // The phone is set up in prepare because the page tells its result without any press.
    prepare: (world) => world.control("phone", { esim: "none" }),
  });
  await expect.element(app.getByText("This phone can't install an eSIM")).toBeVisible();
  await press(app, "Close");
  // Close has to leave the whole flow, so no route whose name begins like the trial's own will do.
  expect(app.route().name).not.toMatch(/^TryQuarvel/);
});

// With the feed answering 503, the words on the page have to come from the app itself.
it("has words of its own when the trial service has none", async () => {
  const app = await renderScreen("TryQuarvelStackNavigator", {
    params: { screen: "TryQuarvelStartTrial" },
    faults: [{ route: "GET /msapi/*/feed-v2", status: 503 }],
  });
  await expect.element(app.getByText("Try our network for 30 days")).toBeVisible();
});

// The two customers stand on either side of the check in openTrialLink: the link is none to the
// first and leads the second to the start page.
it.each([
  { customer: "jane", opens: false },
  { customer: "ravi", opens: true },
])("the trial's link opens it for $customer: $opens", async ({ customer, opens }) => {
  const app = await renderScreen("MainPage", { customer });
  // A link that is turned away leaves no other sign than an unchanged route, so the route is noted
  // before.
  const before = app.route().name;
  await app.openLink("/trial");
  await expect.poll(() => app.route().name).toBe(opens ? "TryQuarvelStartTrial" : before);
});

it("keeps the form that is being filled in when the trial's link is followed again", async () => {
  const app = await openForm();
  await field(app, "First name").fill("Maya");
  await app.openLink("native://tryQuarvel");
  // Waits for the app to settle, so that a navigation set off by the link would have happened
  // before the form is looked at.
  await untilQuiet();
  await expect.element(field(app, "First name")).toHaveValue("Maya");
  expect(app.route().name).toBe("TryQuarvelRegistration");
});

// The rows stand for three stages after the end: 3 days give an expiration date three days ago and
// the dashboard's own words, 35 days another message, and 65 days the offer to start anew.
it.each([
  { days: 3, shows: "Your trial is over" },
  { days: 35, shows: "Your trial has ended." },
  { days: 65, shows: "Start your trial" },
])("$days days after its end the home tab says “$shows”", async ({ days, shows }) => {
  const app = await renderScreen("MainPage", {
    async prepare() {
      const expirationDate = new Date(Date.now() - days * TimeInMs.DAY).toISOString();
      await setTrialActivationData({ ban: "550100377", activated: true, expirationDate }, { store: true });
      // Reads the trial back from the storage, as init does, so the home tab starts from what was
      // stored.
      await readStoredTrial();
    },
  });
  await expect.element(app.getByText(shows)).toBeVisible();
});

it("ends with the sign-in of a customer who has kept its number, and of nobody else", async () => {
  const app = await renderScreen("MainPage", {
    async prepare() {
      const expirationDate = new Date(Date.now() + 10 * TimeInMs.DAY).toISOString();
      const trial = { ban: "550100377", subscriberNumber: "5550100142", activated: true, expirationDate };
      await setTrialActivationData(trial, { store: true });
      await readStoredTrial();
    },
  });
  // The order matters: the trial has to survive the sign-in of the first customer, who does not
  // have its number, to be there for the second, whose sign-in ends it.
  for (const { customer, number, shows } of [
    { customer: "ravi", number: "5550100142", shows: "10 days left" },
    { customer: "jane", number: undefined, shows: "Start your trial" },
  ]) {
    await app.signIn(customer);
    // Polled, because the task that compares the numbers is loaded and run at the sign-in and may
    // end later than signIn does.
    await expect.poll(() => latestTrialActivationData()?.subscriberNumber).toBe(number);
    await app.signOut();
    // The home tab is looked at after the sign-out, where the trial shows its remaining days or,
    // once it is over, the offer of a new one.
    await expect.element(app.getByText(shows)).toBeVisible();
  }
});

it("opens the tabs of customers' own things with a way to sign in, which stays there", async () => {
  const expirationDate = new Date(Date.now() + 10 * TimeInMs.DAY).toISOString();
  const app = await renderScreen("MainPage", {
    prepare: () =>
      setTrialActivationData({ ban: "550100377", activated: true, expirationDate }, { store: true }),
  });
  await app.getByRole("tab", { name: "Controls" }).click();
  await expect.element(app.getByText("Sign in to see your devices")).toBeVisible();
  await app.getByRole("tab", { name: "Services" }).click();
  await expect.element(app.getByText("Sign in to see your services")).toBeVisible();
  // The sign-in starts on the Services tab and nothing navigates afterwards, so the customer's own
  // home has to appear on the tab that is already open.
  await app.signIn("ravi");
  await expect.element(app.getByText("52 Juniper Court").first()).toBeVisible();
});

it("counts the days of a trial that follows an ended one at once", async () => {
  // Gives a trial that ends the given number of days from now; a negative number makes one that
  // has ended, so -65 lies 65 days back.
  const trialOf = (days: number) => ({
    ban: "550100377",
    activated: true,
    expirationDate: new Date(Date.now() + days * TimeInMs.DAY).toISOString(),
  });
  const app = await renderScreen("MainPage", {
    async prepare() {
      await setTrialActivationData(trialOf(-65), { store: true });
      await readStoredTrial();
    },
  });
  await expect.element(app.getByText("Start your trial")).toBeVisible();
  // The new trial replaces the ended one while the home tab is open. The count must follow at
  // once, without another reading of the storage, and 20 days ahead must show as 20.
  await setTrialActivationData(trialOf(20), { store: true });
  await expect.element(app.getByText("20 days left")).toBeVisible();
});
