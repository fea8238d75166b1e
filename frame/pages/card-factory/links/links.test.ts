/*
 * Checks how card destinations become links and what a press on a card sets off. Reporting and
 * navigation are spied on and stubbed, and the platform's link functions are replaced, so the
 * tests read the recorded calls instead of leaving the app. Each test starts with empty call
 * records and with feature flags off.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { canOpen, open } from "@quarvel/platform/links";
import { beforeEach, expect, it, vi } from "vitest";
import {
  broadbandMfeRedirect,
  getLinkForDestLink,
  SLIM_WIRELINE_HOME_PHONE_CARD,
  SlimCardHandleClick,
  slimCardHandleDeepLinkClick,
} from ".";

// The module's other exports stay real. Until a test gives them results, the two replaced
// functions return undefined rather than a promise.
vi.mock("@quarvel/platform/links", async (original) => ({
  ...(await original<object>()),
  canOpen: vi.fn(),
  open: vi.fn(),
}));

const reported = vi.spyOn(AnalyticsManager, "sendRNImpressionClick").mockReturnValue();
const opened = vi.spyOn(urlNavigationHandler, "handleNavigate").mockReturnValue();
const ran = vi.spyOn(urlNavigationHandler, "handleNavigationActions").mockReturnValue();
const flag = vi.spyOn(featureFlagsManager, "getFeatureFlag");

// Clearing forgets the calls but not what a mock returns. The flag is therefore set back to false
// by hand, or the home-phone test's implementation would carry over into later tests.
beforeEach(() => {
  vi.clearAllMocks();
  flag.mockReturnValue(false);
});

const linkClick = { linkName: "See bill", linkDestinationUrl: "/bill" };
const actions = [{ action: "WEB", params: [{ key: "URL", value: "/phone" }] }];

it.each([
  { destLink: "https://deals.example/tv", link: { type: LinkType.STATIC_URL, requiresAuth: false } },
  { destLink: "native://billing", link: { type: LinkType.NATIVE, requiresAuth: false } },
  { destLink: "/acctmgmt/bill", link: { type: LinkType.URL, redirectionType: "BRENLOW" } },
  { destLink: { href: "/a", hand_off_app: "mfe" }, link: { redirectionType: "MFE", requiresAuth: true } },
  {
    destLink: { href: "https://www.quarvel.example/a", qparams: "b=1" },
    link: { type: LinkType.URL, queryParams: "b=1" },
  },
  { destLink: { href: "native://billing" }, link: { type: LinkType.NATIVE, requiresAuth: true } },
  {
    destLink: { href: "/a", action_type: "PayBill", qparams: "ban=1", hand_off_app: "constructor" },
    link: { type: LinkType.ACTION, action: "PayBill", queryParams: "ban=1", redirectionType: "BRENLOW" },
  },
])("$destLink becomes a link", ({ destLink, link }) => {
  // Compares just the fields that a row lists, so a row can leave out what it isn't about.
  expect(getLinkForDestLink(destLink)).toMatchObject(link);
});

it("reports a press at the card's place, then opens the page with the card's own analytics", () => {
  const otherAnalytics = { flow: "upgrade" };
  SlimCardHandleClick(false, "/bill", "BILL_CARD", { linkClick, otherAnalytics }, 3);
  // The position 3 arrives as componentOrder, and the empty optionalData is filled in by
  // sendClickImpression, since linkClick has none.
  expect(reported).toHaveBeenCalledWith(
    expect.objectContaining({ ...linkClick, componentOrder: 3, optionalData: {} }),
  );
  expect(opened).toHaveBeenCalledWith(
    expect.objectContaining({ url: "/bill", pageParams: { analytics: otherAnalytics } }),
  );
});

it("opens a card without analytics, and does nothing for one that leads nowhere", () => {
  SlimCardHandleClick(false, "/bill", "BILL_CARD");
  expect(opened).toHaveBeenCalledTimes(1);
  // The count stays at 1 from the press before, and even a card with linkClick reports nothing
  // when it has no destination.
  SlimCardHandleClick(false, undefined, "BILL_CARD", { linkClick });
  expect(opened).toHaveBeenCalledTimes(1);
  expect(reported).not.toHaveBeenCalled();
});

// The middle row matters most: with the flag off, a record that holds just steps neither runs them
// nor opens a page.
it.each([
  { isOn: true, destLink: { actions }, steps: 1, pages: 0 },
  { isOn: false, destLink: { actions }, steps: 0, pages: 0 },
  { isOn: false, destLink: "/phone", steps: 0, pages: 1 },
])("the home-phone card runs its steps only behind its flag: $isOn, $destLink", (given) => {
  flag.mockImplementation((name) => name === "POTS_WIRELINE_CARD_VIEW_SERVICE_MFE" && given.isOn);
  SlimCardHandleClick(false, given.destLink, SLIM_WIRELINE_HOME_PHONE_CARD);
  expect(ran).toHaveBeenCalledTimes(given.steps);
  expect(opened).toHaveBeenCalledTimes(given.pages);
});

it("runs a hand-off's steps, and leaves a plain address alone", () => {
  broadbandMfeRedirect({ actions }, { linkClick }, 2);
  expect(ran).toHaveBeenCalledWith(actions);
  // Both counts stay at 1 after this call, so a plain address is neither followed nor reported
  // here.
  broadbandMfeRedirect("/internet", { linkClick });
  expect(ran).toHaveBeenCalledTimes(1);
  expect(reported).toHaveBeenCalledTimes(1);
});

it("opens the other app, or the site's page in its place, and survives a phone that refuses", async () => {
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
  // The first press is told that the app can be opened, and every later one that it can't.
  vi.mocked(canOpen).mockResolvedValueOnce(true).mockResolvedValue(false);
  const log = vi.spyOn(logger, "error").mockReturnValue();
  const press = () => slimCardHandleDeepLinkClick({ href: "/security" }, "tessaly://", "tessaly://home");
  press();
  await vi.waitFor(() => expect(open).toHaveBeenLastCalledWith("tessaly://home"));

  // Phones deny an app that the build hasn't declared, and open it all the same.
  press();
  // Waits for the count, because the address is the same as after the first press and would match
  // before the second press had done anything.
  await vi.waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  expect(open).toHaveBeenLastCalledWith("tessaly://home");

  // The first refusal is the app's and the second the site page's. The error is logged after both,
  // and the last address tried is the base address joined with "/security".
  vi.mocked(open).mockRejectedValueOnce(new Error("No app")).mockRejectedValueOnce(new Error("No browser"));
  press();
  await vi.waitFor(() => expect(log).toHaveBeenCalled());
  expect(open).toHaveBeenLastCalledWith("https://www.quarvel.example/security");
});
