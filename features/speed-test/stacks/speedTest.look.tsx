import { renderBuilderCard, renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { expect } from "vitest";
import { JANES_LINE, line, RELAY_RESULT } from "./samples";

const jane = { customer: "jane", prepare: line({ downMbps: 60, upMbps: 20, gatewayTestMs: 100 }) };

export default {
  lander: () => renderScreen("speedTestStackScreen", { customer: "ravi", flagSet: "new" }),
  async about() {
    const app = await renderScreen("speedTestStackScreen", { params: { isWireless: true } });
    await app.getByRole("button", { name: "About this test" }).click();
  },
  async measuring() {
    const app = await renderScreen("deviceSpeedTestStackScreen", jane);
    await expect.element(app.getByText(/^[56]\d\.\d\d$/), { timeout: 15_000 }).toBeVisible();
  },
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
  location: () => renderScreen("speedTestLocationModal", jane),
  lineCard: () =>
    renderBuilderCard("WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD", {
      ...jane,
      params: { lineNumber: JANES_LINE },
    }),
  planCard: () => renderCard("WLS_SPEED_TEST_CARD", jane),
} satisfies Scenes;
