import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  type Bench,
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
const sitePages = (app: Bench) =>
  app.links().flatMap(({ type, url }) => (type === LinkType.URL ? url?.replace(location.origin, "") : []));

function addALine(isDeepLink: boolean) {
  const pageParams = { referralFlow: "Mail" };
  urlNavigationHandler.handleNavigate({ type: LinkType.NATIVE, url: NativeUrl.AAL, isDeepLink, pageParams });
}

it.each([
  { when: "the room is open", situation: openRoom, isDeepLink: true, query: "?referralFlow=Queue%20IT" },
  { when: "the link is the app's own", situation: openRoom, isDeepLink: false, query: "?referralFlow=Mail" },
  { when: "the room is closed", situation: {}, isDeepLink: true, query: "" },
  {
    when: "the room can't be asked",
    situation: { ...openRoom, faults: [{ route: "GET /waiting-room/status", status: 503 }] },
    isDeepLink: true,
    query: "",
  },
  {
    when: "the room's page fails",
    situation: { ...openRoom, faults: [{ route: "GET /waiting-room/line", status: 503 }] },
    isDeepLink: true,
    query: "",
  },
])("adding a line goes on once when $when", async ({ situation, isDeepLink, query }) => {
  const app = await renderInApp(null, situation);
  addALine(isDeepLink);
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  expect(sitePages(app)).toEqual([`/buy/add-a-line${query}`]);
});

it("shows that something happens while the room is asked, and goes on once for two presses", async () => {
  const app = await renderInApp(null);
  const letThrough = holdRequests("/waiting-room/status");
  addALine(true);
  addALine(true);
  await expect.element(app.getByRole("dialog", { name: "Loading" })).toBeVisible();
  letThrough();
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  expect(await app.journal("/waiting-room/status")).toHaveLength(1);
  expect(sitePages(app)).toHaveLength(1);
});

it("ends the journey of somebody who leaves the line", async () => {
  const app = await renderInApp(null, openRoom);
  addALine(true);
  await expect.element(app.getByRole("button", { name: "Go to your account" })).toBeVisible();
  rootNavigation.goBack();
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(sitePages(app)).toEqual([]);
  expect(app.route().name).toBe("Start");
});

it("lets customers wait in their own language", async () => {
  const languages = vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  onTestFinished(() => languages.mockRestore());
  const app = await renderScreen("WaitingRoom", openRoom);
  await expect.poll(() => app.journal("/waiting-room/line")).toMatchObject([{ query: { lang: "es" } }]);
});

it("lets a second link take the first one's place in the line", async () => {
  const app = await renderInApp(null, {
    prepare: (world) => world.control("waiting-room", { isOpen: true, waitMs: 3000 }),
  });
  addALine(true);
  await expect.element(app.getByRole("button", { name: "Go to your account" })).toBeVisible();
  await app.haveFaults({ route: "GET /waiting-room/status", status: 503 });
  addALine(true);
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  expect(sitePages(app)).toEqual(["/buy/add-a-line?referralFlow=Queue%20IT"]);
});

it("leaves a link to the shared product page that takes it", async () => {
  const app = await renderInApp(null);
  const asked: unknown[] = [];
  registerAgnosticDeepLinkHandler(async (...link) => asked.push(link) > 0);
  onTestFinished(() => registerAgnosticDeepLinkHandler(async () => false));
  addALine(false);
  await expect.poll(() => asked).toEqual([[NativeUrl.AAL, { intent: "AAL" }]]);
  await untilQuiet();
  expect(sitePages(app)).toEqual([]);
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

it("hands a phone of one's own to the site, where page parameters win and nothing is encoded twice", async () => {
  const app = await renderInApp(null);
  urlNavigationHandler.handleNavigate({
    type: LinkType.NATIVE,
    url: `${NativeUrl.BYOD}?a=x%20y&b=2`,
    pageParams: { b: "3&4" },
  });
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  expect(sitePages(app)).toEqual(["/buy/byod?a=x%20y&b=3%264"]);
});
