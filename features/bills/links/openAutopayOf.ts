import type { BillService } from "@quarvel/features/bills/model";
import { openManageAutopay } from "@quarvel/features/payments/openers";
import { BILLING_CENTER } from "./cardButtons";

export function openAutopayOf(
  service: BillService,
  options: { isBillingDetailsFlow?: boolean; isFromAnywhere?: boolean } = {},
): Promise<boolean> {
  const { accountNumber, serviceName, autoPayCTA } = service;
  return openManageAutopay({
    accountNumber,
    serviceName,
    defaultAutopayUrl: autoPayCTA?.defaultUrl?.url || BILLING_CENTER,
    defaultAutopayHandoffType: autoPayCTA?.handoffType ?? "BRENLOW",
    defaultActionsList: autoPayCTA?.defaultUrl?.actions,
    serviceInfo: service,
    ...options,
  });
}
