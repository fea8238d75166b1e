import { expect, it } from "@jest/globals";
import { appConfig } from "@quarvel/core/config";
import { host } from "@quarvel/platform/host";
import { launch, registeredComponent, see } from "./rig/phone";
import { skipFirstRun, words } from "./steps";

it("a release counts as a store build, in which nothing stands in for the host's sign-in", async () => {
  registeredComponent("main");
  skipFirstRun();
  Object.assign(globalThis, { __DEV__: false });
  await launch();
  Object.assign(globalThis, { __DEV__: true });
  await see(words.welcomePage);

  expect(appConfig.isStoreBuild).toBe(true);
  expect(await host.bridge.presentLogin()).toEqual({ status: "FAILURE", errorCode: "NO_HOST" });
});
