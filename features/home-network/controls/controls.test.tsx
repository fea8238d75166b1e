/*
 * Runs pause, block, priority, VPN, rename and link changes against a simulated back end, partly
 * by pressing buttons on a rendered page, partly by calling the service functions directly. Faults
 * shape a route's answer: `status` and `body` set it, `arrives` lets the change take effect
 * although the answer is lost or bad, and `times` limits how often the fault holds. `app.journal`
 * gives the requests a route received, and `app.haveFaults` replaces the faults set before. Many
 * cases turn on telling apart a change refused, a change lost on its way, and a change made whose
 * answer was lost.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config";
import { mayHaveArrived, NotMade } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector, useAppSelector } from "@quarvel/core/store";
import {
  fetchDevices,
  getAccountInfo,
  getHome,
  pdCellularDevicesSelector,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  reloadHome,
  setSelectedAccount,
} from "@quarvel/features/home-network/household";
import { PauseType } from "@quarvel/features/home-network/names";
import { renderInApp, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { expect, it, vi } from "vitest";
import {
  advancedPauseProfile,
  associateMobilityDevice,
  blockedDevice,
  blockMobilityDevice,
  PauseDurationModal,
  pauseCellularDevice,
  pauseDevice,
  postDeviceVPN,
  prioritizeDevice,
  updateDeviceNameAndType,
  usePause,
} from ".";
import { deviceIn, lineIn } from "./changeInHome";
import { pauseChoices } from "./PauseDurationModal";

/**
 * The `ban` of one of the two homes that the customer ines has here; INES_TV is a device in it.
 */
const INES_SECOND = "541207719";
const INES_TV = "02:a5:c2:fa:20:01";
const THEO = "5550100142";

/**
 * Keyed by the values of PauseType, so that `Control` finds the list its target lives in with one
 * lookup.
 */
const LISTS = {
  device: pdNetworkDevicesSelector,
  cellular: pdCellularDevicesSelector,
  profile: pdProfilesSelector,
};

/**
 * Shows one target as a button whose label carries its status, or "busy" while a change is under
 * way. Tests find the button by that label, so `button("Paused").click()` waits until the target
 * is paused and no change is pending. The target is the first in its list whose name contains
 * `name`.
 */
function Control({ pauseType, name }: { pauseType: PauseType; name: string }) {
  const item = useAppSelector((state) => [...LISTS[pauseType](state)].find((one) => one.name.includes(name)));
  // The hook has to run before the early return below, since React needs the same hooks in the
  // same order on each render. Until the lists are loaded there is no item, and the id is empty.
  const pause = usePause({
    pauseType,
    id: item?.id ?? "",
    status: item?.status,
    resumeAnalytics: { linkName: "Resume" },
  });
  if (!item) return null;
  return (
    <>
      <Button label={`${name} is ${pause.isBusy ? "busy" : item.status}`} onPress={pause.toggle} />
      <PauseDurationModal {...pause.modal} />
    </>
  );
}

/**
 * Shows a device that no test presses. The downtime test pauses the Kids profile and reads here
 * whether the change reached its member.
 */
function Slate() {
  const slate = useAppSelector(pdNetworkDevicesSelector).find(({ name }) => name === "Slate 8");
  return <Text text={`Slate is ${slate?.status}`} />;
}

async function control(
  pauseType: PauseType,
  name: string,
  customer = "jane",
  { faults, flagSet }: Pick<Situation, "faults" | "flagSet"> = {},
) {
  const app = await renderInApp(
    <>
      <Control pauseType={pauseType} name={name} />
      <Slate />
    </>,
    { customer, faults, flagSet },
  );
  // Read only after rendering, because the account depends on the customer given to `renderInApp`.
  const { accountBan, isWirelessOnlyAccount } = getAccountInfo();
  await fetchDevices(getAppDispatch(), accountBan, isWirelessOnlyAccount);
  const button = (status: string) => app.getByRole("button", { name: `${name} is ${status}` });
  return { app, button };
}

// The kinds differ in their route and in `isEndless`: a device and a line can be paused until the
// customer resumes, a profile only for a set time. The last row repeats the first with the labels
// route answering 404, so the flow and its button names have to hold without the server's labels.
it.each([
  {
    pauseType: PauseType.DEVICE,
    name: "Work laptop",
    customer: "jane",
    route: "/domivo/pause-device",
    isEndless: true,
  },
  {
    pauseType: PauseType.CELLULAR,
    name: "Van 1",
    customer: "studio",
    route: "/domivo/pause-cellular-device",
    isEndless: true,
  },
  {
    pauseType: PauseType.PROFILE,
    name: "Jane",
    customer: "jane",
    route: "/advanced-profile/pause-profile",
    isEndless: false,
  },
  {
    pauseType: PauseType.DEVICE,
    name: "Work laptop",
    customer: "jane",
    route: "/domivo/pause-device",
    isEndless: true,
    faults: [{ route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 404 }],
  },
])(
  "pauses and resumes a $pauseType (faults: $faults)",
  async ({ pauseType, name, customer, route, isEndless, faults }) => {
    const { app, button } = await control(pauseType, name, customer, { faults });
    await button("Active").click();
    await expect.element(app.getByRole("button", { name: "2 hours" })).toBeVisible();
    // `elements()` looks once and doesn't wait, which is why the "2 hours" button is awaited
    // first. `Number(isEndless)` makes the expected count 1 or 0.
    expect(app.getByRole("button", { name: "Until I resume" }).elements()).toHaveLength(Number(isEndless));
    await app.getByRole("button", { name: "2 hours" }).click();
    await button("Paused").click();
    await expect.element(button("Active")).toBeVisible();
    // The pause of 2 hours goes out as "true" with 120, the resume as "false". With `?? ""` a
    // missing duration and an empty one compare alike.
    expect((await app.journal(route)).map(({ query }) => [query.data, query.duration ?? ""])).toEqual([
      ["true", "120"],
      ["false", ""],
    ]);
  },
);

// Kids starts in its scheduled downtime. Pausing the profile for an hour has to show its member
// Slate as Paused, without a request for Slate itself. The end of that pause has to put Slate back
// to ScheduledPause, not to Active.
it("brings a profile's members along, back into their downtime", async () => {
  const { app, button } = await control(PauseType.PROFILE, "Kids", "jane", { flagSet: "new" });
  await button("ScheduledPause").click();
  await app.getByRole("button", { name: "1 hour" }).click();
  await expect.element(app.getByText("Slate is Paused")).toBeVisible();
  await button("Paused").click();
  await expect.element(app.getByText("Slate is ScheduledPause")).toBeVisible();
});

// The one answer has no body, the other is the JSON value null. Neither says that the resume was
// done.
it.each(["", "null"])("takes the answer %j for a refusal", async (body) => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  const report = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  await app.haveFaults({ route: "*/pause-device", body });
  await button("Paused").click();
  // Arrays are matched by length too, so this asks for exactly one report. The spy has to be in
  // place before the click.
  await expect.poll(() => report.mock.calls).toMatchObject([[{ statusCode: "-1", successFlag: 0 }]]);
  await expect.element(button("Paused")).toBeVisible();
});

// In the first row the resume takes effect behind a 504, so the home can show it and the button
// ends Active. In the second the home shows the device still paused, which entitles the page to
// say that the internet is off. In the third the home can't be read either, so the page may only
// admit that it doesn't know.
it.each([
  { lost: "its answer", faults: [{ arrives: true }], ends: "Active", says: undefined },
  { lost: "the change itself", faults: [{}], ends: "Paused", says: /^The internet is still off/ },
  {
    lost: "also what the home says",
    faults: [{}, { route: "*/connected-devices" }],
    ends: "Paused",
    says: /We don't know if that worked/,
  },
])("says of a resume that has lost $lost what is known of it", async ({ faults, ends, says }) => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  await expect.element(button("Paused")).toBeVisible();
  await app.haveFaults(...faults.map((fault) => ({ route: "*/pause-device", status: 504, ...fault })));
  await button("Paused").click();
  if (says) await expect.element(app.getByText(says)).toBeVisible();
  await expect.element(button(ends)).toBeVisible();
});

// The first request is carried out but answered with 504; the repetition meets an empty 200, which
// counts as a refusal. Taken alone that would give false, so the result true has to come from the
// home, where the pause shows.
it("takes a pause for made whose repetition is refused because the first request has done it", async () => {
  const route = "*/pause-device";
  const faults = [
    { route, status: 504, arrives: true, times: 1 },
    { route, status: 200, body: "" },
  ];
  const app = await renderInApp(null, { customer: "jane", faults });
  expect(await pauseDevice("true", "02:c9:e9:92:20:02", 60)).toBe(true);
  expect(await app.journal("/pause-device")).toHaveLength(2);
});

// The same two answers as in the test above, but the home answers 503, so nothing can settle
// whether the pause was made. A plain false would claim that it wasn't; the promise has to reject
// with an error that `mayHaveArrived` recognises.
it("doesn't call a pause refused that may be made, its repetition refused, while the home is down", async () => {
  const route = "*/pause-device";
  const faults = [
    { route, status: 504, arrives: true, times: 1 },
    { route, status: 200, body: "" },
    { route: "*/connected-devices", status: 503 },
  ];
  await renderInApp(null, { customer: "jane", faults });
  await expect(pauseDevice("true", "02:c9:e9:92:20:02", 60)).rejects.toSatisfy(mayHaveArrived);
});

// Enabling the VPN takes effect, but its answer is lost while the home is down, so the outcome
// stays open. A pause of the same device is then confirmed. The repeated VPN request meets a 409,
// and only the home can show that the VPN is on. What is kept of the pause must not cover that up.
it("knows that the VPN is on, though a pause of the device was confirmed since its answer was lost", async () => {
  const [ban, laptop] = ["318820417", "02:c9:e9:92:20:01"];
  const app = await renderInApp(null, {
    customer: "jane",
    faults: [
      { route: "*/enable-vpn", status: 504, arrives: true },
      { route: "*/connected-devices", status: 503 },
    ],
  });
  expect((await postDeviceVPN(ban, laptop, "enable"))[0]).toSatisfy(mayHaveArrived);
  // This replaces both earlier faults, so the home can be read again from here on.
  await app.haveFaults({ route: "*/enable-vpn", status: 409 });
  expect(await pauseDevice("true", laptop, 60, ban)).toBe(true);
  expect((await postDeviceVPN(ban, laptop, "enable"))[0]).toBeUndefined();
});

// Both pauses show as Paused, so the status alone can't confirm the second. The home still holds
// the pause of 30, which ends, while -1 asks for one without an end; after the 503 the second
// therefore counts as not made.
it("doesn't take a pause that ends for one that lasts until the customer resumes", async () => {
  const laptop = "02:c9:e9:92:20:01";
  const app = await renderInApp(null, { customer: "jane" });
  expect(await pauseDevice("true", laptop, 30)).toBe(true);
  await app.haveFaults({ route: "*/pause-device", status: 503 });
  await expect(pauseDevice("true", laptop, -1)).rejects.toThrow(NotMade);
});

// The home is fixed to a device of type "Smart Device", while the change asks for "smartDevice".
// Compared letter by letter, a change that went through would look as if it had failed. No name is
// sent, so "Hall" plays no part.
it("knows a device's new type by any of its spellings after a lost answer", async () => {
  const macAddress = "02:c9:e9:92:20:01";
  const devices = [{ macId: macAddress, name: "Hall", type: "Smart Device" }];
  const faults = [
    { route: "*/update-device-name-and-type", status: 504, arrives: true },
    { route: "*/connected-devices", body: { devices } },
  ];
  await renderInApp(null, { customer: "jane", faults });
  const change = { ban: "318820417", macAddress, deviceType: "smartDevice" };
  expect((await updateDeviceNameAndType(change))[0]).toBeUndefined();
});

// Each change takes effect behind a 504 and has to be reported as done. The rows for ines name one
// of her two homes, so the check has to read that very home. The last row passes no `ban`; the
// service works out the home from the device.
it.each<{ customer: string; route: string; isDone: () => Promise<unknown> }>([
  { customer: "ines", route: "pause-device", isDone: () => pauseDevice("true", INES_TV, 60, INES_SECOND) },
  {
    customer: "ines",
    route: "block-device",
    isDone: () => blockedDevice("Active", INES_TV, getAppDispatch(), INES_SECOND),
  },
  {
    customer: "ines",
    route: "prioritize-device",
    isDone: () => prioritizeDevice("true", INES_TV, INES_SECOND),
  },
  {
    customer: "ines",
    route: "enable-vpn",
    // With an error the second element is undefined, without one it is at least `{}`, so its
    // truthiness tells the two apart.
    isDone: async () => (await postDeviceVPN(INES_SECOND, INES_TV, "enable"))[1],
  },
  {
    customer: "jane",
    route: "block-mobility-device",
    isDone: () => blockMobilityDevice("true", THEO, "004417285"),
  },
  {
    customer: "jane",
    route: "associate-mobility-device",
    isDone: async () => (await associateMobilityDevice("group", "02:c9:e9:92:20:01", THEO))[1],
  },
])("the home that it was for knows a change whose answer was lost: $route", async (change) => {
  const faults = [{ route: `*/${change.route}`, status: 504, arrives: true }];
  await renderInApp(null, { customer: change.customer, faults });
  expect(await change.isDone()).toBeTruthy();
});

const JANES_HOME = "318820417";
const PHONE = "02:c9:e9:92:20:01";
/**
 * A number starts a pause and sends "true"; an empty duration ends it and sends "false".
 */
const pauseJane = (duration: number | "") =>
  advancedPauseProfile(`${duration !== ""}`, `profile-${JANES_HOME}-1`, duration, JANES_HOME);
// `shown` is what has to hold after the change, for the device PHONE or, with `line`, for the line
// THEO.
it.each<{ what: string; change: () => Promise<unknown>; shown: object; line?: boolean }>([
  {
    what: "a pause",
    change: () => pauseDevice("true", PHONE, -1, JANES_HOME),
    shown: { status: "Paused" },
  },
  {
    what: "a pause and its end",
    // The later change has to win. If the kept pause outlived the resume, the device would show
    // Paused with a time at which it ends.
    async change() {
      await pauseDevice("true", PHONE, 60, JANES_HOME);
      await pauseDevice("false", PHONE, "", JANES_HOME);
    },
    shown: { status: "Active", pausedUntil: undefined },
  },
  {
    what: "a pause of a line's profile",
    // The profile is changed but the line is read, so what is kept of a profile's pause has to
    // reach its members.
    change: () => pauseJane(60),
    shown: { status: "Paused" },
    line: true,
  },
  {
    what: "a pause of a line's profile and its end",
    async change() {
      await pauseJane(60);
      await pauseJane("");
    },
    shown: { status: "Active" },
    line: true,
  },
  {
    what: "a block",
    change: () => blockedDevice("Active", PHONE, getAppDispatch(), JANES_HOME),
    shown: { status: "Blocked" },
  },
  {
    what: "a priority",
    change: () => prioritizeDevice("true", PHONE, JANES_HOME),
    shown: { isPriority: true },
  },
  {
    what: "a VPN",
    // The answer need not name a profile, so no particular id can be expected, just a string.
    change: () => postDeviceVPN(JANES_HOME, PHONE, "enable"),
    shown: { vpnProfileId: expect.any(String) },
  },
  {
    what: "a name, but no new type",
    // No type is sent, so "mobile" has to stay. A kept `type: undefined` would wipe it out.
    change: () => updateDeviceNameAndType({ ban: JANES_HOME, macAddress: PHONE, name: "Studio" }),
    shown: { name: "Studio", type: "mobile" },
  },
  {
    what: "a line that is blocked",
    // The change carries a different `ban` from the home that is read afterwards, yet the line has
    // to show as blocked there.
    change: () => blockMobilityDevice("true", THEO, "004417285"),
    shown: { status: "Blocked" },
    line: true,
  },
])("$what stays, though the home still answers as before", async ({ change, shown, line }) => {
  const app = await renderInApp(null, { customer: "jane" });
  // For 60 seconds the home answers with its earlier state, so `shown` can only come from what the
  // app itself keeps of the change.
  await app.control("lag", { seconds: 60 });
  await change();
  const home = async () => (await getHome(JANES_HOME))[1];
  const found = line ? lineIn(THEO)((await home())!) : deviceIn(PHONE)((await home())!);
  expect(found).toMatchObject(shown);
});

// Both bodies come with status 200, so the status alone doesn't prove a resume. One is a web page
// from a network in between, the other JSON that reports an error; both have to end as a failure,
// with the device still Paused.
it.each(["<!doctype html><title>Hotel Wi-Fi</title>", { status: "ERROR" }])(
  "takes no word of somebody else for a resume: %o",
  async (body) => {
    const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
    await app.haveFaults({ route: "*/pause-device", status: 200, body });
    await button("Paused").click();
    await expect.element(app.getByText(/^The internet is still off/)).toBeVisible();
    await expect.element(button("Paused")).toBeVisible();
  },
);

it("changes its words at the third failure in a row, and takes them back after a success", async () => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  await app.haveFaults({ route: "*/pause-device", status: 500 });
  // The journal has to reach 2 requests, then 4. Waiting for the count keeps the second round from
  // passing on the message that the first one left.
  for (const attempt of [1, 2]) {
    await button("Paused").click();
    // Each is tried twice.
    await expect.poll(async () => (await app.journal("/pause-device")).length).toBe(attempt * 2);
    // Waiting for "Paused" also waits out "busy", so the next press counts as a new attempt.
    await expect.element(button("Paused")).toBeVisible();
    await expect.element(app.getByText(/^The internet is still off/)).toBeVisible();
  }
  await button("Paused").click();
  // A locator is looked up anew at each use, so the same one serves for the message's coming and,
  // after the success, its going.
  const failure = app.getByText(/^We still can't resume the internet/);
  await expect.element(failure).toBeVisible();
  await app.haveFaults();
  await button("Paused").click();
  await expect.element(button("Active")).toBeVisible();
  await expect.element(failure, { timeout: 4000 }).not.toBeInTheDocument();
});

// A 403 is a refusal, not a breakdown. It isn't repeated, so the journal grows by 1 a press and
// not by 2, and the server's own text has to appear the third time too, instead of the words for
// repeated failures.
it("says as often as a resume is refused why it is", async () => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  const body = { errorTitle: "Only the owner can do this", errorMessage: "Ask them." };
  await app.haveFaults({ route: "*/pause-device", status: 403, body });
  for (const attempt of [1, 2, 3]) {
    await button("Paused").click();
    await expect.poll(async () => (await app.journal("/pause-device")).length).toBe(attempt);
    await expect.element(button("Paused")).toBeVisible();
    await untilQuiet();
    await expect.element(app.getByText("Ask them.")).toBeVisible();
  }
});

// The 409 refuses the request, but `arrives` has the device resumed all the same. The button has
// to follow the home and end Active, while the message asks for another look.
it("shows what a resume was refused for: another phone has done it", async () => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  await app.haveFaults({ route: "*/pause-device", status: 409, arrives: true });
  await button("Paused").click();
  await expect.element(app.getByText(/Take another look/)).toBeVisible();
  await expect.element(button("Active")).toBeVisible();
});

it("sends one resume however often it is pressed", async () => {
  const { app, button } = await control(PauseType.DEVICE, "Bedroom TV");
  // The delay keeps the first request open when the second press comes; without it the first might
  // already be through.
  await app.haveFaults({ route: "*/pause-device", delayMs: 400 });
  await button("Paused").dblClick();
  await expect.element(button("Active")).toBeVisible();
  expect(await app.journal("/pause-device")).toHaveLength(1);
});

// Both screens open the same choice of durations. What differs is the page named when its closing
// is reported.
it.each([
  {
    screen: "supportProfileDetails",
    params: { profileId: "profile-318820417-2" },
    page: "support/profilesummary",
  },
  {
    screen: "internetDeviceDetails",
    params: { macId: "02:c9:e9:92:20:02" },
    page: "rnsupportinternet/connecteddevicedetails",
  },
] as const)("reports a return from the durations to $page", async ({ screen, params, page }) => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await renderScreen(screen, { customer: "jane", flagSet: "new", params });
  await app.getByRole("button", { name: /^Pause/ }).click();
  await app.getByRole("button", { name: "Close" }).click();
  expect(clicks.mock.lastCall?.[0]).toMatchObject({
    linkName: "Close_X",
    linkDestinationUrl: `/myquarvelapp/virtual/${page}`,
  });
});

it("does not hold one home's limit against a device of the other", async () => {
  // This lives outside the component because the id is known only once `prepare` has read a home;
  // `Pause` picks it up when it renders.
  const target = { pauseType: PauseType.DEVICE, id: "" };
  function Pause() {
    const pause = usePause(target);
    return (
      <>
        <Button label="Pause" onPress={pause.open} />
        <PauseDurationModal {...pause.modal} />
      </>
    );
  }
  const app = await renderInApp(<Pause />, {
    customer: "ines",
    async prepare() {
      // The order matters: the id is taken while its own home is the loaded one, and the second
      // call then puts the other home in its place. If that home's limit were applied to the
      // device, the durations would not open.
      await reloadHome("541207719");
      target.id = getAppSelector(pdNetworkDevicesSelector)[0]?.macId ?? "";
      await reloadHome("318860275");
    },
  });
  await app.getByRole("button", { name: "Pause" }).click();
  await expect.element(app.getByRole("button", { name: "1 hour" })).toBeVisible();
});

// A refusal and a failure both give false, but only the failure reaches `onError`.
it.each([
  { answer: "a yes", faults: [], isDone: true, failures: 0 },
  { answer: "an empty 200", faults: [{ status: 200, body: "" }], isDone: false, failures: 0 },
  { answer: "a 500", faults: [{ status: 500 }], isDone: false, failures: 1 },
])("the block of a line that meets $answer is done: $isDone", async ({ faults, isDone, failures }) => {
  const route = `*${API_ROUTES.DOMIVO.blockMobilityDevice}`;
  await renderInApp(null, { customer: "jane", faults: faults.map((fault) => ({ route, ...fault })) });
  const onError = vi.fn();
  expect(await blockMobilityDevice("true", "5550100142", "004417285", onError)).toBe(isDone);
  expect(onError).toHaveBeenCalledTimes(failures);
});

// With no account chosen, the device and the line carry different accounts; once one is chosen,
// both carry it. Each journal therefore holds the call from before the choice first and the one
// from after it second.
it("names the chosen home in a pause, else the account of its kind", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  const resumeBoth = () =>
    Promise.all([pauseDevice("false", "02:c9:e9:92:20:02"), pauseCellularDevice(false, "5550100142")]);
  await resumeBoth();
  getAppDispatch()(setSelectedAccount({ ban: "318820417", address: "" }));
  await resumeBoth();
  const bans = async (route: string) => (await app.journal(route)).map(({ query }) => query.ban);
  expect(await bans("/pause-device")).toEqual(["318820417", "318820417"]);
  expect(await bans("/pause-cellular-device")).toEqual(["004417285", "318820417"]);
});

// The answer lists the devices that have priority after the change, and a missing list counts as
// empty. So `{}` confirms a removal but contradicts a grant, and a list with "mac" contradicts a
// removal. An empty body confirms nothing, not even a removal.
it.each([
  { flag: "false", body: {}, isDone: true },
  { flag: "true", body: {}, isDone: false },
  { flag: "false", body: { prioritizedDevices: ["mac"] }, isDone: false },
  { flag: "false", body: "", isDone: false },
] as const)(
  "a priority of $flag that is answered with $body is done: $isDone",
  async ({ flag, body, isDone }) => {
    await renderInApp(null, {
      customer: "jane",
      faults: [{ route: "*/prioritize-device", status: 200, body }],
    });
    expect(await prioritizeDevice(flag, "mac")).toBe(isDone);
  },
);

// Five labels give three timed choices: "short" appears once, and "surplus" finds no duration
// left. The endless choice comes last, with -1 for its duration.
it("offers no label without a duration, and equal labels once", () => {
  expect(pauseChoices(["short", "short", "long", "longer", "surplus"], "ever")).toEqual([
    { label: "short", duration: 60 },
    { label: "long", duration: 120 },
    { label: "longer", duration: 240 },
    { label: "ever", duration: -1 },
  ]);
});
