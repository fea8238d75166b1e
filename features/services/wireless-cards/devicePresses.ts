/*
 * Decides where a press on a wireless device or one of its quick actions leads, and reports the
 * press before navigating. Web actions go to the url handler, the rest to app screens or native
 * flows.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { AccountLanderScreens } from "@quarvel/features/account/names";
import { WirelessDashboardScreens } from "@quarvel/features/wireless/names";
import { NATIVE_FLOW_ID, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { QuickAction, WirelessDevice } from "./wirelessDevice";

function report({ analytics }: QuickAction | WirelessDevice) {
  if (analytics?.impressionLinkClick) AnalyticsManager.sendRNImpressionClick(analytics.impressionLinkClick);
}

export function openDevice(device: WirelessDevice) {
  const {
    viewDeviceDetailsOnWebCta: web,
    accountNumber,
    deviceName,
    phoneNumber,
    firstName,
    lastName,
    manufacturer,
  } = device;
  const actions = web?.cta?.ctaActions;
  // Checked before the report, so a press that can't lead anywhere is logged but not counted as a
  // click.
  if (web && !actions)
    return logger.warn(`WirelessDeviceRenderItem: Missing CTA actions for item ${deviceName}`);
  report(device);
  if (actions)
    return urlNavigationHandler.handleNavigationActions(actions, undefined, {
      ban: accountNumber,
      ctn: phoneNumber,
    });
  rootNavigation.navigate(WirelessDashboardScreens.MAIN_PAGE, {
    accountNumber,
    deviceName,
    phoneNumber,
    firstName,
    lastName,
    manufacturer,
  });
}

export function runQuickAction(action: QuickAction, device: WirelessDevice) {
  const { accountNumber, phoneNumber: lineNumber } = device;
  // Reported before the cta is looked at, so an action without one still counts.
  report(action);
  const { cta } = action;
  if (!cta) return;
  // Two flows have screens in the app and are handled here; others go to the native handler. There
  // cta is spread last, so its own accountNumber or lineNumber would win over the device's.
  if (cta.nativeFlowId === "activity_lander") rootNavigation.navigate(ZidaruduTabScreenName.CONTROLS);
  else if (cta.nativeFlowId === NATIVE_FLOW_ID.oneClickPayment)
    rootNavigation.navigate(AccountLanderScreens.ACCOUNT_LANDER_STACK_SCREEN, {
      pageParams: { accountNumber },
    });
  else nativeFlowNavigationHandler.navigate({ accountNumber, lineNumber, ...cta });
}
