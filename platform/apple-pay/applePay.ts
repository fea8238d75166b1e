/*
 * Offers Apple Pay through the host's native module, and answers that it is not available where
 * that module is missing.
 */
import { inSightDuring } from "@quarvel/platform/app-cover";
import { requireOptionalNativeModule } from "expo";
import type { ApplePay, ApplePayResponse } from "./types";

/**
 * The native `show` gives the bare details; `complete` is a call of its own, joined to them below.
 */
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
    // The sheet makes the app inactive, which would otherwise bring up the app's cover.
    const paid = await inSightDuring(() => sheet.show(methods, details, options));
    return { details: paid, complete: sheet.complete };
  },
};
