import {
  type CombinedAccountType,
  type Cta,
  PaymentScreenName,
  ServiceIcons,
} from "@quarvel/features/payments/model";
import { getManageAutoPayData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  setManageAutoPayData,
  setNewPaymentMethod,
} from "@quarvel/features/payments/state";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type NavigationAction, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  retrieveAutopayDiscounts,
  retrieveProductDetails,
  shouldShowTenderTypePromotion,
} from "./autopayOffers";
import { handleGenericGetDataError } from "./handleGenericGetDataError";
import { createLastPress } from "./lastPress";
import { countPaymentOpenings } from "./openOneClickPayment";

interface AutopayRequest {
  accountNumber: string;
  serviceName?: string;
  setIsLoading?: (isLoading: boolean) => void;
  serviceInfo?: { serviceIcon?: ServiceIcons; combinedAccountType?: CombinedAccountType };
  isBillingDetailsFlow?: boolean;
}

interface OpenManageAutopayOptions extends AutopayRequest {
  /** Where an account goes whose autopay only the web site can change: the steps, else the address. */
  defaultActionsList?: NavigationAction[];
  defaultAutopayUrl?: string;
  defaultAutopayHandoffType?: string;
}

const openScreen = () => rootNavigation.navigate(PaymentScreenName.MANAGE_AUTOPAY);

/** Loads an account's autopay with its offers, and opens the page that manages it. */
export async function openManageAutopay(options: OpenManageAutopayOptions): Promise<void> {
  const {
    defaultActionsList,
    defaultAutopayUrl: urlToNavTo,
    defaultAutopayHandoffType: handoffType,
  } = options;
  const openedBefore = countPaymentOpenings();
  const place = await loadAutopay(options);
  // A link may ask for the page before the main page stands, so a mere change of screens does not keep it away.
  if (place === "overtaken" || countPaymentOpenings() !== openedBefore) return;

  if (place === "app") return openScreen();
  if (place === "site" && defaultActionsList?.length) {
    return urlNavigationHandler.handleNavigationActions(defaultActionsList);
  }
  if (place === "site" && urlToNavTo) return urlNavigationHandler.navigateToURL({ urlToNavTo, handoffType });
  handleGenericGetDataError();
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
  const serviceInfo = { serviceIcon, combinedAccountType: COMBINED_TYPES[combinedIndex] };
  const place = await loadAutopay({ accountNumber, serviceName, setIsLoading, serviceInfo }, isEnrolled);
  if (place === "overtaken") return;
  if (!place) return handleGenericGetDataError();

  nativeFlowNavigationHandler.navigate({
    url,
    nativeFlowId: place === "app" ? nativeFlowId : undefined,
    handoffType,
    ctaActions,
    requiresAuth: true,
    openNativeScreen: openScreen,
  });
}

const press = createLastPress();

/** Answers where the account's autopay is managed; nothing when its data did not come. */
async function loadAutopay(
  request: AutopayRequest,
  isEnrolled?: boolean,
): Promise<"app" | "site" | "overtaken" | undefined> {
  const { accountNumber, serviceName, setIsLoading, serviceInfo, isBillingDetailsFlow = false } = request;
  const isLastPress = press();
  setIsLoading?.(true);
  void retrieveAutopayDiscounts(accountNumber);
  const [error, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName });
  setIsLoading?.(false);
  if (!isLastPress()) return "overtaken";
  if (error) return undefined;
  if (!answer.hasSystemAndDivisionId) return "site";

  const data = { ...answer, ...serviceInfo, serviceIcon: serviceInfo?.serviceIcon ?? answer.serviceIcon };
  if (shouldShowTenderTypePromotion(data.serviceIcon)) {
    void retrieveProductDetails(accountNumber, isEnrolled ?? answer.autoPayDetails?.enrolled);
  }
  dispatch(setNewPaymentMethod(null));
  dispatch(setManageAutoPayData({ ...data, isBillingDetailsFlow }));
  return "app";
}
