import type { ApplePay } from "./types";

export const applePay: ApplePay = {
  canMakePayments: async () => false,
  canMakePaymentsUsingNetworks: async () => false,
  async show() {
    throw new Error("This browser has no Apple Pay");
  },
};
