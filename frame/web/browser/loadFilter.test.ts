/*
 * Checks what the load filter does with the addresses a page asks for: load, refuse or hand to
 * another app. The page is a plain object with spies, and the platform's question and link opening
 * are mocked, so a case is judged by the return value and by what the spies received.
 */
import { appConfig } from "@quarvel/core/config";
import { showAlert } from "@quarvel/platform/alert";
import { open } from "@quarvel/platform/links";
import { beforeEach, expect, it, vi } from "vitest";
import { openWindow, shouldStartLoadWithRequest } from "./loadFilter";
import { withCertificate } from "./pageFiles";

vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: {} }));
vi.mock("@quarvel/frame/prompts/permissions", () => ({}));
vi.mock("@quarvel/platform/alert", () => ({ showAlert: vi.fn() }));
vi.mock("@quarvel/platform/links", () => ({ canOpen: async () => true, open: vi.fn(async () => {}) }));

const OURS = "https://www.quarvel.example/support";
const BANK = "https://bank.example/sign-in";
const pageAt = (shownUrl: string) => ({
  link: undefined,
  address: shownUrl,
  shownUrl,
  load: vi.fn(),
  takeFile: vi.fn(),
});

beforeEach(() => vi.clearAllMocks());

// The filter drops an address that repeats the last one within a second, and that memory outlives
// a test, so each case has an address of its own. The last two do not open even on a yes.
it.each([
  { page: OURS, url: "tel:611", opens: true },
  { page: BANK, url: "tel:5550100", isAgreed: true, opens: true },
  { page: BANK, url: "sms:5550199", isAgreed: false, opens: false },
  { page: BANK, url: "itms-services://?action=download-manifest", isAgreed: true, opens: false },
  { page: OURS, url: "intent://pay#Intent;end", isAgreed: true, opens: false },
])("$page opens $url in another app: $opens", async ({ page, url, isAgreed = false, opens }) => {
  vi.mocked(showAlert).mockResolvedValue(isAgreed);
  expect(shouldStartLoadWithRequest({ url }, pageAt(page))).toBe(false);
  // The refusal comes back at once, while the question and the opening run on as promises; this
  // lets them finish.
  await new Promise(setImmediate);
  expect(vi.mocked(open).mock.calls).toEqual(opens ? [[url]] : []);
});

it.each([
  { url: "https://bank.example/consent", loads: true },
  { url: "javascript:alert(1)", loads: false },
  { url: "https://www.quarvel.example/msapi/v1/domivo/restart-network", loads: false },
  { url: "file:///data/user/0/prefs.xml", loads: false },
  { url: "data:text/html,<form>", loads: false },
  { url: "content://contacts/people", loads: false },
  { url: "https://www.quarvel.example@evil.example/", loads: false },
])("a page goes on to $url, also as a new window: $loads", ({ url, loads }) => {
  const page = pageAt(BANK);
  expect(shouldStartLoadWithRequest({ url }, page)).toBe(loads);
  // A new window goes through the same filter, so what it refuses must not reach `load` this way
  // either.
  openWindow(url, page);
  expect(page.load.mock.calls).toEqual(loads ? [[url]] : []);
});

it.each([
  ["http://track.example/1?to=http://a.example", "https://track.example/1?to=http://a.example"],
  ["http://192.168.1.1/status", "http://192.168.1.1/status"],
])("a store build opens %s as %s", (url, opened) => {
  appConfig.isStoreBuild = true;
  expect(withCertificate(url)).toBe(opened);
  appConfig.isStoreBuild = false;
});

// The browser closes only after the opening has been awaited, hence the `waitFor`; on the
// carrier's own page no question comes first.
it("closes a browser that has shown nothing once another app has what it was to load", async () => {
  const page = { ...pageAt(OURS), close: vi.fn() };
  shouldStartLoadWithRequest({ url: "sms:5550123" }, page);
  await vi.waitFor(() => expect(page.close).toHaveBeenCalledTimes(1));
});
