import { HttpFailure, http } from "@quarvel/platform/http";
import { expect, it, vi } from "vitest";
import { mobileConfigManager } from ".";
import { mobileConfigModule } from "./module";

vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

it("takes over what the remote configuration names, and nothing from a broken one", async () => {
  const builtIn = mobileConfigManager.getConfigValue("defaultTimeout");
  const polling = mobileConfigManager.getConfigValue("defaultPollingIntervalSec");
  const remote = async (text: string) => {
    vi.mocked(http).mockResolvedValueOnce({ status: 200, headers: {}, text });
    await mobileConfigModule.init();
    return mobileConfigManager.getConfigValue("defaultTimeout");
  };
  expect(await remote("")).toBe(builtIn);
  expect(await remote('{"defaultTimeout":20000}')).toBe(20_000);
  expect(await remote("[]")).toBe(20_000);
  vi.mocked(http).mockRejectedValue(new HttpFailure("cancelled"));
  await mobileConfigModule.init();
  expect(mobileConfigManager.getConfigValue("defaultTimeout")).toBe(20_000);
  expect(mobileConfigManager.getConfigValue("defaultPollingIntervalSec")).toBe(polling);
  expect(mobileConfigManager.getConfigValue("noSuchKey")).toBeUndefined();
});
