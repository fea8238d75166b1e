import { requireOptionalNativeModule } from "expo";
import type { ApplePay, ApplePayResponse } from "./types";

interface ApplePayModule extends Omit<ApplePay, "show"> {
  show(...request: Parameters<ApplePay["show"]>): Promise<ApplePayResponse["details"]>;
  complete(outcome: "success" | "fail"): Promise<void>;
}

/** The host's payment sheet; iPhones alone have it. */
const sheet = requireOptionalNativeModule<ApplePayModule>("QuarvelApplePay");

export const applePay: ApplePay = {
  canMakePayments: async () => sheet?.canMakePayments() ?? false,
  canMakePaymentsUsingNetworks: async (networks) => sheet?.canMakePaymentsUsingNetworks(networks) ?? false,
  async show(methods, details, options) {
    if (!sheet) throw new Error("This phone has no Apple Pay");
    return { details: await sheet.show(methods, details, options), complete: sheet.complete };
  },
};
