import { appConfig } from "@quarvel/core/config";
import { endSession } from "@quarvel/core/session";
import { reducerManager, registerQueryService, store } from "@quarvel/core/store";
import { HttpFailure, type HttpResponse, http } from "@quarvel/platform/http";
import { isRejected, type UnknownAction } from "@reduxjs/toolkit";
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { createQueryApi, NETWORK_CANCELED, type NetworkConfig, network, uncheckedBaseQuery } from ".";
import { client } from "./client";

vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

const site = "https://www.quarvel.example";
let underWay: PromiseWithResolvers<HttpResponse>[] = [];
const pass = () => vi.advanceTimersByTimeAsync(100);
const answer = (index: number, status: number, name = "") =>
  underWay[index]?.resolve({ status, headers: {}, text: JSON.stringify(name) });

const bills = createQueryApi({
  reducerPath: "billsApi",
  baseQuery: uncheckedBaseQuery({ baseUrl: "bills" }),
  endpoints: (build) => ({
    load: build.query<string, string>({ query: (url) => url }),
    pay: build.mutation<string, string>({ query: (url) => ({ url, method: "POST" }) }),
  }),
});
registerQueryService(bills);
reducerManager.registerReducer("failures", (count: number = 0, action: UnknownAction) =>
  isRejected(action) ? count + 1 : count,
);
const load = () => store.dispatch(bills.endpoints.load.initiate("latest"));

beforeEach(() => {
  vi.useFakeTimers();
  endSession();
  appConfig.brenlowBaseUrl = site;
  underWay = [];
  vi.mocked(http).mockImplementation(({ signal }) => {
    const request = Promise.withResolvers<HttpResponse>();
    signal?.addEventListener("abort", () => request.reject(new HttpFailure("cancelled")));
    underWay.push(request);
    return request.promise;
  });
});
afterEach(() => vi.useRealTimers());

const WAYS: Record<string, () => Promise<unknown>> = {
  request: () => network.sendRequest(site, "bills"),
  query: load,
  "unwrapped query": () => load().unwrap(),
  mutation: () => store.dispatch(bills.endpoints.pay.initiate("pay")).unwrap(),
};

it.each(Object.entries(WAYS).flatMap(([way, ask]) => [200, 503].map((status) => ({ way, ask, status }))))(
  "a $way that is answered with $status after its customer left reaches nobody",
  async ({ ask, status }) => {
    const heard = vi.fn();
    ask().then(heard, heard);
    await pass();
    endSession();
    answer(0, status, "Jane");
    await vi.advanceTimersByTimeAsync(5000);
    expect(heard).not.toHaveBeenCalled();
    expect(underWay).toHaveLength(1);
    expect(store.getState().failures).toBe(0);
    expect(JSON.stringify(store.getState())).not.toContain("Jane");
  },
);

it("sends neither a first nor a repeated attempt in the next customer's name", async () => {
  void network.sendRequest(site, "bills");
  await pass();
  answer(0, 503);
  await pass();
  void network.sendRequest(site, "pay", { requestMethod: "POST" });
  endSession();
  await vi.advanceTimersByTimeAsync(5000);
  expect(underWay).toHaveLength(1);
});

it("sends nothing that was refused again in the next customer's name", async () => {
  const renewal = Promise.withResolvers<boolean>();
  client.networkConfig = {
    getLoginState: () => true,
    getDefaultTimeout: () => 5000,
    onRefusal: () => renewal.promise,
  } as Partial<NetworkConfig> as NetworkConfig;
  onTestFinished(() => {
    client.networkConfig = undefined;
  });
  void network.sendRequest(site, "pay", { requestMethod: "POST" });
  await pass();
  answer(0, 401);
  await pass();
  endSession();
  renewal.resolve(true);
  await pass();
  expect(underWay).toHaveLength(1);
});

it("answers the next customer's query although the last one's never ended", async () => {
  void load();
  await pass();
  endSession();
  const next = load().unwrap();
  await pass();
  answer(1, 200, "Ravi");
  expect(await next).toBe("Ravi");
});

it("answers a request that belongs to nobody, and fails one that is aborted", async () => {
  const labels = network.sendRequest(site, "labels", { outlivesSession: true });
  endSession();
  const controller = new AbortController();
  const search = network.sendRequest(site, "search", { signal: controller.signal });
  await pass();
  controller.abort();
  answer(0, 200, "labels");
  await expect(search).rejects.toThrow(NETWORK_CANCELED);
  expect((await labels).payload).toBe("labels");
});
