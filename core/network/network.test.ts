import { appConfig } from "@quarvel/core/config";
import { HttpFailure, type HttpRequest, http } from "@quarvel/platform/http";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { cookieService, getErrorCode, HttpError, mayHaveArrived, network } from ".";

vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));
// A phone: browsers keep cookies to themselves.
vi.mock("@quarvel/platform/device", async (original) => ({ ...(await original<object>()), isWeb: false }));

const site = "https://www.quarvel.example";
const sent = vi.mocked(http);
const requests = (): HttpRequest[] => sent.mock.calls.map(([request]) => request);

const answer = (status = 200, text = "{}", headers: Record<string, string> = {}) => ({
  status,
  text,
  headers,
});

beforeEach(async () => {
  vi.useFakeTimers();
  sent.mockReset().mockResolvedValue(answer());
  Object.assign(appConfig, { brenlowBaseUrl: site, featureFlagsUrl: site });
  await network.init({
    getCtn: () => "5550100142",
    getCtnType: () => "",
    getUserId: () => "maria",
    getUserAccountsInfo: () => undefined,
    getUserProfileAccounts: () => undefined,
    getDefaultTimeout: () => 15_000,
    getLoginState: () => true,
    getQmSessionId: () => "replay-7",
  });
});

afterEach(() => {
  vi.useRealTimers();
});

/** Lets the pauses between attempts pass. */
async function outcome<T>(pending: Promise<T>): Promise<T | Error> {
  const settled = pending.catch((error: Error) => error);
  await vi.runAllTimersAsync();
  return settled;
}

it.each([
  { base: site, path: "v1/bills", params: undefined, url: `${site}/v1/bills` },
  { base: `${site}/`, path: "//v1//bills", params: undefined, url: `${site}/v1/bills` },
  { base: `${site}/film.json`, path: "", params: undefined, url: `${site}/film.json` },
  {
    base: site,
    path: "/search?x=1",
    params: { q: "a&b ñ", page: undefined },
    url: `${site}/search?x=1&q=a%26b%20%C3%B1`,
  },
])("asks $base with $path at $url", async ({ base, path, params, url }) => {
  await network.sendRequest(base, path, { queryParams: params });
  expect(requests()[0]?.url).toBe(url);
});

describe("repeats what may pass and never a payment", () => {
  const offline = new HttpFailure("no-connection");
  it.each([
    { what: "a GET met by 503", options: {}, failure: answer(503), attempts: 2 },
    { what: "a GET without connection", options: { retryCount: 2 }, failure: offline, attempts: 3 },
    { what: "a GET met by 404", options: { retryCount: 2 }, failure: answer(404), attempts: 1 },
    { what: "a GET out of time", options: {}, failure: new HttpFailure("timeout"), attempts: 1 },
    { what: "a GET that must not", options: { retryCount: 0 }, failure: answer(503), attempts: 1 },
    { what: "a POST", options: { requestMethod: "POST" as const }, failure: offline, attempts: 1 },
  ])("$what is tried $attempts times", async ({ options, failure, attempts }) => {
    if (failure instanceof Error) sent.mockRejectedValue(failure);
    else sent.mockResolvedValue(failure);
    expect(await outcome(network.sendRequest(site, "/pay", options))).toBeInstanceOf(Error);
    expect(sent).toHaveBeenCalledTimes(attempts);
  });
});

it.each([
  { when: "the service is down", failure: answer(503, "<html>"), code: "L1000-503" },
  { when: "time runs out", failure: new HttpFailure("timeout"), code: "L1000-999" },
  { when: "there is no connection", failure: new HttpFailure("no-connection"), code: "L1000-0" },
  { when: "the answer is no JSON", failure: answer(200, "{oops"), code: "L1000-0" },
])("gives $code when $when", async ({ failure, code }) => {
  if (failure instanceof Error) sent.mockRejectedValue(failure);
  else sent.mockResolvedValue(failure);
  const error = await outcome(network.sendRequest(site, "/accounts", { retryCount: 0 }));
  expect(getErrorCode(error, "L1000")).toBe(code);
});

it.each([
  { met: "a refusal", failure: answer(422), isOpen: false },
  { met: "a server that waited in vain", failure: answer(408), isOpen: true },
  { met: "a failure behind the gateway", failure: answer(504), isOpen: true },
  { met: "a broken answer", failure: answer(200, "{oops"), isOpen: true },
  { met: "no answer", failure: new HttpFailure("no-connection"), isOpen: true },
])("a payment that met $met may have been made: $isOpen", async ({ failure, isOpen }) => {
  if (failure instanceof Error) sent.mockRejectedValue(failure);
  else sent.mockResolvedValue(failure);
  const error = await outcome(network.sendRequest(site, "/pay", { requestMethod: "POST" }));
  expect(mayHaveArrived(error)).toBe(isOpen);
});

it("hands over what the server says about a failure, and takes an empty answer for a success", async () => {
  sent.mockResolvedValueOnce(answer(409, '{"errorTitle":"Already paid"}'));
  const error = await outcome(network.sendRequest(site, "/pay", { requestMethod: "POST" }));
  expect(error).toBeInstanceOf(HttpError);
  expect(error).toMatchObject({ message: "HTTP Status 409", error: { errorTitle: "Already paid" } });

  sent.mockResolvedValueOnce(answer(204, ""));
  expect(await network.sendRequest(site, "/pay")).toEqual({ payload: undefined });
});

it("tells who the customer is to the carrier's hosts alone", async () => {
  await network.sendRequest(site, "/bills");
  await network.sendRequest("https://maps.other.example", "/tiles", { customHeaders: { accept: "image/*" } });
  await network.sendRequest(`${site}.evil.example`, "/bills");
  const [own, outside, lookalike] = requests().map(({ headers }) => headers);
  expect(own).toMatchObject({
    "client-ctn": "5550100142",
    "native-locale": "en-US",
    "qm-session-id": "replay-7",
  });
  expect(outside).toEqual({ accept: "image/*" });
  expect(lookalike).toEqual({});
});

it("has an answer's cookies in the jar before the caller goes on", async () => {
  sent.mockResolvedValueOnce(
    answer(200, "{}", { "set-cookie": "a=1; Expires=Wed, 09 Jun 2060 10:18:14 GMT; Path=/, b=2; Path=/" }),
  );
  await network.sendRequest(site, "/session");
  sent.mockResolvedValueOnce(answer(200, "{}", { "set-cookie": "c=3" }));
  await network.sendRequest(site, "/push", { skipSetCookie: true });

  const cookies = await cookieService.getDomainCookiesString("https://shop.quarvel.example/");
  expect(cookies).toMatch(/^quarvel_app=.+;accessDomain=native;a=1;b=2;$/);
  await network.sendRequest(site, "/bills");
  expect(requests()[2]?.headers?.cookie).toContain(cookies);
});

it("leaves the cookies of an answer that comes after a sign-out", async () => {
  const late = Promise.withResolvers<ReturnType<typeof answer>>();
  sent.mockReturnValueOnce(late.promise);
  const bills = network.sendRequest(site, "/bills");
  await vi.waitFor(() => expect(sent).toHaveBeenCalled());
  await cookieService.resetCookies();
  late.resolve(answer(200, "{}", { "set-cookie": "brenlowmgw=jane.session; Path=/" }));
  await bills;
  expect(await cookieService.get("brenlowmgw", site)).toBe("");
});
