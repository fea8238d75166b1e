/*
 * Runs a bank link from the signed request to its outcome. launchTrustlyWebview loads the request
 * and opens the provider's page, whose messages come in through trustly; that either opens the
 * bank's sign-in on top or ends the link. isWaiting joins the two: it goes up just before the page
 * opens and down with the first outcome, so that one link isn't reported twice. A success leaves
 * its transaction address in bankLink for loadLinkedAccount.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { type AddFlow, handleGeneralErrorToast } from "@quarvel/features/payments/add-flow";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
  TrustlyResultType,
  TrustlyStatusCode,
} from "@quarvel/features/payments/model";
import { getTrustlyRequestSignature } from "@quarvel/features/payments/service";
import { LinkType } from "@quarvel/frame/navigation/links";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WebFuncName, type WebMessage } from "@quarvel/frame/web/types";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";
import { bankLink } from "./linkedAccount";
import { reportLinkOutcome, TrustlyErrorMessage } from "./linkOutcome";
import { shouldOpenInAppBrowser } from "./shouldOpenInAppBrowser";
import { trustlyHtml } from "./trustlyHtml";

/** After so many tries in one session, only typing is left. */
export const MAX_TRUSTLY_FAILURE_COUNT = 3;

/** The provider's page is open and has not reported an outcome. */
const isWaiting = sessionValue(() => false);

export function launchTrustlyWebview({ accountNumber, flowID }: AddFlow): Promise<boolean> {
  return openWhenLoaded({
    load: () => getTrustlyRequestSignature(accountNumber),
    onFailed: handleGeneralErrorToast,
    open(request) {
      isWaiting.value = true;
      const isNewerLook = featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");
      void webNavigation.navigateToWebView({
        html: trustlyHtml({ ...request, flowID }, isNewerLook),
        onClose() {
          // Still waiting means that the page was closed before any outcome, which is a cancel.
          // After returnTo the flag is down and nothing more is reported.
          if (isWaiting.value) reportLinkOutcome(TrustlyStatusCode.CANCEL_STATUS);
          isWaiting.value = false;
        },
      });
    },
  });
}

/** Hears the provider's page and the bank's sign-in on top of it, and nobody while no link is under way. */
export function trustly({ functionName, data }: WebMessage): void {
  if (!isWaiting.value) return;
  if (functionName === WebFuncName.TRUSTLY) openBankSignIn(String(data?.url));
  if (functionName === WebFuncName.TRUSTLY_SUCCESS) onEnded(TrustlyResultType.SUCCESS, data);
  if (functionName === WebFuncName.TRUSTLY_CLOSE) onEnded(TrustlyResultType.CANCEL, data);
}

function openBankSignIn(url: string): void {
  if (shouldOpenInAppBrowser(url)) {
    // No onClose is given here: leaving the bank's page doesn't end the link, as the provider's
    // page is still beneath it.
    void webNavigation.navigateToWebView({ link: { type: LinkType.STATIC_URL, url } });
    return;
  }
  logger.error("The bank link asked for a page that is not the provider's");
  handleGeneralErrorToast();
}

function onEnded(result: TrustlyResultType, data: WebMessage["data"]) {
  const { statusCode, pwmbTransactionUrl } = data ?? {};
  // The error status comes first, so a close that carries it counts as a failure and not as a
  // cancel.
  if (statusCode === TrustlyStatusCode.ERROR_STATUS) return fail();
  if (result === TrustlyResultType.CANCEL) return closePage();
  if (typeof pwmbTransactionUrl !== "string" || !pwmbTransactionUrl) {
    return fail({ message: TrustlyErrorMessage.EMPTY });
  }
  // Replaces the whole value, so an account from an earlier link doesn't stay beside the new
  // transaction.
  bankLink.value = { transactionUrl: pwmbTransactionUrl };
  returnTo(AddPaymentMethodStackScreenName.ADD_PAYMENT_METHOD_BANK_LOADING_PAGE);
}

/** Whoever leaves a bank's sign-in is back at the choice of banks. */
function closePage(): void {
  // The route check keeps a late message from closing some other screen. isWaiting is left alone,
  // and the cancel is reported by onClose if the provider's own page goes.
  if (rootNavigation.getCurrentRouteName() === WEB_VIEW_SCREEN_NAME) rootNavigation.goBack();
}

function fail(error?: { message: string }): void {
  reportLinkOutcome(TrustlyStatusCode.ERROR_STATUS, error);
  returnTo(AddPaymentMethodStackScreenName.ADD_PAYMENT_METHOD_ERROR);
}

function returnTo(screen: "makePaymentAddBankAccountLoadingPage" | "makePaymentAddPaymentMethodError"): void {
  // The flag goes down before the navigation, because that may close the web page and call
  // onClose, which would report a cancel.
  isWaiting.value = false;
  rootNavigation.navigate(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, { screen });
}
