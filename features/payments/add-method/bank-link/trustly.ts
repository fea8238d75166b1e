import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import type { AddFlow } from "@quarvel/features/payments/add-flow";
import { sendSignIntoBankSubmitEvent } from "@quarvel/features/payments/analytics";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
  PaymentStatus,
} from "@quarvel/features/payments/model";
import { showGeneralErrorToast } from "@quarvel/features/payments/parts";
import { getTrustlyRequestSignature } from "@quarvel/features/payments/service";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WebFuncName, type WebMessage } from "@quarvel/frame/web/types";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";
import { bankLink } from "./linkedAccount";
import { shouldOpenInAppBrowser } from "./shouldOpenInAppBrowser";
import { type BankLinkRequest, trustlyHtml } from "./trustlyHtml";

/** After so many tries in one session, only typing is left. */
export const MAX_TRUSTLY_FAILURE_COUNT = 3;

/** The provider's page is open and has not reported a success. */
const isWaiting = sessionValue(() => false);

export async function launchTrustlyWebview({ accountNumber, flowID }: AddFlow): Promise<void> {
  const opener = rootNavigation.getCurrentRouteKey();
  const [, answer] = await getTrustlyRequestSignature(accountNumber);
  if (rootNavigation.getCurrentRouteKey() !== opener) return;
  if (!answer || !("requestSignature" in answer)) return showGeneralErrorToast();

  isWaiting.value = true;
  const isNewerLook = featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");
  await webNavigation.navigateToWebView({
    html: trustlyHtml({ ...(answer as BankLinkRequest), flowID }, isNewerLook),
    onClose() {
      if (isWaiting.value) sendSignIntoBankSubmitEvent(PaymentStatus.CANCELED);
      isWaiting.value = false;
    },
  });
}

/** Hears the provider's page, and the bank's sign-in on top of it. */
export function trustly({ functionName, data }: WebMessage): void {
  if (functionName === WebFuncName.TRUSTLY_CLOSE) {
    if (rootNavigation.getCurrentRouteName() === WEB_VIEW_SCREEN_NAME) rootNavigation.goBack();
    return;
  }
  if (!isWaiting.value) return;
  if (functionName === WebFuncName.TRUSTLY) openBankSignIn(String(data?.url));
  if (functionName === WebFuncName.TRUSTLY_SUCCESS) onLinked(String(data?.pwmbTransactionUrl ?? ""));
}

function openBankSignIn(url: string): void {
  if (shouldOpenInAppBrowser(url)) {
    void webNavigation.navigateToWebView({ link: { type: LinkType.STATIC_URL, url } });
    return;
  }
  logger.error("The bank link asked for a page that is not the provider's");
  showGeneralErrorToast();
}

function onLinked(transactionUrl: string): void {
  isWaiting.value = false;
  bankLink.value = { transactionUrl };
  rootNavigation.navigate(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, {
    screen: AddPaymentMethodStackScreenName.ADD_PAYMENT_METHOD_BANK_LOADING_PAGE,
  });
}
