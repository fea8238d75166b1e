/*
 * Drives the one shared service through closed web pages, web messages and direct calls, and
 * checks which triggers a listener hears. The service is initialised once, while each test gets
 * its own subscription and has it ended afterwards. What the service remembers of earlier
 * announcements carries over from test to test, so the one about sessions first moves a fake clock
 * past them.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { endSession } from "@quarvel/core/session";
import { LinkType } from "@quarvel/frame/navigation/links";
import { webService } from "@quarvel/frame/web/service";
import { RedirectionType } from "@quarvel/frame/web/types";
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { realTimeUpdateService } from ".";

const heard = vi.fn<(trigger: string) => void>();
const flag = vi.spyOn(featureFlagsManager, "getFeatureFlag");
let leave = () => {};

realTimeUpdateService.init();

beforeEach(() => {
  // The rules strip the scheme, so a page of this site matches on "localhost:4100" followed
  // directly by a path.
  appConfig.brenlowBaseUrl = "http://localhost:4100";
  flag.mockReturnValue(true);
  heard.mockClear();
  // The wrapper drops the second argument, isRepeated; otherwise the flattened calls would hold
  // booleans between the names.
  leave = realTimeUpdateService.subscribeToInvokeRefresh((trigger) => heard(trigger));
});
afterEach(() => leave());

const SITE = "https://www.quarvel.example";

// The page for payment methods meets two rules, since its address also contains
// "/acctmgmt/billpayment"; the triggers come in the order of the rules. "/support/buy" meets none,
// because a path has to follow the domain or the Spanish prefix directly.
it.each([
  { url: `${SITE}/buy/phones`, triggers: ["ORDER_OCCURRED"] },
  {
    url: `${SITE}/acctmgmt/billpayment/managepaymentmethods`,
    triggers: ["BILL_PAY_STATUS_CHANGED", "AUTOPAY_OCCURRED"],
  },
  { url: "http://localhost:4100/acctmgmt/billing", triggers: ["BILL_PAY_STATUS_CHANGED"] },
  { url: `${SITE}/es-us/acctmgmt/billing`, triggers: ["BILL_PAY_STATUS_CHANGED"] },
  { url: `${SITE}/support/buy`, triggers: [] },
  { url: undefined, triggers: [] },
])("closing $url announces $triggers", ({ url, triggers }) => {
  webService.onWebViewClosed({ url });
  // No waiting is needed: invokeRefresh is async but awaits nothing, so its listeners run within
  // the call.
  expect(heard.mock.calls.flat()).toEqual(triggers);
});

it("announces what the page of an action may have changed", () => {
  webService.onWebViewClosed({
    type: LinkType.ACTION,
    action: "makepayment",
    redirectionType: RedirectionType.BRENLOW,
  });
  expect(heard.mock.calls.flat()).toEqual(["BILL_PAY_STATUS_CHANGED"]);
});

it("announces a payment on the site's own page in every generation", () => {
  flag.mockReturnValue(false);
  // The rule for this path names no flag, so it holds although every flag reads as off.
  webService.onWebViewClosed({ url: `${SITE}/acctmgmt/billandpay?ban=1` });
  expect(heard.mock.calls.flat()).toEqual(["BILL_PAY_STATUS_CHANGED"]);
});

it("announces nothing whose flag is off, whoever sends it", () => {
  flag.mockReturnValue(false);
  webService.onWebViewClosed({ url: `${SITE}/buy` });
  const message = (triggerValue?: string) =>
    realTimeUpdateService.onWebMessage({
      module: "generic",
      functionName: "invokeRefresh",
      data: { triggerValue },
    });
  message("ORDER_OCCURRED");
  // Quotes are removed before the flag is looked up, so both spellings are held back by the same
  // flag.
  message('"ORDER_OCCURRED"');
  message(undefined);
  expect(heard).not.toHaveBeenCalled();
  // A name without an entry in triggerFlags is passed on without asking for a flag, even one that
  // UpdateTriggers does not know.
  message('"SOMETHING_NEW"');
  expect(heard).toHaveBeenCalledWith("SOMETHING_NEW");
});

it("announces a change on the site again, since the carrier's systems may not have heard of it yet", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const data = { triggerValue: "ORDER_OCCURRED" };
  realTimeUpdateService.onWebMessage({ module: "generic", functionName: "invokeRefresh", data });
  expect(heard).toHaveBeenCalledTimes(1);
  // Ten seconds take in the repeat after 5 seconds but not the one after 30, hence two calls.
  vi.advanceTimersByTime(10_000);
  expect(heard.mock.calls).toEqual([["ORDER_OCCURRED"], ["ORDER_OCCURRED"]]);
});

it("announces a change again to whoever signs in soon after it, and no older one", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const passMinutes = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000);
  // Makes whatever earlier tests announced older than the two minutes within which a session's end
  // repeats it.
  passMinutes(5);
  void realTimeUpdateService.invokeRefresh("AUTOPAY_OCCURRED");
  endSession();
  // Somebody else was here in between.
  endSession();
  expect(heard).toHaveBeenCalledTimes(1);
  passMinutes(5);
  // The first call and the repeats after 30 and 120 seconds. The second session end replaces the
  // repeats planned by the first, or there would be five calls.
  expect(heard.mock.calls).toEqual([["AUTOPAY_OCCURRED"], ["AUTOPAY_OCCURRED"], ["AUTOPAY_OCCURRED"]]);
  // The repeat at 120 seconds renewed the trigger's time. Now, at 300 seconds, it is 180 seconds
  // old, past the limit of 120, so nothing is planned.
  endSession();
  passMinutes(5);
  expect(heard).toHaveBeenCalledTimes(3);
});

it("tells the others when one listener fails, and nobody who has left", async () => {
  vi.spyOn(logger, "error").mockReturnValue();
  // Without this the wrapper from beforeEach would also call heard, and the count would be two.
  leave();
  // Subscribed first, since listeners are called in the order they joined: the failure has to come
  // before heard's turn.
  const leaveFailing = realTimeUpdateService.subscribeToInvokeRefresh(() => {
    throw new Error("No page any more");
  });
  leave = realTimeUpdateService.subscribeToInvokeRefresh(heard);
  // Subscribers are kept in a Set, so the same function counts once, and a single leave() removes
  // it.
  realTimeUpdateService.subscribeToInvokeRefresh(heard);
  await realTimeUpdateService.invokeRefresh("CART_UPDATED");
  expect(heard).toHaveBeenCalledTimes(1);

  leaveFailing();
  leave();
  await realTimeUpdateService.invokeRefresh("CART_UPDATED");
  expect(heard).toHaveBeenCalledTimes(1);
});
