/*
 * Checks the reported destination for each kind of link. The base address and the table of native
 * addresses are set before each case, and the table is emptied afterwards.
 */
import { appConfig } from "@quarvel/core/config";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { afterEach, beforeEach, expect, it } from "vitest";
import { getAnalyticsDestinationUrl, type LinkDescriptor } from ".";

beforeEach(() => {
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
  mobileConfigManager.update({ nativeUriToLinkDestinationUrlMap: { "native://fiber": "/internet/fiber" } });
});
afterEach(() => mobileConfigManager.update({}));

// The second case finds its entry because `?from=home` is cut off before the lookup. The unknown
// native address and the static link both end in the default.
it.each<{ link?: LinkDescriptor; reports: string }>([
  { link: undefined, reports: "default" },
  { link: { type: "NATIVE", url: "native://fiber?from=home" }, reports: "/internet/fiber" },
  { link: { type: "NATIVE", url: "native://unknown" }, reports: "default" },
  { link: { type: "URL", url: "bill", redirectionType: "MFE" }, reports: "https://www.quarvel.example/bill" },
  { link: { type: "STATIC_URL", url: "https://partner.example" }, reports: "default" },
])("analytics report $reports for $link", ({ link, reports }) => {
  expect(getAnalyticsDestinationUrl("default", link)).toBe(reports);
});
