/*
 * Defines named scenes of the speed test, each a function that brings the app to one state and
 * leaves it there. Simple scenes only render a screen or card, while the others press buttons or
 * wait for words that prove the state has been reached. The lander's runs share one helper, and
 * most scenes use the same customer and line speeds, so the patterns for expected figures depend
 * on those speeds.
 */
import type { SpeedTestParams } from "@quarvel/features/speed-test/names";
import { renderBuilderCard, renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { expect } from "vitest";
import { JANES_LINE, line, RELAY_RESULT } from "./samples";

/**
 * The patterns below are tied to these speeds: 60 down must match 50.00 to 69.99, and 20 up must
 * match 10.00 to 29.99. Change a speed and its pattern together.
 */
const LINE = { downMbps: 60, upMbps: 20, gatewayTestMs: 100 };
const jane = { customer: "jane", prepare: line(LINE) };

/** The lander's run, once these words have been seen one after the other. */
async function running(change: object, params: SpeedTestParams, ...words: (string | RegExp)[]) {
  // The change wins over the shared line, and the new prepare replaces the customer's own because
  // it is spread in later.
  const prepare = line({ ...LINE, ...change });
  const app = await renderScreen("speedTestStackScreen", { ...jane, prepare, params });
  await app.getByRole("button", { name: "Go", exact: true }).click();
  // Waits for one word before looking for the next, so a scene passes through its stages in order.
  // Each word has 20 seconds of its own.
  for (const word of words) await expect.element(app.getByText(word), { timeout: 20_000 }).toBeVisible();
}

export default {
  lander: () => renderScreen("speedTestStackScreen", { customer: "ravi", flagSet: "new" }),
  async about() {
    const app = await renderScreen("speedTestStackScreen", { params: { isWireless: true } });
    await app.getByRole("button", { name: "About this test" }).click();
  },
  async measuring() {
    const app = await renderScreen("deviceSpeedTestStackScreen", jane);
    // Two decimals anchored at both ends pick out the running figure, and not a number inside a
    // longer text.
    await expect.element(app.getByText(/^[56]\d\.\d\d$/), { timeout: 15_000 }).toBeVisible();
  },
  // The gateway takes 60 seconds here, longer than the 20 that the helper waits, so the scene is
  // still at the gateway's stage when it settles.
  relayAwaitingGateway: () => running({ gatewayTestMs: 60_000 }, {}, "Your download speed"),
  // The device's stage comes second, so its title is awaited before the download label, which the
  // gateway's stage shows too.
  relayOnDevice: () => running({}, {}, "Now, this device", "Your download speed", /^[56]\d\.\d\d$/),
  wirelessDownload: () => running({}, { isWireless: true }, /^[56]\d\.\d\d$/),
  wirelessUpload: () => running({}, { isWireless: true }, "Your upload speed", /^[12]\d\.\d\d$/),
  // Unlike the scene below, it neither sets the line's speeds nor waits for results.
  gatewayRunning: () => renderScreen("gatewaySpeedTestStackScreen", { customer: "jane" }),
  async gatewayResult() {
    const app = await renderScreen("gatewaySpeedTestStackScreen", jane);
    await expect.element(app.getByText("Your results")).toBeVisible();
  },
  async failure() {
    const faults = [{ route: "*/download-speed", status: 400 }];
    const app = await renderScreen("gatewaySpeedTestStackScreen", { ...jane, faults });
    await expect.element(app.getByRole("button", { name: "Try again", exact: true })).toBeVisible();
  },
  results: () => renderScreen("speedTestResult", { customer: "jane", params: RELAY_RESULT }),
  // The explicit undefined comes after the spread, which removes the device's side from the copy.
  gatewayAlone: () =>
    renderScreen("speedTestResult", { customer: "jane", params: { ...RELAY_RESULT, device: undefined } }),
  location: () => renderScreen("speedTestLocationModal", jane),
  lineCard: () =>
    renderBuilderCard("WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD", {
      ...jane,
      params: { lineNumber: JANES_LINE },
    }),
  planCard: () => renderCard("WLS_SPEED_TEST_CARD", jane),
} satisfies Scenes;
