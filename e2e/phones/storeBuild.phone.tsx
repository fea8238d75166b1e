/*
 * Starts the app as a release on a phone where testers have left their settings, and checks that
 * these have no effect. The settings are stored before `launch`, so that the start could find
 * them. `__DEV__` is off only during the launch and on again for the checks.
 */
import { expect, it } from "@jest/globals";
import { appConfig, prodUrl, stageUrl } from "@quarvel/core/config";
import { environments } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { storage } from "@quarvel/core/storage";
import { headerPart } from "@quarvel/frame/navigation/headers/registry";
import { isScreenThere } from "@quarvel/frame/navigation/root";
import { host } from "@quarvel/platform/host";
import { screen } from "@testing-library/react-native/pure";
import { launch, registeredComponent, see } from "./rig/phone";
import { skipFirstRun, words } from "./steps";

/** All that testers can leave on a phone. */
async function leaveOverrides() {
  const stage = environments.find(({ brenlowBaseUrl }) => brenlowBaseUrl === stageUrl);
  await storage.set("ENVIRONMENT_STORAGE", stage);
  await storage.set("ENVIRONMENT_STORAGE_ADDITIONAL_DATA", {
    runtimeDebugEnabled: true,
    showCookiesOverlay: true,
  });
  // The opposite of what is expected below: a flag that still reads true shows that this was not
  // applied.
  await storage.set("RUNTIME_DEBUG_STORAGE_KEY", { debugFeatureFlags: { SVC_ENABLE_HOME_DOMAIN: false } });
}

it("a release counts as a store build, in which nothing stands in for the host's sign-in", async () => {
  // Loads the app's entry while `__DEV__` is still true; `launch` then finds it already loaded.
  registeredComponent("main");
  skipFirstRun();
  await leaveOverrides();
  Object.assign(globalThis, { __DEV__: false });
  await launch();
  Object.assign(globalThis, { __DEV__: true });
  await see(words.welcomePage);

  expect(appConfig.isStoreBuild).toBe(true);
  expect(await host.bridge.presentLogin()).toEqual({ status: "FAILURE", errorCode: "NO_HOST" });

  // Nor is there any of the testers' tools, and what they left behind is not read.
  expect(screen.queryByText("Configuration")).toBeNull();
  expect(screen.queryByText("Show Cookies Overlay")).toBeNull();
  expect(appConfig).toMatchObject({ brenlowBaseUrl: prodUrl, runtimeDebugEnabled: false });
  // Stored as false above, so true can't come from the storage.
  expect(featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN")).toBe(true);
  expect(headerPart("openDebugRuntime")).toBeUndefined();
  expect(isScreenThere("DEBUG_STACK_NAME")).toBe(false);
});
