import { getAppSelector } from "@quarvel/core/store";
import {
  type BillingService,
  type OneClickPaymentData,
  ServiceIcons,
} from "@quarvel/features/payments/model";
import { billAndPaymentCardDataSelector } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { isDravielBan } from "./getPaymentMethods";

/** What the bill card and the sign-in know of an account. */
export const knownAccount = (accountNumber: string): BillingService => ({
  ...accountOfLogin(accountNumber),
  ...accountOfCard(accountNumber),
});

/** The account's record in the bill card's data, members of a combined bill included. The last match wins. */
export function accountOfCard(accountNumber: string): BillingService | undefined {
  const isIt = (service: BillingService) => service.accountNumber === accountNumber;
  return (getAppSelector(billAndPaymentCardDataSelector)?.services ?? [])
    .flatMap((service) => (isIt(service) ? [service] : (service.innerServices?.services?.filter(isIt) ?? [])))
    .at(-1);
}

function accountOfLogin(accountNumber: string): BillingService {
  const account = loginModule.getAccountInfo()?.accounts?.find(({ ban }) => ban === accountNumber);
  if (account?.isDigitalCustomer)
    return { accountNumber, serviceName: "Velora", serviceIcon: ServiceIcons.DRAVIEL };
  if (account?.subscribers?.length)
    return { accountNumber, serviceName: "Wireless", serviceIcon: ServiceIcons.WIRELESS };
  return { accountNumber, serviceName: "Internet & Home Phone", serviceIcon: ServiceIcons.INTERNET_AND_HOME };
}

/**
 * A payment's data with their account: what they say of it themselves lies over what is known. Only they tell what is
 * owed, since the card's figures may be from before a payment.
 */
export function withAccount(data: OneClickPaymentData, accountNumber: string): OneClickPaymentData {
  const { isPastDue, scheduledPayment, accountBalanceSummaryDetails, ...known } = knownAccount(accountNumber);
  const billDueDate = data.accountBalanceResponse?.billDueDate ?? accountBalanceSummaryDetails?.billDueDate;
  const service = {
    ...known,
    isDravielBan: isDravielBan(accountNumber),
    amount: data.amountToPay,
    accountBalanceSummaryDetails: { billDueDate },
    ...data.service,
  };
  return { ...data, service };
}
