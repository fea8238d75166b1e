/*
 * Holds the names, addresses and page models that payment reports use. One table, PAGES, feeds two
 * lookups, for names and for addresses, and pageModelOf joins the two into the model sent with an
 * event. Routes are mapped onto the same page keys, so a screen can be reported from its route
 * name alone. The constants are computed as the module loads, which makes their order in the file
 * matter.
 */
import {
  FlowCodeValues,
  LineOfBusiness,
  OptionalDataFields,
  PageFunctionCategoryName,
  type PageModel,
} from "@quarvel/core/analytics";
import {
  AddPaymentMethodStackScreenName as Add,
  PaymentArrangementStackScreens as Arrangement,
  BillAndPaymentStackScreenName,
  PaymentScreenName,
} from "@quarvel/features/payments/model";

/** Each page that payments report: its name, and the end of its address. */
const PAGES = {
  MAKE_PAYMENT: ["Make Payment Pg", "makepayment"],
  MAKE_PAYMENT_METHOD_SELECTION: ["Make Payment Select Method Modal", "makepayment/selectmethod"],
  MAKE_PAYMENT_ERROR_MODAL: ["Make Payment Error Modal", "makepayment/error"],
  MAKE_PAYMENT_CONFIRMATION: ["Payment Confirmation Pg", "payment-confirmation"],
  MAKE_PAYMENT_ADD_PAYMENT_METHOD: ["Add Payment Method Pg", "makepayment/addmethod"],
  MAKE_PAYMENT_ADD_PAYMENT_METHOD_LINKING_PAGE: [
    "Add Payment Method Linking Pg",
    "makepayment/addmethod/linking",
  ],
  MAKE_PAYMENT_ADD_CREDIT_DEBIT_CARD: ["Add Credit Or Debit Card Pg", "makepayment/addmethod/card"],
  MAKE_PAYMENT_ADD_BANK_ACCOUNT: ["Add Bank Account Pg", "makepayment/addmethod/bank"],
  MAKE_PAYMENT_SELECT_BANK_OPTION: ["Select Bank Option Pg", "makepayment/addmethod/bankoption"],
  PAY_WITH_BANK_ACCOUNT_MODAL: ["Pay With Bank Account Modal", "makepayment/addmethod/linkedbank"],
  MANAGE_AUTOPAY: ["Manage AutoPay Modal", "manageautopay"],
  INSTANT_AUTOPAY_CONFIRMATION_MODAL: ["Instant AutoPay Confirmation Modal", "manageautopay/confirmation"],
  STORED_PAYMENT_METHODS: ["Stored Payment Methods Pg", "stored-payment-methods"],
  PAYMENT_HISTORY_PAGE: ["Payment History Pg", "paymenthistory"],
  SELECT_PAYMENT_DATE_MODAL: ["Select Payment Date Modal", "makepayment/date"],
  PAYMENT_ARRANGEMENT_DATE_MODAL: ["Payment Arrangement Date Modal", "paymentarrangement/date"],
  PAYMENT_ARRANGEMENT_APPROVED_MODAL: ["Payment Arrangement Approved Modal", "paymentarrangement/approved"],
  PAYMENT_ARRANGEMENT_DECLINED_MODAL: ["Payment Arrangement Declined Modal", "paymentarrangement/declined"],
} as const;

/**
 * Taken from the table's keys, so a page added to PAGES is at once part of this type and of both
 * lookups.
 */
export type PaymentPage = keyof typeof PAGES;

/**
 * Runs describe over the rows and keeps their keys. Object.fromEntries loses the key names from
 * its type, and the cast restores them; it holds because no row is dropped.
 */
const tableOf = (describe: (name: string, path: string) => string) =>
  Object.fromEntries(
    Object.entries(PAGES).map(([page, [name, path]]) => [page, describe(name, path)]),
  ) as Record<PaymentPage, string>;

/**
 * MANAGE_AUTOPAY, for example, becomes "myQuarvel Native Manage AutoPay Modal".
 */
export const PaymentPageName = tableOf((name) => `myQuarvel Native ${name}`);
/**
 * MANAGE_AUTOPAY, for example, becomes "/myquarvelapp/virtual/manageautopay".
 */
export const PaymentPageDestinationUrl = tableOf((_name, path) => `/myquarvelapp/virtual/${path}`);

export const LinkName = {
  BACK_ARROW: "Back_Arrow",
  CANCEL: "Cancel",
  CLOSE_DRAWER: "Close_Drawer",
  SAVE: "Save",
} as const;

/**
 * Both parts are optional, and sendLinkClick passes a missing one on as undefined.
 */
export interface PaymentLink {
  title?: string;
  url?: string;
}

/**
 * Titles and destinations for link reports. The satisfies check holds the entries to PaymentLink
 * while keeping their exact keys, so a misspelt entry name fails to compile.
 */
export const oneClickPaymentCtaButtons = {
  addPaymentMethodLinkCTA: {
    title: "Add a payment method",
    url: PaymentPageDestinationUrl.MAKE_PAYMENT_ADD_PAYMENT_METHOD,
  },
  cancelSelectPaymentMethodCTA: { title: LinkName.CANCEL, url: PaymentPageDestinationUrl.MAKE_PAYMENT },
  clickToPayCTA: { title: "Click to Pay", url: PaymentPageDestinationUrl.MAKE_PAYMENT },
  dismissAndNavigateToHome: { title: "Done", url: "/myquarvelapp/virtual/home" },
  openPaymentMethodCTA: {
    title: "Payment method",
    url: PaymentPageDestinationUrl.MAKE_PAYMENT_METHOD_SELECTION,
  },
} as const satisfies Record<string, PaymentLink>;

/**
 * Builds a new model on each call. The flow code is the only part besides the page that a caller
 * can vary; it defaults to PMT.
 */
export function pageModelOf(page: PaymentPage, flowCode: string = FlowCodeValues.PMT): PageModel {
  return {
    "page.pageInfo.friendlyPageName": PaymentPageName[page],
    "page.location.url": PaymentPageDestinationUrl[page],
    optionalData: {
      [OptionalDataFields.LINE_OF_BUSINESS]: LineOfBusiness.GENERAL,
      [OptionalDataFields.FLOW_CODE]: flowCode,
      [OptionalDataFields.PAGE_FUNCTION]: PageFunctionCategoryName.SERVICE,
      [OptionalDataFields.PAGE_OWNERSHIP]: "Consumer",
    },
  };
}

/**
 * These calls must stay below PaymentPageName and PaymentPageDestinationUrl: the function itself
 * is hoisted, but the two tables it reads are not ready before their own lines have run. The
 * models are shared objects, so changing one would alter later reports that use it.
 */
export const makePaymentPage = pageModelOf("MAKE_PAYMENT");
export const makePaymentAddPaymentMethodPage = pageModelOf("MAKE_PAYMENT_ADD_PAYMENT_METHOD");
export const makePaymentAddPCreditDebitCardPage = pageModelOf("MAKE_PAYMENT_ADD_CREDIT_DEBIT_CARD");
export const makePaymentSelectBankOption = pageModelOf("MAKE_PAYMENT_SELECT_BANK_OPTION");
export const makePaymentMethodSelectionPage = pageModelOf("MAKE_PAYMENT_METHOD_SELECTION");
export const makePaymentErrorModalPage = pageModelOf("MAKE_PAYMENT_ERROR_MODAL");
export const manageAutoPayModalPage = pageModelOf("MANAGE_AUTOPAY");
export const manageStoredPaymentPage = pageModelOf("STORED_PAYMENT_METHODS");
/**
 * Payment history overrides the default flow code with its own.
 */
export const paymentHistoryPage = pageModelOf("PAYMENT_HISTORY_PAGE", "BILLPAY~History");

/**
 * Keys are route names from four sets of screens, so two sets sharing a name would collide and the
 * later entry would win. Several routes may lead to one page: the arrangement confirmation screen
 * is reported as the approved modal. A route left out of the map yields undefined, and
 * sendAnalyticsPageLoad then stays silent.
 */
const PAGE_OF_ROUTE: Record<string, PaymentPage> = {
  [BillAndPaymentStackScreenName.PAYMENT_STATUS]: "MAKE_PAYMENT_CONFIRMATION",
  [PaymentScreenName.MANAGE_PAYMENT_METHODS]: "STORED_PAYMENT_METHODS",
  [Add.ADD_PAYMENT_METHOD_MAIN]: "MAKE_PAYMENT_ADD_PAYMENT_METHOD",
  [Add.ADD_PAYMENT_METHOD_LINKING_PAGE]: "MAKE_PAYMENT_ADD_PAYMENT_METHOD_LINKING_PAGE",
  [Add.ADD_CREDIT_CARD]: "MAKE_PAYMENT_ADD_CREDIT_DEBIT_CARD",
  [Add.ADD_BANK_ACCOUNT_FORM]: "MAKE_PAYMENT_ADD_BANK_ACCOUNT",
  [Add.SELECT_LINKING_METHOD_MODAL]: "MAKE_PAYMENT_SELECT_BANK_OPTION",
  [Add.PAY_WITH_BANK_ACCOUNT]: "PAY_WITH_BANK_ACCOUNT_MODAL",
  [Add.SELECT_PAYMENT_METHOD_PAGE]: "MAKE_PAYMENT_METHOD_SELECTION",
  [Arrangement.PAYMENT_ARRANGEMENT_DATE_MODAL]: "PAYMENT_ARRANGEMENT_DATE_MODAL",
  [Arrangement.PAYMENT_ARRANGEMENT_APPROVED_MODAL]: "PAYMENT_ARRANGEMENT_APPROVED_MODAL",
  [Arrangement.PAYMENT_ARRANGEMENT_CONFIRMATION_SCREEN]: "PAYMENT_ARRANGEMENT_APPROVED_MODAL",
  [Arrangement.PAYMENT_ARRANGEMENT_DECLINED_MODAL]: "PAYMENT_ARRANGEMENT_DECLINED_MODAL",
};

/** Nothing for a screen that reports itself, with figures of its own. */
export const routeNameToPageType = (routeName?: string): PaymentPage | undefined =>
  PAGE_OF_ROUTE[routeName ?? ""];
