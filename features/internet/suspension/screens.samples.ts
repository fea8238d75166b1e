/*
 * Lists sample params for screens of the suspension flow, with `satisfies` checking each entry
 * against `ScreenSample` while keeping its literal types.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const reason = { accountNumber: "318820417", reasonCode: "Vacation" } as const;
/**
 * Months count from zero, so this runs from March 1 to April 15, 2027, which is 45 days.
 */
const request = { ...reason, requestedDate: Date.UTC(2027, 2, 1), autoRestoreDate: Date.UTC(2027, 3, 15) };

export default [
  { screen: "SelfServiceSuspensionPage", params: reason },
  { screen: "SelfServiceSuspensionNativePage", params: reason },
  { screen: "SelfServiceSuspensionNativeSubmitPage", params: request },
  { screen: "SelfServiceSuspensionNativeConfirmationPage", params: { ...request, fee: 7 } },
  { screen: "NonSelfServiceSuspensionPage", params: { headerText: "Let's set this up together" } },
  {
    screen: "OverDuePaymentPage",
    params: {
      headerText: "Pay your balance first",
      overdueAmountSubtitle: "<p>Past due: <b>[[balanceQuantity]]</b></p>",
      totalPastDueAmount: "64.20",
    },
  },
] satisfies ScreenSample[];
