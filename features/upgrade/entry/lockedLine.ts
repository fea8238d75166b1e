/*
 * Handles lines whose account is locked. handleLockedItemPress answers a tap with a toast that,
 * depending on a flag, also offers a way to the lock's screen.
 * usePerformActionOnBanLockStateChange listens for account changes while a screen is open, so that
 * the screen can renew what it shows once the lock has been changed there.
 */
import { AnalyticsManager, type Impression, type ImpressionClick } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { WirelessAccountLockStackScreenName } from "@quarvel/features/wireless/account-lock";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { type ToastFunctions, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect } from "react";
import { text } from "./texts";

/** In seconds. */
const TOAST_TIMEOUT = 3;
/**
 * A screen reader needs longer to read the toast out and to reach its button.
 */
const ACCESSIBILITY_TOAST_TIMEOUT = 10;

export interface WalToastAnalytics {
  showToastAnalytics?: Impression;
  buttonClickAnalytics?: ImpressionClick;
}

/**
 * Labels and analytics may be left out: each missing or empty label falls back to the app's own
 * text, and without analytics nothing is reported.
 */
interface LockedItemPress {
  isScreenReaderEnabled: boolean;
  toastMethods: Pick<ToastFunctions, "showToastInfoWithAction" | "showToastGeneralMessage">;
  toastLabels?: { title?: string; text?: string; cta?: string };
  walToastAnalytics?: WalToastAnalytics;
}

/** Nobody buys on a locked account: a toast says so, and leads to the lock. */
export function handleLockedItemPress({
  isScreenReaderEnabled,
  toastMethods,
  toastLabels = {},
  walToastAnalytics: { showToastAnalytics, buttonClickAnalytics } = {},
}: LockedItemPress): void {
  const toast = {
    title: toastLabels.title || text("upgradeEntry.walToast.title"),
    text: toastLabels.text || text("upgradeEntry.walToast.text"),
    toastCustomTimeout: isScreenReaderEnabled ? ACCESSIBILITY_TOAST_TIMEOUT : TOAST_TIMEOUT,
  };
  // Read at each tap, so a changed flag counts from the next one. The plain toast of the other
  // branch has no button and does not lead to the lock.
  if (featureFlagsManager.getFeatureFlag("SVC_NEW_SAFEGUARD_STATUS_UPDATE_FLOW"))
    toastMethods.showToastInfoWithAction({
      ...toast,
      actionButtonLabel: toastLabels.cta || text("upgradeEntry.walToast.cta"),
      shouldFocusUsingAccessibility: true,
      // Runs when the button is pressed, not when the toast appears, so the location is read at
      // that moment. The click is reported before navigating.
      action() {
        if (buttonClickAnalytics) AnalyticsManager.sendRNImpressionClick(buttonClickAnalytics);
        rootNavigation.navigate(WirelessAccountLockStackScreenName.WAL_STACK_NAVIGATOR, {
          bottomTabBarHeight: 0,
          entrypointLocation: AnalyticsManager.getLatestRouteLocation(),
        });
      },
    });
  else
    toastMethods.showToastGeneralMessage({ ...toast, iconType: ToastIconType.INFO, bottomTabBarHeight: 0 });
  if (showToastAnalytics) AnalyticsManager.sendRNImpression(showToastAnalytics);
}

/** Runs what it was given first whenever an account is locked or unlocked while the screen is open. */
export function usePerformActionOnBanLockStateChange(action: () => Promise<unknown>): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: flag and action hold for as long as the screen is open
  useEffect(() => {
    // Checked once, when the screen opens. If the flag is turned on later, this screen still does
    // not listen.
    if (!featureFlagsManager.getFeatureFlag("SVC_DEVICE_SELECTION_WAL_SUPPORT"))
      return logger.info(
        "device selection WAL support if disabled, not subscribing to BAN lock state change events",
      );
    logger.info("device selection WAL support if enabled, subscribing to BAN lock state change events");
    // What the subscription returns becomes the effect's cleanup, which React runs when the screen
    // goes away. Other triggers come through here as well and are passed over.
    return realTimeUpdateService.subscribeToInvokeRefresh(async (trigger) => {
      if (trigger !== UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) return;
      logger.info("got event for 'account status changed', performing action");
      await action();
    });
  }, []);
}
