/*
 * Picks the flow code that analytics files the product page under, and can send its page load once
 * more. ProductPage and useContinue ask the same function, so load and Continue are reported by
 * one rule.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  FriendlyName,
  LineOfBusiness,
  PageFunctionCategoryName,
  PageUrl,
} from "@quarvel/core/analytics";
import { AgnosticIntent } from "@quarvel/features/buying/names";

export function getFlowCodeByIntent(intent: string | undefined, isWirelessUser: boolean): FlowCodeValues {
  // Checked first, so the intent counts only for a wireless customer.
  if (!isWirelessUser) return FlowCodeValues.DSNEW;
  // A missing intent lands in DSAAL too.
  return intent === AgnosticIntent.UPGRADE ? FlowCodeValues.DSUP : FlowCodeValues.DSAAL;
}

/** Reports the page again, although it is the same one: what it is for has changed. */
export const sendAgnosticPageLoad = (intent: string | undefined, isWirelessUser: boolean): void =>
  AnalyticsManager.sendRNPageLoad(
    {
      friendlyPageName: FriendlyName.NATIVE_AGNOSTIC_PDP,
      locationUrl: PageUrl.NATIVE_AGNOSTIC_PDP,
      pageFunction: PageFunctionCategoryName.SALES,
      flowCode: getFlowCodeByIntent(intent, isWirelessUser),
      lineOfBusiness: LineOfBusiness.WIRELESS,
      optionalData: { productType: "Postpaid" },
    },
    false,
  );
