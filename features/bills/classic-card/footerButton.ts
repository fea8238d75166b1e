/*
 * Chooses the button at the foot of a service's card. The order of the checks matters: an unlinked
 * combined bill goes to the web before autopay is considered, and the amount is looked at only
 * where autopay has not settled the choice.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { isAmountUnknown, isAutoPayAccount, isCombinedUnlinked } from "@quarvel/features/bills/wording";
import { AutoPayStatus } from "@quarvel/features/payments/model";

/** Autopay is on, and yet the customer has to pay this bill. */
const PAID_BY_HAND: (AutoPayStatus | undefined)[] = [
  AutoPayStatus.NotScheduled_NotReady_BalanceDue,
  AutoPayStatus.NotScheduled_NotReady_NoBalanceDue,
  AutoPayStatus.NotAvailable,
  AutoPayStatus.Paused_BalanceDue,
];

type FooterButton = "payment" | "disabledPayment" | "billHistory" | "billOnTheWeb";

export function footerButton(service: BillService, isAutoPayCardUIEnabled: boolean): FooterButton {
  if (isCombinedUnlinked(service)) return "billOnTheWeb";
  if (isAutoPayAccount(service) && isAutoPayCardUIEnabled) {
    // Failed autopay is not in the list and so leads to the bill history.
    return PAID_BY_HAND.includes(service.autoPayDetails?.autoPayStatus) ? "payment" : "billHistory";
  }
  return isAmountUnknown(service) ? "disabledPayment" : "payment";
}
