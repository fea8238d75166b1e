export const PaymentStatus = {
  SUCCESSFUL: "Successful",
  ERROR: "Error",
  CANCELED: "Canceled",
  UNKOWN: "Unkown",
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

/** How analytics wants an outcome told: the code is a text, the flag a number. */
export const statusCodes = {
  Successful: "0",
  Canceled: "-1",
  Unkown: "-2",
  Error: "-2",
} as const satisfies Record<PaymentStatus, string>;

export const successFlags = {
  Successful: 1,
  Error: 0,
  Canceled: -1,
  Unkown: -2,
} as const satisfies Record<PaymentStatus, number>;

export const PaymentCategory = {
  PAY_TODAY: "PAY_TODAY",
  PAY_SCHEDULED: "PAY_SCHEDULED",
  PAY_ARRANGED: "PAY_ARRANGED",
} as const;
export type PaymentCategory = (typeof PaymentCategory)[keyof typeof PaymentCategory];

export const PaymentSuccessStatus = { POSTED: "POSTED", FAILED: "FAILED" } as const;
export type PaymentSuccessStatus = (typeof PaymentSuccessStatus)[keyof typeof PaymentSuccessStatus];

/** The billing systems' words for a payment that has taken nothing, or gave it back. */
export const NOT_PAID: readonly string[] = [
  PaymentSuccessStatus.FAILED,
  "UNSUCCESSFUL",
  "RETURNED",
  "CANCELED",
];

const SAME_AS: Partial<Record<string, string>> = {
  CANCELLED: "CANCELED",
  DECLINED: PaymentSuccessStatus.FAILED,
  REJECTED: PaymentSuccessStatus.FAILED,
};

/** A billing system's word for a payment, as this app knows it. "ERROR" doesn't say whether money has moved. */
export function statusWord(paymentStatus = ""): string {
  const word = paymentStatus.trim().toUpperCase();
  return SAME_AS[word] ?? word;
}

export const PaymentStatusResponseCode = { SUCCESSFUL: "1", DEFERRED: "2" } as const;
export type PaymentStatusResponseCode =
  (typeof PaymentStatusResponseCode)[keyof typeof PaymentStatusResponseCode];

export const AccountStatus = { PAID: "paid", NOT_PAID: "notPaid" } as const;
export type AccountStatus = (typeof AccountStatus)[keyof typeof AccountStatus];

export const MessageIcons = { NOTICE: "NOTICE", WARNING: "WARNING", ERROR: "ERROR" } as const;
export type MessageIcons = (typeof MessageIcons)[keyof typeof MessageIcons];

export const ShadeBoxColor = { BLUE: "blue", GREY: "grey" } as const;
export type ShadeBoxColor = (typeof ShadeBoxColor)[keyof typeof ShadeBoxColor];

/** What is amiss with a bill, in the server's words. */
export interface AlertStatus {
  icon?: MessageIcons;
  primaryText?: string;
  secondaryText?: string;
}
