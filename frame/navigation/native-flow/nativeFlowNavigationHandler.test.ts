/*
 * Drives the shared handler through its ways of serving a request: a screen from the page map, a
 * registered consumer, or the address. Spies stand in for the two URL handler methods that would
 * carry on from there, so the assertions read what is handed over and no page opens. The handler
 * is set up once, and its page map and consumer hold for all the tests; only the recorded calls
 * are cleared in between.
 */
import { NativeUrl } from "@quarvel/core/types";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { beforeEach, expect, it, vi } from "vitest";
import { nativeFlowNavigationHandler as handler, NATIVE_FLOW_ID } from ".";

// Vitest lifts these mocks above the imports, so the URL handler already loads against them.
vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: {} }));
vi.mock("@quarvel/frame/prompts/permissions", () => ({ openSettingsPopup: vi.fn() }));

/**
 * The handler calls these methods on the same `urlNavigationHandler` object, so spying on it is
 * enough.
 */
const follow = vi.spyOn(urlNavigationHandler, "navigateToURL").mockReturnValue();
const run = vi.spyOn(urlNavigationHandler, "handleNavigationActions").mockReturnValue();
const onRootNavigation = vi.fn();
const onNavigate = vi.fn(async () => {});

handler.init({ nativeFlowPageMap: { [NATIVE_FLOW_ID.supportTab]: "Support" }, onRootNavigation });
handler.registerNavigationConsumer({ onNavigate }, NATIVE_FLOW_ID.nativeQueueIt);
// Clearing forgets calls but keeps the stubbed return values; a restore would let the real
// navigation run.
beforeEach(() => vi.clearAllMocks());

it("prefers the flow's screen, then its consumer, then the address", async () => {
  handler.navigate({ nativeFlowId: "supportTab", url: "/support" });
  expect(onRootNavigation).toHaveBeenCalledWith("Support", undefined);

  const onBusy = vi.fn();
  const request = { nativeFlowId: "nativeQueueIt", url: "/buy" };
  handler.navigate(request, onBusy);
  // The consumer has been called by the time `navigate` returns, because `ask` runs synchronously
  // up to its first await. The closing `false` comes after that await, hence the wait.
  expect(onNavigate).toHaveBeenCalledWith(request);
  await vi.waitFor(() => expect(onBusy.mock.calls).toEqual([[true], [false]]));
  expect(follow).not.toHaveBeenCalled();

  // This flow has neither a screen nor a consumer, so the address is left. `mfe` is put in upper
  // case before the redirection type is looked up.
  handler.navigate({ nativeFlowId: "costDetails", url: "/costs", handoffType: "mfe", requiresAuth: true });
  expect(follow).toHaveBeenCalledWith(
    expect.objectContaining({ urlToNavTo: "/costs", handoffType: "MFE", requiresAuth: true }),
  );
});

it("leads a flow that is newer than the app to the support page, and a button without a target nowhere", () => {
  const support = vi.spyOn(webNavigation, "navigateToWebView").mockResolvedValue();
  // Without a flow id there is nothing to report as unknown. The next request names an unserved
  // flow, but its one action already counts as a target.
  handler.navigate({ title: "Got it" });
  handler.navigate({ nativeFlowId: "costDetails", ctaActions: [{ action: "FOCUS" }] });
  expect(support).not.toHaveBeenCalled();
  handler.navigate({ nativeFlowId: "hologram" });
  expect(support.mock.calls).toMatchObject([[{ link: { url: "/support" } }]]);
});

it("opens the phone's settings where the address beside their flow is empty", () => {
  // An empty address must count as none: `||` passes over it to the system address, where `??`
  // would keep it.
  handler.navigate({ nativeFlowId: NATIVE_FLOW_ID.systemSettings, url: "" });
  expect(follow).toHaveBeenCalledWith(
    expect.objectContaining({ urlToNavTo: NativeUrl.APP_MAIN_DEVICE_SETTINGS }),
  );
});

it("tells the flow's screen which account and line are meant", () => {
  const pageParams = { tab: "plan", accountNumber: "100", lineNumber: "5550100142" };
  // The request's own line replaces the one in `pageParams`, while the account there stays. In the
  // next call no line is given, and the strict comparison demands that its key be absent, not
  // undefined.
  handler.navigate({ nativeFlowId: "supportTab", pageParams, lineNumber: "5550100143" });
  handler.navigate({ nativeFlowId: "supportTab", accountNumber: "200" });
  expect(onRootNavigation.mock.calls.map(([, params]) => params)).toStrictEqual([
    { tab: "plan", accountNumber: "100", lineNumber: "5550100143" },
    { accountNumber: "200" },
  ]);
});

it("tells the caller that a flow has opened, as it does of an address", async () => {
  const navigatedCallback = vi.fn();
  for (const nativeFlowId of ["supportTab", "nativeQueueIt"]) {
    handler.navigate({ nativeFlowId, url: "/buy" }, undefined, { navigatedCallback });
  }
  // The screen reports back at once, the consumer only after its promise has settled.
  await vi.waitFor(() => expect(navigatedCallback).toHaveBeenCalledTimes(2));
});

it("goes on from the waiting room without entering it again", () => {
  // `navigate` would ask the consumer registered for this id; `onUrlNavigation` skips that lookup.
  handler.onUrlNavigation({ nativeFlowId: "nativeQueueIt", url: "/buy" });
  expect(onNavigate).not.toHaveBeenCalled();
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ urlToNavTo: "/buy" }));
});

it("opens one page when the server's actions open one themselves", () => {
  const ctaActions = [{ action: "WEB", params: [{ key: "URL", value: "/bill" }] }];
  handler.navigate({ url: "/bill", ctaActions });
  expect(run).toHaveBeenCalledWith(ctaActions, undefined, { ban: undefined, ctn: undefined });
  expect(follow).not.toHaveBeenCalled();
});
