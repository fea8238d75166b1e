import { AnalyticsManager } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { selectSupportGatewayRebootLabelsData } from "@quarvel/features/support/state";
import { showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { type RestartAnalytics, reportReconnect } from "./analytics";
import { HardwareDeviceType } from "./outcomes";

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

const getLabels = () => getAppSelector(selectSupportGatewayRebootLabelsData) ?? {};

const triggerToast = (toast: ToastRecord) =>
  showToast({ show: true, toastCustomTimeout: TOAST_TIMEOUT, linkTextBottomPosition: true, ...toast });

export function tellSuccess() {
  triggerToast({
    iconType: ToastIconType.SUCCESS,
    title: getLabels().successToastTitle,
    showCloseButton: false,
  });
}

export function tellOffline(unit: HardwareDeviceType, { again, analytics }: Attempt) {
  const labels = getLabels();
  const isGateway = unit === HardwareDeviceType.GATEWAY;
  const impression = isGateway ? analytics?.networkFailImpression : analytics?.extenderFailImpression;
  if (impression?.data) AnalyticsManager.sendRNImpression(impression.data);
  triggerToast({
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
    title: isGateway ? labels.networkOfflineToastTitle : labels.extenderOfflineToastTitle,
    text: labels.reconnectTipsToastDescription,
    linkText: labels.reconnectActionCtaLabel,
    onLinkPress() {
      reportReconnect(labels.reconnectActionCtaLabel);
      again();
    },
  });
}

export function tellRefusal({ again, analytics }: Attempt) {
  const labels = getLabels();
  if (refusals.value >= RETRY_ATTEMPTS) {
    refusals.value = 0;
    triggerToast({ iconType: ToastIconType.ERROR, showCloseButton: true, text: labels.finalErrorToastTitle });
    return;
  }
  refusals.value += 1;
  triggerToast({
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
    title: labels.errorZidaruduMsg,
    linkText: labels.errorZidaRuduDescription,
    showChevron: true,
    onLinkPress() {
      if (analytics?.tryAgainClick) AnalyticsManager.sendRNLinkClick(analytics.tryAgainClick);
      again();
    },
  });
}
