import { appConfig, prodUrl, settings } from "@quarvel/core/config";
import * as links from "@quarvel/platform/links";
import { expect, it, vi } from "vitest";
import {
  addDeferredToUrl,
  extractDomainFromUrl,
  generateFullUrl,
  getNormalizedUrlParams,
  getUrlParams,
  leadsToService,
  openPhone,
  parseWebAddress,
  removeDeferredFromUrl,
  validateDeepLink,
} from ".";

vi.mock("@quarvel/platform/links", () => ({ canOpen: async () => true, open: vi.fn() }));

it("hands a number's hash to the dialler, which would take it for the address's end", async () => {
  openPhone("tel:*123%23");
  await vi.waitFor(() => expect(links.open).toHaveBeenCalledWith("tel:*123%23"));
});

it.each([
  ["/icons/phone.svg", "https://site.example/", "https://site.example/icons/phone.svg"],
  ["icons/phone.svg", "https://site.example", "https://site.example/icons/phone.svg"],
  ["/icons/phone.svg", "", "/icons/phone.svg"],
  ["https://cdn.example/a.png", "https://site.example", "https://cdn.example/a.png"],
])("joins %s to the base %s", (path, base, url) => {
  expect(generateFullUrl(path, base)).toBe(url);
});

it("reads a query as it stands", () => {
  expect(getUrlParams("native://x?a=1&b=2=3&a=%20&c")).toEqual({ a: "%20", b: "2", c: undefined });
  expect(getNormalizedUrlParams("native://x?title=See+my+bill")).toEqual({ title: "See my bill" });
  expect(getUrlParams("native://x")).toEqual({});
  expect(getUrlParams("native://x?next=/a?b&action=pay")).toEqual({ next: "/a?b", action: "pay" });
  expect(extractDomainFromUrl("https://site.example:80?next=/a")).toBe("site.example:80");
});

it("marks a link as deferred and leaves the rest of it untouched", () => {
  const link = "https://go.example/x?token=a%2Fb+c&deferred=N&action=pay#top";
  expect(addDeferredToUrl(link, true)).toBe("https://go.example/x?token=a%2Fb+c&action=pay&deferred=Y#top");
  expect(removeDeferredFromUrl(link)).toBe("https://go.example/x?token=a%2Fb+c&action=pay#top");
  expect(removeDeferredFromUrl("https://go.example/x?deferred=Y")).toBe("https://go.example/x");
});

it.each([
  { link: `${prodUrl}/acctmgmt/deeplink?action=pay`, valid: true },
  { link: `${appConfig.brenlowBaseUrl}/acctmgmt/deeplink/?x=1&action=pay`, valid: true },
  { link: `${settings.shortLinkUrl}/Ab1?action=pay`, valid: true },
  { link: `${settings.mobileSiteUrl}/MyQuarvel/native/deepLink.html?Action=pay`, valid: true },
  { link: `${settings.mobileSiteUrl}/myquarvel/native/deepLink.html?aa_ref=x&action=pay`, valid: true },
  { link: `${settings.mobileSiteUrl}/myquarvel/native/deepLink.html?reaction=pay`, valid: false },
  { link: `${prodUrl}/acctmgmt/deeplink`, valid: false },
  { link: `${prodUrl}/offers?action=pay`, valid: false },
  { link: `${settings.shortLinkUrl}.other.example/?action=pay`, valid: false },
  { link: `https://other.example/${prodUrl}/acctmgmt/deeplink?action=pay`, valid: false },
  { link: `${prodUrl}\\acctmgmt/deeplink?action=pay&@other.example`, valid: false },
  { link: "", valid: false },
])("$link may steer the app: $valid", ({ link, valid }) => {
  expect(validateDeepLink(link)).toBe(valid);
});

const CHANGE = "/msapi/myquarvel-native-experience/v1/domivo/passphrase-update?data=x";
it.each([
  { address: CHANGE, isService: true },
  { address: `https://site.example${CHANGE}`, isService: true },
  { address: `https://site.example/es-us/acctmgmt/../..//MsApi/v1`, isService: true },
  { address: "https://site.example/%6Dsap%2569/v1", isService: true },
  { address: "https://site.example/ms\tapi\\v1", isService: true },
  {
    address: `/acctmgmt/NativeWebHandoff?url=${encodeURIComponent(encodeURIComponent(CHANGE))}`,
    isService: true,
  },
  { address: "https://site.example/support/msapi-guide?topic=100%", isService: false },
  { address: undefined, isService: false },
])("$address leads to a service: $isService", ({ address, isService }) => {
  expect(leadsToService(address)).toBe(isService);
});

it.each([
  { text: "HTTPS://Site.Example:443/A b?c=\\#d", href: "https://site.example/A b?c=\\#d" },
  { text: "http://localhost:8080?to=a@b.example", href: "http://localhost:8080?to=a@b.example" },
  { text: "https://site.example\\@evil.example/" },
  { text: "https://site.example'@evil.example/" },
  { text: "https://site.example:80@evil.example/" },
  { text: "https://site.example\t.evil.example/" },
  { text: "https://site.example%2f.evil.example/" },
  { text: "https:///evil.example" },
  { text: "https:evil.example" },
  { text: "javascript://site.example/%0aalert(1)" },
])("reads the address $text as $href", ({ text, href }) => {
  expect(parseWebAddress(text)?.href).toBe(href);
});
