import { type FlagName, featureFlagsManager } from "@quarvel/core/flags";
import { beforeEach, expect, it, vi } from "vitest";
import {
  AnalyticsManager,
  AnalyticsMORVASK,
  analyticsHandler,
  analyticsModule,
  getPrevPageLoadEvent,
  PageName,
  pageLoadModalKey,
  reportedSheet,
  supportModel,
} from ".";
import { resetPreviousAnalyticData } from "./checks/repeats";

const sent: [string, { evtDetails: Record<string, unknown>; optionalData: Record<string, unknown> }][] = [];
let flagsOn: FlagName[];

beforeEach(() => {
  sent.length = 0;
  flagsOn = [];
  resetPreviousAnalyticData();
  for (const name of Object.keys(AnalyticsMORVASK) as (keyof typeof AnalyticsMORVASK)[]) {
    if (name !== "modalClosed")
      vi.spyOn(AnalyticsMORVASK, name).mockImplementation((event) => sent.push([name, event]));
  }
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((name) =>
    flagsOn.includes(name as FlagName),
  );
  analyticsModule.analyticsConfig = {
    isLoggedIn: () => true,
    getAccessId: () => "a1",
    getLoggedInBan: () => "111",
    getDeviceInFocusBan: () => "",
  };
});

const kinds = () => sent.map(([kind]) => kind);
const last = () => sent.at(-1)![1];
const home = { friendlyPageName: "Home", locationUrl: "/myquarvelapp/virtual/home" };
const bill = { friendlyPageName: "Bill", locationUrl: "/myquarvelapp/virtual/bill" };

it("sends a page once, until another page came in between", () => {
  AnalyticsManager.sendRNPageLoad(home);
  AnalyticsManager.sendRNPageLoad({ ...home, friendlyPageName: "Home again" });
  AnalyticsManager.sendRNPageLoad(home, false);
  AnalyticsManager.sendRNPageLoad(bill);
  AnalyticsManager.sendRNPageLoad(home);
  expect(sent.map(([, { evtDetails }]) => evtDetails["page.location._addressBarFullURL"])).toEqual([
    "/native/myquarvelapp/virtual/home",
    "/native/myquarvelapp/virtual/home",
    "/native/myquarvelapp/virtual/bill",
    "/native/myquarvelapp/virtual/home",
  ]);
});

it("names a link that was typed without the card's number in it", () => {
  const click = { linkName: "My card 4111 1111 1111 1111 was refused" };
  AnalyticsManager.sendRNLinkClick(click);
  AnalyticsManager.sendRNImpressionClick(click);
  AnalyticsManager.sendRNFormResponse(click);
  const names = sent.map(([, { evtDetails }]) => evtDetails.linkName);
  expect(names).toEqual(Array(3).fill("My card … was refused"));
});

it("sends the page in front again for a customer who signs in on it, or comes after another", () => {
  for (const accessId of [undefined, "a1", "a1", undefined, "b2"]) {
    analyticsModule.analyticsConfig!.getAccessId = () => accessId;
    AnalyticsManager.sendRNPageLoad(home);
  }
  expect(sent).toHaveLength(4);
});

it("reports the same modal each time it opens, and the page below it in between", () => {
  const modal = { locationUrl: "/myquarvelapp/virtual/terms", optionalData: { [pageLoadModalKey]: true } };
  AnalyticsManager.sendRNPageLoad(bill);
  AnalyticsManager.sendRNPageLoad(modal);
  AnalyticsMORVASK.modalClosed();
  AnalyticsManager.sendRNImpression({
    componentName: "Card",
    optionalData: { "page.location.url": "wrong" },
  });
  expect(last().optionalData["page.location.url"]).toBe(bill.locationUrl);
  AnalyticsManager.sendRNPageLoad(modal);
  expect(kinds()).toEqual(["sendPageLoad", "sendPageLoad", "sendImpressionView", "sendPageLoad"]);
});

it.each([
  { when: "the page names an account", given: "999", inFocus: "222", ban: "999" },
  { when: "a line is in focus", inFocus: "222", ban: "222" },
  { when: "no line is in focus", ban: undefined },
  { when: "no line is in focus, with the flag", flag: true, ban: "111" },
])("names account $ban when $when", ({ given, inFocus = "", flag, ban }) => {
  if (flag) flagsOn = ["SVC_MAS_MORVASK_SEND_SINGLE_BAN"];
  analyticsModule.analyticsConfig!.getDeviceInFocusBan = () => inFocus;
  AnalyticsManager.sendRNPageLoad({ ...home, optionalData: given ? { "user.focusBan": given } : undefined });
  expect(last().optionalData["user.focusBan"]).toBe(ban);
});

it("reports the way back only between pages that reported themselves", () => {
  AnalyticsManager.setLatestRouteName("MainFeed");
  AnalyticsManager.sendRNPageLoad(home);
  AnalyticsManager.setLatestRouteName("BillPage");
  AnalyticsManager.sendRNPageLoad(bill);

  AnalyticsManager.setBackFromRouteName("BillPage");
  AnalyticsManager.setLatestRouteName("MainFeed");
  expect(kinds()).toEqual(["sendPageLoad", "sendPageLoad", "sendBackClick"]);
  expect(last().evtDetails.linkDestinationUrl).toBe(home.locationUrl);

  AnalyticsManager.setBackFromRouteName("BillPage");
  AnalyticsManager.setLatestRouteName("MainFeed");
  expect(kinds()).toHaveLength(3);
});

const product = (name: string) => `;impression;;;event352=1;eVar243=~1~~~1~AEM~${name}~Card~~`;

it("sends one impression for each product, and again after the next page", () => {
  const cards = { "&&products": `${product("First")},${product("Second")}` };
  analyticsHandler.pageLoad(cards, "Shop", "/virtual/shop");
  analyticsHandler.pageLoad(cards, "Shop", "/virtual/shop");
  expect(kinds()).toEqual(["sendPageLoad", "sendImpressionView", "sendImpressionView"]);
  expect(sent.slice(1).map(([, { evtDetails }]) => evtDetails.contentFriendlyName)).toEqual([
    "First",
    "Second",
  ]);
  analyticsHandler.pageLoad(cards, "Deals", "/virtual/deals");
  expect(kinds()).toHaveLength(6);
});

it("keeps page and user fields out of link clicks, and makes a product's click an impression click", () => {
  const data = {
    linkDestinationUrl: "/virtual/x",
    "user.uuid": "u",
    "user.login.id": "dana",
    note: "n",
    gone: null,
  };
  analyticsHandler.trackLinkClick({ linkName: "Pay", linkPosition: "Body" }, data, supportModel());
  expect(last()).toEqual({
    evtDetails: { linkName: "Pay", linkPosition: "Body", linkDestinationUrl: "/virtual/x" },
    optionalData: { "user.uuid": "u", note: "n" },
  });
  analyticsHandler.trackLinkClick({ linkName: "See" }, { "&&products": product("Upgrade") });
  expect(sent.at(-1)).toMatchObject([
    "sendImpressionLinkClick",
    { evtDetails: { contentFriendlyName: "Upgrade" } },
  ]);
});

it.each([
  { page: PageName.CHOOSE_NEW_DEVICE, events: "scAdd,event52,event99,event48" },
  { page: PageName.CHOOSE_CURRENT_DEVICE, events: "event21,event13" },
  { page: PageName.SHOP, events: undefined },
])("tells an order on $page as $events", ({ page, events }) => {
  const data = {
    product: ";phone",
    statusCode: "0",
    successFlag: 1,
    morvaskOptionalData: { items: [{ sku: "s1" }] },
  };
  analyticsHandler.trackSubmitEvent({ linkName: "Next" }, data, page, "", [], "Upgrade_Submit");
  expect(last().evtDetails).toMatchObject({ statusCode: "0", successFlag: 1, eventCode: "Upgrade_Submit" });
  expect(last().optionalData).toEqual({
    items: [{ sku: "s1" }],
    ...(events && { "&&products": ";phone", "&&events": events }),
  });
});

it("takes a page's name from its model first, its address from the caller first", () => {
  const model = supportModel({ pageName: "A", url: "/x" });
  analyticsHandler.sendRNPageLoadIfNeeded({ ...model, optionalData: {} }, "B", "/y");
  expect(last().evtDetails).toMatchObject({
    "page.pageInfo.friendlyPageName": "A",
    "page.location.url": "/y",
    "page.pageInfo.flowCode": "CASPERY",
  });
});

it("reports the link that led to a page with its campaign, and without what could sign somebody in", () => {
  const ADDRESS = "page.location._addressBarFullURL";
  const link = "https://site.example/deeplink?action=bill&token=secret&cid=mail&url=%2Fbill%3Fid%3Dsecret";
  const more = "&next=https%253A%252F%252Fsite.example%252Fbill%253Fid%253Dsecret#id_token=secret";
  AnalyticsManager.sendRNPageLoad({ ...home, optionalData: { [ADDRESS]: link + more } });
  expect(last().optionalData[ADDRESS]).toBe(
    "https://site.example/deeplink?action=bill&token=&cid=mail&url=%2Fbill" +
      "&next=https%253A%252F%252Fsite.example%252Fbill#id_token=",
  );
});

// As the server sends them, whatever our types say.
const withNull = { ...bill, optionalData: null as never };

it.each([
  { call: "a page with null for data", report: () => AnalyticsManager.sendRNPageLoad(withNull) },
  { call: "a link click with null for data", report: () => analyticsHandler.trackLinkClick({}, null) },
  { call: "a submit of nothing", report: () => analyticsHandler.trackSubmitEvent(null, null) },
  { call: "a visit with null for data", report: () => analyticsHandler.sendRNPageLoadIfNeeded(withNull) },
  { call: "report fields with a gap", report: () => analyticsHandler.pageLoad([null as never], "Bill") },
])("sends $call as if it were empty", ({ report }) => {
  report();
  expect(sent).toHaveLength(1);
});

it("reports nothing that has no record, and still knows the page in front", () => {
  AnalyticsManager.sendRNPageLoad(bill);
  AnalyticsManager.sendRNPageLoad(undefined, false);
  AnalyticsManager.sendRNLinkClick(undefined);
  AnalyticsManager.sendRNImpression(null);
  expect(sent).toHaveLength(1);
  expect(getPrevPageLoadEvent()?.locationUrl).toBe(bill.locationUrl);
});

it("reports a window each time it opens, and the page beneath is the last one once it has closed", () => {
  const sheet = reportedSheet({ pageLoad: bill }, () => {});
  AnalyticsManager.sendRNPageLoad(home);
  for (const _time of ["first", "second"]) {
    sheet.onModalShow();
    expect(last().optionalData).toMatchObject({ [pageLoadModalKey]: true });
    sheet.onModalHide();
    expect(getPrevPageLoadEvent()?.locationUrl).toBe(home.locationUrl);
  }
  expect(sent).toHaveLength(3);
});

it("names the page beneath again once a window and the one that it had opened have closed", () => {
  const topics = reportedSheet({ pageLoad: bill }, () => {});
  const question = reportedSheet({ pageLoad: { locationUrl: "/myquarvelapp/virtual/allow" } }, () => {});
  AnalyticsManager.sendRNPageLoad(home);
  topics.onModalShow();
  question.onModalShow();
  question.onModalHide();
  expect(getPrevPageLoadEvent()?.locationUrl).toBe(bill.locationUrl);
  topics.onModalHide();
  expect(getPrevPageLoadEvent()?.locationUrl).toBe(home.locationUrl);
});

it("keeps a failure of its own from the caller", () => {
  vi.mocked(AnalyticsMORVASK.sendLinkClick).mockImplementation(() => {
    throw new Error("no room left");
  });
  expect(() => AnalyticsManager.sendRNLinkClick({ linkName: "Pay" })).not.toThrow();
});
