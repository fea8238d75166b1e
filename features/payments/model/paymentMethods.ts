export const PaymentMethodType = {
  CARD: "CARD",
  BANKACCOUNT: "BANKACCOUNT",
  LPM: "LPM",
  APPLE_PAY: "APPLE_PAY",
  MASTERCARD_CLICKTOPAY: "MASTERCARD_CLICKTOPAY",
} as const;
export type PaymentMethodType = (typeof PaymentMethodType)[keyof typeof PaymentMethodType];

/** A card's network, or the kind of a bank account. */
export const PaymentMethod = {
  VISA: "VISA",
  MASTERCARD: "MASTERCARD",
  AMEX: "AMEX",
  DISCOVER: "DISCOVER",
  DINERS: "DINERS",
  CHECKING: "CHECKING",
  SAVINGS: "SAVINGS",
} as const;
export type PaymentMethod = (typeof PaymentMethod)[keyof typeof PaymentMethod];

/** Their names as customers know them. */
export const paymentMethods = {
  VISA: "Visa",
  MASTERCARD: "MasterCard",
  AMEX: "American Express",
  DISCOVER: "Discover Network",
  DINERS: "Diners Club",
  CHECKING: "Checking",
  SAVINGS: "Savings",
} as const satisfies Record<PaymentMethod, string>;

export const BankAccountType = { SAVINGS: "Savings", CHECKING: "Checking" } as const;
export type BankAccountType = (typeof BankAccountType)[keyof typeof BankAccountType];

/** In the order in which they are offered. */
export const BankAccountTypes = [
  { type: BankAccountType.CHECKING },
  { type: BankAccountType.SAVINGS },
] as const;

export const MethodIcon = {
  VISA: "VISA",
  MASTERCARD: "MASTERCARD",
  AMEX: "AMEX",
  DISCOVER: "DISCOVER",
  DINERS: "DINERS",
  GENERIC_CARD: "GENERIC_CARD",
  BANK_ACCOUNT: "BANK_ACCOUNT",
  APPLE_PAY: "APPLE_PAY",
  CLICK_TO_PAY: "CLICK_TO_PAY",
  CVV_3_DIGITS_SHEET: "CVV_3_DIGITS_SHEET",
  CVV_4_DIGITS_SHEET: "CVV_4_DIGITS_SHEET",
} as const;
export type MethodIcon = (typeof MethodIcon)[keyof typeof MethodIcon];

export interface RewardsInfo {
  rewardsEligible?: boolean;
  rewardsToken?: string;
}

/** How much of a payment points may cover; both are decimal texts. */
export interface RewardOffer {
  mandatoryCardAmount?: string;
  maxRedemptionMonetary?: string;
}

/** What the back end keeps of a stored method. Numbers come masked but for their last four digits. */
export interface PaymentMethodInfo {
  methodType: PaymentMethodType;
  ccInfo?: {
    cardNumber: string;
    expires: string;
    zipCode?: string;
    expired?: boolean;
    abouttoexpire?: boolean;
  };
  bankInfo?: { bankAccountNumber: string; routingNumber?: string; accountType?: BankAccountType };
}

/** A way to pay as the back end lists it: a stored card or bank account, Apple Pay or click-to-pay. */
export interface PaymentProfile {
  /** Empty for a method that was typed and not stored. */
  methodName: string;
  methodSubLabel: string;
  methodType: PaymentMethodType;
  methodIcon: MethodIcon;
  shortCardNumber?: string;
  expired?: boolean;
  /** The name that analytics knows it by; of a bank account its `BankAccountType`. */
  typeAdbReport?: string;
  rewardsInfo?: RewardsInfo;
  /** Of Apple Pay alone. */
  merchantId?: string;
  /** Of stored methods alone. */
  paymentMethodId?: string;
  paymentMethodInfo?: PaymentMethodInfo;
}

export interface TypedCard {
  cardNumber: string;
  /** "MM/YY" */
  expires: string;
  securityCode: string;
  zipCode: string;
}

export interface TypedBankAccount {
  bankAccountNumber: string;
  routingNumber: string;
  accountType: BankAccountType;
  /** Of an account that was linked by signing in at the bank: it stands for the numbers, which are masked. */
  linkToken?: string;
}

export const PaymentType = {
  PROFILE: "profile",
  APPLE_PAY: "applepay",
  CREDIT_DEBIT_CARD: "creditOrDebitCard",
  BANK_ACCOUNT: "bankAccount",
  CLICK_TO_PAY: "clicktopay",
} as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

/** What a payment is made with. It has exactly one key, and goes to the back end as it is. */
export type PaymentSelection =
  | { profile: PaymentProfile }
  | { creditOrDebitCard: TypedCard }
  | { bankAccount: TypedBankAccount }
  | { applepay: object }
  | { clicktopay: object };

/** Whether a card and a bank account may pay on a later day. */
export interface PaymentMethodEligibility {
  card: boolean;
  bank: boolean;
}
