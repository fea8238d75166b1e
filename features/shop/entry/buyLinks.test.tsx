/*
 * Drives links to the two purchase flows through the rendered app and checks which flow begins,
 * how often and with what parameters. Each test first renders the app with a situation for the
 * waiting room, then follows a link and waits on the route, the journal of requests or a quiet
 * app. watchFlows has to be called between the two, because it spies on the root navigation and
 * counts from then on.
 */
import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { registerAgnosticDeepLinkHandler } from ".";

const openRoom: Situation = {
  prepare: (world) => world.control("waiting-room", { isOpen: true, waitMs: 1000 }),
};

/** The purchases that links have begun since, each with what its flow was given. */
function watchFlows(): () => unknown[] {
  // The spy has no implementation of its own, so the navigation still takes place. The ref has to
  // be filled, hence the app is rendered before.
  const dispatch = vi.spyOn(rootNavigationRef.current!, "dispatch");
  onTestFinished(() => dispatch.mockRestore());
  // The calls are read anew each time the returned function runs, not when the watch begins.
  return () =>
    dispatch.mock.calls.flatMap(([action]) => {
      // Actions without a payload fall out here. Wrapping params in an array makes one entry per
      // flow, even if a flow was given no params at all.
      const { name, params } = (action as { payload?: { name?: string; params?: object } }).payload ?? {};
      return name === "BuyANewDevice" || name === "ByodStackNavigator" ? [params] : [];
    });
}

/**
 * "Mail" is there to be replaced: a passage through the room puts "Queue IT" in its place.
 */
function addALine(isDeepLink: boolean) {
  const pageParams = { referralFlow: "Mail" };
  urlNavigationHandler.handleNavigate({ type: LinkType.NATIVE, url: NativeUrl.AAL, isDeepLink, pageParams });
}

// Rows without referralFlow expect it to be undefined, so "Mail" may not survive there either. The
// two faults show that a failing room lets the customer go on instead of stopping the purchase.
it.each([
  { when: "the room is open", situation: openRoom, isDeepLink: true, referralFlow: "Queue IT" },
  { when: "the link is the app's own", situation: openRoom, isDeepLink: false, referralFlow: "Mail" },
  { when: "the room is closed", situation: {}, isDeepLink: true },
  {
    when: "the room can't be asked",
    situation: { ...openRoom, faults: [{ route: "GET /waiting-room/status", status: 503 }] },
    isDeepLink: true,
  },
  {
    when: "the room's page fails",
    situation: { ...openRoom, faults: [{ route: "GET /waiting-room/line", status: 503 }] },
    isDeepLink: true,
  },
])("adding a line goes on once when $when", async ({ situation, isDeepLink, referralFlow }) => {
  const app = await renderInApp(null, situation);
  const flows = watchFlows();
  addALine(isDeepLink);
  await expect.poll(() => app.route().name).toBe("BuyNewDeviceCategoriesFS");
  // The list must have exactly one entry, so a flow begun twice fails here too.
  expect(flows()).toMatchObject([{ referralFlow }]);
});

it("shows that something happens while the room is asked, and goes on once for two presses", async () => {
  const app = await renderInApp(null);
  const flows = watchFlows();
  // Held before the links are followed, so that the second press surely comes while the first
  // question is still unanswered.
  const letThrough = holdRequests("/waiting-room/status");
  addALine(true);
  addALine(true);
  await expect.element(app.getByRole("dialog", { name: "Loading" })).toBeVisible();
  letThrough();
  await expect.poll(() => app.route().name).toBe("BuyNewDeviceCategoriesFS");
  expect(await app.journal("/waiting-room/status")).toHaveLength(1);
  expect(flows()).toHaveLength(1);
});

it("opens nothing over the payment page to which a notification leads while the room is asked", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  const letThrough = holdRequests("/waiting-room/status");
  addALine(true);
  await expect.element(app.getByRole("dialog", { name: "Loading" })).toBeVisible();
  await app.openLink(NativeUrl.PAYMENT);
  await expect.poll(() => app.route().name).toBe("makePayment");
  // The answer is released only once the payment page is open. Waiting for quiet then gives a late
  // navigation the time to show itself.
  letThrough();
  await untilQuiet();
  expect(app.route().name).toBe("makePayment");
});

it("ends the journey of somebody who leaves the line", async () => {
  const app = await renderInApp(null, openRoom);
  const flows = watchFlows();
  addALine(true);
  await expect.element(app.getByRole("button", { name: "Go to your account" })).toBeVisible();
  rootNavigation.goBack();
  // 1500 ms is longer than the room's wait of 1000 ms, so a turn that still counted would have
  // come up by now.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(flows()).toEqual([]);
  expect(app.route().name).toBe("Start");
});

it("lets customers wait in their own language", async () => {
  // Set before the screen renders, since the language goes out with its request: "es-US" has to
  // arrive as "es".
  const languages = vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  onTestFinished(() => languages.mockRestore());
  const app = await renderScreen("WaitingRoom", openRoom);
  await expect.poll(() => app.journal("/waiting-room/line")).toMatchObject([{ query: { lang: "es" } }]);
});

it("lets a second link take the first one's place in the line", async () => {
  const app = await renderInApp(null, {
    // The longer wait keeps the first link in line while the second one is followed.
    prepare: (world) => world.control("waiting-room", { isOpen: true, waitMs: 3000 }),
  });
  const flows = watchFlows();
  addALine(true);
  await expect.element(app.getByRole("button", { name: "Go to your account" })).toBeVisible();
  await app.haveFaults({ route: "GET /waiting-room/status", status: 503 });
  addALine(true);
  await expect.poll(() => app.route().name).toBe("BuyNewDeviceCategoriesFS");
  // One entry for two links, and with "Queue IT": the purchase came through the room, not by the
  // way round a failing status, which leaves referralFlow undefined.
  expect(flows()).toMatchObject([{ referralFlow: "Queue IT" }]);
});

it("leaves a link to the shared product page that takes it", async () => {
  await renderInApp(null);
  const flows = watchFlows();
  const asked: unknown[] = [];
  // push returns the new length, which is at least 1, so this handler notes the link and claims it
  // every time.
  registerAgnosticDeepLinkHandler(async (...link) => asked.push(link) > 0);
  // Puts back a handler that takes nothing, or the links of later tests would be claimed as well.
  onTestFinished(() => registerAgnosticDeepLinkHandler(async () => false));
  addALine(false);
  // Only the intent is passed along, as the link came with no early order.
  await expect.poll(() => asked).toEqual([[NativeUrl.AAL, { intent: "AAL" }]]);
  await untilQuiet();
  expect(flows()).toEqual([]);
});

it("carries a card's link through the room with all its parameters", async () => {
  const app = await renderInApp(null, openRoom);
  nativeFlowNavigationHandler.navigate({
    nativeFlowId: "nativeQueueIt",
    url: "/deals",
    requiresAuth: false,
    pageParams: { sku: "6712A" },
  });
  await expect.poll(() => app.links().at(-1)?.pageParams).toEqual({ sku: "6712A", referralFlow: "Queue IT" });
});

it("opens the flow for a phone of one's own with all that the link says, its page parameters first", async () => {
  const app = await renderInApp(null);
  const flows = watchFlows();
  urlNavigationHandler.handleNavigate({
    type: LinkType.NATIVE,
    url: `${NativeUrl.BYOD}?isNonWirelessUser=false&b=2`,
    pageParams: { b: "3" },
  });
  await expect.poll(() => app.route().name).toBe("ByodDeviceCategoriesFS");
  // The query's b of "2" gives way to the page's "3", and "false" remains a string.
  expect(flows()).toEqual([{ isNonWirelessUser: "false", b: "3" }]);
});
