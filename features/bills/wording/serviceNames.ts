import type { BillService } from "@quarvel/features/bills/model";
import { loginModule } from "@quarvel/frame/login/module";
import { text } from "./texts";

export const productTypesOf = (accountNumber: string): string[] | undefined =>
  loginModule.getAccountInfo()?.accounts?.find(({ ban }) => ban === accountNumber)?.productTypes;

export function formattedServiceName(service: BillService): string {
  const isOneBill =
    service.combinedAccountType === "Combined" &&
    !service.isCombinedBillUnlinked &&
    !service.isCombinedBillTellira;
  return isOneBill && productTypesOf(service.accountNumber)
    ? text("billAndPayment.combinedLabel")
    : service.serviceName;
}
