import { featureFlagsManager } from "@quarvel/core/flags";
import { network } from "@quarvel/core/network";
import { host } from "@quarvel/platform/host";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { callKobrix, kobrixService } from ".";

const sendRequest = vi.spyOn(network, "sendRequest");
const answers = (extracted: string | Error) =>
  sendRequest.mockImplementation(async (_site, path) => {
    if (path.endsWith("generateNonce")) return { payload: "nonce-1" as never };
    if (extracted instanceof Error) throw extracted;
    return { payload: extracted as never };
  });
const mobileData = (data?: string) => {
  host.general.invokeKobrixWithMobileData = (_url, _nonce, _appId, _timeoutMs, done) => done({ data });
};

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(kobrixService, { ctn: "", ctnType: "" });
});
afterEach(() => {
  vi.useRealTimers();
});

it.each([
  { what: "the older answer", isV2: false, extracted: "5550100142", ctn: "5550100142", ctnType: "" },
  {
    what: "the newer answer",
    isV2: true,
    extracted: '{"ctn":"5550100142","ctnType":"MSISDN"}',
    ctn: "5550100142",
    ctnType: "MSISDN",
  },
  {
    what: "one with the country's code",
    isV2: false,
    extracted: "+15550100142",
    ctn: "5550100142",
    ctnType: "",
  },
  {
    what: "a newer one with the country's code",
    isV2: true,
    extracted: '{"ctn":"15550100142","ctnType":"MSISDN"}',
    ctn: "5550100142",
    ctnType: "MSISDN",
  },
  { what: "a refusal", isV2: false, extracted: new Error("HTTP Status 500"), ctn: "", ctnType: "" },
])("takes “$ctn” from $what", async ({ isV2, extracted, ctn, ctnType }) => {
  vi.spyOn(featureFlagsManager, "getFeatureFlagCached").mockReturnValue(isV2);
  mobileData('{"data":"secret","status":200}');
  answers(extracted);
  const onReady = vi.fn();
  await kobrixService.init(onReady);

  expect(kobrixService).toMatchObject({ ctn, ctnType });
  expect(sendRequest.mock.lastCall?.[1]).toContain(isV2 ? "push/v2/extractCtn" : "push/extractCtn");
  expect(sendRequest.mock.lastCall?.[2]?.bodyParams).toEqual({ data: "secret", nonce: "nonce-1" });
  expect(onReady).toHaveBeenCalledOnce();
});

it.each([
  { data: '{"data":"secret"}', answer: [{ data: "secret" }] },
  { data: '{"data":"","status":404}', answer: { data: "", status: 404 } },
  { data: undefined, answer: [{ data: "", status: 0 }] },
  { data: "<html>", answer: [{ data: "", status: 0 }] },
])("reads $data", async ({ data, answer }) => {
  mobileData(data);
  expect(await callKobrix("nonce-1")).toEqual(answer);
});

it("asks again for a number that is needed and not known yet, with more patience, and keeps a known one", async () => {
  vi.spyOn(featureFlagsManager, "getFeatureFlagCached").mockReturnValue(false);
  const timeouts: number[] = [];
  host.general.invokeKobrixWithMobileData = (_url, _nonce, _appId, timeoutMs, done) => {
    timeouts.push(timeoutMs);
    done(timeouts.length > 1 ? { data: '{"data":"secret"}' } : {});
  };
  answers("5550100142");
  await kobrixService.init(() => {});
  expect(kobrixService.ctn).toBe("");
  expect(await kobrixService.neededCtn()).toBe("5550100142");
  expect(await kobrixService.neededCtn()).toBe("5550100142");
  expect(timeouts).toEqual([1000, 5000]);
});

it("does not hold the start of the app when the phone never answers", async () => {
  host.general.invokeKobrixWithMobileData = () => {};
  answers("5550100142");
  const onReady = vi.fn();
  const started = kobrixService.init(onReady);
  await vi.advanceTimersByTimeAsync(3000);
  await started;
  expect(onReady).toHaveBeenCalledOnce();
  expect(kobrixService.ctn).toBe("");
});
