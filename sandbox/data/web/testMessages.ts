/*
 * Holds fixed sample data for trying out what web pages send: one message for each key of
 * WebModules, and a list of labelled links. The Record type makes the compiler refuse a module
 * that has no message here. Messages are plain objects that others may pass on: the chat button in
 * waysOn.ts sends the OPEN_CHAT entry, so a change to it changes that button too. The links with
 * longer queries take them from the URLSearchParams constants, which are escaped when a template
 * turns them into text.
 */
import { NATIVE_FLOW_ID, NativeUrl, WebFuncName, type WebModules } from "@quarvel/core/types";

/**
 * Every field is optional because modules differ in what they carry: PRINT_CALL sends an empty
 * object, and PDF_LEGACY has data but no functionName.
 */
interface TestMessage {
  functionName?: string;
  data?: Record<string, unknown>;
  /**
   * Plain text that stands beside data, not in it; LOGIN puts a path here.
   */
  params?: string;
  showZelvo?: boolean;
  transferDetails?: object;
}

/** Without a statement's id the sandbox answers with the newest bill. */
const STATEMENT = "ACTID::004417285~ACT::PRAXON";

/** One message for each module that web pages know, as their pages send it. */
export const testMessages: Record<keyof typeof WebModules, TestMessage> = {
  MASTER_CARD: { functionName: WebFuncName.CLICK_2_PAY, data: {} },
  PDF: { functionName: WebFuncName.PDF_BILL, data: { value: STATEMENT } },
  PDF_LEGACY: { data: { handoffString: STATEMENT } },
  APPLE_PAY: {
    functionName: WebFuncName.CHECK_APPLE_PAY_SUPPORT,
    data: { supportedCardTypes: ["Visa"] },
  },
  GENERIC: { functionName: WebFuncName.INVOKE_REFRESH, data: { triggerValue: "billAndPayment" } },
  SHOW_NATIVE_OVERVIEW: {},
  SHOW_CBO_ON_BACK: {},
  PRINT_CALL: {},
  OPINION_LAB_CLOSED: {},
  SHOPPING_CART: { data: { itemCount: 1 } },
  OPEN_CHAT: { showZelvo: true, transferDetails: { source: "web" } },
  TRUSTLY: { functionName: WebFuncName.TRUSTLY_CLOSE },
  WEB_PAGE_LOADED: {},
  LOGOUT: { functionName: WebFuncName.LOGOUT },
  LOGIN: { functionName: WebFuncName.LOGIN, params: "/acctmgmt/billandpay/bill" },
  MFE_TO_BRENLOW_REDIRECT: { data: { url: "/acctmgmt/orders", handoffString: "BRENLOW" } },
  WEBVIEW_SCROLL_ANIMATION: { data: { scrollDirection: "Down" } },
  HEADER_FOOTER_VISIBILITY: {
    functionName: WebFuncName.SET_HEADER_AND_FOOTER_VISIBILITY,
    data: { nativeHeaderAndFooterVisibility: false },
  },
};

/**
 * In a template this becomes one query string, where "/deals" reads %2Fdeals.
 */
const choices = new URLSearchParams({
  "button-list-button-title": "Home",
  "button-list-button-action": "/deals",
  "button-list-native-flow-id": NATIVE_FLOW_ID.accountOverviewTab,
});

/**
 * The same three keys as in choices, but with another native flow id.
 */
const callAssistant = new URLSearchParams({
  "button-list-button-title": "Assistant",
  "button-list-button-action": "/support",
  "button-list-native-flow-id": NATIVE_FLOW_ID.personalAssistant,
});

const billQuestion = new URLSearchParams({ flowIdentifier: "billing", searchTerm: "Explain my bill" });
/**
 * Written out, the query reads roaming+%26+travel. Without the escaping, its ampersand would end
 * the value and begin another parameter.
 */
const chatSearch = new URLSearchParams({ vozidiSearch: "true", query: "roaming & travel" });

/** Links that the app takes out of a page, and one that it leaves there. */
export const testLinks = [
  { label: "Native URL: app feedback", url: NativeUrl.APP_FEEDBACK },
  { label: "Native URL: a choice", url: `${NativeUrl.BUTTON_LIST_ACTION_SHEET}?${choices}` },
  { label: "Native flow: call assistant", url: `${NativeUrl.BUTTON_LIST_ACTION_SHEET}?${callAssistant}` },
  { label: "Assistant: a sale", url: `${NativeUrl.VOZIDI}?linkType=salesUpgrade&source=push` },
  { label: "Assistant: a question", url: `${NativeUrl.VOZIDI}?${billQuestion}` },
  { label: "Chat: a search", url: `${NativeUrl.ZELVO_CHAT}?${chatSearch}` },
  { label: "Native deep link: assistant", url: "/acctmgmt/deeplink?action=vozidi" },
  { label: "Native deep link: account overview", url: "/acctmgmt/deeplink?action=accountOverview" },
  { label: "Native deep link: speed test", url: "/acctmgmt/deeplink?action=speedTest" },
  { label: "Native deep link that needs a sign-in", url: "/acctmgmt/deeplink?action=notificationSettings" },
  { label: "Bill payment deep link", url: "/myquarvel/native/deepLink.html?action=BillPayment" },
  { label: "Deep link to a page", url: "/acctmgmt/deeplink?action=OrderStatus" },
  { label: "Deep link that nobody knows", url: "/acctmgmt/deeplink?action=somethingElse" },
  { label: "Plain page", url: "/deals" },
];
