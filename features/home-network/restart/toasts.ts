import { AnalyticsManager } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { selectSupportGatewayRebootLabelsData } from "@quarvel/features/support/state";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { type RestartAnalytics, reportReconnect } from "./analytics";
import { HardwareDeviceType } from "./outcomes";
import { text } from "./texts";
import type { en } from "./texts.en";

/** In seconds. */
export const TOAST_TIMEOUT = 5;
/** How often "try again" is offered before the customer is told to come back later. */
const RETRY_ATTEMPTS = 2;

export interface Attempt {
  /** Starts the same restart anew. */
  again(): void;
  analytics?: RestartAnalytics;
}

const refusals = sessionValue(() => 0);

/** The server's words, else our own: an outcome is told also when the labels did not load. */
const label = (key: keyof typeof en.networkRestart.toasts) =>
  getAppSelector(selectSupportGatewayRebootLabelsData)?.[key] || text(`networkRestart.toasts.${key}`);

const triggerToast = (toast: ToastRecord) =>
  showToast({ show: true, toastCustomTimeout: TOAST_TIMEOUT, linkTextBottomPosition: true, ...toast });

export function tellSuccess() {
  triggerToast({
    iconType: ToastIconType.SUCCESS,
    title: label("successToastTitle"),
    showCloseButton: false,
  });
}

export function tellOffline(unit: HardwareDeviceType, { again, analytics }: Attempt) {
  const isGateway = unit === HardwareDeviceType.GATEWAY;
  const impression = isGateway ? analytics?.networkFailImpression : analytics?.extenderFailImpression;
  if (impression?.data) AnalyticsManager.sendRNImpression(impression.data);
  triggerToast({
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
    title: isGateway ? label("networkOfflineToastTitle") : label("extenderOfflineToastTitle"),
    text: label("reconnectTipsToastDescription"),
    linkText: label("reconnectActionCtaLabel"),
    onLinkPress() {
      reportReconnect(label("reconnectActionCtaLabel"));
      again();
    },
  });
}

/** What keeps this customer from it does so at each try: then the toast says why, and offers none. */
export function tellRefusal({ again, analytics }: Attempt, error: unknown) {
  const reason = failureWords("refused", error);
  if (reason) {
    triggerToast({
      iconType: ToastIconType.ERROR,
      showCloseButton: true,
      title: label("errorZidaruduMsg"),
      ...reason,
    });
    return;
  }
  if (refusals.value >= RETRY_ATTEMPTS) {
    refusals.value = 0;
    triggerToast({
      iconType: ToastIconType.ERROR,
      showCloseButton: true,
      text: label("finalErrorToastTitle"),
    });
    return;
  }
  refusals.value += 1;
  triggerToast({
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
    title: label("errorZidaruduMsg"),
    linkText: label("errorZidaRuduDescription"),
    showChevron: true,
    onLinkPress() {
      if (analytics?.tryAgainClick) AnalyticsManager.sendRNLinkClick(analytics.tryAgainClick);
      again();
    },
  });
}
