/*
 * Drives the device-group screens as a customer would, by roles and visible words, and checks both
 * what is shown and which requests were sent. A test opens a screen, usually with manage, presses
 * its way to a change, and waits for the words that end that step before it goes on. Faults play
 * refusals and lost answers; they have to be set before the press that should meet them and lifted
 * before the load that should succeed. A second phone is played by requests that bypass the page.
 * Only the check of names does without a screen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { storage } from "@quarvel/core/storage";
import { getAppDispatch } from "@quarvel/core/store";
import { validateDeviceGroupName } from "@quarvel/features/device-groups/actions";
import type { DeviceGroupsAnswer, Group } from "@quarvel/features/device-groups/names";
import { type Downtime, WEEKDAYS } from "@quarvel/features/home-network/names";
import { internetUsageApi } from "@quarvel/features/home-network/usage-data";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  pressBeside,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";

/**
 * The load has a fault route apart from the writes, so a test can let a write arrive and still
 * keep the page from finding out.
 */
const LOAD = "GET */device-groups/device-groups";
const CREATE = "POST */create-device-group";
const SAVE = "POST */update-device-group";

interface HomeSituation extends Situation {
  /**
   * The home that a link names; it goes to the screen as a route parameter.
   */
  params?: { ban: string };
}

/**
 * The situation is spread after Jane, so a test that names another customer replaces her.
 */
const manage = (situation?: HomeSituation) =>
  renderScreen("ManageDeviceGroups", { customer: "jane", ...situation });
/**
 * A click on a locator that matches several elements fails, so the last match is taken. Where page
 * and sheet both have a button of the same name, the tests look inside the dialog instead.
 */
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last();
/**
 * This waits as well as checks, since expect.element tries again until the words are visible or
 * its time is up. The same words may stand on the page and in a notice, hence the last match.
 */
const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).last()).toBeVisible();
/**
 * The bodies come in the order of sending, so at(-1) is the latest save. Requests made by
 * changeElsewhere are among them, too.
 */
const sent = async (app: Bench, path: string) => (await app.journal(path)).map(({ body }) => body);
/** The notice comes a moment before. */
const hasEnded = (app: Bench, name: string) =>
  expect.element(button(app, name)).not.toHaveAttribute("aria-busy");
const nameField = (app: Bench) => app.getByRole("textbox", { name: "Group name" });

/** A notice passes from a closing sheet to the page. */
async function pressInNotice(app: Bench, words: string) {
  const link = app.getByText(words, { exact: true });
  // The sheet has to be gone first, and then exactly one link has to be left. A click during the
  // passage could find none or two.
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await expect.poll(() => link.elements().length).toBe(1);
  await link.click();
}

/**
 * Call this before the screen does anything worth reporting. It returns a function that reads the
 * calls when it is called, so the list holds what was reported up to then. The spy still calls the
 * real method.
 */
function watchReports() {
  const spy = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  return () =>
    spy.mock.calls.map(([report]) => {
      // A code with DeviceGroup_Downtime_Create_Submit in it yields Downtime_Create. One that
      // doesn't match yields undefined, which then stands in the list and fails the comparison
      // instead of dropping out unseen.
      const [, action] = /DeviceGroup_(.+)_Submit/.exec(report?.eventCode ?? "") ?? [];
      return `${action}: ${report?.linkName} ${report?.statusCode}`;
    });
}

/**
 * Starts on the manage page and leaves the form filled but unsent. The blanks around the name are
 * there on purpose: the group has to be sent as "Homework".
 */
async function fillNewGroup(app: Bench) {
  await button(app, "Create Device Group").click();
  await nameField(app).fill("  Homework ");
  await app.getByRole("checkbox", { name: "Work laptop" }).click();
}

// Blanks are cut off before anything else is judged: " kids " is a duplicate, and 32 letters
// between two blanks still fit where 33 don't. "KIDS" passes because the group being edited is
// itself called Kids, whatever the case. In the row with its own message, the characters found
// take the place of [[X]].
it.each([
  { text: " kids ", existingName: undefined, message: "Name already exists." },
  { text: "KIDS", existingName: "Kids", message: undefined },
  { text: "x".repeat(33), message: "Must be 1-32 characters." },
  { text: ` ${"x".repeat(32)} `, message: undefined },
  { text: "a|b", message: expect.stringContaining("Only letters") },
  { text: "Theo's café", messages: { invalidCharacters: "No [[X]]." }, message: "No apostrophes, “é”." },
  { text: " ", message: "Name is required." },
  { text: " ", isRequired: false, message: undefined },
])("the name '$text' gets the message $message", ({ message, messages = { duplicate: "" }, ...check }) => {
  // The set holds names in lower case, so " kids " and "KIDS" both meet the same entry.
  const duplicateNameSet = new Set(["kids"]);
  expect(validateDeviceGroupName({ ...check, duplicateNameSet, messages }).message).toEqual(message);
});

it.each([true, false])("a new group is the chosen one afterwards (update in place: %s)", async (inPlace) => {
  const app = await manage({ flags: { SVC_DEVICE_GROUPS_UPDATE_IN_PLACE: inPlace } });
  // Three logins count as often enough for the thanks expected at the end. They must be stored
  // before the group is created.
  await storage.set("SUCCESSFUL_LOGINS_NUMBER", 3);
  await fillNewGroup(app);
  // Work laptop has just been ticked in this list, so the list is there and the missing box isn't
  // merely one that hasn't come yet.
  await expect.element(app.getByRole("checkbox", { name: "Living room TV" })).not.toBeInTheDocument();
  await button(app, "Create group").click();

  await expect.element(app.getByRole("tab", { name: "Homework" })).toHaveAttribute("aria-selected", "true");
  await expect.element(app.getByRole("group", { name: "Work laptop" })).toBeVisible();
  // An array given to toMatchObject has to match in length, so this also proves that a single
  // creation was sent.
  expect(await sent(app, "create-device-group")).toMatchObject([{ name: "Homework", ban: "318820417" }]);
  await sees(app, "Thanks for using myQuarvel");
});

it("keeps a refused group in its form, and alternates between offering a retry and not", async () => {
  const reports = watchReports();
  // Each fault is used up by one request: a 503, then an empty body, then one that is no JSON. The
  // first and third failures offer a retry, the second says that it's still not working, and the
  // fourth request succeeds.
  const faults = [
    { route: CREATE, status: 503, times: 1 },
    { route: CREATE, body: "", times: 1 },
    { route: CREATE, body: "<html>", times: 1 },
  ];
  const app = await manage({ faults });
  await fillNewGroup(app);
  await button(app, "Create group").click();
  await app.getByText("Try again", { exact: true }).click();
  await sees(app, "It’s still not working");
  await button(app, "Create group").click();
  await sees(app, "That didn’t go through");
  await expect.element(app.getByRole("checkbox", { name: "Work laptop" })).toBeChecked();

  // The name changes between the failure and the retry, which has to send the form as it is now:
  // Study is created, not Homework.
  await nameField(app).fill("Study");
  await app.getByText("Try again", { exact: true }).click();
  await sees(app, "Study was created");
  // The second request repeats an unchanged form and is reported as Try again. The fourth was
  // started from the notice as well, but after the name was changed, and is reported as Create
  // group. Failures carry -1, the success 0.
  expect(reports()).toEqual([
    "Create: Create group -1",
    "Create: Try again -1",
    "Create: Create group -1",
    "Create: Create group 0",
  ]);
});

it("says why a group is refused, without a retry that would be refused, too", async () => {
  const app = await manage({ faults: [{ route: CREATE, status: 403 }] });
  await fillNewGroup(app);
  await button(app, "Create group").click();
  await sees(app, "This isn't possible with your user ID. If it should be, call us.");
  // The reason is already on show at this point, so a retry offered with it would be found.
  await expect.element(app.getByText("Try again", { exact: true })).not.toBeInTheDocument();
});

it("shows what a pause was refused for: another phone has done it", async () => {
  // The pause takes effect although its answer is a 409, just as if another phone had been
  // quicker. The page can show the pause only by loading the groups again.
  const app = await manage({ faults: [{ route: "POST */pause-device-group", status: 409, arrives: true }] });
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, /Take another look/);
  await sees(app, "Internet is paused");
});

it("finds the new group whose answer was lost, and makes no second one", async () => {
  // The group is made, but its answer is a 504. The load stays intact, so the page can look for
  // Homework in the list.
  const app = await manage({ faults: [{ route: CREATE, status: 504, arrives: true }] });
  await fillNewGroup(app);
  await button(app, "Create group").click();
  await sees(app, "Homework");
  await expect.poll(() => app.route().name).toBe("ManageDeviceGroups");
  expect(await app.journal("create-device-group")).toHaveLength(1);
});

it("makes one group when neither the answer nor the look for it came, with what was added since", async () => {
  const app = await manage();
  await fillNewGroup(app);
  // These faults come only after the page has loaded and the form is filled; a failing load at the
  // start would leave nothing to press.
  await app.haveFaults({ route: CREATE, status: 504, arrives: true }, { route: LOAD, status: 503 });
  await button(app, "Create group").click();
  await sees(app, "We don’t know if that worked");

  // Without arguments, the earlier faults are lifted.
  await app.haveFaults();
  await app.getByRole("checkbox", { name: "Game console" }).click();
  await button(app, "Create group").click();
  await sees(app, "Homework was created");
  // Create group was pressed twice, yet one creation was sent. The second press has to find the
  // group from the first and add the Game console to it.
  expect(await app.journal("create-device-group")).toHaveLength(1);
  await expect.element(app.getByRole("group", { name: "Game console" })).toBeVisible();
});

it("never calls a pause failed that may have worked, and takes that back once the group shows it", async () => {
  const app = await manage();
  // Waits for the first load, which the faults set next could otherwise hit.
  await sees(app, "Internet is on");
  await app.haveFaults(
    { route: "POST */pause-device-group", status: 504, arrives: true },
    { route: LOAD, status: 503 },
  );
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  const unknown = app.getByText("We don’t know if that worked");
  await expect.element(unknown).toBeVisible();
  await pressInNotice(app, "Try again");
  // The retry meets the same two faults, so the notice goes and comes again. Without waiting for
  // it to go, the next line would pass on the old notice.
  await expect.element(unknown).not.toBeInTheDocument();
  await expect.element(unknown).toBeVisible();

  await app.haveFaults();
  // The faults are lifted before the customer comes back, so the load on return succeeds and shows
  // the pause that had arrived.
  comeBackAfter(20);
  await sees(app, "Internet is paused");
  // Sooner than it goes by itself.
  await expect.element(unknown, { timeout: 4000 }).not.toBeInTheDocument();
});

it("doesn't take another home's groups for the end of a lost deletion", async () => {
  const app = await manage({ customer: "noor" });
  await sees(app, "Movie night");
  // Without arrives the deletion never happens, so Movie night still exists in the first home. Its
  // absence from the second home's list proves nothing.
  await app.haveFaults({ route: "POST */delete-device-group", status: 504 }, { route: LOAD, status: 503 });
  await button(app, "Delete group").click();
  await app.getByRole("dialog").getByRole("button", { name: "Delete group" }).click();
  await sees(app, "We don’t know if that worked");
  await app.haveFaults();
  await button(app, /Larkspur/).click();
  await app.getByRole("radio", { name: /Heron Point/ }).click();
  // Outdoors belongs to the second home. Once it is visible that home's list has been read, and
  // only then does the notice still being there mean anything.
  await sees(app, "Outdoors");
  await sees(app, "We don’t know if that worked");
});

it("pauses a group once, though the answer is lost and the carrier sends no words of ours", async () => {
  // The load's answer lacks its labels and any word on which devices are online, so the page has
  // to do with words of its own.
  const app = await manage({
    faults: [
      { route: LOAD, without: ["labels", "online"] },
      { route: "POST */pause-device-group", status: 504, arrives: true },
    ],
  });
  await expect.element(button(app, "Pause device Kitchen speaker")).toBeVisible();
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "Living room is paused");
  await expect.element(button(app, "Resume group")).toBeVisible();
  // The page learned of the pause by loading again; a second request here would mean that it had
  // simply repeated the first.
  expect(await app.journal("pause-device-group")).toHaveLength(1);
});

it("starts no seventh group", async () => {
  const app = await manage({ customer: "ines" });
  await button(app, "Create Device Group").click();
  await sees(app, "Group limit reached");
  // The limit is told on the manage page, and the form for a new group isn't opened.
  expect(app.route()).toMatchObject({ name: "ManageDeviceGroups" });
});

it("asks before edits are lost, saves no taken name, and leaves once they are saved", async () => {
  const app = await manage();
  await button(app, "Edit group").click();
  // It differs from a name already in use only by its case, which is enough to be refused.
  await nameField(app).fill("smart HOME");
  rootNavigation.goBack();
  await app.getByRole("dialog").getByRole("button", { name: "Save changes" }).click();
  await sees(app, "Another group has this name.");
  // The refused save closes the question but not the form, so the name can be corrected there.
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();

  await nameField(app).fill(" Lounge ");
  await button(app, "Save changes").click();
  await sees(app, "Changes to Lounge saved");
  await expect.element(app.getByRole("tab", { name: "Lounge" })).toBeVisible();
  // One entry for two saves: the taken name was stopped before a request was made. The blanks
  // around Lounge are gone.
  expect(await sent(app, "update-device-group")).toMatchObject([{ name: "Lounge" }]);

  await button(app, "Edit group").click();
  // Unticked and then discarded, so the speaker has to be in the group afterwards.
  await app.getByRole("checkbox", { name: "Kitchen speaker" }).click();
  rootNavigation.goBack();
  await button(app, "Discard changes").click();
  await expect.element(app.getByRole("group", { name: "Kitchen speaker" })).toBeVisible();
});

// Both rows send Lounge and lose the answer. Typing Lounge again leaves nothing unsaved, so the
// form closes once the group shows the name; Lounge 2 is an edit still to be saved, so the form
// stays open.
it.each([
  { goesOn: false, name: "Lounge", route: "ManageDeviceGroups" },
  { goesOn: true, name: "Lounge 2", route: "EditDeviceGroups" },
])(
  "tells of changes once the group shows them, and then leaves its form (edited since: $goesOn)",
  async (form) => {
    const app = await manage();
    await button(app, "Edit group").click();
    await nameField(app).fill("Lounge");
    await app.haveFaults({ route: SAVE, status: 504, arrives: true }, { route: LOAD, status: 503 });
    await button(app, "Save changes").click();
    await sees(app, "We don’t know if that worked");
    await nameField(app).fill(form.name);
    await app.haveFaults();
    comeBackAfter(20);
    // The notice names what was saved, even in the row where the field says Lounge 2 by now.
    await sees(app, "Changes to Lounge saved");
    await expect.poll(() => app.route().name).toBe(form.route);
  },
);

it.each(["Try again", "Save changes"])(
  "keeps the chosen devices after a press beside them, and when their save is refused, for a press on %s",
  async (again) => {
    const app = await manage({ faults: [{ route: SAVE, status: 503, times: 1 }] });
    await button(app, "Edit devices").click();
    // Nothing is changed yet, so there is nothing to save.
    await expect.element(button(app, "Save changes")).toBeDisabled();
    await app.getByRole("checkbox", { name: "Work laptop" }).click();
    // A press outside the controls must neither close the sheet nor undo the tick.
    await pressBeside();
    await button(app, "Save changes").click();
    await sees(app, "That didn’t go through");
    await expect.element(app.getByRole("checkbox", { name: "Work laptop" })).toBeChecked();
    await button(app, again).click();
    await expect.element(app.getByRole("group", { name: "Work laptop" })).toBeVisible();
  },
);

it("lists a member that has another address by now, keeps it, and lets it go once it is unticked", async () => {
  const app = await manage({
    // Kitchen speaker no longer matches the member that the group has stored, so the form lists
    // that member as Device 2007.
    prepare: (world) => world.control("household", { strangers: ["Kitchen speaker"] }),
  });
  await button(app, "Edit group").click();
  await nameField(app).fill("Lounge");
  const gone = app.getByRole("checkbox", { name: "Device 2007" });
  await expect.element(gone).toBeChecked();
  await button(app, "Save changes").click();
  await sees(app, "Changes to Lounge saved");
  await button(app, "Edit group").click();
  await gone.click();
  await button(app, "Save changes").click();
  await expect
    .poll(async () => (await sent(app, "update-device-group")).map((body) => (body as Group).devices?.length))
    .toEqual([2, 1]);
});

it("pauses a group's devices with it, which cannot be resumed alone", async () => {
  // An empty object in answer to a pause counts as a failure, and the group goes on showing its
  // internet as on.
  const app = await manage({ faults: [{ route: "POST */pause-device-group", body: {}, times: 1 }] });
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "That didn’t go through");
  await sees(app, "Internet is on");
  await pressInNotice(app, "Try again");
  await sees(app, /^Until \d/);

  await button(app, "Resume device Kitchen speaker").click();
  // The press on a single device is answered with the reason and resumes nothing; only resuming
  // the group gives the speaker its pause button back.
  await sees(app, "Paused with Living room");
  await button(app, "Resume group").click();
  await expect.element(button(app, "Pause device Kitchen speaker")).toBeVisible();
});

it("keeps its plus while a group changes: a new one would lose the press under way and the focus", async () => {
  const app = await manage();
  await sees(app, "Internet is on");
  // This is the DOM node itself. A locator would look again and find a replacement just as well,
  // so it couldn't tell that the button had been rebuilt.
  const plus = button(app, "Create Device Group").element();
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, /^Until \d/);
  expect(plus.isConnected).toBe(true);
});

it("shows nothing of one home under another's address, and loads again when asked", async () => {
  const app = await manage({ customer: "noor" });
  await sees(app, "Movie night");
  // Set once the first home is shown, so that the one empty answer falls to the second home's
  // load.
  await app.haveFaults({ route: LOAD, body: "", times: 1 });
  await button(app, /Larkspur/).click();
  await app.getByRole("radio", { name: /Heron Point/ }).click();
  await sees(app, "We couldn’t load your device groups");
  // A failed load must show its error, not the groups of the home before.
  await expect.element(app.getByText("Movie night")).not.toBeInTheDocument();
  await button(app, "Try again").click();

  await button(app, "Delete group").click();
  await app.getByRole("dialog").getByRole("button", { name: "Delete group" }).click();
  await sees(app, "No device groups yet");
  // The deletion has to carry the ban of the home on show, not that of the home the page opened
  // with.
  expect(await sent(app, "delete-device-group")).toMatchObject([{ ban: "318851157" }]);
});

it("leaves the home that a link has named when the customer chooses another", async () => {
  // The link names the Larkspur home. If the page kept following this parameter after the choice,
  // it would return there.
  const app = await manage({ customer: "noor", params: { ban: "318851140" } });
  await button(app, /Larkspur/).click();
  await app.getByRole("radio", { name: /Heron Point/ }).click();
  await sees(app, "Outdoors");
  await expect.element(button(app, /Heron Point/)).toBeVisible();
});

it.each<{ words: string; situation: HomeSituation }>([
  {
    words: "Your gateway is offline",
    situation: { prepare: (world) => world.control("household", { gatewayOnline: false }) },
  },
  {
    words: "Your internet isn’t installed yet",
    situation: { customer: "noor", params: { ban: "318851163" } },
  },
])("offers no change to a home without internet: $words", async ({ words, situation }) => {
  const app = await manage(situation);
  await sees(app, words);
  // The words above show that the page has loaded, so missing buttons are really withheld and not
  // just late.
  await expect.element(button(app, /Pause group|Create Device Group/)).not.toBeInTheDocument();
});

it.each([true, false])("shows a pause after a failed refresh (update in place: %s)", async (inPlace) => {
  const app = await manage({ flags: { SVC_DEVICE_GROUPS_UPDATE_IN_PLACE: inPlace } });
  await button(app, "Edit group").click();
  // Set while the form covers the page, so that the load on return uses up the one empty answer.
  await app.haveFaults({ route: LOAD, body: "", times: 1 });
  rootNavigation.goBack();
  await sees(app, /may be out of date/);
  // The groups from before the failed load stay usable, and the pause has to show on them, with or
  // without the flag.
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "Internet is paused");
});

it("asks again for the groups at the next visit after a failed refresh", async () => {
  const app = await manage();
  // Only a page that has been covered asks anew.
  const cover = async () => {
    await button(app, "Edit group").click();
    await expect.element(nameField(app)).toBeVisible();
  };
  await cover();
  // The single empty answer is spent on the first return, so the second return can succeed.
  await app.haveFaults({ route: LOAD, body: "", times: 1 });
  rootNavigation.goBack();
  await sees(app, /may be out of date/);

  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "Internet is paused");
  await cover();
  // Both clocks go on by 2 × 60 × 60,000 = 7,200,000 ms, well past the one hour of the pause. The
  // bench's clock and the page's Date have to move together, or the two would disagree about
  // whether it has ended.
  await app.moveClock(2 * 60 * 60_000);
  vi.setSystemTime(Date.now() + 2 * 60 * 60_000);
  // Registered at once, so the real Date returns even if a later expectation fails.
  onTestFinished(() => void vi.useRealTimers());
  rootNavigation.goBack();
  // Only a fresh load can show this, as nobody has resumed the group.
  await sees(app, "Internet is on");
  await expect.element(app.getByText(/may be out of date/)).not.toBeInTheDocument();
});

it("has the home's usage loaded again after a change of members, but not after a pause", async () => {
  const app = await manage();
  // RTK Query loads again only what somebody subscribes to. Without this subscription a change of
  // members would drop the usage instead of fetching it, and the count would stay at one.
  const usage = getAppDispatch()(
    internetUsageApi.endpoints.getLast31DaysInternetDataUsage.initiate({ accountNumber: "318820417" }),
  );
  await usage;
  const loads = async () => (await app.journal(API_ROUTES.USAGE.internetUsage)).length;
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "Internet is paused");
  await button(app, "Edit devices").click();
  await app.getByRole("checkbox", { name: "Work laptop" }).click();
  // Read after two further steps, which gives a load wrongly started by the pause time to appear.
  expect(await loads()).toBe(1);
  await button(app, "Save changes").click();
  await expect.poll(loads).toBe(2);
  // Ends the subscription that initiate began, so that it doesn't outlive the test.
  usage.unsubscribe();
});

it("manages a group whose answer says null for what it lacks, and PAUSED of its state", async () => {
  // Null is not undefined: a default in a destructuring doesn't step in for it, so code that
  // relies on one would break on these fields.
  const downtime = { name: null, days: ["Mon"], startTime: "9:00pm", endTime: "7:00am", enabled: true };
  const group = {
    id: "1",
    name: "Van",
    status: "PAUSED",
    devices: null,
    mobilityDevices: ["1"],
    imageName: null,
    downtimes: [downtime],
  };
  // The words on the page come from these labels. With devices null and one entry in
  // mobilityDevices the count is one, hence "1 device", and the downtime without a name is called
  // Downtime.
  const body = {
    ban: "318820417",
    manageDeviceGroups: { deviceGroups: [group] },
    devices: { devices: null },
    labels: { unNamedDowntime: "Downtime", oneDevice: "1 device", saveDowntimeLabel: "Save downtime" },
  };
  const app = await manage({ faults: [{ route: LOAD, body }] });
  await sees(app, "1 device");
  await expect.element(button(app, "Resume group")).toBeVisible();
  await button(app, /^Downtime/).click();
  await expect.element(button(app, "Save downtime")).toBeVisible();
});

it("puts no suspended line into a group, and says why", async () => {
  const app = await renderScreen("NewDeviceGroup", { customer: "studio" });
  await app.getByRole("checkbox", { name: "Van 2" }).click();
  await sees(app, "This device is suspended");
  // The tick is refused as well as explained, so the line cannot be sent with the group.
  await expect.element(app.getByRole("checkbox", { name: "Van 2" })).not.toBeChecked();
});

it("stays on a new group's form until its answer has come, and asks before it is lost", async () => {
  const app = await manage({ faults: [{ route: CREATE, status: 503 }] });
  await fillNewGroup(app);
  // Keeps the request under way while the customer goes back; otherwise the answer might come
  // first and the test would show nothing.
  const letThrough = holdRequests("create-device-group");
  await button(app, "Create group").click();
  rootNavigation.goBack();
  letThrough();
  await sees(app, "That didn’t go through");
  // Going back during the request had no effect: the form is still open and no question was put.
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await expect.element(app.getByRole("checkbox", { name: "Work laptop" })).toBeChecked();
  // Until the button has ended its work, going back would be held off as before.
  await hasEnded(app, "Create group");
  rootNavigation.goBack();
  await button(app, "Discard changes").click();
  await expect.element(app.getByText("That didn’t go through")).not.toBeInTheDocument();
  expect(app.route().name).toBe("ManageDeviceGroups");
});

it("stays on an edited group while it is being saved, and asks only about what was not", async () => {
  const app = await manage({ faults: [{ route: SAVE, status: 503 }] });
  await button(app, "Edit group").click();
  await nameField(app).fill("Lounge");
  // Held for the same reason as a creation: going back has to happen before the answer.
  const letThrough = holdRequests("update-device-group");
  await button(app, "Save changes").click();
  rootNavigation.goBack();
  letThrough();
  await sees(app, "That didn’t go through");
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await expect.element(nameField(app)).toHaveValue("Lounge");
  await hasEnded(app, "Save changes");
  rootNavigation.goBack();
  // The save failed, so Lounge is still unsaved and now the question is due.
  await expect.element(app.getByRole("dialog")).toBeVisible();
});

describe("downtimes", () => {
  const downtimeName = (app: Bench) => app.getByRole("textbox", { name: "Name (optional)" });
  const sheetIsGone = (app: Bench) => expect.element(app.getByRole("dialog")).not.toBeInTheDocument();

  // Fills in only the name. Days and hours stay as the sheet proposes them, so two downtimes made
  // here have the same times.
  async function create(app: Bench, name: string) {
    // A sheet that is still closing would leave its field and buttons to be found beside the new
    // ones.
    await sheetIsGone(app);
    await button(app, "Create a downtime schedule").click();
    await downtimeName(app).fill(name);
    await pressBeside();
    await button(app, "Create downtime").click();
  }

  it("are created, refused as duplicates, switched, renamed, deleted and brought back", async () => {
    const reports = watchReports();
    const app = await manage();
    await create(app, "Bedtime");
    await sees(app, "Downtime scheduled for Living room");
    // Without a blank before its "PM", a group's downtime begins at nine in the morning.
    const night = { startTime: "9:00 PM", endTime: "7:00 AM" };
    expect(await sent(app, "update-device-group")).toMatchObject([{ downtimes: [night] }]);
    // Another name but the same proposed times: the name alone doesn't make it a different
    // downtime.
    await create(app, "Again");
    await sees(app, /already has a downtime/);
    await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();
    await sheetIsGone(app);

    await app.getByRole("switch", { name: "Bedtime" }).click();
    await expect.element(app.getByRole("switch", { name: "Bedtime" })).not.toBeChecked();

    // The button's name only begins with that of the downtime, hence the pattern.
    await button(app, /^Bedtime/).click();
    await downtimeName(app).fill("Night");
    await button(app, "Save downtime").click();
    await sheetIsGone(app);
    await button(app, /^Night/).click();
    await button(app, "Delete downtime").click();
    await sees(app, "Night was deleted");
    await pressInNotice(app, "Undo");

    // The undo brings the downtime back as it was when deleted, renamed and switched off.
    await expect.element(app.getByRole("switch", { name: "Night" })).not.toBeChecked();
    // The refused duplicate leaves no entry, and the undo of a deletion is reported as an update.
    expect(reports()).toEqual([
      "Downtime_Create: Create downtime 0",
      "Downtime_On: ToggleOn_1 0",
      "Downtime_Update: Save downtime 0",
      "Downtime_Delete: Delete downtime 0",
      "Downtime_Update: Undo 0",
    ]);
  });

  it("that were made by a try whose answer was lost are gone after an undo", async () => {
    const app = await manage();
    // The downtime is saved, but neither the answer nor the load tells the page so.
    await app.haveFaults({ route: SAVE, status: 504, arrives: true }, { route: LOAD, status: 503 });
    await create(app, "Bedtime");
    await sees(app, "We don’t know if that worked");
    await button(app, "Close").click();
    await app.haveFaults();
    comeBackAfter(20);
    const bedtime = app.getByRole("switch", { name: "Bedtime" });
    await expect.element(bedtime).toBeVisible();
    // The same downtime as the one found, yet it is not refused as a duplicate: this carries on
    // the try whose answer was lost.
    await create(app, "Bedtime");
    await sees(app, "Downtime scheduled for Living room");
    // Going back merely to the list before the second press would leave the Bedtime of the first
    // one standing.
    await pressInNotice(app, "Undo");
    await expect.element(bedtime).not.toBeInTheDocument();
  });

  it("that were refused are in the form again", async () => {
    const app = await manage({ faults: [{ route: SAVE, status: 503 }] });
    await create(app, "Bedtime");
    await sees(app, "That didn’t go through");
    await sheetIsGone(app);
    // The refused downtime must not remain on the page as if it had been saved.
    await expect.element(app.getByRole("switch")).not.toBeInTheDocument();
    await button(app, "Create a downtime schedule").click();
    await expect.element(downtimeName(app)).toHaveValue("Bedtime");
  });

  it("that were saved are known after a lost answer, though the home writes their days and hours otherwise", async () => {
    // Builds a fault that answers the load with one group and its one downtime, so a test can
    // decide how the home writes them.
    const listed = (days: string[], startTime: string, enabled: boolean) => {
      const downtime = { id: 7, name: "Nap", days, startTime, endTime: "3:00pm", enabled };
      const group = { id: "1", name: "Van", mobilityDevices: ["1"], downtimes: [downtime] };
      const body = { ban: "318820417", manageDeviceGroups: { deviceGroups: [group] } };
      return { route: LOAD, body };
    };
    const app = await manage({ faults: [listed(["Mon", "Sun"], "1:00pm", false)] });
    const nap = app.getByRole("switch", { name: "Nap" });
    await expect.element(nap).not.toBeChecked();
    // The save answers 503, but the next load has the downtime enabled, as asked. Its days are in
    // another order and 1:00pm has become 1:00 p.m., so a comparison letter by letter would take
    // the change for missing.
    await app.haveFaults({ route: SAVE, status: 503 }, listed(["Sun", "Mon"], "1:00 p.m.", true));
    await nap.click();
    await sees(app, "Nap was updated");
  });

  it("leave those that were added on another phone since the sheet opened, also at an undo", async () => {
    const hours = { startTime: "4:00pm", endTime: "5:00pm" };
    const homework: Downtime = { name: "Homework", days: ["Mon"], ...hours, enabled: true };
    const app = await manage();
    await button(app, "Create a downtime schedule").click();
    await downtimeName(app).fill("Bedtime");
    await pressBeside();
    // Adds to the list the group has; the default covers a group without one.
    await changeElsewhere(({ downtimes = [] }) => ({ downtimes: [...downtimes, homework] }));
    comeBackAfter(2);
    // The page has to have read the other phone's downtime while its sheet is still open, before
    // the press that saves.
    await untilQuiet();
    await button(app, "Create downtime").click();
    await sees(app, "Downtime scheduled for Living room");
    const saved = (await sent(app, "update-device-group")).at(-1);
    // The save sends the whole list. One built from the state at the sheet's opening would leave
    // out Homework and so delete it.
    expect(saved).toMatchObject({ downtimes: [{ name: "Homework" }, { name: "Bedtime" }] });
    await pressInNotice(app, "Undo");
    await expect.element(app.getByRole("switch", { name: "Bedtime" })).not.toBeInTheDocument();
    // The undo takes out just what this sheet added.
    await expect.element(app.getByRole("switch", { name: "Homework" })).toBeVisible();
  });

  it("lead to the question how the app is liked, for a customer who has come often enough", async () => {
    const app = await manage();
    await storage.set("SUCCESSFUL_LOGINS_NUMBER", 3);
    await create(app, "Bedtime");
    await sees(app, "Thanks for using myQuarvel");
  });
});

/**
 * The ban of Jane's home, to which the second phone belongs as well.
 */
const HOME = "318820417";
const pathOf = (route: keyof typeof API_ROUTES.DEVICE_GROUPS) =>
  `/${appConfig.microServiceEndpoint}${API_ROUTES.DEVICE_GROUPS[route]}`;

/** The other parent's phone changes the home's first group. */
async function changeElsewhere(change: (group: Group) => Partial<Group>) {
  const options = { queryParams: { ban: HOME } };
  // Sent past the page's own actions, so the page keeps its old groups until it loads again.
  const { payload } = await network.sendRequest<DeviceGroupsAnswer>(
    appConfig.brenlowBaseUrl,
    pathOf("deviceGroups"),
    options,
  );
  // The cast takes for granted that the home has a group; without one, a change that destructures
  // its argument throws.
  const group = payload.manageDeviceGroups?.deviceGroups?.[0] as Group;
  // The changes are spread last and so win over the fields just loaded, while the rest goes back
  // as it came.
  const bodyParams = { ...group, ban: HOME, ...change(group) };
  await network.sendRequest(appConfig.brenlowBaseUrl, pathOf("updateDeviceGroup"), {
    requestMethod: RequestMethod.POST,
    bodyParams,
  });
}

it("says of a group that is resumed in its downtime that it stays offline", async () => {
  const app = await manage();
  await button(app, "Pause group").click();
  await app.getByText("1 hour").click();
  await sees(app, "Living room is paused");
  // Covers each listed day up to its last minute, so the group is in its downtime when it is
  // resumed, without a clock being set.
  const allDay = { days: [...WEEKDAYS], startTime: "12:00am", endTime: "11:59pm", enabled: true };
  // No return to the app follows, so the page first hears of this downtime in the course of
  // resuming.
  await changeElsewhere(() => ({ downtimes: [{ name: "Exams", ...allDay }] }));
  await button(app, "Resume group").click();
  // On the page and in the notice.
  await expect.poll(() => app.getByText("Internet is off for a downtime").elements()).toHaveLength(2);
});

it("saves what was changed in a form, and leaves what was changed on another phone since it opened", async () => {
  const app = await manage();
  await button(app, "Edit group").click();
  await nameField(app).fill("Homework");
  await changeElsewhere(({ devices = [] }) => ({ devices: devices.slice(1) }));
  // Read before the page saves, while the other phone's request is still the only one in the
  // journal.
  const [elsewhere] = (await sent(app, "update-device-group")) as Group[];
  comeBackAfter(2);
  await untilQuiet();
  await button(app, "Save changes").click();
  await sees(app, "Homework");
  const saved = (await sent(app, "update-device-group")).at(-1);
  // The name comes from the form, the devices from the other phone: only fields edited here may
  // replace what the home has.
  expect(saved).toMatchObject({ name: "Homework", devices: elsewhere?.devices });
});

it("leaves what was changed on another phone also where that made a first save fail", async () => {
  const app = await manage();
  await button(app, "Edit group").click();
  await nameField(app).fill("Homework");
  await changeElsewhere(({ devices = [] }) => ({ devices: devices.slice(1) }));
  const [elsewhere] = (await sent(app, "update-device-group")) as Group[];
  // Set after the other phone's change, which goes to the same route and would otherwise use up
  // the one fault.
  await app.haveFaults({ route: SAVE, status: 409, times: 1 });
  await button(app, "Save changes").click();
  await sees(app, /Take another look/);
  // The load that follows the refusal has to be over, so that the second press builds on the
  // devices the other phone left.
  await untilQuiet();
  await button(app, "Save changes").click();
  await sees(app, "Changes to Homework saved");
  const saved = (await sent(app, "update-device-group")).at(-1);
  expect(saved).toMatchObject({ name: "Homework", devices: elsewhere?.devices });
});
