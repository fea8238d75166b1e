import { settings } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { WebModules } from "@quarvel/core/types";
import { loginModule } from "@quarvel/frame/login/module";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { host } from "@quarvel/platform/host";
import {
  type Bench,
  renderBuilderCard,
  renderCard,
  renderInApp,
  renderScreen,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";

const COLES = "004436712";
const GRANS = "004436729";
const WORKS = "880152046";
const DSL = "207730914";

const site = () => page.frameLocator(page.getByTitle("Web page"));
const isAbout = (ban: string) =>
  expect.element(site().getByText(new RegExp(`^Signed in as .*Account ${ban}$`))).toBeVisible();

const openSite = (url: string, ban?: string, ctn?: string) =>
  webNavigation.navigateToWebView({
    link: { type: LinkType.URL, url, redirectionType: "BRENLOW", inFocus: { ban, ctn } },
  });

it.each<{ way: string; open: () => Promise<Bench>; press: string | RegExp; role?: "link"; ban: string }>([
  {
    way: "the card of a bill",
    open: () =>
      renderScreen("MyQuarvelRnBillAndPaymentUnified", {
        customer: "cole",
        params: { accountNumber: GRANS },
      }),
    press: "See bill details",
    ban: GRANS,
  },
  {
    way: "AutoPay that only the site manages",
    open: () =>
      renderScreen("MyQuarvelRnBillAndPaymentUnified", { customer: "wes", params: { accountNumber: DSL } }),
    press: /AutoPay/,
    ban: DSL,
  },
  {
    way: "a bill that is to be paid later",
    open: () => {
      const day = "2030-01-31";
      const params = { accountNumber: GRANS, billDueDate: day, maxDate: day };
      return renderScreen("PaymentArrangementFlowStack", { customer: "cole", params });
    },
    press: "See more options",
    role: "link",
    ban: GRANS,
  },
  {
    way: "a home in the list of services",
    open: () => renderCard("WBB_CARD", { customer: "wes", flagSet: "legacy" }),
    press: /Old Mill Road/,
    ban: DSL,
  },
  {
    way: "the older page of a line's plan",
    open: () =>
      renderScreen("wirelessPlanDetailsPage", {
        customer: "cole",
        flagSet: "new",
        params: { lineNumber: "5550100193" },
      }),
    press: "Change plan",
    ban: GRANS,
  },
  {
    way: "steps that choose a line",
    open: () => renderBuilderCard("WIRELESS_DEVICES_CARD", { customer: "cole" }),
    press: /^Work/,
    ban: WORKS,
  },
])(
  "shows the account of $way, whoever was looked at before",
  async ({ open, press, role = "button", ban }) => {
    const app = await open();
    const button = app.getByRole(role, { name: press });
    await expect.element(button).toBeVisible();
    openSite("/support/internet");
    await expect.element(site().getByText(/^Signed in as/)).toBeVisible();
    rootNavigation.goBack();
    await button.click();
    await isAbout(ban);
  },
);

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

it("stays on the account that the customer has chosen on the site when the page sends the browser on", async () => {
  await renderInApp(null, { customer: "cole" });
  openSite("/web-test", GRANS);
  await expect.element(site().getByRole("button", { name: "MfetoBRENLOWRedirect" })).toBeVisible();
  const siteWindow = document.querySelector("iframe")?.contentWindow as Window & {
    send(message: object): void;
  };
  await siteWindow.fetch(`/support/internet?selectedAcct=${WORKS}`);
  // The button would say the same as in the test before, and the app drops what comes twice within a second.
  const data = { url: "/acctmgmt/plans", handoffString: "BRENLOW" };
  siteWindow.send({ module: WebModules.MFE_TO_BRENLOW_REDIRECT, data });
  await isAbout(WORKS);
});

it("has a page back at once from the chat, and after another account's page once the site can be told again", async () => {
  const app = await renderInApp(null, { customer: "cole" });
  openSite("/support/internet", GRANS);
  await isAbout(GRANS);
  await app.haveFaults({ route: `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`, status: 503 });
  rootNavigation.navigate("VOZIDI_NAVIGATOR", { screen: "VOZIDI_CHAT" });
  await expect.element(page.getByTitle("Web page")).not.toBeInTheDocument();
  rootNavigation.goBack();
  await isAbout(GRANS);

  openSite("/support/wireless");
  await expect.element(site().getByText(/^Signed in as/)).toBeVisible();
  rootNavigation.goBack();
  const tryAgain = app.getByRole("button", { name: "Try again" });
  await expect.element(tryAgain).toBeVisible();
  expect(page.getByTitle("Web page").query()).toBeNull();
  await app.haveFaults();
  await tryAgain.click();
  await isAbout(GRANS);
});

it("opens a page that names no account for the chosen one, although the word of that was lost once", async () => {
  const app = await renderInApp(null, { customer: "cole" });
  openSite("/acctmgmt/billandpay/bill", GRANS);
  await isAbout(GRANS);
  rootNavigation.goBack();
  await app.haveFaults({ route: `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`, status: 503, times: 1 });
  openSite("/buy/accessories");
  await isAbout(COLES);
});

it("leads from a page of the site to the payment for the account that it shows", async () => {
  const app = await renderInApp(null, { customer: "cole" });
  openSite("/acctmgmt/billandpay", WORKS);
  await site().getByRole("link", { name: "Pay your bill" }).click();
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "makePayment", params: { accountNumber: WORKS } });
});

it("opens the page that a letter names for the account that it names", async () => {
  await renderInApp(null, { customer: "cole" });
  await externalLink.open(
    `${settings.siteUrl}/acctmgmt/deeplink?action=webviewauth&url=/support/internet&ban=${GRANS}`,
  );
  await isAbout(GRANS);
});

it("shows the bill of an only account while the site can't be told of any", async () => {
  const app = await renderInApp(null, { customer: "dana" });
  await app.haveFaults({ route: `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`, status: 503 });
  openSite("/acctmgmt/billandpay/bill", "004419930");
  await isAbout("004419930");
});

it("opens the page of one of an account's lines without the site's word, and says what it may show", async () => {
  const app = await renderInApp(null, { customer: "studio" });
  await app.haveFaults({ route: `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`, status: 503 });
  openSite("/acctmgmt/plans", "771204418", "5550100182");
  await expect.element(site().getByText(/^Signed in as/)).toBeVisible();
  await expect.element(app.getByText("This page may show another of your lines.")).toBeVisible();
});

it("opens the page that was pressed when the session had ended, once that is renewed", async () => {
  const app = await renderInApp(null, { customer: "cole" });
  const raduzaDredentials = loginModule.getCredentials();
  const saved = vi.spyOn(host.bridge, "performGetUserInfoForUser");
  onTestFinished(() => saved.mockRestore());
  saved.mockResolvedValue({ status: "SUCCESS", raduzaDredentials });
  await app.control("session-end");
  openSite("/support/internet", GRANS);
  await isAbout(GRANS);
});
