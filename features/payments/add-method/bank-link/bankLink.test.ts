/*
 * Checks which addresses may open as a bank's sign-in, and that values written into the provider's
 * page cannot break out of its script. The address cases depend on the domains and the sign-in
 * path in the settings.
 */
import { appConfig, settings } from "@quarvel/core/config";
import { expect, it, onTestFinished, vi } from "vitest";
import { shouldOpenInAppBrowser } from "./shouldOpenInAppBrowser";
import { trustlyHtml } from "./trustlyHtml";

// Path and host must both fit, and a query counts for neither: help?next=/oauth/login fails on its
// path, login?from=trustly.com on its host.
it.each([
  { url: "https://trustly.com/start/oauth/login/?bank=1", opens: true },
  { url: "https://pay.trustly.com/oauth/login", opens: true },
  { url: "https://trustly.com/help", opens: false },
  { url: "https://trustly.com/help?next=/oauth/login", opens: false },
  { url: "http://trustly.com/oauth/login", opens: false },
  { url: "https://evil.example/oauth/login?from=trustly.com", opens: false },
  { url: "https://trustly.com.evil.example/oauth/login", opens: false },
  { url: "https://trustly.com@evil.example/oauth/login", opens: false },
])("$url opens as a bank's sign-in: $opens", ({ url, opens }) => {
  expect(shouldOpenInAppBrowser(url)).toBe(opens);
});

it("opens the development host outside store builds alone", () => {
  vi.spyOn(settings.bankLink, "developmentOrigin", "get").mockReturnValue("http://192.168.1.20:4100");
  // appConfig is shared between tests, so the flag is put back even when an expectation fails.
  onTestFinished(() => {
    appConfig.isStoreBuild = false;
  });
  const url = "http://192.168.1.20:4100/oauth/login";
  expect(shouldOpenInAppBrowser(url)).toBe(true);
  appConfig.isStoreBuild = true;
  expect(shouldOpenInAppBrowser(url)).toBe(false);
});

it("lets no field of the signed request end the page's script", () => {
  // An HTML parser ends a script at the closing tag even inside a quoted string.
  const request = { accessId: "a", merchantReference: "b", requestSignature: "</script><script>steal()" };
  expect(trustlyHtml({ ...request, flowID: "autopay" }, true)).not.toContain("<script>steal");
});
