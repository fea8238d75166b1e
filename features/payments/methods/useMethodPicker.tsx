/*
 * Runs what follows a press on a page's method row. With no methods it goes straight to adding
 * one; otherwise a flag decides between a sheet and a separate page, which both work from the same
 * offer. A chosen or added method ends in take(), which updates the store and then tells the page.
 * One ref, shared by the ways out, decides whether the closing still has to be reported.
 */
import type { FormResponse } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import { openAddPaymentMethod } from "@quarvel/features/payments/add-flow";
import {
  oneClickPaymentCtaButtons as links,
  PaymentPageDestinationUrl,
  sendMakePaymentLinkClick,
  sendMakePaymentMethodSelectionLinkClick,
  sendMakePaymentMethodSelectionPageLoad,
  sendMakePaymentPageLoadUpdated,
  sendManageAutoPayPageLoad,
} from "@quarvel/features/payments/analytics";
import { useHasApplePay } from "@quarvel/features/payments/apple-pay";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
  FlowID,
  PaymentMethodType,
  type PaymentProfile,
  type PaymentSelection,
  type WebLink,
} from "@quarvel/features/payments/model";
import {
  billAndPaymentOneClickPaymentDataSelector,
  billAndPaymentDispatch as dispatch,
  setAnalyticsMakePaymentPageParams,
  setBankAccountType,
  setNewPaymentMethod,
  setPaymentMethodErrorCode,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { useRef, useState } from "react";
import { loadRewardOffer } from "./loadRewardOffer";
import { PaymentMethodsDisplayStyle } from "./MethodRow";
import { choiceOfNewMethod, isSameMethod, type MethodChoice } from "./methodChoice";
import type { MethodDemands } from "./methodRules";
import { PaymentMethodSheet } from "./PaymentMethodSheet";
import type { MethodOffer } from "./PaymentMethods";
import { askedSelection } from "./SelectPaymentMethod";

/**
 * Methods that are undefined count as an empty list, so a press on the row then leads to adding
 * one.
 */
export interface MethodPickerOptions extends MethodDemands {
  flowID: FlowID;
  account: { accountNumber: string; isDravielBan?: boolean };
  methods: PaymentProfile[] | undefined;
  selected?: PaymentProfile;
  /** What is being paid, as a decimal text. */
  amount?: string;
  /** The page's templates for the events of choosing a card and of adding a method. */
  analytics?: FormResponse;
  saveAnalytics?: FormResponse;
  onChoose: (choice: MethodChoice) => void;
}

const isNativeAddPaymentEnabled = () => featureFlagsManager.getFeatureFlag("SVC_BP_NATIVE_ADD_PAYMENT");

/** All that lies behind a page's method row: choosing a method and adding one. The page draws `sheet` once. */
export function useMethodPicker(options: MethodPickerOptions) {
  const { flowID, account, amount, hasFutureDate, eligibility } = options;
  const { methods, putFirst } = useOfferedMethods(options.methods ?? []);
  const report = useSelectionReport(flowID, account.accountNumber);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  // The choice is made on other screens, long after this drawing.
  const page = useRef(options);
  // Renewed at each drawing, so that take() reaches the page's latest onChoose even from a
  // callback made long before.
  page.current = options;

  // The store is updated before the page hears of the choice, so the page's handler already finds
  // the old error gone and the bank account's type set.
  function take(choice: MethodChoice) {
    const { methodType, typeAdbReport } = choice.displayed;
    dispatch(setPaymentMethodErrorCode(""));
    if (methodType === PaymentMethodType.BANKACCOUNT) dispatch(setBankAccountType(typeAdbReport));
    page.current.onChoose(choice);
  }

  function onAddPaymentMethodSuccess(method: PaymentSelection) {
    dispatch(setNewPaymentMethod(null));
    // The result is marked as new, which lets choiceAmong keep it when a later list lacks it. A
    // selection that is neither a profile, a card nor a bank account gives nothing, and the choice
    // stays as it was.
    const choice = choiceOfNewMethod(account.isDravielBan ? asListed(method, methods) : method);
    if (!choice) return;
    // Only a stored method joins the list. A number typed for this payment has no profile and goes
    // to the page alone.
    if ("profile" in choice.selection) {
      putFirst(choice.displayed);
      dispatch(setAnalyticsMakePaymentPageParams({ profileStoredFlag: true }));
    }
    take(choice);
  }

  // A caller may pass its own busy setter and its own report of the press; by default the row
  // itself shows as loading.
  function add(
    setIsOpening: (isOpening: boolean) => void = setIsLoading,
    reportPress = sendMakePaymentMethodSelectionLinkClick,
  ) {
    // Leaving to add a method is no cancelling, so this has to come before anything reports the
    // closing.
    report.skipClose();
    setIsSheetOpen(false);
    const { addMethodCTA } = getAppSelector(billAndPaymentOneClickPaymentDataSelector) ?? {};
    // The web road needs all three: a payment flow, a link in the store and the native flag off.
    // It reports its own press.
    if (flowID === FlowID.MAKE_PAYMENT && addMethodCTA && !isNativeAddPaymentEnabled()) {
      return addOnWeb(addMethodCTA, account.accountNumber);
    }
    reportPress(links.addPaymentMethodLinkCTA);
    // A later day narrows what may be added. With { card: true, bank: false } acceptCheck becomes
    // false and acceptCreditCard stays as the page set it; with no eligibility both are false.
    const request = {
      flowID,
      accountNumber: account.accountNumber,
      isDravielBan: account.isDravielBan,
      methods,
      totalAmount: hasFutureDate ? undefined : amount,
      acceptCheck: hasFutureDate && !eligibility?.bank ? false : options.acceptCheck,
      acceptCreditCard: hasFutureDate && !eligibility?.card ? false : options.acceptCreditCard,
      analytics: options.saveAnalytics,
      onSuccess: onAddPaymentMethodSuccess,
    };
    void openAddPaymentMethod(request, setIsOpening);
  }

  const offer: MethodOffer = {
    ...options,
    methods,
    accountNumber: account.accountNumber,
    displayStyle: PaymentMethodsDisplayStyle[flowID === FlowID.AUTOPAY ? "AUTOPAY" : "DEFAULT"],
    // The page gets the choice at once, while the returned promise lets the list wait for the
    // points. For a later day no amount is passed, which clears the old points and asks for none.
    onChoose(choice) {
      take(choice);
      report.closed(choice.displayed.methodType);
      return loadRewardOffer(choice.displayed, hasFutureDate ? undefined : amount);
    },
  };

  function open() {
    if (methods.length === 0) {
      // There is nothing to select from: the press was on the payment page itself.
      const isPaying = flowID === FlowID.MAKE_PAYMENT;
      // An undefined argument brings in add's default, so the row shows as loading, and outside a
      // payment the usual report is used.
      return add(undefined, isPaying ? sendMakePaymentLinkClick : undefined);
    }
    report.opened();
    if (!hasSelectionPage()) return setIsSheetOpen(true);
    // Set before navigating, so that the page finds it when it opens; the route's params carry
    // plain values only.
    askedSelection.value = { offer, onAdd: add, onClosed: () => report.closed() };
    rootNavigation.navigate(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, {
      screen: AddPaymentMethodStackScreenName.SELECT_PAYMENT_METHOD_PAGE,
      params: { accountNumber: account.accountNumber, flowID },
    });
  }

  const sheet = (
    <PaymentMethodSheet
      isVisible={isSheetOpen}
      offer={offer}
      onAdd={() => add()}
      onClose={() => {
        // This also runs after a choice has been reported; closed() then finds nothing due and
        // stays silent.
        setIsSheetOpen(false);
        report.closed();
      }}
      onStepAside={(untilChosen) => {
        // The list makes way while a choice goes on elsewhere. The row is busy until that promise
        // settles, whether it succeeds or fails, and hiding the sheet isn't reported as a cancel.
        setIsLoading(true);
        void untilChosen.finally(() => setIsLoading(false));
        setIsSheetOpen(false);
        report.skipClose();
      }}
    />
  );

  // The wrapper keeps a press event from landing in add's first parameter, where it would be taken
  // for the busy setter.
  return { open, add: () => add(), isLoading, sheet };
}

/** The page's methods behind those stored since it opened, and no wallet that this device lacks. */
function useOfferedMethods(listed: PaymentProfile[]) {
  const [added, setAdded] = useState<PaymentProfile[]>([]);
  const hasApplePay = useHasApplePay();

  // An added method hides its listed twin: with A added and A, B listed, the result is A, B, and A
  // is the added copy.
  const others = listed.filter((method) => !added.some((each) => isSameMethod(each, method)));
  return {
    methods: [...added, ...others].filter(
      ({ methodType }) => hasApplePay || methodType !== PaymentMethodType.APPLE_PAY,
    ),
    // Works on the latest state, so a callback from an older drawing loses no earlier addition.
    // Adding a method again moves it to the front.
    putFirst: (method: PaymentProfile) =>
      setAdded((before) => [method, ...before.filter((each) => !isSameMethod(each, method))]),
  };
}

const hasSelectionPage = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");

/** Tells analytics of the selection's closing once for each opening. Pages report themselves, a sheet does not. */
function useSelectionReport(flowID: FlowID, accountNumber: string) {
  // A ref changes at once and redraws nothing, so two closings in a row can't both find it true.
  const isCloseDue = useRef(false);
  const isAutopay = flowID === FlowID.AUTOPAY;
  return {
    opened() {
      // A checkout reports itself.
      if (flowID === FlowID.PURCHASE) return;
      // For a purchase this line isn't reached, and closed() therefore has nothing to report
      // either.
      isCloseDue.current = true;
      if (!isAutopay) sendMakePaymentLinkClick(links.openPaymentMethodCTA);
      if (!hasSelectionPage()) sendMakePaymentMethodSelectionPageLoad(accountNumber);
    },
    skipClose() {
      isCloseDue.current = false;
    },
    closed(title?: string) {
      if (!isCloseDue.current) return;
      isCloseDue.current = false;
      // Without a title the closing counts as a cancel and takes the cancel link's title.
      const url = PaymentPageDestinationUrl[isAutopay ? "MANAGE_AUTOPAY" : "MAKE_PAYMENT"];
      // The press on click-to-pay was reported before the card network opened.
      if (title !== PaymentMethodType.MASTERCARD_CLICKTOPAY)
        sendMakePaymentMethodSelectionLinkClick({
          title: title ?? links.cancelSelectPaymentMethodCTA.title,
          url,
        });
      if (hasSelectionPage()) return;
      if (isAutopay) sendManageAutoPayPageLoad();
      else sendMakePaymentPageLoadUpdated();
    },
  };
}

/**
 * The fixed-wireless billing system keeps a method once, and pays only by the profile that it has listed. A renewed card
 * keeps its number: the expired one isn't it.
 */
function asListed(method: PaymentSelection, listed: PaymentProfile[]): PaymentSelection {
  // Typed numbers pass through unchanged. A profile is swapped for its listed, unexpired
  // counterpart, or kept as it came when the list has none.
  if (!("profile" in method)) return method;
  const { shortCardNumber, methodType } = method.profile;
  const profile = listed.find(
    (each) => !each.expired && each.shortCardNumber === shortCardNumber && each.methodType === methodType,
  );
  return profile ? { profile } : method;
}

/**
 * Actions win over the address, and this function reports no click for them. Without either, only
 * the click is reported and nothing opens.
 */
function addOnWeb({ actions, url, title, handoffType }: WebLink, ban: string): void {
  if (actions?.length) return void urlNavigationHandler.handleNavigationActions(actions, undefined, { ban });
  sendMakePaymentMethodSelectionLinkClick({ title, url });
  if (url) urlNavigationHandler.navigateToURL({ urlToNavTo: url, handoffType, inFocus: { ban } });
}
