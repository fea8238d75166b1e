import { appConfig } from "@quarvel/core/config";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { expect, it, vi } from "vitest";
import { WebViewAuthModule } from "./webViewAuthModule";

vi.mock("@quarvel/frame/navigation/url-handler", () => ({
  urlNavigationHandler: { navigateToURI: vi.fn() },
}));

const SITE = "https://www.quarvel.example";
appConfig.brenlowBaseUrl = SITE;

it.each([
  { url: "/bill", opens: `${SITE}/bill` },
  { url: encodeURIComponent(`${SITE}/bill`), opens: `${SITE}/bill` },
  { url: "native://logout" },
  { url: "https://evil.example/password" },
  { url: encodeURIComponent("https://evil.example/password") },
  { url: `${SITE}\\@evil.example/` },
])("anybody's link to $url opens $opens", ({ url, opens }) => {
  const navigate = vi.mocked(urlNavigationHandler.navigateToURI).mockClear();
  WebViewAuthModule.onUrlNavigate({ pageParams: { url, redirectionType: "mfe" } });
  expect(navigate.mock.calls).toEqual(opens ? [[expect.objectContaining({ url: opens })]] : []);
});
