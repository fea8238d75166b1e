/*
 * Drives the lock's steps as a customer would, and checks what the screen says as well as what is
 * sent. Faults make chosen routes fail, lag or leave out fields, and the journal gives the
 * requests made to a route. The small helpers at the top find switches by account number and
 * buttons by name.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbDeviceDetails } from "@quarvel/features/security/state";
import { updateWalStatus } from "@quarvel/features/wireless/account-lock";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderInApp, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import WalSecurityCard from "./WalSecurityCard";

const { updateSafeguardStatus } = API_ROUTES.PEMBERLO;
const [FIRST, SECOND] = ["004436712", "004436729"];
const JANES = "004417285";

/**
 * The situation is spread last and replaces whole entries: passing flags: {} also removes the flag
 * set here, and Save then waits for a proof.
 */
const openList = (situation?: Situation) =>
  renderScreen(Names.SAFEGUARD_ACCOUNT_LIST, {
    customer: "cole",
    flags: { SVC_ENABLE_SAFEGUARD_EAP: false },
    ...situation,
  });
const lockOf = (app: Bench, ban: string) => app.getByRole("switch", { name: new RegExp(ban) });
/**
 * exact is needed because "Save" would otherwise match "Accept and save" as well.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();

/**
 * For a customer who has not accepted the terms this does not save yet; it ends at the terms, and
 * the test has to accept them.
 */
async function lock(app: Bench, ban: string) {
  await lockOf(app, ban).click();
  await press(app, "Save");
}

it("sends the changed account alone: another one may have been locked elsewhere meanwhile", async () => {
  const app = await openList();
  await lockOf(app, FIRST).click();
  // Locks the second account behind the back of the open list, which still shows it as open. Were
  // all the switches sent, this lock would be undone, so the last request must name FIRST alone.
  await updateWalStatus([{ ban: SECOND, status: "Y" }]);
  await press(app, "Save");
  await press(app, "Accept and save");
  await expect.element(app.getByText("Your account locks are saved")).toBeVisible();
  const changes = await app.journal(updateSafeguardStatus);
  expect(changes.at(-1)?.body).toEqual({ bans: [{ ban: FIRST, status: "Y" }] });
});

it.each([
  { way: "its button", open: openList, leave: (app: Bench) => press(app, "close") },
  {
    way: "the back key, past the introduction",
    open: openList,
    // The introduction lies beneath the list, so it takes two steps back to leave. No close button
    // is pressed here: the warning comes from the provider's cleanup as it unmounts.
    leave() {
      rootNavigation.goBack();
      rootNavigation.goBack();
    },
  },
  {
    way: "the back key of the older window",
    async open() {
      const flags = { SVC_ENABLE_SAFEGUARD_EAP: false };
      const app = await renderScreen("msdbModal", { customer: "cole", flagSet: "legacy", flags });
      await app.getByRole("button", { name: /^Account lock/ }).click();
      await press(app, "Continue");
      return app;
    },
    leave: () => userEvent.keyboard("{Escape}"),
  },
])(
  "says that a lock waits for Save, and that leaving by $way has changed nothing",
  async ({ open, leave }) => {
    const app = await open();
    await lockOf(app, FIRST).click();
    await expect.element(app.getByText("Not locked yet. Save to lock it.")).toBeVisible();
    await leave(app);
    await expect.element(app.getByText("Your changes weren't saved")).toBeVisible();
  },
);

it("takes a second press on the way out for none, and stays on the dashboard beneath", async () => {
  const app = await renderScreen("MSDB_OVERVIEW", {
    customer: "cole",
    flags: { SVC_ENABLE_SAFEGUARD_EAP: false },
  });
  rootNavigation.navigate(Names.SAFEGUARD_ACCOUNT_LIST);
  await lock(app, FIRST);
  const accept = app.getByRole("button", { name: "Accept and save" });
  await expect.element(accept).toBeVisible();
  // Two clicks on the bare element follow each other with nothing awaited between them, so the
  // second comes before the screen can change. It must neither send the locks again nor close the
  // dashboard too, hence the checks on the route and on a single request.
  const button = accept.element() as HTMLElement;
  button.click();
  button.click();
  await expect.element(app.getByText("Your account locks are saved")).toBeVisible();
  expect(app.route().name).toBe("MSDB_OVERVIEW");
  expect(await app.journal(updateSafeguardStatus)).toHaveLength(1);
});

// arrives says whether the change took effect in spite of the status. The two rows with 504 differ
// in nothing else and yet expect opposite toasts, so the status alone must not decide what the
// customer is told.
it.each([
  { status: 409, arrives: false, toast: "We can't change the lock" },
  { status: 504, arrives: false, toast: "Something went wrong on our side" },
  { status: 504, arrives: true, toast: "Your account locks are saved" },
])("tells the truth after a $status, arrived: $arrives", async ({ toast, ...fault }) => {
  const app = await openList({ faults: [{ route: `POST ${updateSafeguardStatus}`, ...fault }] });
  await lock(app, FIRST);
  await press(app, "Accept and save");
  await expect.element(app.getByText(toast)).toBeVisible();
});

it("asks each customer on a phone once to accept the terms", async () => {
  const app = await openList();
  await lock(app, FIRST);
  await press(app, "Accept and save");
  await expect.element(app.getByText("Your account locks are saved")).toBeVisible();

  // Cole has accepted, and Jane is asked all the same and turns back. Cole's second lock is then
  // saved without the terms, so the acceptance has to be kept for each customer and outlast
  // another one's sign-in.
  await app.signIn("jane");
  rootNavigation.navigate(Names.SAFEGUARD_ACCOUNT_LIST);
  await lock(app, JANES);
  await expect.element(app.getByText("Account lock terms")).toBeVisible();
  await press(app, "Back");
  await press(app, "close");

  await app.signIn("cole");
  rootNavigation.navigate(Names.SAFEGUARD_ACCOUNT_LIST);
  await lock(app, SECOND);
  await expect.element(app.getByText("Your account locks are saved")).toBeVisible();
});

it("saves at once where there are no terms, and notes nothing as accepted", async () => {
  const app = await openList({ faults: [{ route: "*", without: ["termsText"] }] });
  await lock(app, FIRST);
  await expect.element(app.getByText("Your account locks are saved")).toBeVisible();
  // Saving without terms must not pass for accepting them, or this customer would not be asked
  // once terms are there.
  expect(getAppSelector(selectMsdbDeviceDetails).hasTermsAndConditionsAccepted).toBe(false);
});

it("waits with Save for a change and a proof, and offers another try when the locks do not load", async () => {
  const walStatus = `GET *${QUERY_API_ROUTES.WIRELESS_ACCOUNT_LOCK.walStatus}`;
  // The empty flags bring back the need for a proof, and the 503 makes the first load of the locks
  // fail.
  const app = await openList({ flags: {}, faults: [{ route: walStatus, status: 503 }] });
  await expect.element(app.getByText("We couldn't load your accounts")).toBeVisible();
  // Long enough for the failure before to be forgotten meanwhile.
  await app.haveFaults({ route: walStatus, delayMs: 1500 });
  await press(app, "Try again");
  const save = app.getByRole("button", { name: "Save" });
  await expect.element(save).toBeDisabled();
  await lockOf(app, FIRST).click();
  await expect.element(lockOf(app, FIRST)).toBeChecked();
  // A change is there by now, so only the missing proof can hold Save back; the same check before
  // the switch was pressed could not tell the two reasons apart.
  await expect.element(save).toBeDisabled();
  await expect.element(app.getByText("Enter your password")).toBeVisible();
});

it("emphasises what stands in double braces, and leaves an open pair as it is", async () => {
  const app = await renderInApp(
    <WalSecurityCard name="WAL_SECURITY_CARD" title="Lock" subtitle="Now {{locked}} and {{open" />,
  );
  // The sentence can be found as a whole because the subtitle nests its segments in one Text.
  await expect.element(app.getByText("Now locked and {{open")).toBeVisible();
});
