import { API_ROUTES } from "@quarvel/core/config/routes";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";

const COLES = "004436712";
const GRANS = "004436729";

const site = () => page.frameLocator(page.getByTitle("Web page"));
const isAbout = (ban: string) =>
  expect.element(site().getByText(new RegExp(`^Signed in as .*Account ${ban}$`))).toBeVisible();

const openSite = (url: string, ban?: string) =>
  webNavigation.navigateToWebView({
    link: { type: LinkType.URL, url, redirectionType: "BRENLOW", inFocus: { ban } },
  });

it("keeps a page's account when the page sends the browser on, and when another page was open over it", async () => {
  await renderInApp(null, { customer: "cole" });
  openSite("/web-test", GRANS);
  await site().getByRole("button", { name: "MfetoBRENLOWRedirect" }).click();
  await isAbout(GRANS);
  openSite("/support/internet");
  await isAbout(COLES);
  rootNavigation.goBack();
  await isAbout(GRANS);
});

it("shows the bill of an only account while the site can't be told of any", async () => {
  const app = await renderInApp(null, { customer: "dana" });
  await app.haveFaults({ route: `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`, status: 503 });
  openSite("/acctmgmt/billandpay/bill", "004419930");
  await isAbout("004419930");
});
