import { appConfig, prodUrl, stageUrl } from "@quarvel/core/config";
import { beforeEach, expect, it } from "vitest";
import { cookieService } from "../cookies/cookieService";
import { type FlagReader, setFlagReader } from "../flagReader";
import { getCookieHeaderText } from "./cookieHeader";

beforeEach(async () => {
  Object.assign(appConfig, { isProd: false, yennetStack: "", azureStack: "", brenlowBaseUrl: prodUrl });
  await cookieService.resetCookies();
  for (const url of [prodUrl, stageUrl])
    await cookieService.setDomainCookiesFromString(url, "gtmntvap=old; Path=/");
});

it.each([
  {
    when: "no stack is chosen",
    change: { yennetStack: "none" },
    has: "gtmntvap=old;",
    lacks: "yennet_stack",
  },
  {
    when: "a test stack is chosen",
    change: { yennetStack: "y3" },
    has: " BRENLOWDEV=true; yennet_stack=y3;",
  },
  { when: "a cloud stack is chosen", change: { azureStack: "west" }, has: "gtmntvap=west;", lacks: "=old" },
  {
    when: "staging has a cloud stack",
    change: { azureStack: "west", brenlowBaseUrl: stageUrl },
    has: "gtmntvap=old; fsgtmntvap=west;",
  },
])("is right when $when", async ({ change, has, lacks = "undefined" }) => {
  Object.assign(appConfig, change);
  const text = await getCookieHeaderText(`${appConfig.brenlowBaseUrl}/bills`);
  expect(text).toContain(has);
  expect(text).not.toContain(lacks);
});

it("lets only the test machines of the right gateway through", async () => {
  const everythingOn = { getFeatureFlagCached: () => true } as unknown as FlagReader;
  setFlagReader(everythingOn);
  expect(await getCookieHeaderText("https://x.example")).toBe("NA_7106=kgku;KG_WII-1612=tsm_11968373;");
  appConfig.isProd = true;
  expect(await getCookieHeaderText("https://x.example")).toBe("1781_MDJQ=rajt;TX_KUU-3524=zmb_94030283;");
});
