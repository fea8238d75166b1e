/*
 * Picks the name that a bill shows for its service, with the account looked up in the login
 * module's data on each call. Missing account info and an unknown number both give undefined, not
 * an error.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { loginModule } from "@quarvel/frame/login/module";
import { text } from "./texts";

const accountOf = (accountNumber: string) =>
  loginModule.getAccountInfo()?.accounts?.find(({ ban }) => ban === accountNumber);

export const productTypesOf = (accountNumber: string): string[] | undefined =>
  accountOf(accountNumber)?.productTypes;

/** Tells the homes of one customer apart, whose services share a name. */
export const serviceAddressOf = (accountNumber: string): string | undefined =>
  accountOf(accountNumber)?.serviceAddress;

export function formattedServiceName(service: BillService): string {
  // An account found with an empty productTypes list still gets the combined label, since an empty
  // array is truthy.
  const isOneBill =
    service.combinedAccountType === "Combined" &&
    !service.isCombinedBillUnlinked &&
    !service.isCombinedBillTellira;
  return isOneBill && productTypesOf(service.accountNumber)
    ? text("billAndPayment.combinedLabel")
    : service.serviceName;
}
