/*
 * Tests the feature through rendered cards and screens against a simulated world. The tests change
 * the line, the signal or the phone, then check both the words on screen and the rating requests
 * in the journal. Most share one customer on a slow line and poll for results, since measuring and
 * rating finish at their own pace.
 */
import { type Bench, renderCard, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import type { RatingRequest } from "./rating";

type World = { control(route: string, body: object): Promise<unknown> };

const slowLine = (world: World) => world.control("line", { downMbps: 16, upMbps: 4 });
const jane = { customer: "jane", flagSet: "new", prepare: slowLine } as const;

const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).first()).toBeVisible();
const requests = async (app: Bench) =>
  (await app.journal("/rating")).map(({ body }) => body as RatingRequest);
/**
 * Polls afresh on each try, because requests keep arriving while the quick test runs; the last one
 * is the newest.
 */
const lastRequest = (app: Bench) => expect.poll(async () => (await requests(app)).at(-1));

/**
 * The phone's situation is set before the event goes out, so a look set off by the event finds the
 * new network.
 */
async function moveTo(app: Bench, situation: object) {
  await app.control("phone", situation);
  dispatchEvent(new Event("online"));
}

it("rates the home's Wi-Fi by the gateway's reading, then with measured speeds, and counts up to the score", async () => {
  // The signal is given in tenths: -715 here is expected as -71.5 in the request.
  const prepare = (world: World) =>
    Promise.all([slowLine(world), world.control("signal", { phoneDbm: -715 })]);
  const app = await renderCard("NETWORK_HEALTH_WIDGET", { ...jane, prepare });
  await lastRequest(app).toMatchObject({ downloadSpeed: expect.any(Number), wifiSignalStrength: -71.5 });
  // The first request goes out before any speed is measured, so the rating does not wait for the
  // quick test.
  expect((await requests(app))[0]).not.toHaveProperty("downloadSpeed");

  const heart = app.getByRole("img", { name: /^Score/ });
  await expect.element(app.getByText("Not measured")).not.toBeInTheDocument();
  // Takes the digits from the accessible label, which holds the score, and then waits until the
  // visible number has counted up to the same value.
  const score = /\d+/.exec(heart.element().ariaLabel ?? "")?.[0] ?? "";
  await expect.element(heart.getByText(score, { exact: true })).toBeVisible();

  await app.getByRole("tab", { name: "Cellular" }).click();
  await sees(app, "Not connected");
});

it("follows the phone to a foreign Wi-Fi and to the mobile network, without the signal and speeds of before", async () => {
  const app = await renderScreen("NetworkHealthPage", jane);
  await sees(app, "Quarvel Guarantee");
  await lastRequest(app).toHaveProperty("downloadSpeed");

  await moveTo(app, { wifiName: "CornerCafe" });
  await sees(app, /isn't your Quarvel home Wi-Fi/);
  await moveTo(app, { connection: "cellular" });
  await sees(app, "You're on the Quarvel cellular network");
  await sees(app, "Get a stronger signal");
  // The first request on 5G is the one that could still carry old values. Its signal must be null
  // and its speed absent, as the home's reading and the earlier test belong to the Wi-Fi.
  const first = (await requests(app)).find(({ connectionType }) => connectionType === "5G");
  expect(first).toMatchObject({ wifiSignalStrength: null });
  expect(first).not.toHaveProperty("downloadSpeed");

  await app.getByRole("tab", { name: "Internet" }).click();
  await sees(app, "Join your home Wi-Fi to get its score.");
  await app.getByRole("button", { name: "Got it" }).click();
  await expect.element(app.getByRole("tab", { name: "Cellular" })).toHaveAttribute("aria-selected", "true");
});

// Two ways to get no rating: a server error, and an answer that arrives but has an empty body.
// Both must lead to the same message and the same button.
it.each([{ status: 500 }, { body: {} }])(
  "offers another try when the rating's answer is %o",
  async (fault) => {
    const faults = [{ route: "POST */rating", ...fault }];
    const app = await renderCard("NETWORK_HEALTH_WIDGET", {
      ...jane,
      faults,
      flags: { SVC_QUICK_SPEED_TEST_SNOWFLAKE: false },
    });
    await sees(app, "We couldn't rate your connection.");
    await app.haveFaults();
    await app.getByRole("button", { name: "Try again" }).click();
    await sees(app, "You're on your home Wi-Fi");
  },
);

it("over mobile data, the quick test waits for its press", async () => {
  const prepare = (world: World) =>
    Promise.all([slowLine(world), world.control("phone", { connection: "cellular" })]);
  const app = await renderCard("QUICK_SPEED_TEST_WIDGET", { ...jane, prepare });
  const run = app.getByRole("button", { name: "Run a quick test" });
  await expect.element(run).toBeVisible();
  // Checked only after the button is visible, when the widget already knows that the connection is
  // metered; an earlier check would prove little.
  expect(await app.journal("/speed/v1/download")).toEqual([]);
  await run.click();
  await expect.element(app.getByRole("group", { name: /^Download, [\d.]+ Mbps/ })).toBeVisible();
});

// A failed download must offer the retry button, and pressing it must bring a real speed.
it("shows no speed of a quick test that failed, and measures again", async () => {
  const faults = [{ route: "GET */speed/v1/download", status: 500 }];
  const app = await renderCard("QUICK_SPEED_TEST_WIDGET", { ...jane, faults });
  await sees(app, "The quick test didn't finish.");
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByRole("group", { name: /^Download, [\d.]+ Mbps/ })).toBeVisible();
});
