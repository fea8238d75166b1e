/*
 * Checks which remote settings replace the built-in ones, first by handing values straight to the
 * manager, then by loading them through the module with the HTTP call mocked. Both tests share the
 * manager's one set of accepted values, which each update replaces as a whole.
 */
import { HttpFailure, http } from "@quarvel/platform/http";
import { expect, it, vi } from "vitest";
import { defaultConfigurations, type MobileConfiguration, mobileConfigManager } from ".";
import { mobileConfigModule } from "./module";

vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

// The last column is the value expected back; undefined means that the setting is refused and the
// built-in one holds. A key without a built-in value, like promotionId, passes unchecked.
it.each<[string, object, keyof MobileConfiguration, unknown]>([
  ["a number as text", { defaultTimeout: "20000" }, "defaultTimeout", 20_000],
  ["a time-out that ends each request", { togglesTimeout: 0 }, "togglesTimeout", undefined],
  ["a word for a number", { defaultTimeout: "long" }, "defaultTimeout", undefined],
  ["a blank list", { deepLinkList: "" }, "deepLinkList", undefined],
  ["a list as text", { deepLinkList: "[]" }, "deepLinkList", []],
  [
    "links of which one has no action",
    { deepLinkList: '[null, { "url": "/a" }, { "actionType": "Offers" }]' },
    "deepLinkList",
    [{ actionType: "Offers" }],
  ],
  ["a record for a list", { deepLinkList: {} }, "deepLinkList", undefined],
  ["a blank address", { fiberPlansUrl: " " }, "fiberPlansUrl", undefined],
  ["a blank that turns maps' streets off", { mapTilesUrl: "" }, "mapTilesUrl", ""],
  ["an empty table", { upgradableDevices: {} }, "upgradableDevices", {}],
  ["what only the carrier knows", { promotionId: 7 }, "promotionId" as "deviceUri", 7],
])("reads %s", (_, values, key, read) => {
  mobileConfigManager.update(values);
  // Only undefined falls back here, so an accepted "" or [] is compared as it is.
  expect(mobileConfigManager.getConfigValue(key)).toEqual(read ?? defaultConfigurations[key]);
  // Without this reset the row's value would still hold in the next test.
  mobileConfigManager.update({});
});

it("takes over what the remote configuration names, and nothing from a broken one", async () => {
  const builtIn = mobileConfigManager.getConfigValue("defaultTimeout");
  const polling = mobileConfigManager.getConfigValue("defaultPollingIntervalSec");
  // Each call builds on what the one before has left in the manager, so the order of the
  // expectations matters.
  const remote = async (text: string) => {
    vi.mocked(http).mockResolvedValueOnce({ status: 200, headers: {}, text });
    await mobileConfigModule.init();
    return mobileConfigManager.getConfigValue("defaultTimeout");
  };
  expect(await remote("")).toBe(builtIn);
  expect(await remote('{"defaultTimeout":20000}')).toBe(20_000);
  // A list is no record, so no update takes place and the earlier 20,000 stays; an empty update
  // would have brought back 15,000.
  expect(await remote("[]")).toBe(20_000);
  // Rejects every further call, not just one. The load logs the failure and still resolves, so
  // init can be awaited plainly.
  vi.mocked(http).mockRejectedValue(new HttpFailure("cancelled"));
  await mobileConfigModule.init();
  expect(mobileConfigManager.getConfigValue("defaultTimeout")).toBe(20_000);
  expect(mobileConfigManager.getConfigValue("defaultPollingIntervalSec")).toBe(polling);
  expect(mobileConfigManager.getConfigValue("noSuchKey")).toBeUndefined();
});
