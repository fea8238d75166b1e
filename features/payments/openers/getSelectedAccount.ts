import { getAppSelector } from "@quarvel/core/store";
import type { BillingService } from "@quarvel/features/payments/model";
import { billAndPaymentCardDataSelector } from "@quarvel/features/payments/state";

/** An account's record in the bill card's data, members of a combined bill included. The last match wins. */
export function getSelectedAccount(accountNumber: string): BillingService | undefined {
  const isIt = (service: BillingService) => service.accountNumber === accountNumber;
  return (getAppSelector(billAndPaymentCardDataSelector)?.services ?? [])
    .flatMap((service) => (isIt(service) ? [service] : (service.innerServices?.services?.filter(isIt) ?? [])))
    .at(-1);
}
