import { NATIVE_FLOW_ID } from "@quarvel/frame/navigation/native-flow";
import type { ScreenName } from "@quarvel/frame/navigation/screens";

/** Which screen of the root navigator opens for a native flow that no feature serves itself. */
export const nativeFlowPageMap: Record<string, ScreenName> = {
  [NATIVE_FLOW_ID.moreApps]: "MyQuarvelRnMoreApps",
  [NATIVE_FLOW_ID.unified]: "MyQuarvelRnBillAndPaymentUnified",
  [NATIVE_FLOW_ID.supportTab]: "Support",
  [NATIVE_FLOW_ID.accountOverviewTab]: "Home",
  [NATIVE_FLOW_ID.benefitsHub]: "BENEFITS_HUB_ROOT_MODAL",
  [NATIVE_FLOW_ID.wirelessPlanDetails]: "wirelessPlanDetailsPage",
  [NATIVE_FLOW_ID.earlyUpgradeStatus]: "DeviceTrevantOffersPage",
  [NATIVE_FLOW_ID.wirelessDeviceDetails]: "wirelessDeviceDetailsPage",
  [NATIVE_FLOW_ID.notificationSettings]: "NotificationSettings",
  [NATIVE_FLOW_ID.policiesAndPermissions]: "PolciesAndPermissions",
  [NATIVE_FLOW_ID.shop]: "ShopMakeover",
};
