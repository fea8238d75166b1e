/*
 * Drives the profile pages, both editors and the device card as a user would, against a bench
 * whose back end can fail, answer late or lose its answers. A test opens a screen, presses its way
 * through, and then checks the words shown, the requests in the journal or the app's store. With
 * `arrives: true` a change takes effect although its answer is an error. Calling haveFaults
 * without arguments lifts the faults, and untilQuiet comes before that where a refresh still
 * running could otherwise succeed too early.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { ask, RequestMethod } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  getLoadedBan,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  reloadHome,
  startConnectedDevicesService,
} from "@quarvel/features/home-network/household";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  pressBeside,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { DeviceProfileCard } from "./device-card/DeviceProfileCard";
import { JANES, KIDS, THEO } from "./samples";

const { createProfile, updateProfile, deleteProfile, pauseProfile } = API_ROUTES.ADVANCED_PROFILE;
/**
 * The request that loads the home. Failing it as well keeps the app from finding out what became
 * of a change.
 */
const LOAD = `GET *${API_ROUTES.DOMIVO.connectedDevices}`;
const jane = { customer: "jane", flagSet: "new" } as const;

/**
 * The situation is spread last, so a test can add faults or replace the defaults.
 */
const openKids = (situation?: Situation) =>
  renderScreen("supportProfileDetails", { ...jane, params: { profileId: KIDS }, ...situation });
/**
 * Takes the last match, because an earlier page can stay mounted below and hold a button with the
 * same words.
 */
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true }).last();
/**
 * Matches the start of the label, so whatever follows the device's name does not matter. The name
 * goes into the pattern unescaped and must hold no characters that are special there.
 */
const row = (app: Bench, name: string) => app.getByRole("checkbox", { name: new RegExp(`^${name}`) });
const nameField = (app: Bench) => app.getByRole("textbox", { name: /Profile name/ });
const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).last()).toBeVisible();
/**
 * The bodies in the order of the journal, so that at(-1) is the latest request and the length
 * tells how often the route was called.
 */
const sent = async (app: Bench, route: string) =>
  (await app.journal()).filter(({ path }) => path.includes(route)).map(({ body }) => body);
/** Sooner than a notice goes by itself. */
const takesBack = (app: Bench, words: RegExp) =>
  expect.element(app.getByText(words), { timeout: 4000 }).not.toBeInTheDocument();
/**
 * Reads the store anew at each call, which is what lets a poll see a later state.
 */
const stored = (name: string) =>
  getAppSelector(pdNetworkDevicesSelector).find((device) => device.name === name);

describe("the editor", () => {
  // Goes through the refusals one by one in a single form; the journal is looked at only at the
  // end and must hold no create from either press of Save.
  it("sends nothing without a name, with a taken one or without a device, and refuses a paused device", async () => {
    const app = await renderScreen("internetCreateEditProfile", jane);
    await button(app, "Save").click();
    await sees(app, "Give the profile a name.");
    await sees(app, "Choose at least one device.");

    await row(app, "Bedroom TV").click();
    await sees(app, "End its pause or downtime first.");
    await expect.element(row(app, "Bedroom TV")).not.toBeChecked();

    await row(app, "Game console").click();
    // The comparison ignores case, so this collides with the sample profile Kids.
    await nameField(app).fill("kids");
    await sees(app, "Another profile has this name.");
    await button(app, "Save").click();
    expect(await sent(app, createProfile)).toEqual([]);
  });

  it("lists a device that has never told its name", async () => {
    // The index serves as the id, giving 0, 1 and 2. The null in the middle must still get a row,
    // hence three checkboxes.
    const devices = ["Lamp", null, "TV"].map((name, id) => ({ macId: `${id}`, name, status: "Active" }));
    const faults = [{ route: LOAD, body: { devices } }];
    const app = await renderScreen("internetCreateEditProfile", { ...jane, faults });
    await expect.poll(() => app.getByRole("checkbox").all()).toHaveLength(3);
  });

  it("keeps what was typed through a full load and three failures, of which the third sounds final", async () => {
    const app = await renderScreen("internetCreateEditProfile", jane);
    await nameField(app).fill("Games");
    await row(app, "Game console").click();
    const route = `POST *${createProfile}`;
    // The reload that is started next stays unanswered for 30 seconds, longer than the saves need.
    // A form that was cleared or redrawn while loading would lose its text here.
    await app.haveFaults({ route: LOAD, delayMs: 30_000 }, { route, status: 400 });
    startConnectedDevicesService(getAppDispatch(), "318820417");

    for (const count of [1, 2, 3]) {
      await button(app, "Save").click();
      // Waiting for the request comes before the check for an idle button; the other way round,
      // the check could pass before the press had any effect.
      await expect.poll(() => sent(app, createProfile)).toHaveLength(count);
      await expect.element(button(app, "Save")).not.toHaveAttribute("aria-busy", "true");
    }
    await sees(app, /can.t create profiles right now/);
    await expect.element(nameField(app)).toHaveValue("Games");
    await expect.element(row(app, "Game console")).toBeChecked();
  });

  it("asks before it takes a device from another profile, and frees the one that leaves", async () => {
    const app = await openKids();
    await button(app, "Add a device").click();
    // This one is in Kids already, so the press takes it out, while the watch on the next line
    // belongs to another profile and makes Save ask first.
    await row(app, "Slate 8").click();
    await row(app, "Jane's watch").click();
    await button(app, "Save").click();
    await sees(app, /These will leave theirs: Jane's watch/);
    await button(app, "Move and save").click();

    // The status follows from a fresh load: the profile is in its downtime, so its new member is
    // paused and the one that left is active again.
    await expect
      .poll(() => stored("Jane's watch"))
      .toMatchObject({ profileId: KIDS, status: "ScheduledPause" });
    expect(stored("Slate 8")?.status).toBe("Active");
    expect(stored("Slate 8")?.profileId).toBeUndefined();
    // Only members were changed, yet the downtimes are in the request too, because an update
    // carries the whole record.
    expect(await sent(app, updateProfile)).toMatchObject([{ downtimes: [{}, { name: "School nights" }] }]);
  });

  it("creates, renames and deletes a profile once, though each answer is lost", async () => {
    // All three changes take effect but answer with an error. The load is left working, so the app
    // can look up what has happened.
    const faults = [createProfile, updateProfile, deleteProfile].map((route) => ({
      route: `POST *${route}`,
      status: 504,
      arrives: true,
    }));
    const made = () => getAppSelector(pdProfilesSelector).map(({ name }) => name);
    const app = await renderScreen("internetCreateEditProfile", { ...jane, faults });
    await nameField(app).fill("Games");
    await row(app, "Game console").click();
    await button(app, "Save").click();
    await expect.poll(made).toContain("Games");

    // The back end chose the id, so it is read from the store once the profile is listed there.
    const id = getAppSelector(pdProfilesSelector).find(({ name }) => name === "Games")?.id;
    rootNavigation.navigate("internetCreateEditProfile", { profileId: id });
    await expect.element(nameField(app)).toHaveValue("Games");
    await nameField(app).fill("Consoles");
    await button(app, "Save").click();
    await expect.poll(made).toContain("Consoles");

    rootNavigation.navigate("internetCreateEditProfile", { profileId: id });
    await button(app, "Delete profile").click();
    await button(app, "Delete").click();
    await expect.poll(made).not.toContain("Consoles");
    // One request per route shows that the app looked for the result after the lost answer and did
    // not send again.
    for (const route of [createProfile, updateProfile, deleteProfile])
      expect(await sent(app, route)).toHaveLength(1);
  });

  it("tells of a deletion at the second press, and of a new name at the second save, that nobody had heard of", async () => {
    const app = await openKids();
    // Here the load fails along with the answer, so the app can neither confirm nor rule out the
    // change and has to say so.
    const lose = (route: string) =>
      app.haveFaults({ route: `POST *${route}`, status: 504, arrives: true }, { route: LOAD, status: 503 });
    await button(app, "Add a device").click();
    await lose(deleteProfile);
    await button(app, "Delete profile").click();
    await button(app, "Delete").click();
    await sees(app, /We don't know if that worked/);
    await app.haveFaults();
    // The store now learns of the deletion while the editor is still open. The second press must
    // then succeed without another request.
    await reloadHome("318820417");
    await button(app, "Delete profile").click();
    await button(app, "Delete").click();
    await expect.poll(() => app.route()?.name).toBe("Start");

    rootNavigation.navigate("internetCreateEditProfile");
    await nameField(app).fill("Games");
    await row(app, "Game console").click();
    await lose(createProfile);
    await button(app, "Save").click();
    await sees(app, /We don't know if that worked/);
    await app.haveFaults();
    await reloadHome("318820417");
    // The form now wants more than the lost create had made. The second save therefore has to
    // update that profile: one create in the journal, two devices in the store.
    await row(app, "Slate 8").click();
    await button(app, "Save").click();
    await expect.poll(() => app.route()?.name).toBe("Start");
    // The new profile is expected first. The empty object stands for another profile, whose
    // content does not matter, and the array fixes their number at two.
    expect(getAppSelector(pdProfilesSelector)).toMatchObject([{ name: "Games", devices: { length: 2 } }, {}]);
    for (const route of [deleteProfile, createProfile]) expect(await sent(app, route)).toHaveLength(1);
  });

  it("is not left by a step back while it saves", async () => {
    // The delay keeps the save under way while the test tries to leave.
    const app = await openKids({ faults: [{ route: `POST *${updateProfile}`, delayMs: 30_000 }] });
    await button(app, "Add a device").click();
    await nameField(app).fill("Children");
    await button(app, "Save").click();
    // Without this wait the step back could come before the save has begun, and the editor would
    // be free to close.
    await expect.element(button(app, "Save")).toHaveAttribute("aria-busy", "true");
    rootNavigation.goBack();
    expect(app.route()?.name).toBe("internetCreateEditProfile");
  });

  it("stays with a profile whose deletion was refused", async () => {
    const faults = [{ route: `POST *${deleteProfile}`, status: 500 }];
    const app = await renderScreen("internetCreateEditProfile", {
      ...jane,
      params: { profileId: KIDS },
      faults,
    });
    await button(app, "Delete profile").click();
    // A ratio of 1 asks for the whole dialog to be within the viewport, not just a part of it.
    await expect.element(app.getByRole("alertdialog")).toBeInViewport({ ratio: 1 });
    await button(app, "Delete").click();
    await sees(app, /Nothing has changed/);
    // The store is changed only after the back end has agreed, so the member must still point at
    // its profile.
    expect(stored("Slate 8")?.profileId).toBe(KIDS);
  });
});

describe("the details", () => {
  it("say so when their profile was deleted meanwhile", async () => {
    const app = await openKids();
    await sees(app, "1 device · In downtime");
    // The body replaces the home's answer, which now lists no profile at all. The page was drawn
    // before that, so it has to notice the change by itself.
    await app.haveFaults({ route: LOAD, body: { profiles: [] } });
    await reloadHome("318820417");
    await sees(app, "This profile no longer exists");
    await expect.element(button(app, "Pause")).not.toBeInTheDocument();
  });

  it("offer a retry when the home does not load", async () => {
    // Only the first load fails; the one that the retry starts gets the usual answer.
    const app = await openKids({ faults: [{ route: LOAD, status: 404, times: 1 }] });
    await button(app, /Try again/).click();
    await sees(app, "1 device · In downtime");
  });

  it("show a profile whose fields came as null", async () => {
    // Null is not undefined: default values in a destructuring do not replace it. The summary must
    // still count 0 devices.
    const empty = {
      initial: null,
      devices: null,
      mobilityDevices: null,
      downtimes: null,
      timezoneObject: null,
    };
    const profiles = [{ id: KIDS, name: "Kids", status: "Active", ...empty }];
    const app = await openKids({ faults: [{ route: LOAD, body: { profiles } }] });
    await sees(app, "0 devices · Active");
  });

  // Visits two homes of the same customer. Going back must load the first one again, and not just
  // show its page over the data of the second.
  it("return to their own home after another was loaded", async () => {
    const [first, second] = ["318860275", "541207719"];
    const app = await renderScreen("internetCreateEditProfile", { customer: "ines", flagSet: "new" });
    await expect.element(nameField(app)).toBeVisible();
    const [profile] = getAppSelector(pdProfilesSelector);
    rootNavigation.navigate("supportProfileDetails", { profileId: profile?.id });
    await expect.element(button(app, "Add a device")).toBeVisible();

    // The ban in the parameters is what makes this page load the other home.
    rootNavigation.navigate("CreateProfile", { ban: second });
    await expect.poll(getLoadedBan).toBe(second);
    rootNavigation.goBack();
    await expect.poll(getLoadedBan).toBe(first);
    await expect.element(app.getByRole("heading", { name: profile?.name })).toBeVisible();
  });

  // The page gets its home through its parameters, and the pause must name that same home in its
  // query.
  it("pause a profile in the home that the page was opened with", async () => {
    const [id, ban] = ["cabin", "541207719"];
    const devices = [{ macId: "1", name: "Den TV", status: "Active" }];
    const profiles = [{ id, name: "Cabin", status: "Active", devices: ["1"] }];
    const app = await renderScreen("supportProfileDetails", {
      customer: "ines",
      flagSet: "new",
      params: { profileId: id, ban },
      faults: [{ route: LOAD, body: { devices, profiles } }],
    });
    await button(app, "Pause").click();
    await app.getByText("1 hour").click();
    // A pause travels as a GET, so the id and the ban are looked for in the query and not in a
    // body.
    await expect.poll(async () => (await app.journal(pauseProfile))[0]?.query).toMatchObject({ id, ban });
  });

  it("say so when a pause is refused with an empty answer", async () => {
    // No error status is set: the empty body alone has to count as a refusal, and the summary must
    // stay as it was.
    const app = await openKids({ faults: [{ route: `GET *${pauseProfile}`, body: "" }] });
    await button(app, "Pause").click();
    await app.getByText("1 hour").click();
    await sees(app, /Nothing has changed/);
    await sees(app, "1 device · In downtime");
  });

  // The status is written in capitals here and must still be read as paused, or the page would
  // offer Pause where Resume is due.
  it('offer to resume a profile whose home writes "PAUSED", and say so when that is refused', async () => {
    const profiles = [{ id: KIDS, name: "Kids", status: "PAUSED", devices: ["1"] }];
    const faults = [
      { route: LOAD, body: { profiles } },
      { route: `GET *${pauseProfile}`, body: "" },
    ];
    const app = await openKids({ faults });
    await button(app, "Resume").click();
    await sees(app, /still off/);
  });

  it("send no downtime without times, nor one that exists, and keep it after a press beside it", async () => {
    const app = await openKids();
    await button(app, "Add downtime").click();
    await button(app, "Save downtime").click();
    await sees(app, "Choose a start time and an end time");

    // With the times below these days repeat a downtime that the profile has. They are pressed out
    // of the order of the week, so the comparison must not depend on it.
    for (const day of ["Thursday", "Sunday", "Monday", "Tuesday", "Wednesday"]) await row(app, day).click();
    await button(app, /^Start time/).click();
    await button(app, /^End time/).click();
    await app.getByLabelText("Start time").fill("21:30");
    await app.getByLabelText("End time").fill("06:30");
    // A press outside must leave the dialog and its entries in place, since the save that follows
    // uses them.
    await pressBeside();
    await button(app, "Save downtime").click();
    await expect.element(app.getByRole("dialog").getByText("This downtime already exists")).toBeVisible();
    expect(await sent(app, updateProfile)).toEqual([]);
  });

  it("tell of a downtime that wasn't saved also who has gone on", async () => {
    const app = await openKids({ faults: [{ route: `POST *${updateProfile}`, status: 503 }] });
    // Held back until the user is on another page, so that the failure arrives when the page that
    // caused it is gone.
    const letThrough = holdRequests(updateProfile);
    await app.getByRole("switch").last().click();
    rootNavigation.goBack();
    await expect.poll(() => app.route()?.name).toBe("Start");
    letThrough();
    await sees(app, /Nothing has changed/);
  });

  // Leaves the dialog open after a save that took effect without the app knowing, and with the
  // faults lifted. The tests that use it differ in what happens next.
  async function addDowntimeUnheard() {
    const app = await openKids();
    await button(app, "Add downtime").click();
    await row(app, "Friday").click();
    await button(app, /^Start time/).click();
    await button(app, /^End time/).click();
    await app.getByLabelText("Start time").fill("20:00");
    await app.getByLabelText("End time").fill("21:00");
    await app.haveFaults(
      { route: `POST *${updateProfile}`, status: 504, arrives: true },
      { route: LOAD, status: 503 },
    );
    await button(app, "Save downtime").click();
    await sees(app, /We don't know if that worked/);
    // Lifting the faults while a refresh is still running could let it succeed, and the app would
    // learn of the downtime before the test wants it to.
    await untilQuiet();
    await app.haveFaults();
    return app;
  }

  it("keep the first new downtime when a second is saved, though the home still answers as before", async () => {
    const app = await openKids();
    // Loads go on answering with the old state for a while. A second save built on such an answer
    // would drop the downtime that the first has added.
    await app.control("lag", { seconds: 60 });
    for (const [start, end] of [
      ["15:00", "16:00"],
      ["17:00", "18:00"],
    ] as const) {
      await button(app, "Add downtime").click();
      await row(app, "Friday").click();
      await button(app, /^Start time/).click();
      await button(app, /^End time/).click();
      await app.getByLabelText("Start time").fill(start);
      await app.getByLabelText("End time").fill(end);
      await button(app, "Save downtime").click();
      await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
      await untilQuiet();
    }
    await sees(app, "3:00 PM – 4:00 PM");
    // Two downtimes of the sample and the two added here make 4; a request with 3 would have lost
    // the first addition.
    expect((await sent(app, updateProfile)).at(-1)).toMatchObject({ downtimes: { length: 4 } });
  });

  it("show a new downtime to whoever takes a look before another try", async () => {
    const app = await addDowntimeUnheard();
    // The test does not reload the home itself, so the new hours can only appear if the app looks
    // again of its own accord.
    await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();
    await sees(app, "8:00 PM – 9:00 PM");
  });

  it("save a new downtime once, though the home lists it before its answer was heard", async () => {
    const app = await addDowntimeUnheard();
    // Now the store lists the new downtime while the dialog still offers to save it. The second
    // press must neither add it again nor complain that it exists.
    await reloadHome("318820417");
    await button(app, "Save downtime").click();
    await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
    // Two from the sample and one new; 4 would mean that it was saved twice.
    expect(getAppSelector(pdProfilesSelector).find(({ id }) => id === KIDS)?.downtimes).toHaveLength(3);
  });

  it("delete one downtime, though the home lacks it before a second press", async () => {
    const app = await openKids();
    await app.getByRole("button", { name: /M – / }).first().click();
    await app.haveFaults(
      { route: `POST *${updateProfile}`, status: 504, arrives: true },
      { route: LOAD, status: 503 },
    );
    await button(app, "Delete downtime").click();
    await sees(app, /We don't know if that worked/);
    await app.haveFaults();
    await reloadHome("318820417");
    // The downtime has already gone from the store. Deleting by its old position would hit the one
    // that moved up and leave none.
    await button(app, "Delete downtime").click();
    await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
    expect(getAppSelector(pdProfilesSelector).find(({ id }) => id === KIDS)?.downtimes).toHaveLength(1);
  });

  it("change a downtime in its place, and tell of the switches once", async () => {
    const app = await openKids();
    await app.getByText("Got it").click();
    await app.getByRole("button", { name: /9:30 PM/ }).click();
    await app.getByLabelText("End time").fill("07:15");
    await button(app, "Save downtime").click();
    await sees(app, "9:30 PM – 7:15 AM");
    // The first downtime keeps its place ahead of the edited one. What the field holds as 07:15 is
    // sent as 7:15am.
    expect(await sent(app, updateProfile)).toMatchObject([{ downtimes: [{}, { endTime: "7:15am" }] }]);

    // Pushing puts a second page of the same profile on top of the first, which is why the hours
    // are then found twice.
    rootNavigation.push("supportProfileDetails", { profileId: KIDS });
    await expect.poll(() => app.getByText("9:30 PM – 7:15 AM").all()).toHaveLength(2);
    await untilQuiet();
    // Read once, after everything has settled: a poll for absence would pass at once, before a
    // late notice could appear.
    expect(app.getByText("Heads up").query()).toBeNull();
  });

  it("hold a downtime's hours while they are saved, and take others once that is refused", async () => {
    const app = await openKids({ faults: [{ route: `POST *${updateProfile}`, status: 500, times: 1 }] });
    await app.getByRole("button", { name: /9:30 PM/ }).click();
    const end = app.getByLabelText("End time");
    await end.fill("07:15");
    // The request is held, so the typing below falls into the time in which the save is under way.
    const letThrough = holdRequests(updateProfile);
    await button(app, "Save downtime").click();
    // Forced, because the usual press waits for a field that accepts it, and here the field is
    // meant to refuse. The value must stay as it was sent.
    await end.click({ force: true, position: { x: 4, y: 22 } });
    await userEvent.keyboard("0845");
    await expect.element(end).toHaveValue("07:15");

    letThrough();
    await sees(app, /Nothing has changed/);
    // The press lands near the left edge, where the hours begin, so that the digits 0845 are read
    // as 08:45.
    await end.click({ position: { x: 4, y: 22 } });
    await userEvent.keyboard("0845");
    await button(app, "Save downtime").click();
    // Both requests are expected in order: the refused one with the first hours, then the one with
    // the hours typed after the refusal.
    await expect
      .poll(() => sent(app, updateProfile))
      .toMatchObject([
        { downtimes: [{}, { endTime: "7:15am" }] },
        { downtimes: [{}, { endTime: "8:45am" }] },
      ]);
  });

  it("leave a switch as it was when its save fails, and end the downtime when it is deleted", async () => {
    // Only the first update fails. The switch has to go back, while the deletion later in the test
    // gets through.
    const app = await openKids({ faults: [{ route: `POST *${updateProfile}`, status: 500, times: 1 }] });
    await app.getByRole("switch").first().click();
    await sees(app, /Nothing has changed/);
    await expect.element(app.getByRole("switch").first()).toBeChecked();

    await app.getByRole("button", { name: /M – / }).first().click();
    await button(app, "Delete downtime").click();
    // Deleting the downtime that was in force ends it at once, for the profile and, after the next
    // load, for its member.
    await sees(app, "1 device · Active");
    await expect.poll(() => stored("Slate 8")?.status).toBe("Active");
  });

  it("keep both switches though the page was opened again before the first was saved", async () => {
    const app = await openKids();
    // While the first switch is held, the page is left and opened again from a store that does not
    // know of it yet.
    const letThrough = holdRequests(updateProfile);
    await app.getByRole("switch").first().click();
    rootNavigation.goBack();
    rootNavigation.navigate("supportProfileDetails", { profileId: KIDS });
    await app.getByRole("switch").last().click();
    letThrough();
    // The second change waits for the first and is laid over its result. Sent from what the second
    // page had drawn, it would switch the first downtime on again.
    await expect
      .poll(async () => (await sent(app, updateProfile)).at(-1))
      .toMatchObject({ downtimes: [{ enabled: false }, { enabled: true }] });
  });

  it("take a failure back once the downtime is saved, and once the profile is deleted", async () => {
    // Each route fails once, so every second try succeeds and has to remove the notice of the
    // failure before it.
    const faults = [updateProfile, deleteProfile].map((route) => ({
      route: `POST *${route}`,
      status: 500,
      times: 1,
    }));
    const app = await openKids({ faults });
    await app.getByRole("button", { name: /9:30 PM/ }).click();
    await app.getByLabelText("End time").fill("07:15");
    await button(app, "Save downtime").click();
    await sees(app, /Nothing has changed/);
    await button(app, "Save downtime").click();
    await sees(app, "9:30 PM – 7:15 AM");
    await takesBack(app, /Nothing has changed/);

    async function remove() {
      await button(app, "Delete profile").click();
      await button(app, "Delete").click();
    }
    // Opens the editor, as the button that deletes the profile is there.
    await button(app, "Add a device").click();
    await remove();
    await sees(app, /Nothing has changed/);
    await remove();
    await expect.poll(() => app.route()?.name).not.toBe("internetCreateEditProfile");
    await takesBack(app, /Nothing has changed/);
  });

  it("read well without the server's labels", async () => {
    // The labels fail to load, so the screens must fall back on texts of their own.
    const app = await openKids({ faults: [{ route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 404 }] });
    await button(app, "Schedule downtime").click();
    await expect.element(button(app, "Save")).toBeVisible();
    // Searches the whole page for the traces of a label that was not filled in: the word undefined
    // or a double bracket.
    expect(document.body.textContent).not.toMatch(/undefined|\[\[/);
  });
});

describe("the card of a device", () => {
  it("puts a line into a profile, after a failure that left the sheet open", async () => {
    // The failure leaves the sheet open, so the second press of the profile needs no new way in.
    const faults = [{ route: `POST *${updateProfile}`, status: 500, times: 1 }];
    const app = await renderInApp(<DeviceProfileCard ctn={THEO} />, { ...jane, faults });
    await button(app, "Add to profile").click();
    await button(app, /^Kids/).click();
    await sees(app, "Something went wrong");
    await button(app, /^Kids/).click();
    // The one member it had and the added line make 2. The notice of the failure must then go
    // before its own time is up.
    await sees(app, "2 devices · In downtime");
    await takesBack(app, /^Something went wrong/);
    expect((await sent(app, updateProfile)).at(-1)).toMatchObject({ mobilityDevices: [THEO] });
  });

  it("tells of both limits", async () => {
    const app = await renderScreen("internetCreateEditProfile", { customer: "ines", flagSet: "new" });
    await expect.element(nameField(app)).toBeVisible();
    // The device must be active and in no profile; a paused one would be refused for its status,
    // and the limit would never be told.
    const free = getAppSelector(pdNetworkDevicesSelector).find(
      ({ profileId, status }) => !profileId && status === "Active",
    );
    const card = await renderInApp(<DeviceProfileCard macId={free?.macId} />, {
      customer: "ines",
      flagSet: "new",
    });
    await button(card, "Add to profile").click();
    await button(card, /^Guests/).click();
    await sees(card, "A profile holds up to 20 devices");
    await button(card, "Create a new profile").click();
    await sees(card, /up to 6 profiles/);
    // Both limits are told before a request is made, so nothing may have been sent.
    expect(await sent(card, updateProfile)).toEqual([]);
  });
});

/**
 * One form in which a change can be made and undone while it stays open. `save` is the name of its
 * button.
 */
interface Form {
  screen: "internetCreateEditProfile" | "CreateProfile" | "supportProfileDetails";
  change(app: Bench): Promise<void>;
  takeBack(app: Bench): Promise<void>;
  save: string;
}

/**
 * Moves one device in and the other out. A second call reverses both, so the same function serves
 * as the change and as its undoing.
 */
async function swapDevices(app: Bench) {
  await row(app, "Game console").click();
  await row(app, "Slate 8").click();
}

it.each<Form>([
  { screen: "internetCreateEditProfile", change: swapDevices, takeBack: swapDevices, save: "Save" },
  {
    screen: "CreateProfile",
    async change(app) {
      await app.getByRole("switch").click();
      await row(app, "Friday").click();
    },
    // Switching the schedule off removes it as a whole, so the day does not have to be unpressed.
    takeBack: (app) => app.getByRole("switch").click(),
    save: "Save",
  },
  {
    screen: "supportProfileDetails",
    async change(app) {
      await app.getByRole("button", { name: /9:30 PM/ }).click();
      await app.getByLabelText("End time").fill("07:15");
    },
    // 06:30 is the end that the downtime had before the change.
    takeBack: (app) => app.getByLabelText("End time").fill("06:30"),
    save: "Save downtime",
  },
])("what is taken back on $screen is sent, though nobody had heard that it was made", async (form) => {
  const kids = () => getAppSelector(pdProfilesSelector).find(({ id }) => id === KIDS);
  const app = await renderScreen(form.screen, { ...jane, params: { profileId: KIDS } });
  await form.change(app);
  // Read before the save, as the state that the home has to return to in the end.
  const before = kids();
  await app.haveFaults(
    { route: `POST *${updateProfile}`, status: 504, arrives: true },
    { route: LOAD, status: 503 },
  );
  await button(app, form.save).click();
  await sees(app, /We don't know if that worked/);
  await untilQuiet();
  await app.haveFaults();
  await form.takeBack(app);
  await button(app, form.save).click();
  // The store never heard of the first save, so the restored form looks unchanged. It has to be
  // sent all the same, since the back end holds the change.
  await expect.poll(() => sent(app, updateProfile)).toHaveLength(2);
  await reloadHome("318820417");
  // Compares the whole record after a fresh load, so a field that was not put back would show.
  expect(kids()).toEqual(before);
});

it.each(["internetCreateEditProfile", "CreateProfile"] as const)(
  "%s keeps a device that was added on another phone, also where that made a first save fail",
  async (screen) => {
    const kids = () => getAppSelector(pdProfilesSelector).find(({ id }) => id === KIDS);
    const app = await renderScreen(screen, { ...jane, params: { profileId: KIDS } });
    await nameField(app).fill("Children");
    const devices = [...(kids()?.devices ?? []), stored("Game console")?.macId];
    // Plays the other phone: the request goes straight to the back end without touching the store,
    // so the app does not know of the added device.
    await ask(updateProfile, {
      requestMethod: RequestMethod.POST,
      queryParams: { ban: "318820417" },
      bodyParams: { ...kids(), devices },
    });
    // Set after the request above, so that it meets the editor's first save and not the other
    // phone's.
    await app.haveFaults({ route: `POST *${updateProfile}`, status: 409, times: 1 });
    await button(app, "Save").click();
    await sees(app, /Take another look/);
    await untilQuiet();
    await button(app, "Save").click();
    // One request from the other phone and two from the editor. The last must hold both the new
    // name and the device that the editor never chose.
    await expect.poll(() => sent(app, updateProfile)).toHaveLength(3);
    expect((await sent(app, updateProfile)).at(-1)).toMatchObject({ name: "Children", devices });
  },
);

it("the older editor blames our end at the third failed save", async () => {
  // There is no limit on the number of failures, so each of the three saves is refused.
  const faults = [{ route: `POST *${updateProfile}`, status: 500 }];
  const app = await renderScreen("CreateProfile", { ...jane, params: { profileId: KIDS }, faults });
  await nameField(app).fill("Children");
  for (const count of [1, 2, 3]) {
    await button(app, "Save").click();
    await expect.poll(() => sent(app, updateProfile)).toHaveLength(count);
    // The first two failures get the mild text and the third the firmer one. The request is
    // awaited first, so that the text belongs to this round.
    await sees(app, count < 3 ? "Hmm, something went wrong" : "Something went wrong on our end");
  }
});

it("the home's own time zone can be chosen again after an answer that was lost", async () => {
  const app = await openKids();
  await button(app, /Central Time Zone/).click();
  const zone = (name: string) => app.getByRole("radio", { name });
  await expect.element(zone("Central (CT)")).toBeChecked();
  await app.haveFaults(
    { route: `POST *${updateProfile}`, status: 504, arrives: true },
    { route: LOAD, status: 503 },
  );
  await zone("Eastern (ET)").click();
  await sees(app, /We don't know if that worked/);
  await untilQuiet();
  // Updates work again but loads do not, so the app still cannot know that the other zone was
  // stored.
  await app.haveFaults({ route: LOAD, status: 503 });

  // By what the app holds, this zone is chosen already. It must be sent nevertheless, or the back
  // end would keep the other one.
  await zone("Central (CT)").click();
  await expect.poll(() => sent(app, updateProfile)).toHaveLength(2);
});

it.each(["internetCreateEditProfile", "CreateProfile"] as const)(
  "%s ends with a member that has another address by now, and lets it go",
  async (screen) => {
    const app = await renderScreen(screen, {
      ...jane,
      params: { profileId: JANES },
      // Gives the device a new address, so the id that the profile holds no longer matches
      // anything in the home.
      prepare: (world) => world.control("household", { strangers: ["Jane's Lumo 12"] }),
    });
    // The row exists only because the profile still lists the id. It has to be shown, as it could
    // not be taken out otherwise.
    const gone = row(app, "Device 2000");
    await expect.element(gone).toBeChecked();
    await sees(app, "Offline");
    await gone.click();
    await button(app, "Save").click();
    // Exactly one device is left in the request; the id that was let go must not return.
    await expect
      .poll(() => sent(app, updateProfile))
      .toMatchObject([{ devices: [expect.stringMatching(/^02/)] }]);
  },
);

it("the older editor offers no device of another profile, and drops a schedule that is switched off", async () => {
  // The spy only watches: the method goes on working and its calls are counted at the end.
  const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await renderScreen("CreateProfile", { ...jane, params: { profileId: KIDS } });
  await expect.element(row(app, "Slate 8")).toBeChecked();
  expect(row(app, "Jane's watch").query()).toBeNull();

  // Switched on without a day the schedule stops the save; switched off again it must not, and
  // must leave no trace in the request.
  await app.getByRole("switch").click();
  await button(app, "Save").click();
  await sees(app, "Choose at least one day.");
  await app.getByRole("switch").click();
  await row(app, "Slate 8").click();
  await button(app, "Save").click();
  await sees(app, "Choose at least one device.");
  await row(app, "Slate 8").click();
  // An empty name is no obstacle in this editor: the old name and its initial are sent.
  await nameField(app).fill("");
  await button(app, "Save").click();

  await expect.poll(() => sent(app, updateProfile)).toMatchObject([{ name: "Kids", initial: "K" }]);
  // The key must be absent altogether.
  expect((await sent(app, updateProfile))[0]).not.toHaveProperty("schedule");
  // Save is pressed three times and refused twice, yet exactly these two reports are expected, in
  // this order.
  await expect
    .poll(() => submits.mock.calls.map(([report]) => report?.eventCode))
    .toEqual([
      "myQuarvel_Native_Support_Profile_Save_Submit",
      "myQuarvel_Native_Support_Profile_DowntimeScheduled_Submit",
    ]);
});
