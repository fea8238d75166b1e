import { featureFlagsManager } from "@quarvel/core/flags";
import { NATIVE_FLOW_ID, NativeUrl } from "@quarvel/core/types";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { addFlow } from "@quarvel/features/payments/add-flow";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
  FlowID,
} from "@quarvel/features/payments/model";
import {
  openOneClickPayment,
  openPaymentArrangement,
  openPaymentLandingPage,
} from "@quarvel/features/payments/openers";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { accountOfCard, knownAccount } from "@quarvel/features/payments/service";
import { isPaying } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { getActiveRoutePath, rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openAutopayOf } from "./openAutopayOf";
import { parkLink } from "./parkedLink";
import { text } from "./texts";

/** In seconds: also for who has just come by the link, while the app opens. */
const TOAST_TIMEOUT = 10;

const ownAccounts = () => loginModule.getAccountInfo()?.accounts;

/** The account that a link or a card names, each in its own way, else the customer's first. */
function accountOf({ ban, accountNumber }: Record<string, unknown>): string | undefined {
  const isGiven = (named: unknown): named is string => typeof named === "string" && named !== "";
  const named = [ban, accountNumber].find(isGiven);
  if (!named) return ownAccounts()?.[0]?.ban;
  return isKnown(named) ? named : (loginModule.accountLike(named)?.ban ?? named);
}

/** A card or an account may be typed there: such a link only has to bring the app to the front. */
function isAddingMethodFor(accountNumber: string, url: string | undefined): boolean {
  const path = getActiveRoutePath(rootNavigationRef.current?.getRootState());
  const { value: flow } = addFlow;
  return (
    path.includes(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN) &&
    // Nothing is typed there, and what was added last may have been for another bill.
    !path.includes(AddPaymentMethodStackScreenName.SELECT_PAYMENT_METHOD_PAGE) &&
    flow.accountNumber === accountNumber &&
    flow.flowID === (url === NativeUrl.PAYMENT ? FlowID.MAKE_PAYMENT : FlowID.AUTOPAY)
  );
}

const isKnown = (accountNumber: string): boolean =>
  (ownAccounts()?.some(({ ban }) => ban === accountNumber) ?? true) ||
  accountOfCard(accountNumber) !== undefined;

/** Says so where an account isn't this customer's: another try would change nothing. */
function isForeign(accountNumber: string): boolean {
  if (isKnown(accountNumber)) return false;
  showPaymentToast("warning", {
    title: text("paymentLinks.unknown"),
    text: text("paymentLinks.unknownText"),
    actionButtonLabel: text("paymentLinks.seeBills"),
    action: openBills,
    toastCustomTimeout: TOAST_TIMEOUT,
  });
  return true;
}

/** Whoever has signed up for a user ID alone, or whose only account has gone. */
function tellNoAccount(): void {
  showPaymentToast("warning", { title: text("paymentLinks.none"), text: text("paymentLinks.noneText") });
}

function openBills(): void {
  if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER"))
    urlNavigationHandler.navigateToURL(NativeUrl.ACCOUNT_LANDER);
  else rootNavigation.navigate(isBilledOnAccountTab() ? "More" : "MainFeed");
}

/** The generation of the account tab's bill card. The newest tabs have no account tab. */
const isBilledOnAccountTab = () =>
  isBeforeLanders() && featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB");

/** Only the classic home has a bill card that takes links. */
const isBilledOnHome = () =>
  isBeforeLanders() && !featureFlagsManager.getFeatureFlag("SVC_ENABLE_DYNAMIC_HOME");

const isBeforeLanders = () =>
  !featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER") &&
  !featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN");

/** Serves the native links to paying and to autopay. "native://payment?needs=moreTime" is for who pays later. */
export function onUrlNavigate(originatingLink: LinkDescriptor): void {
  const [url] = (originatingLink.url ?? "").split("?");
  const params: Record<string, unknown> = {
    accountNumber: originatingLink.inFocus?.ban,
    ...getUrlParams(originatingLink.url ?? ""),
    ...originatingLink.pageParams,
  };
  const accountNumber = accountOf(params);
  if (!accountNumber) {
    tellNoAccount();
    return;
  }
  if (isPaying.value || isForeign(accountNumber)) return;
  if (url === NativeUrl.PAYMENT && params.needs === "moreTime") {
    void openPaymentArrangement(accountNumber, undefined, true);
    return;
  }
  if (isAddingMethodFor(accountNumber, url)) return;

  const takesLinks = featureFlagsManager.getFeatureFlag("SVC_BP_ABP_DEEPLINK");
  if (isBilledOnAccountTab() && takesLinks) {
    rootNavigation.navigate("More", { originatingLink });
    parkLink(accountNumber, url);
  } else if (url === NativeUrl.PAYMENT) {
    openPaymentLandingPage(accountNumber);
  } else if (takesLinks && isBilledOnHome()) {
    rootNavigation.navigate("MainFeed", { originatingLink });
    parkLink(accountNumber);
  } else if (takesLinks) {
    void openAutopayOf(knownAccount(accountNumber), { isFromAnywhere: true });
  }
}

/** Serves the flows' ids. A card brings its own opener; the server and web pages name an account at most. */
export async function onNavigate(request: NativeFlowRequest): Promise<unknown> {
  if (request.openNativeScreen) return request.openNativeScreen();
  if (request.nativeFlowId === NATIVE_FLOW_ID.billBreakdownPage) {
    const isBuiltIn = featureFlagsManager.getFeatureFlag("SVC_ENABLE_BILL_BREAKDOWN_PAGE_SKELETON");
    return isBuiltIn
      ? rootNavigation.navigate("billBreakdown")
      : nativeFlowNavigationHandler.onUrlNavigation(request);
  }

  const { isFromAnywhere } = request;
  const accountNumber = request.accountNumber || accountOf({ ...request.pageParams });
  if (!accountNumber) return nativeFlowNavigationHandler.onUrlNavigation(request);
  if (isForeign(accountNumber)) return undefined;
  if (request.nativeFlowId !== NATIVE_FLOW_ID.oneClickPayment)
    return openAutopayOf(knownAccount(accountNumber), { isFromAnywhere });
  return request.pageParams?.needs === "moreTime"
    ? openPaymentArrangement(accountNumber, request, isFromAnywhere)
    : openOneClickPayment(accountNumber, undefined, undefined, undefined, request, isFromAnywhere);
}
