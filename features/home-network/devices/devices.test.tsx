/*
 * Drives the device details and the editor as a customer would, by pressing buttons and reading
 * words on a rendered screen. Requests are checked through the app's journal, and failures are
 * brought about by faults set on single routes. A few steps go straight to the store or the
 * services to stand for changes made elsewhere. The small helpers at the top of each group render
 * a screen and return the lookups its cases share.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { pauseDevice, updateDeviceNameAndType } from "@quarvel/features/home-network/controls";
import {
  pdNetworkDevicesByBanSelector,
  setNetworkDevicesForBan,
  startConnectedDevicesService,
} from "@quarvel/features/home-network/household";
import { selectMyDevicesLabels } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { comeBackAfter, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";

const JANE = "318820417";
/**
 * Builds the render options for one of the same customer's devices, which differ only in the last
 * pair of the address.
 */
const janes = (number: string) => ({ customer: "jane", params: { macId: `02:c9:e9:92:20:${number}` } });
const LAPTOP = janes("02");
const PHONE = janes("00");
const WIRED_TV = janes("04");
const PAUSED_TV = janes("05");
const BLOCKED = janes("0d");

/**
 * Names have to match exactly, since a loose "Block" would also find "Unblock" and "Block device".
 */
async function details(options: Parameters<typeof renderScreen<"DeviceDetailsPage">>[1]) {
  const app = await renderScreen("DeviceDetailsPage", options);
  const button = (name: string) => app.getByRole("button", { name, exact: true });
  const sees = (words: string | RegExp) =>
    expect.element(app.getByText(words, { exact: true })).toBeVisible();
  return { app, button, sees };
}

describe("a device's details", () => {
  it("pauses it for an hour, prioritises, blocks and unblocks it", async () => {
    const { app, button, sees } = await details(LAPTOP);
    // Set before the first press, because the list compared at the end has to hold every click in
    // order.
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    await button("Pause connection").click();
    await button("1 hour").click();
    await sees(/^Paused until \d+:\d\d [AP]M/);
    await button("Resume").click();
    await sees("Online");
    await button("Prioritize").click();
    await sees("Has priority on your network");
    await button("Block").click();
    // The first press only opens the confirmation, so no request may have gone out yet.
    expect(await app.journal("/block-device")).toEqual([]);
    await button("Block device").click();
    await sees("Work laptop is blocked");
    await button("Unblock").click();
    await sees("Online");
    // The confirming press on "Block device" adds no click of its own, and the chosen duration
    // appears inside the pause link name.
    expect(clicks.mock.calls.map(([click]) => click?.linkName)).toEqual([
      "Pause connection",
      "Pause_1 hour",
      "Resume",
      "Prioritize",
      "Block",
      "Unblock",
    ]);
  });

  it("changes a device in its own home alone, though the customer's first one is chosen and knows it too", async () => {
    const params = { macId: "02:a5:c2:fa:20:00", ban: "541207719" };
    const { app, button, sees } = await details({ customer: "ines", params });
    await expect.element(button("Pause connection")).toBeVisible();
    // Copies the devices of the second home into the first under another name, so that the same
    // address is known in both. The copy is taken before the pause and therefore stays unpaused.
    const known = getAppSelector(pdNetworkDevicesByBanSelector(params.ban));
    const first = { ban: "318860275", devices: known.map((device) => ({ ...device, name: "Elsewhere" })) };
    getAppDispatch()(setNetworkDevicesForBan(first));
    await button("Pause connection").click();
    await button("1 hour").click();
    await expect.element(button("Resume")).toBeVisible();
    // Exactly one pause request, and it names the home from the params rather than the chosen one.
    expect((await app.journal("/pause-device")).map(({ query }) => query.ban)).toEqual([params.ban]);
    await button("Prioritize").click();
    await expect.element(button("Remove priority")).toBeVisible();

    // With reads failing, the copy put into the store by hand cannot be replaced by a fresh
    // answer, so the first home shows whether the changes leaked into it.
    await app.haveFaults({ route: "GET */connected-devices", status: 503 });
    rootNavigation.navigate("DeviceDetailsPage", { ...params, ban: first.ban });
    await sees("Elsewhere");
    await expect.element(button("Pause connection")).toBeVisible();
    await expect.element(button("Prioritize")).toBeVisible();
  });

  it("shows on coming back into view that a pause has ended", async () => {
    const { app, button, sees } = await details(LAPTOP);
    await button("Pause connection").click();
    await button("1 hour").click();
    await sees(/^Paused until/);
    // Opening the editor takes the details out of view, so that going back brings them into focus
    // again and loads the device.
    await button("Edit").click();
    await expect.element(app.getByRole("textbox")).toBeVisible();
    await untilQuiet();
    // 61 minutes, one more than the hour chosen above, so the pause is over on return.
    await app.moveClock(61 * 60_000);
    rootNavigation.goBack();
    await sees("Online");
  });

  it("shows who comes back to the app what has changed meanwhile", async () => {
    const { sees } = await details(PAUSED_TV);
    await sees("Paused");
    // Resumes the device through the service directly, as if from elsewhere, so the open screen
    // learns of it only by reading again.
    await pauseDevice("false", PAUSED_TV.params.macId);
    comeBackAfter(20);
    await sees("Online");
  });

  it("tells of the pause of a wired device, whose badge names the wire", async () => {
    const { button, sees } = await details(WIRED_TV);
    await button("Pause connection").click();
    await button("Until I resume").click();
    // The pause is told by the note under the badge, because a wired device's badge keeps saying
    // "Ethernet".
    await sees("Paused");
    await sees("Ethernet");
  });

  // Each row presses one button against an empty answer. An answer of 200 without a body still
  // counts as a failure and is reported with a code, while the rows with status 500 expect no form
  // response.
  it.each([
    {
      device: BLOCKED,
      press: "Unblock",
      route: "block-device",
      status: 200,
      says: "We couldn't unblock Unknown device",
      codes: ["400"],
    },
    {
      device: BLOCKED,
      press: "Unblock",
      route: "block-device",
      status: 500,
      says: "Something went wrong",
      codes: [],
    },
    {
      device: PAUSED_TV,
      press: "Resume",
      route: "pause-device",
      status: 200,
      says: "Something went wrong on our end",
      codes: ["-1"],
    },
    {
      device: LAPTOP,
      press: "Prioritize",
      route: "prioritize-device",
      status: 500,
      says: "We couldn't prioritize Work laptop",
      codes: [],
    },
  ])(
    "changes nothing when $press meets an empty $status",
    async ({ device, press, route, status, says, codes }) => {
      const { button, sees } = await details({
        ...device,
        faults: [{ route: `*/${route}`, status, body: "" }],
      });
      // Waits for the server's labels, since some of the expected words depend on them: without
      // labels, the same failed unblock says only "Something went wrong".
      await expect.poll(() => getAppSelector(selectMyDevicesLabels)).toBeDefined();
      const report = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
      await button(press).click();
      await sees(says);
      // The button keeps its name and can be pressed again, which shows that the device's state
      // did not change and that the sending has ended.
      await expect.element(button(press)).toBeEnabled();
      expect(report.mock.calls.map(([response]) => response?.statusCode)).toEqual(codes);
    },
  );

  it("tells of a failure also while the server's words are missing", async () => {
    // Both faults are needed: one takes the labels away and the other makes the unblock fail, so
    // the message has to come from the app's own words.
    const faults = [
      { route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 503 },
      { route: "*/block-device", status: 200, body: "" },
    ];
    const { button, sees } = await details({ ...BLOCKED, faults });
    await button("Unblock").click();
    await sees("Something went wrong");
  });

  it("offers another try when the home does not load, and knows a device that is gone", async () => {
    // Uses the other pair of param names, deviceId and accountNumber, with an address the home
    // does not hold.
    const params = { deviceId: "02:00:00:00:00:00", accountNumber: JANE };
    const { button, sees } = await details({
      customer: "jane",
      params,
      faults: [{ route: "*/connected-devices", status: 500, times: 2 }],
    });
    // The fault covers two reads only, so a later one succeeds. The words then change from a
    // failed load to a device that is not there.
    await button("Try again").click();
    await sees("We can't find this device");
  });

  it("says that a resumed device is still held by its profile's downtime", async () => {
    const { button, sees } = await details({ ...janes("06"), flagSet: "new" });
    await button("Pause connection").click();
    await button("1 hour").click();
    await button("Resume").click();
    // Resuming ends the device's own pause but not the downtime of its profile, so the customer is
    // told why it is still held.
    await sees("The profile Kids is in a downtime");
  });

  it("works without the server's labels", async () => {
    const { app, button } = await details({
      ...PAUSED_TV,
      faults: [{ route: "*/support/labels", status: 500 }],
    });
    await button("Resume").click();
    await expect.element(button("Pause connection")).toBeVisible();
    // An absent label put into a sentence would show up as the word "undefined", so no text on the
    // screen may contain it.
    expect(app.getByText(/undefined/).elements()).toEqual([]);
  });
});

describe("the editor", () => {
  // Opens either editor, on the laptop unless told otherwise. The sent function reads the journal
  // anew on each call, so it can be polled until a request arrives.
  async function editor(screen: "EditDeviceDetailsPage" | "DeviceNameAndTypeDetails", options = LAPTOP) {
    const app = await renderScreen(screen, options);
    const sent = async () => (await app.journal("/update-device-name-and-type")).map(({ query }) => query);
    return { app, sent, name: app.getByRole("textbox"), save: app.getByRole("button", { name: "Save" }) };
  }

  it("saves no name that is empty, too long or holds a strange character", async () => {
    const { app, name, save } = await editor("EditDeviceDetailsPage");
    // Covers a name of spaces only, two characters that are refused together, one character over
    // the limit, and a single refused character that the message has to quote.
    for (const [typed, problem] of [
      ["   ", /^Enter a name/],
      ["Theo’s café", /^A name can’t have apostrophes, “é”\. Only letters/],
      ["x".repeat(33), /^Enter a name/],
      ["a|b", /^A name can’t have “\|”\. Only letters/],
    ] as const) {
      await name.fill(typed);
      await expect.element(app.getByText(problem)).toBeVisible();
      await expect.element(save).toBeDisabled();
    }
    // 32 letters with a space on each side make 34 typed characters, yet the name can be saved:
    // the outer spaces do not count towards the limit that refused 33.
    await name.fill(` ${"x".repeat(32)} `);
    await expect.element(save).toBeEnabled();
  });

  // The two editors differ in what they send for an untouched name: one leaves it out, the other
  // sends it empty.
  it.each([
    { screen: "EditDeviceDetailsPage", name: undefined },
    { screen: "DeviceNameAndTypeDetails", name: "" },
  ] as const)(
    "$screen changes the type alone, of a device whose own name could not be typed",
    async ({ screen, name }) => {
      const { app, save, sent } = await editor(screen, PHONE);
      await app.getByRole("button", { name: "Device type: Phone" }).click();
      await app.getByRole("radio", { name: "Tablet" }).click();
      await save.click();
      // toEqual treats an undefined name like an absent one, so the first row passes when the
      // request has no name at all.
      await expect
        .poll(sent)
        .toEqual([{ ban: JANE, macAddress: PHONE.params.macId, deviceType: "tablet", name }]);
    },
  );

  it("leaves a name that was given on another phone since it opened", async () => {
    const { app, save, sent } = await editor("EditDeviceDetailsPage");
    const { macId: macAddress } = LAPTOP.params;
    // Stores a new name behind the open editor's back, and the load that follows brings it into
    // the store.
    await updateDeviceNameAndType({ ban: JANE, macAddress, name: "Study" });
    startConnectedDevicesService(getAppDispatch(), JANE);
    await untilQuiet();
    await app.getByRole("button", { name: /^Device type: / }).click();
    await app.getByRole("radio", { name: "Tablet" }).click();
    await save.click();
    // The journal also holds the renaming sent above, so only the last request is compared. It
    // must carry no name, or the editor would write the old one over "Study".
    await expect
      .poll(async () => (await sent()).at(-1))
      .toEqual({ ban: JANE, macAddress, deviceType: "tablet" });
  });

  it("calls a device without a name by its address, and names it", async () => {
    const body = { devices: [{ ...LAPTOP.params, name: null }] };
    const faults = [{ route: "*/connected-devices", status: 200, body }];
    const app = await renderScreen("EditDeviceDetailsPage", { ...LAPTOP, faults });
    // For the laptop the address without colons ends in 2002, so the field is expected to read
    // "Device 2002".
    const address = LAPTOP.params.macId.replaceAll(":", "").slice(-4).toUpperCase();
    await expect.element(app.getByRole("textbox")).toHaveValue(`Device ${address}`);
    await app.getByRole("textbox").fill("Laptop");
    await expect.element(app.getByRole("button", { name: "Save" })).toBeEnabled();
  });

  it("has saved what was stored, though the answer was lost", async () => {
    const { app, name, save, sent } = await editor("EditDeviceDetailsPage");
    await name.fill("Studio");
    // The request arrives although its answer is a 504, so the change is stored while the app sees
    // a failure.
    await app.haveFaults({ route: "*/update-device-name-and-type", status: 504, arrives: true });
    await save.click();
    await expect.element(app.getByText("Your changes are saved")).toBeVisible();
    // A single request shows that the app did not find out by sending the change again.
    expect(await sent()).toHaveLength(1);
  });

  it("keeps what was typed through a new load and a failed save", async () => {
    const { app, name, save, sent } = await editor("EditDeviceDetailsPage");
    // The trailing space matters: the field has to keep it through the load and the failure, while
    // the request that succeeds has to go out without it.
    await name.fill("Studio laptop ");
    startConnectedDevicesService(getAppDispatch(), JANE);
    // The fault holds for one request, so the second press on Save goes through.
    await app.haveFaults({ route: "*/update-device-name-and-type", status: 500, times: 1 });
    await save.click();
    await expect.element(app.getByText("Something went wrong")).toBeVisible();
    await expect.element(name).toHaveValue("Studio laptop ");
    await save.click();
    await expect.element(app.getByText("Your changes are saved")).toBeVisible();
    expect((await sent()).at(-1)).toMatchObject({ name: "Studio laptop" });
  });
});
