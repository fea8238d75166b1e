import {
  type BillingService,
  type CombinedAccountType,
  type Cta,
  type ManageAutoPayAnswer,
  PaymentScreenName,
  ServiceIcons,
  withAnswer,
} from "@quarvel/features/payments/model";
import { getManageAutoPayData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  type ManageAutoPayData,
  setManageAutoPayData,
  setNewPaymentMethod,
} from "@quarvel/features/payments/state";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type NavigationAction, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  retrieveAutopayDiscounts,
  retrieveProductDetails,
  shouldShowTenderTypePromotion,
} from "./autopayOffers";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

interface AutopayRequest {
  accountNumber: string;
  serviceName?: string;
  setIsLoading?: (isLoading: boolean) => void;
  /** The account's record, as far as the caller knows it. */
  serviceInfo?: Partial<BillingService>;
  isBillingDetailsFlow?: boolean;
  /** For who asks from no page, such as a link. */
  isFromAnywhere?: boolean;
}

interface OpenManageAutopayOptions extends AutopayRequest {
  /** Where an account goes whose autopay only the web site can change: the steps, else the address. */
  defaultActionsList?: NavigationAction[];
  defaultAutopayUrl?: string;
  defaultAutopayHandoffType?: string;
}

const openScreen = () => rootNavigation.navigate(PaymentScreenName.MANAGE_AUTOPAY);

/** Loads an account's autopay with its offers, and opens the page that manages it. */
export function openManageAutopay({
  defaultActionsList,
  defaultAutopayUrl: urlToNavTo,
  defaultAutopayHandoffType: handoffType,
  ...request
}: OpenManageAutopayOptions): Promise<boolean> {
  const inFocus = { ban: request.accountNumber };
  return whereAutopayIs(request, (place) => {
    if (place === "app") openScreen();
    else if (defaultActionsList?.length)
      void urlNavigationHandler.handleNavigationActions(defaultActionsList, undefined, inFocus);
    else if (urlToNavTo) urlNavigationHandler.navigateToURL({ urlToNavTo, handoffType, inFocus });
    else handleGenericGetDataError();
  });
}

const SERVICES: Record<string, { serviceName: string; serviceIcon: ServiceIcons } | undefined> = {
  wireless: { serviceName: "Wireless", serviceIcon: ServiceIcons.WIRELESS },
  draviel: { serviceName: "Velora", serviceIcon: ServiceIcons.DRAVIEL },
  gantrel: { serviceName: "Internet & Home Phone", serviceIcon: ServiceIcons.INTERNET_AND_HOME },
  watchTv: {
    serviceName: "Internet & Home Phone and TV",
    serviceIcon: ServiceIcons.INTERNET_AND_HOME_AND_TV,
  },
};

const COMBINED_TYPES: CombinedAccountType[] = ["Single", "Unified", "Combined"];

/** The same for the server's own buttons, which name a service by its key and the kind of bill by a number. */
export async function navigateToAutoPay(
  setIsLoading: AutopayRequest["setIsLoading"],
  accountNumber: string,
  isEnrolled: boolean,
  { url, nativeFlowId, handoffType, ctaActions }: Cta,
  serviceKey: string,
  combinedIndex: number,
): Promise<void> {
  const { serviceName, serviceIcon } = SERVICES[serviceKey] ?? {};
  const serviceInfo = {
    serviceIcon,
    combinedAccountType: COMBINED_TYPES[combinedIndex],
    autoPayDetails: { enrolled: isEnrolled },
  };
  await whereAutopayIs({ accountNumber, serviceName, setIsLoading, serviceInfo }, (place) =>
    nativeFlowNavigationHandler.navigate({
      url,
      nativeFlowId: place === "app" ? nativeFlowId : undefined,
      handoffType,
      ctaActions,
      accountNumber,
      requiresAuth: true,
      openNativeScreen: openScreen,
    }),
  );
}

/** Loads an account's autopay, and goes on with where it is managed. */
function whereAutopayIs(request: AutopayRequest, goOn: (place: "app" | "site") => unknown): Promise<boolean> {
  const { accountNumber, serviceName, setIsLoading, isFromAnywhere } = request;
  void retrieveAutopayDiscounts(accountNumber);
  return openWhenLoaded({
    isFromAnywhere,
    load: () => getManageAutoPayData({ selectedAcct: accountNumber, serviceName }),
    onLoading: setIsLoading,
    onFailed: handleGenericGetDataError,
    open(answer) {
      if (!answer.hasSystemAndDivisionId) return goOn("site");
      const data = autopayDataOf(request, answer);
      if (shouldShowTenderTypePromotion(data.serviceIcon)) {
        void retrieveProductDetails(accountNumber, data.autoPayDetails?.enrolled);
      }
      dispatch(setNewPaymentMethod(null));
      dispatch(setManageAutoPayData(data));
      goOn("app");
    },
  });
}

/** The account's record tells the enrolment and what is still to be paid where the page's answer doesn't. */
function autopayDataOf(request: AutopayRequest, answer: ManageAutoPayAnswer): ManageAutoPayData {
  const { accountNumber, serviceName, serviceInfo = {}, isBillingDetailsFlow = false } = request;
  const { amount, accountBalanceSummaryDetails, scheduledPayment } = serviceInfo;
  const { serviceIcon, autoPayDetails, combinedAccountType } = serviceInfo;
  const billDueDate = accountBalanceSummaryDetails?.billDueDate;
  const known: ManageAutoPayData = {
    accountNumber,
    serviceName,
    requestName: serviceName,
    serviceIcon,
    autoPayDetails,
    currentBill: amount && { amount, billDueDate },
    scheduledPayment,
    isPaymentRecorded: !answer.scheduledPayment,
    combinedAccountType,
    isBillingDetailsFlow,
  };
  return withAnswer(known, answer);
}
