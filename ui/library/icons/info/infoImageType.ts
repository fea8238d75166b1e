/** Where a number is printed. Each value is also the name of the function that draws it. */
export const InfoImageType = {
  CVV_3_DIGITS: "cvv3Digits",
  CVV_4_DIGITS: "cvv4Digits",
  CHECK_SLIP_ROUTING: "checkSlipRouting",
  CHECK_SLIP_BANK_ACCOUNT: "checkSlipBankAccount",
} as const;
export type InfoImageType = (typeof InfoImageType)[keyof typeof InfoImageType];
