import { defineConfig } from "@playwright/test";
import { findChromium } from "../tools/chromium.mjs";

const port = Number(process.env.E2E_PORT ?? 4190);

export default defineConfig({
  testDir: ".",
  testMatch: process.env.WALK ? "walk.ts" : "**/*.spec.ts",
  outputDir: process.env.E2E_OUTPUT ?? "../.cache/journeys",
  fullyParallel: true,
  workers: "50%",
  reporter: [
    ["list"],
    ["json"],
    ...(process.env.PROGRESS ? [["../tools/countingReporter.mjs"] as const] : []),
  ],
  // Enough for a machine that is busy with other tests, and an end for what hangs. Without limits of their own, a press
  // and a repeated try of what never comes would take all of the test's time.
  timeout: 240_000,
  expect: { timeout: 60_000, toPass: { timeout: 120_000 } },
  use: {
    actionTimeout: 60_000,
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    locale: "en-US",
    // The camera shows a test picture. The browser keeps quiet, or a failure would repeat the app's whole log.
    launchOptions: {
      executablePath: findChromium(),
      args: ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream", "--log-level=3"],
    },
    // Recording costs as much as the journey itself. A failure leaves a picture and the page's outline without it.
    trace: process.env.TRACE ? "retain-on-failure" : "off",
    screenshot: "only-on-failure",
  },
  webServer: {
    command: "node --import tsx sandbox/main.ts",
    cwd: "..",
    env: { PORT: String(port), QUIET: "1", SANDBOX_SHOWS_SECRETS: "1" },
    url: `http://127.0.0.1:${port}/signin`,
  },
});
