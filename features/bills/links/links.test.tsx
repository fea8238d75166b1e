import { settings } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { beginAddFlow, openAddPaymentMethod } from "@quarvel/features/payments/add-flow";
import { FlowID } from "@quarvel/features/payments/model";
import { openOneClickPayment, openPaymentArrangement } from "@quarvel/features/payments/openers";
import { loginModule } from "@quarvel/frame/login/module";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { LinkType } from "@quarvel/frame/navigation/links";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { host } from "@quarvel/platform/host";
import {
  holdNavigation,
  holdRequests,
  renderInApp,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { billPdfFlowFromWeb } from "./billDocument";

const { billPdf, manageAutoPayData, oneClickPayment } = API_ROUTES.PAYMENTS;

const start = (situation?: Situation) => renderInApp(null, { customer: "jane", ...situation });
const askForBill = (value: string) =>
  billPdfFlowFromWeb({ module: "Pdf", functionName: "billPdf", data: { value } });
const answering = (body: object) => ({ faults: [{ route: `POST ${billPdf}`, body }] });

it.each([
  { statement: "20231102-7~rudu::TRUE", title: "Bill for 11/23", pdfTitle: "QUARVEL_BILL_11_23_Accessible" },
  { statement: "1~broken~STMTIDSTR::20240315-7", title: "Bill for 03/24", pdfTitle: "QUARVEL_BILL_03_24" },
  { statement: "20240315", title: "", pdfTitle: "QUARVEL_BILL__" },
])("the statement $statement is shown as $pdfTitle", async ({ statement, ...titles }) => {
  const app = await start(answering({ pdfData: "JVBE\nRi0=", ContentType: "application/PDF" }));
  await askForBill(`ACTID::004417285~ACT::TELCO~STMTIDSTR::${statement}`);
  await expect
    .poll(() => app.route())
    .toMatchObject({
      name: "WebViewPdfPreview",
      params: { ...titles, pdfSource: "data:application/pdf;base64,JVBERi0=" },
    });
});

it.each([
  { what: "an answer without a document", situation: answering({}), account: "004417285" },
  { what: "another customer's account", situation: {}, account: "004419930" },
])("says that the bill did not open after $what", async ({ situation, account }) => {
  const app = await start(situation);
  await askForBill(`ACTID::${account}~ACT::PRAXON`);
  await expect.element(app.getByText("We couldn't open this bill. Please try again.")).toBeVisible();
});

it.each([
  {
    who: "lays no bill over the page to which the customer has gone",
    asksAgain: false,
    shown: "MoreTabSettings",
  },
  { who: "opens the bill for who asks again on another page", asksAgain: true, shown: "WebViewPdfPreview" },
])("$who while it loads", async ({ asksAgain, shown }) => {
  const app = await start(answering({ pdfData: "JVBERi0=" }));
  const letThrough = holdRequests(billPdf);
  const ask = () => askForBill("ACTID::004417285~ACT::PRAXON");
  const loading = [ask()];
  rootNavigation.navigate("MoreTabSettings");
  if (asksAgain) loading.push(ask());
  letThrough();
  await Promise.all(loading);
  await expect.poll(() => app.route().name).toBe(shown);
  expect(await app.journal(billPdf)).toHaveLength(1);
});

it("a bill that the site's page asks for in an ended session opens from there at the second try", async () => {
  const app = await start();
  const pdfs = page.frameLocator(app.getByTitle("Web page")).getByRole("button", { name: /\(PDF\)/ });
  const openSite = () =>
    webNavigation.navigateToWebView({
      link: { type: LinkType.URL, url: "/acctmgmt/passthrough/history", redirectionType: "BRENLOW" },
    });
  openSite();
  await expect.element(pdfs.first()).toBeVisible();
  // The phone keeps her sign-in, as if it had been typed.
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  await pdfs.first().click();
  await expect.element(app.getByText("We couldn't open this bill. Please try again.")).toBeVisible();
  await expect.poll(() => app.route().name).toBe("Start");
  openSite();
  // Another bill: the app drops what pages say twice within a second.
  await pdfs.nth(1).click();
  await expect.poll(() => app.route().name).toBe("WebViewPdfPreview");
});

it("asks nothing for a billing system that it does not know", async () => {
  const app = await start();
  await askForBill("ACTID::004417285~ACT::praxon");
  expect(await app.journal(billPdf)).toEqual([]);
});

const LANDER = { SVC_ENABLE_ACCOUNT_LANDER: true };
const NO_LANDER = { SVC_ENABLE_ACCOUNT_LANDER: false };
const TAB = { ...NO_LANDER, SVC_ENABLE_HOME_DOMAIN: false, SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB: true };
const HOME = { ...TAB, SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB: false };
const CLASSIC_HOME = { ...HOME, SVC_ENABLE_DYNAMIC_HOME: false };
const NO_LINKS = { SVC_BP_ABP_DEEPLINK: false };

it.each([
  { link: "payment", flags: { ...TAB, ...LANDER }, opens: "oneClickPaymentHome" },
  { link: "payment", flags: TAB, opens: "More" },
  { link: "payment", flags: { ...TAB, ...NO_LINKS }, opens: "oneClickPaymentHome" },
  { link: "payment?needs=moreTime", flags: LANDER, opens: "PaymentArrangementFlowStack" },
  { link: "payment?needs=moreTime", flags: TAB, opens: "PaymentArrangementFlowStack" },
  // The newest tabs have no account tab whose card could take the link.
  { link: "payment", flags: NO_LANDER, opens: "oneClickPaymentHome" },
  { link: "autopay", flags: NO_LANDER, opens: "manageAutoPay" },
  { link: "autopay", flags: TAB, opens: "More" },
  { link: "autopay", flags: HOME, opens: "manageAutoPay" },
  { link: "autopay", flags: CLASSIC_HOME, opens: "MainFeed" },
  { link: "autopay", flags: { ...LANDER, ...NO_LINKS }, opens: undefined },
])("link %#, to $link, opens $opens", async ({ link, flags, opens }) => {
  const app = await start({ flags });
  const asked = holdNavigation();
  await app.openLink(`native://${link}`);
  await untilQuiet();
  await expect.poll(() => JSON.stringify(asked())).toEqual(opens && expect.stringContaining(`"${opens}"`));
});

it("asks nobody for a later day who has gone on to pay another bill", async () => {
  const app = await start();
  const letThrough = holdRequests(oneClickPayment, 1);
  const slow = openPaymentArrangement("004417285");
  await openOneClickPayment("318820417");
  letThrough();
  await slow;
  await untilQuiet();
  expect(app.route()).toMatchObject({ name: "makePayment", params: { accountNumber: "318820417" } });
});

it("pays for the account that a card names beside its link", async () => {
  const app = await start();
  const pageParams = { accountNumber: "318820417" };
  urlNavigationHandler.navigateToURL({ urlToNavTo: "native://payment", pageParams });
  await expect.element(app.getByRole("button", { name: "Swipe to pay $80.00" })).toBeVisible();
});

const DEEP_LINK = `${settings.siteUrl}/acctmgmt/deeplink?action=oneClickPayment&ban=`;
const SITE_PAGE = `${settings.siteUrl}/acctmgmt/billandpay/payment?ban=`;
const BANNER = `${settings.mobileSiteUrl}/myquarvel/native/smartBanner.html?url=${SITE_PAGE}`;

it.each([
  { customer: "jane", named: "****0417", opens: "318820417" },
  { customer: "jane", named: "xxxxx0417", link: SITE_PAGE, opens: "318820417" },
  { customer: "jane", named: "****0417", link: BANNER, opens: "318820417" },
  { customer: "cole", named: "****9999", opens: undefined },
  { customer: "cole", named: "****9999", link: SITE_PAGE, opens: undefined },
  { customer: "cole", named: "q7Rk2", opens: undefined },
  { customer: "dana", named: "q7Rk2", opens: "004419930" },
  { customer: "dana", named: "****0417", opens: "004419930" },
  { customer: "dana", named: "318820417", opens: undefined },
])("a letter's link %#, to pay for $named, opens $opens for $customer", async (letter) => {
  const { customer, named, link = DEEP_LINK, opens } = letter;
  const app = await renderInApp(null, { customer });
  await externalLink.open(link + named);
  if (opens)
    await expect
      .poll(() => app.route())
      .toMatchObject({ name: "makePayment", params: { accountNumber: opens } });
  else await expect.element(app.getByText("We can't find this account")).toBeVisible();
});

it.each([
  { flowID: FlowID.MAKE_PAYMENT, link: `${SITE_PAGE}004417285`, stays: true },
  { flowID: FlowID.MAKE_PAYMENT, link: `${DEEP_LINK}****7285`, stays: true },
  { flowID: FlowID.MAKE_PAYMENT, link: `${DEEP_LINK}318820417`, stays: false },
  { flowID: FlowID.AUTOPAY, link: "native://autopay?ban=004417285", stays: true },
  { flowID: FlowID.AUTOPAY, link: `${DEEP_LINK}004417285`, stays: false },
])("a card typed for $flowID stays when $link is followed: $stays", async ({ flowID, link, stays }) => {
  const app = await start();
  await openAddPaymentMethod({ flowID, accountNumber: "004417285" });
  await app.getByRole("button", { name: "Credit or debit card" }).click();
  const number = app.getByLabelText("Card number");
  await number.fill("4111");
  await (link.startsWith("native:") ? app.openLink(link) : externalLink.open(link));
  if (!stays) return await expect.poll(() => app.route().name).toBe("makePayment");
  await untilQuiet();
  await expect.element(number).toHaveValue("4111");
  expect(app.route().name).toBe("makePaymentAddCreditDebitCard");
});

it("leads from the choice of a method for one bill to the payment of another, for which a card was added before", async () => {
  const app = await start({ flagSet: "newest" });
  beginAddFlow({ flowID: FlowID.MAKE_PAYMENT, accountNumber: "004417285" });
  await openOneClickPayment("318820417");
  await app.getByRole("button", { name: /^Pay with/ }).click();
  await expect.poll(() => app.route().name).toBe("selectPaymentMethodPage");
  await app.openLink("native://payment?ban=004417285");
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "makePayment", params: { accountNumber: "004417285" } });
});

it("leads from a letter to who needs more time on to the choice of a later day, for the account that it is about", async () => {
  const app = await start();
  await externalLink.open(`${settings.siteUrl}/acctmgmt/deeplink?action=PaymentArrangement&ban=318820417`);
  const site = page.frameLocator(page.getByTitle("Web page"));
  await site.getByRole("link", { name: "Choose a later day" }).click();
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "PaymentArrangementDateModal", params: { accountNumber: "318820417" } });
});

it("says that there is nothing to pay for to who has no account", async () => {
  const app = await start({ faults: [{ route: "GET */user-accounts-info-api*", body: { accounts: [] } }] });
  await app.openLink("native://payment");
  await expect.element(app.getByText("You have no account to pay for")).toBeVisible();
});

it("opens autopay for the account that a flow names", async () => {
  const app = await start();
  nativeFlowNavigationHandler.navigate({ nativeFlowId: "manageAutoPay", accountNumber: "318820417" });
  await expect.poll(() => app.route()?.name).toBe("manageAutoPay");
  expect(await app.journal(manageAutoPayData)).toMatchObject([{ query: { selectedAcct: "318820417" } }]);
});

it("opens the bill breakdown while its flag is on", async () => {
  const app = await start({ flags: { SVC_ENABLE_BILL_BREAKDOWN_PAGE_SKELETON: true } });
  nativeFlowNavigationHandler.navigate({ nativeFlowId: "billBreakdownPage" });
  await expect
    .element(app.getByText("This month's bill is $10.00 lower than the previous bill from last month"))
    .toBeVisible();
  expect(app.getByRole("button", { name: "See what changed" }).elements()).toHaveLength(2);
});
