/*
 * Drives `host.bridge` through sign-in, renewal and sign-out in a browser page whose `fetch` is
 * replaced. Each test starts with empty session storage and a service that answers 200, and
 * `refreshStatus` lets a test change how renewals end. `pageSays` plays the part of the sign-in
 * page.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { host } from ".";

const credentials = { userId: "dana", accessId: "a1", accessToken: "t1", ctn: "2145550101" };
const realFetch = window.fetch;
let refreshStatus: number;

beforeEach(() => {
  sessionStorage.clear();
  refreshStatus = 200;
  // Renewals bring "t2" where the credentials have "t1", so the tests can tell which token is
  // saved. Other addresses answer with a page.
  window.fetch = vi.fn(async (url) =>
    url === "/signin/refresh"
      ? new Response(JSON.stringify({ ...credentials, accessToken: "t2" }), { status: refreshStatus })
      : new Response("<p>page</p>"),
  );
});

afterEach(() => {
  window.fetch = realFetch;
});

/** The page behind the frame does not exist here, so the test speaks for it. */
async function pageSays(data: unknown) {
  const frame = await vi.waitUntil(() => document.querySelector<HTMLIFrameElement>("iframe[src='/signin']"));
  const message = { data, origin: location.origin, source: frame.contentWindow };
  // Two messages that must be ignored come first, each wrong in one thing only: the source window,
  // then the origin. The frame still standing afterwards shows that neither ended the sign-in.
  window.dispatchEvent(new MessageEvent("message", { ...message, source: window }));
  window.dispatchEvent(new MessageEvent("message", { ...message, origin: "https://elsewhere.example" }));
  await Promise.resolve();
  expect(frame.isConnected).toBe(true);
  window.dispatchEvent(new MessageEvent("message", message));
}

it("signs in through the carrier's page alone, and remembers the customer", async () => {
  // Both calls are made before the page answers, and a single message has to settle both and leave
  // no frame behind.
  const [first, second] = [host.bridge.presentLogin(), host.bridge.presentLogin()];
  await pageSays({ type: "quarvel-signin", credentials });
  expect(await first).toEqual({ status: "SUCCESS", raduzaDredentials: credentials });
  expect(await second).toEqual(await first);
  expect(document.querySelector("iframe[src='/signin']")).toBeNull();
  expect(await host.bridge.getLastCredentials()).toEqual(credentials);
  expect(await host.bridge.performGetUserInfoForUser("someone else")).toEqual({ status: "FAILURE" });
});

it("tells a cancelled sign-in from one without a connection", async () => {
  const cancelled = host.bridge.presentLogin();
  await pageSays({ type: "quarvel-signin-cancelled" });
  expect(await cancelled).toEqual({ status: "CANCELLED" });

  // No page speaks here: the failed request alone has to end the sign-in.
  window.fetch = vi.fn().mockRejectedValue(new TypeError("offline"));
  expect(await host.bridge.presentLogin()).toEqual({ status: "NO_CONNECTION" });
});

it("renews the saved credentials, and keeps the old ones when that is refused or the service is down", async () => {
  expect(await host.bridge.refresh(credentials)).toMatchObject({ status: "SUCCESS" });
  expect(await host.bridge.getLastCredentials()).toMatchObject({ accessToken: "t2" });
  refreshStatus = 401;
  expect(await host.bridge.refresh(credentials)).toEqual({ status: "FAILURE", errorCode: "401" });
  refreshStatus = 503;
  expect(await host.bridge.refresh(credentials)).toMatchObject({ status: "NO_CONNECTION" });
  // This answer has status 200 but is no JSON; it must count as a service that is down, not as a
  // refusal.
  vi.mocked(window.fetch).mockResolvedValueOnce(new Response("<p>We'll be back soon</p>"));
  expect(await host.bridge.refresh(credentials)).toMatchObject({ status: "NO_CONNECTION" });
  // The token from the first renewal has outlived the three failed ones.
  expect(await host.bridge.getLastCredentials()).toMatchObject({ accessToken: "t2" });
});

it("tells a service that hangs from one that can't be reached, which is worth another try", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // This request never answers by itself and fails only when its signal is aborted, as a hanging
  // service would.
  vi.mocked(window.fetch).mockImplementationOnce(
    (_, init) => new Promise((_, fail) => init?.signal?.addEventListener("abort", fail)),
  );
  // The expectation is attached before the timers run, so the rejection has a handler by the time
  // it comes.
  const renewal = expect(host.bridge.refresh(credentials)).rejects.toMatchObject({ reason: "timeout" });
  vi.runAllTimers();
  vi.useRealTimers();
  await renewal;
  vi.mocked(window.fetch).mockRejectedValueOnce(new TypeError("offline"));
  expect(await host.bridge.refresh(credentials)).toEqual({ status: "NO_CONNECTION" });
});

it("keeps nothing of a customer who signs out, and hands their token back", async () => {
  await host.bridge.refresh(credentials);
  await host.bridge.forgetCredentials();
  // Searching the whole storage as text finds leftovers under any key.
  expect(JSON.stringify(sessionStorage)).not.toMatch(/dana|t2|2145550101/);
  expect(window.fetch).toHaveBeenLastCalledWith(
    "/signin/revoke",
    expect.objectContaining({ body: '{"accessToken":"t2"}' }),
  );
});

it("does not keep what a renewal brings after the sign-out", async () => {
  // Holding the answer back lets the sign-out finish while the renewal is still under way. The
  // late "t3" must then be neither saved nor left valid, so it is sent to be revoked as well.
  const answer = Promise.withResolvers<Response>();
  vi.mocked(window.fetch).mockReturnValueOnce(answer.promise);
  const renewal = host.bridge.refresh(credentials);
  await host.bridge.forgetCredentials();
  answer.resolve(Response.json({ ...credentials, accessToken: "t3" }));
  expect(await renewal).toEqual({ status: "FAILURE" });
  expect(await host.bridge.getLastCredentials()).toBeUndefined();
  expect(window.fetch).toHaveBeenLastCalledWith(
    "/signin/revoke",
    expect.objectContaining({ body: '{"accessToken":"t3"}' }),
  );
});
