import { playwright } from "@vitest/browser-playwright";
import { defineConfig } from "vitest/config";
import { librariesOptions, resolve, worklets } from "./tools/browser.mts";
import { findChromium } from "./tools/chromium.mjs";
import { lane } from "./tools/lane.mjs";
import { sandboxAddress, sandboxForBrowsers } from "./tools/testSandbox.mts";

const cacheDir = `${lane.cache}/vite`;

const shared = {
  cacheDir,
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"', "process.env.NODE_ENV": '"test"' },
  resolve,
  plugins: [worklets],
};

/**
 * Enough for a machine that is busy with other tests, and an end for what hangs. A page gets its sources one by one:
 * before the first look at the main page they are a thousand, which can take a minute.
 */
const patience = {
  testTimeout: 180_000,
  hookTimeout: 180_000,
  expect: { poll: { timeout: 30_000 } },
  setupFiles: ["tools/patience.ts"],
};

const browser = {
  ...shared,
  define: { ...shared.define, global: "globalThis" },
  plugins: [...shared.plugins, sandboxForBrowsers],
  optimizeDeps: {
    // Named here, a library is prepared before the run; one found later makes the page load again in mid-test.
    include: [
      "react",
      "react-dom",
      "react-dom/client",
      "react/jsx-runtime",
      "react/jsx-dev-runtime",
      "react-native-web",
      "react-native-reanimated",
      "react-native-gesture-handler",
      "react-native-safe-area-context",
      "react-native-svg",
      "react-native-worklets",
      "lottie-web/build/player/lottie_light",
      "@rive-app/canvas-single",
      "expo-linear-gradient",
      "fflate",
      "uqr",
      "html2canvas",
      "@native-html/render",
      "react-hook-form",
      "react-redux",
      "@reduxjs/toolkit",
      "@reduxjs/toolkit/query",
      "@reduxjs/toolkit/query/react",
      "@react-navigation/native",
      "@react-navigation/stack",
      "@react-navigation/bottom-tabs",
      "@react-navigation/elements",
      "rxjs",
      "d3-shape",
      "leaflet",
      "supercluster",
      "dayjs",
      "dayjs/locale/es.js",
      "dayjs/plugin/customParseFormat.js",
      "dayjs/plugin/isBetween.js",
      "dayjs/plugin/utc.js",
      "vitest-browser-react",
    ],
    rolldownOptions: librariesOptions,
  },
};

const chromium = () => ({
  enabled: true,
  headless: true,
  screenshotFailures: false,
  dependencySourcemaps: false,
  // Without a limit of its own, a look for what never comes would take all of the test's time.
  provider: playwright({ actionTimeout: 30_000, launchOptions: { executablePath: findChromium() } }),
  instances: [{ browser: "chromium" as const, viewport: { width: 390, height: 844 } }],
});

/** What would bury a failure: the app's everyday log, and the properties that Reanimated adds under test. */
const isNoise = (line: string, stream: string) =>
  (stream === "stdout" && /^\d{4}-\d\d-\d\dT/.test(line)) || /does not recognize the.*jest[A-Z]/s.test(line);

export default defineConfig({
  cacheDir,
  test: {
    onConsoleLog: (line, stream) => Boolean(process.env.APP_LOG) || !isNoise(line, stream),
    projects: [
      {
        ...shared,
        resolve: {
          ...shared.resolve,
          alias: [
            ...shared.resolve.alias,
            // Its entry for Node is built for phones.
            { find: /^react-native-svg$/, replacement: "react-native-svg/lib/module/index.js" },
          ],
        },
        test: {
          ...patience,
          name: "logic",
          // Not threads: there, setting TZ changes nothing, and a test of a time zone would pass in UTC.
          pool: "forks",
          include: ["{platform,core,ui,frame,features,app,sandbox,testing,tools}/**/*.test.ts"],
          environment: "node",
          env: { SANDBOX_URL: await sandboxAddress() },
          server: { deps: { inline: [/react-native/, /expo/, /@react-navigation/] } },
        },
      },
      {
        ...browser,
        test: {
          ...patience,
          name: "components",
          setupFiles: [...patience.setupFiles, "tools/lightPages.ts", "tools/busyPages.ts"],
          env: { APP_LOG: process.env.APP_LOG ?? "" },
          include: ["{platform,core,ui,frame,features,app,testing}/**/*.test.tsx"],
          browser: chromium(),
        },
      },
      {
        // Contact sheets: `npm run look` draws every *.look.tsx into .cache/look.
        ...browser,
        test: {
          ...patience,
          name: "look",
          include: ["tools/look.test.tsx"],
          browser: {
            ...chromium(),
            commands: {
              useScheme: ({ page }, colorScheme: "light" | "dark") => page.emulateMedia({ colorScheme }),
            },
          },
        },
      },
    ],
  },
});
