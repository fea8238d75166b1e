/*
 * Runs the speed test's screens and cards in the app against a sandbox, and checks what the
 * customer sees, which requests were made and what was saved or reported. The groups cover the
 * gateway's own test, the wireless test and the home's test, which joins the two. Most cases set
 * the line's speeds through prepare or replace a route's answer through faults, then act by button
 * names and read the journal of requests. Spies and held requests must be in place before the step
 * that they watch.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES, settings } from "@quarvel/core/config";
import { SpeedTestCard } from "@quarvel/features/speed-test/entry-card";
import { type DeviceTestRecord, toMbps } from "@quarvel/features/speed-test/names";
import { speedFigure } from "@quarvel/features/speed-test/tiles";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  renderCard,
  renderInApp,
  renderScreen,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { line, RELAY_RESULT } from "./samples";

/**
 * Expected figures below follow from these speeds, such as 6 Mbps for the upload and 12000
 * kilobits for the download.
 */
const prepare = line({ downMbps: 12, upMbps: 6, gatewayTestMs: 50 });
/**
 * Allows for a whole run of transfers, which takes far longer than drawing a page.
 */
const LONG = { timeout: 45_000 };

const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();
/**
 * Takes the first match, since the same words may stand in more than one place.
 */
const sees = (app: Bench, words: string) => expect.element(app.getByText(words).first(), LONG).toBeVisible();
const saved = (app: Bench) => app.journal("save-device-test");

describe("the gateway's test", () => {
  it("shows what the gateway measured, beside the plan", async () => {
    const app = await renderScreen("gatewaySpeedTestStackScreen", { customer: "jane", prepare });
    await expect.element(app.getByRole("group", { name: "Upload, 6 Mbps" })).toBeVisible();
    await sees(app, "Slower than your plan");
    // The upload request carries the download just measured, 12 Mbps as 12000 kilobits, and as
    // text because it travels in the query. The single entry also proves that the gateway was
    // asked only once.
    expect((await app.journal("upload-speed")).map(({ query }) => query.downloadKbps)).toEqual(["12000"]);
    await app.getByText("Chat with us").click();
    await expect.poll(() => app.route()?.name).toBe("ZELVO_CHAT_MODAL");
  });

  it("invents no figure that the gateway left out, and needs no plan", async () => {
    // The download's answer has no latency and the upload's has null, so no ping exists from
    // either. Packet loss comes with the download alone, and the plan's data is null.
    const faults = [
      { route: "*/download-speed", body: { downloadSpeed: 9000, packetLoss: 2 } },
      { route: "*/upload-speed", body: { uploadSpeed: 4000, latency: null } },
      { route: `*/${QUERY_API_ROUTES.SPEED_TEST.metaData}`, body: "null" },
    ];
    const app = await renderScreen("gatewaySpeedTestStackScreen", { customer: "jane", faults });
    await expect.element(app.getByRole("group", { name: "Ping, not measured yet" })).toBeVisible();
    await expect.element(app.getByRole("group", { name: "Packet loss, 2 %" })).toBeVisible();
  });

  it("offers two more tries, then asks for patience, and recovers", async () => {
    // The speed is a word, not a number, and the fault holds for three requests. The first run and
    // two retries use them up, so the fourth request reaches the sandbox and succeeds.
    const faults = [{ route: "*/download-speed", body: { downloadSpeed: "fast" }, times: 3 }];
    const app = await renderScreen("gatewaySpeedTestStackScreen", { customer: "jane", prepare, faults });
    await app.getByText("Please try that again.").click();
    // Waiting for the second request proves that the press started another run, before the next
    // message is looked for.
    await expect.poll(() => app.journal("download-speed")).toHaveLength(2);
    await sees(app, "Oops! Something went wrong.");
    await press(app, "Try again");
    // This is the third failure in a row, and its words differ from those of the first two.
    await sees(app, "We can't reach your gateway right now.");
    await sees(app, "Check back in a few minutes.");
    await press(app, "Try again");
    await sees(app, "Your results");
  });

  it("tells of its failure on its own page alone", async () => {
    const faults = [{ route: "*/download-speed", body: { downloadSpeed: "fast" } }];
    const app = await renderScreen("gatewaySpeedTestStackScreen", { customer: "jane", prepare, faults });
    await sees(app, "Oops! Something went wrong.");
    rootNavigation.goBack();
    await expect.element(app.getByText("Oops! Something went wrong.")).not.toBeInTheDocument();
  });

  it("doesn't tell of its failure over the page to which the customer has gone", async () => {
    const faults = [{ route: "*/download-speed", body: { downloadSpeed: "fast" } }];
    const app = await renderInApp(null, { customer: "jane", faults });
    // The hold is set before the page opens, so that the page's first request is already caught by
    // it.
    const letThrough = holdRequests("/download-speed");
    rootNavigation.navigate("gatewaySpeedTestStackScreen");
    // Makes sure that the run is on screen before the customer moves on. Otherwise the test could
    // pass without a run having started.
    await expect.element(app.getByRole("group", { name: "Download, not measured yet" })).toBeVisible();
    rootNavigation.navigate("NotificationSettings");
    // The route asked for and the one that ends up open have different names, so the second is
    // awaited.
    await expect.poll(() => app.route().name).toBe("NotificationPreferencesScreen");
    letThrough();
    // The alert's absence means something only after the released answer has been dealt with,
    // because query looks once and does not wait.
    await untilQuiet();
    expect(app.getByRole("alert").query()).toBeNull();
    rootNavigation.goBack();
    // Back on the page, the failure can still be acted on: it was kept from the other page, not
    // lost.
    await press(app, "Try again");
  });
});

describe("the wireless test", () => {
  const params = { isWireless: true };

  // Each case breaks one of the three kinds of transfer: pings by status, downloads by a body that
  // is too short, uploads by a confirmed byte count of 1.
  it.each([
    { when: "no ping is answered", fault: { route: "*/speed/v1/ping", status: 503 } },
    { when: "a download is not whole", fault: { route: "*/speed/v1/download", body: "{}" } },
    { when: "an upload is not confirmed", fault: { route: "*/speed/v1/upload", body: { bytes: 1 } } },
  ])("fails and saves nothing when $when", async ({ fault }) => {
    const app = await renderScreen("speedTestStackScreen", {
      customer: "jane",
      prepare,
      params,
      faults: [fault],
    });
    await press(app, "Go");
    await sees(app, "Let’s try that again");
    await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
    // Checked after the failure is on screen, when the run has ended, so an empty journal is final
    // and not merely early.
    expect(await saved(app)).toEqual([]);
  });

  it("opens for a guest by the site's address, with words of its own", async () => {
    // No customer is given, so the link is opened by a guest, who has only the built-in labels.
    const app = await renderInApp(null);
    await app.openLink(`${settings.siteUrl}/support/speedtest`);
    await expect.element(app.getByRole("button", { name: "Go", exact: true })).toBeVisible();
    await expect.element(app.getByRole("heading", { name: "Speed test" })).toBeVisible();
  });

  it("stops its transfers when the customer leaves", async () => {
    const app = await renderScreen("speedTestStackScreen", { customer: "jane", prepare, params });
    await press(app, "Go");
    // A figure with two decimals shows that transfers are under way, so leaving now interrupts
    // real work.
    await expect.element(app.getByText(/^\d+\.\d\d$/), LONG).toBeVisible();
    await expect.element(app.getByRole("button", { name: "history" })).not.toBeInTheDocument();
    // The spy starts only now, so calls made while the lander opened do not count.
    const reportAgain = vi.spyOn(AnalyticsManager, "setBackFromRouteName");
    await press(app, "Back");
    await expect.poll(() => app.route().name).toBe("Start");
    expect(reportAgain).not.toHaveBeenCalled();
    const transfers = async () => (await app.journal("/speed/v1/")).length;
    const before = await transfers();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    // One request more is allowed, as it may have been on its way when the first count was taken.
    // A run that went on would add more in a second and a half.
    expect(await transfers()).toBeLessThanOrEqual(before + 1);
    expect(await saved(app)).toEqual([]);
  });

  it("does not follow with its result whoever leaves at the very end", async () => {
    const app = await renderScreen("speedTestStackScreen", { customer: "jane", prepare, params });
    await press(app, "Go");
    // The customer leaves between the end of the measuring and the move to the results. The wait
    // that follows gives a late move time to happen, and the route must still be the start page.
    await sees(app, "Test complete");
    await press(app, "Back");
    await new Promise((resolve) => setTimeout(resolve, 2500));
    expect(app.route().name).toBe("Start");
  });

  it("leads from the plan's card to a result, which is saved without a position", async () => {
    const app = await renderCard("WLS_SPEED_TEST_CARD", { customer: "jane", prepare });
    await press(app, "Run a speed test");
    await press(app, "Go");
    await sees(app, "Your results");
    const body = (await saved(app))[0]?.body as DeviceTestRecord;
    expect(body).toMatchObject({ isWireless: true, latency: expect.any(Number) });
    expect(body).not.toHaveProperty("latitude");
    // The expected figure is worked out from the saved record with the app's own helpers, since a
    // measured speed varies from run to run.
    const { value, unit } = speedFigure(toMbps(body.downloadSpeed));
    await expect.element(app.getByRole("group", { name: `Download, ${value} ${unit}` })).toBeVisible();
    await sees(app, "Test your gateway too");
    await press(app, "Run a new test");
    await sees(app, "Checking");
  });
});

describe("the home's test", () => {
  it("tests the gateway alone on another Wi-Fi, says so and reports it", async () => {
    // Spied on before the screen is drawn, so that no report is missed.
    const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
    const app = await renderScreen("speedTestStackScreen", {
      customer: "jane",
      flags: { SVC_SPEED_TEST_GATEWAY_MODULE: false },
      async prepare(world) {
        // The shared speeds are set first, and then the phone is moved to a Wi-Fi that is not the
        // gateway's.
        await prepare(world);
        // In a replacement string for String.replace, $& stands for the matched text. Put in that
        // way, this name would read "Café [[SSID]] Co", so the header checked below proves that
        // names are inserted literally.
        await world.control("phone", { wifiName: "Café $& Co" });
      },
    });
    await sees(app, "You’re not on your gateway’s Wi-Fi");
    await press(app, "About this test");
    await sees(app, "You’re on Café $& Co");
    await press(app, "Close");
    await press(app, "Go");
    await sees(app, "This device wasn’t tested");
    // No request to the device's transfer routes means that only the gateway was tested.
    expect(await app.journal("/speed/v1/")).toEqual([]);
    // Exactly one report is expected. Its message comes from the shared success response, and the
    // flag is merged in beside it.
    expect(reports.mock.calls.map(([report]) => report?.optionalData)).toEqual([
      { statusMessage: "Success", residentialGatewaySpeedTestFlag: 1 },
    ]);
  });

  it("completes a gateway's result with the phone's, once that is at home", async () => {
    // The gateway is optional in the type, hence the guard before the copy. The added id must turn
    // up in the saved record below, where it ties the phone's test to the gateway's.
    const gateway = RELAY_RESULT.gateway && { ...RELAY_RESULT.gateway, rgSpeedTestId: "rg-1" };
    const params = { ...RELAY_RESULT, gateway, device: undefined };
    const app = await renderScreen("speedTestResult", { customer: "jane", prepare, params });
    await sees(app, "Call us");
    await press(app, "Test this device too");
    await sees(app, "Speed to this device");
    await expect.element(app.getByRole("group", { name: "Download, 485 Mbps" })).toBeVisible();
    // The gateway's 485 Mbps is carried over from the params, so the gateway must not be asked
    // again.
    expect(await app.journal("download-speed")).toEqual([]);
    expect(await saved(app)).toMatchObject([{ body: { isWireless: false, rgSpeedTestId: "rg-1" } }]);
  });

  it.each([
    { data: [], buttons: 0 },
    { data: [{ id: "1" }], buttons: 1 },
  ])("has $buttons history button for $data.length tests", async ({ data, buttons }) => {
    // The history comes as an object by side here, not as a bare list, so withHistories merges it
    // key by key.
    const body = { card: { description: "Loaded" }, history: { internet: { data }, device: { data: [] } } };
    const faults = [{ route: "*/internet-history", body }];
    const app = await renderInApp(<SpeedTestCard />, { customer: "jane", faults });
    await sees(app, "Loaded");
    await press(app, "Run a speed test");
    // The lander must be drawn before the buttons are counted, since elements does not wait and
    // would find none on an unfinished page.
    await sees(app, "About this test");
    expect(app.getByRole("button", { name: "history" }).elements()).toHaveLength(buttons);
  });

  it("can be started when the last test does not load", async () => {
    // Only the history request fails, so the card has to offer a test without knowing the last
    // one.
    const faults = [{ route: "*/internet-history", status: 500 }];
    const app = await renderInApp(<SpeedTestCard />, { customer: "jane", faults });
    await sees(app, "We couldn’t load your last test.");
    await press(app, "Run a speed test");
    await expect.element(app.getByRole("button", { name: "Go", exact: true })).toBeVisible();
  });
});
