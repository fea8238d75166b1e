/*
 * Walks through the web speed test in a rendered app, from its start page to the results, a
 * failure or an early exit. Each test sets up its own world of line, phone connection and faults,
 * and holds requests open where it must act while something is still pending. Root navigation
 * opens other pages over the test and plays the phone's own way back.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, onTestFinished } from "vitest";

type World = { control(route: string, body: object): Promise<unknown> };

const { connectedDevices, saveSpeed, uploadSpeed } = API_ROUTES.DOMIVO;
/**
 * 20.48 Mbps is 20,480 kilobits; counted in steps of 1024 that reads 20 Mbps, which the first test
 * expects.
 */
const line = (world: World) => world.control("line", { downMbps: 20.48, upMbps: 5, gatewayTestMs: 50 });
const ravi = { customer: "ravi", flagSet: "new", prepare: line } as const;

/**
 * The last match is taken, as a name can occur more than once while pages lie over each other.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const sees = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words)).toBeVisible();

it("tests the gateway alone away from home, and saves no device's result", async () => {
  // This replaces the prepare that ravi brings along, so the line has to be set up here again.
  const prepare = (world: World) =>
    Promise.all([line(world), world.control("phone", { connection: "cellular" })]);
  const app = await renderScreen("SpeedTestScreen", { ...ravi, prepare });
  await press(app, "Start");
  await sees(app, "Connect to Wi-Fi for full results");
  await press(app, "Continue");
  await sees(app, /Connect to your Wi-Fi Network/);
  await expect.element(app.getByRole("group", { name: "Download 20 Mbps" }).last()).toBeVisible();
  await sees(app, "Stream in HD");
  // The results are already showing, so an empty journal means that nothing was saved on the way
  // to them.
  expect(await app.journal(saveSpeed)).toEqual([]);
  await press(app, "Restart your gateway");
  await expect.poll(() => app.route().name).toBe("domivoRebootRouter");
});

it("says which home it tests, and that it looks for this phone there", async () => {
  const app = await renderScreen("SpeedTestScreen", {
    customer: "noor",
    flagSet: "new",
    params: { ban: "318851157" },
  });
  await sees(app, "23 Heron Point Road, Wimberley");
  // Held before the press, so that the lookup cannot end before the busy state is read.
  const release = holdRequests(connectedDevices);
  const start = app.getByRole("button", { name: "Start" });
  await start.click();
  await expect.element(start).toHaveAttribute("aria-busy", "true");
  release();
  await sees(app, "Connect to Wi-Fi for full results");
  await expect.element(start).not.toHaveAttribute("aria-busy", "true");
});

it("tells of a failure once its page is seen again", async () => {
  const app = await renderScreen("SpeedTestScreen", ravi);
  await app.haveFaults({ route: `GET *${uploadSpeed}`, status: 404 });
  // The failing answer is kept back until another page covers the test.
  const release = holdRequests(uploadSpeed);
  await press(app, "Start");
  await expect.poll(() => app.route().name).toBe("domivoSpeedTest");
  rootNavigation.navigate("speedTestStackScreen");
  await sees(app, "About this test");
  release();
  await untilQuiet();
  // The failure has arrived by now, so the missing popup shows that it waits for its page and is
  // not merely late.
  expect(app.getByText("Oops...").query()).toBeNull();
  rootNavigation.goBack();
  await sees(app, "Oops...");
});

it("leads back to the start when the gateway gives no answer", async () => {
  const app = await renderScreen("SpeedTestScreen", {
    ...ravi,
    faults: [{ route: `GET *${uploadSpeed}`, status: 500 }],
  });
  await press(app, "Start");
  await sees(app, "Oops...");
  await app.getByRole("dialog").getByRole("button", { name: "Try again" }).click();
  await expect.poll(() => app.route().name).toBe("domivoStartSpeedTest");
});

it("asks before a running test is left, and closes it alone if another page has opened meanwhile", async () => {
  const app = await renderScreen("SpeedTestScreen", ravi);
  // The hold begins at once; only its release is put off to the end, which keeps the test running
  // through all the steps below.
  onTestFinished(holdRequests(uploadSpeed));
  await press(app, "Start");
  await expect.poll(() => app.route().name).toBe("domivoSpeedTest");
  rootNavigation.goBack();
  await press(app, "Keep testing");
  expect(app.route().name).toBe("domivoSpeedTest");

  rootNavigation.goBack();
  await sees(app, "Stop the test?");
  rootNavigation.navigate("speedTestStackScreen");
  // Another page lies on top when the stop is confirmed. The test must close beneath it without
  // taking it along, so one step back then lands outside the flow.
  await press(app, "Stop");
  await expect.element(app.getByText("Stop the test?")).not.toBeInTheDocument();
  await sees(app, "About this test");
  rootNavigation.goBack();
  await expect.element(app.getByText("About this test")).not.toBeInTheDocument();
  expect(app.route().name).not.toMatch(/^domivo/);
});

it("leads back to the chat that opened it, by the phone's own way too, from its first page and from the results", async () => {
  const leaveByPhone = async (app: Bench) => {
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toMatch(/^ZELVO_CHAT/);
  };
  const app = await renderScreen("SpeedTestScreen", { ...ravi, params: { fromZelvo: true } });
  await expect.element(app.getByRole("button", { name: "Start" })).toBeVisible();
  await leaveByPhone(app);

  // The flow was closed by the first way back, so it is opened anew to leave it from the results
  // this time.
  rootNavigation.navigate("SpeedTestScreen", { fromZelvo: true });
  await press(app, "Start");
  await sees(app, "Stream in HD");
  await leaveByPhone(app);
});
