/*
 * Keeps the shared state of the bill cards, the payment flow, autopay and the forms for adding a
 * method in one store slice. Two small factories, set and select, produce the plain reducers and
 * selectors from a field's name; those that merge, add or work by account are written out.
 * Importing the module registers the reducer and fetches the dispatch function, so code outside
 * screens can write and read here too. A dispatched action replaces or updates a field, and the
 * matching selector returns what is stored.
 */
import { getAppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import type {
  AddPaymentData,
  AddPaymentLabels,
  BillingService,
  CombinedAccountType,
  FormPage,
  Labels,
  MakePaymentAnalyticsParams,
  ManageAutoPayAnswer,
  OneClickPaymentData,
  PaymentMethodsData,
  PaymentProfile,
  PaymentSelection,
  SelectedAccount,
  ServiceIcons,
} from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/**
 * Lays what the app itself knows of the account over the back end's answer. The added fields are
 * optional, so a bare answer fits this type as well.
 */
export interface ManageAutoPayData extends ManageAutoPayAnswer {
  serviceIcon?: ServiceIcons;
  /** The service's name as requests take it, which may be in another language than the one that is shown. */
  requestName?: string;
  /** Only the account's record has told of the scheduled payment: answers may never name it. */
  isPaymentRecorded?: boolean;
  combinedAccountType?: CombinedAccountType;
  isBillingDetailsFlow?: boolean;
  /** What the customer has last had AutoPay charge, for methods that have no id here. */
  savedMethod?: PaymentProfile;
}

/** A payment's day, once the customer has chosen another than today. */
interface ArrangementCalendarData {
  selectedDate?: string;
}

/** What the bill cards, the openers and the flows hand to each other. */
interface BillAndPaymentState {
  labels?: Labels<"modalErrorTitle" | "retryLabel" | "headerCancelBtnLabel">;
  /**
   * Also the source from which knownAccount fills in a payment's account, so what is stored here
   * shows up in the payment data.
   */
  billAndPaymentCardData?: { services?: BillingService[] };
  deepLinkBan?: string;
  deepLinkNavigationLink?: string;
  wasCalledWithDeepLink: boolean;

  selectedAccount?: SelectedAccount;
  oneClickPaymentData?: OneClickPaymentData;
  analyticsMakePaymentPageParams: MakePaymentAnalyticsParams;
  calendarData: ArrangementCalendarData;
  bankAccountType?: string;
  /**
   * An empty string stands for no error, so this field is never undefined.
   */
  paymentMethodErrorCode: string;

  manageAutoPayData?: ManageAutoPayData;
  /** By account: a slow answer for one must not take away the list of another. */
  paymentMethodsData: Record<string, PaymentMethodsData | undefined>;
  paymentMethodsNames: string[];

  addPaymentData?: AddPaymentData;
  addPaymentMethodLabels: AddPaymentLabels;
  cardFormPage?: FormPage;
  bankAccountFormPage?: FormPage;
  /** It may hold a whole card number: it stays only until the page that asked for it has taken it. */
  newPaymentMethod: PaymentSelection | null;
  showInfoDialogBanner: boolean;
  /**
   * Two separate counts: resetting or raising one leaves the other as it is.
   */
  trustlyFailureCount: number;
  limitedPaymentDataFailureCount: number;
}

/**
 * Optional fields are left out and read as undefined until they are set. The record by account and
 * the analytics object must start as objects, because their reducers write into them.
 */
const initialState: BillAndPaymentState = {
  wasCalledWithDeepLink: false,
  analyticsMakePaymentPageParams: {},
  calendarData: {},
  paymentMethodsData: {},
  paymentMethodErrorCode: "",
  paymentMethodsNames: [],
  addPaymentMethodLabels: {},
  newPaymentMethod: null,
  showInfoDialogBanner: false,
  trustlyFailureCount: 0,
  limitedPaymentDataFailureCount: 0,
};

/**
 * Builds a reducer that replaces one field whole, without merging. The type parameter ties the
 * payload to the field, so setDeepLinkBan takes a string or undefined and setTrustlyFailureCount a
 * number. For an optional field, undefined as payload clears it.
 */
const set =
  <Field extends keyof BillAndPaymentState>(field: Field) =>
  (state: BillAndPaymentState, { payload }: PayloadAction<BillAndPaymentState[Field]>) => {
    state[field] = payload;
  };

const slice = createSlice({
  name: "billAndPayment",
  initialState,
  reducers: {
    setPaymentLabels: set("labels"),
    setBillAndPaymentCardData: set("billAndPaymentCardData"),
    setDeepLinkBan: set("deepLinkBan"),
    setDeepLinkNavigationLink: set("deepLinkNavigationLink"),
    setWasCalledWithDeepLink: set("wasCalledWithDeepLink"),

    setSelectedAccount: set("selectedAccount"),
    setOneClickPaymentData: set("oneClickPaymentData"),
    // Merges, unlike the plain setters: pages can add their parameters one after another. A key
    // that comes again overwrites the old value, and one that is left out keeps it, so this action
    // cannot empty the object.
    setAnalyticsMakePaymentPageParams(state, { payload }: PayloadAction<MakePaymentAnalyticsParams>) {
      Object.assign(state.analyticsMakePaymentPageParams, payload);
    },
    setPaymentArrangementCalendarData: set("calendarData"),
    setBankAccountType: set("bankAccountType"),
    setPaymentMethodErrorCode: set("paymentMethodErrorCode"),

    setManageAutoPayData: set("manageAutoPayData"),
    // Files the list under the account number that it carries itself, so no caller can name a
    // different one. An earlier list of the same account is replaced whole.
    setPaymentMethodsData(state, { payload }: PayloadAction<PaymentMethodsData>) {
      state.paymentMethodsData[payload.accountNumber] = payload;
    },
    setPaymentMethodsNames: set("paymentMethodsNames"),

    setAddPaymentData: set("addPaymentData"),
    setPaymentAddPaymentMethodLabels: set("addPaymentMethodLabels"),
    setPaymentAddPaymentMethodCardFormPage: set("cardFormPage"),
    setPaymentAddPaymentMethodBankAccountFormPage: set("bankAccountFormPage"),
    setNewPaymentMethod: set("newPaymentMethod"),
    setShowInfoDialogBanner: set("showInfoDialogBanner"),
    setTrustlyFailureCount: set("trustlyFailureCount"),
    // Adds the payload to the count: with 2 stored, a payload of 1 gives 3. To start again from 0,
    // use setTrustlyFailureCount, which overwrites.
    updateTrustlyFailureCount(state, { payload }: PayloadAction<number>) {
      state.trustlyFailureCount += payload;
    },
    setLimitedPaymentDataFailureCount: set("limitedPaymentDataFailureCount"),
  },
});

// Has to run before a selector below is used, since they read the state under this slice's name.
// Being at the top level, it runs on import.
reducerManager.registerReducer(slice.name, slice.reducer);

/**
 * A new reducer must be named here as well before other modules can dispatch its action.
 */
export const {
  setPaymentLabels,
  setBillAndPaymentCardData,
  setDeepLinkBan,
  setDeepLinkNavigationLink,
  setWasCalledWithDeepLink,
  setSelectedAccount,
  setOneClickPaymentData,
  setAnalyticsMakePaymentPageParams,
  setPaymentArrangementCalendarData,
  setBankAccountType,
  setPaymentMethodErrorCode,
  setManageAutoPayData,
  setPaymentMethodsData,
  setPaymentMethodsNames,
  setAddPaymentData,
  setPaymentAddPaymentMethodLabels,
  setPaymentAddPaymentMethodCardFormPage,
  setPaymentAddPaymentMethodBankAccountFormPage,
  setNewPaymentMethod,
  setShowInfoDialogBanner,
  setTrustlyFailureCount,
  updateTrustlyFailureCount,
  setLimitedPaymentDataFailureCount,
} = slice.actions;

/**
 * Fetched once on import, for callers that have no hook at hand.
 */
export const billAndPaymentDispatch = getAppDispatch();

/**
 * The counterpart of set: returns the stored value itself and not a copy, so the reference stays
 * the same until the field changes and a subscriber has no reason to render again.
 */
const select =
  <Field extends keyof BillAndPaymentState>(field: Field) =>
  (state: RootState): BillAndPaymentState[Field] =>
    state[slice.name][field];

export const billAndPaymentLabelsSelector = select("labels");
/**
 * Undefined until the bill cards' data have been stored, so readers need a fallback, as
 * accountOfCard has with its empty list.
 */
export const billAndPaymentCardDataSelector = select("billAndPaymentCardData");
export const deepLinkBanSelector = select("deepLinkBan");
export const deepLinkNavigationLinkSelector = select("deepLinkNavigationLink");
export const wasCalledWithDeepLinkSelector = select("wasCalledWithDeepLink");

export const billAndPaymentSelectedAccountSelector = select("selectedAccount");
export const billAndPaymentOneClickPaymentDataSelector = select("oneClickPaymentData");
export const billAndPaymentAnalyticsMakePaymentPageParamsSelector = select("analyticsMakePaymentPageParams");
export const paymentArrangementCalendarDataSelector = select("calendarData");
export const paymentMethodErrorCodeSelector = select("paymentMethodErrorCode");

export const manageAutoPayDataSelector = select("manageAutoPayData");
/**
 * Takes the account first and gives back the selector proper. The result is undefined for an
 * account whose list has not been stored, which differs from a stored list that is empty.
 */
export const paymentMethodsDataSelector =
  (accountNumber: string) =>
  (state: RootState): PaymentMethodsData | undefined =>
    state[slice.name].paymentMethodsData[accountNumber];

export const addPaymentDataSelector = select("addPaymentData");
export const billAndPaymentAddPaymentMethodLabelsSelector = select("addPaymentMethodLabels");
export const cardFormPageSelector = select("cardFormPage");
export const bankAccountFormPageSelector = select("bankAccountFormPage");
export const trustlyFailureCountSelector = select("trustlyFailureCount");
