import type { BankAccountType } from "@quarvel/features/payments/model";
import type { Localized } from "../../frame/language";

export type CardNetwork = "VISA" | "MASTERCARD" | "AMEX" | "DISCOVER" | "DINERS";

/** Of a number only its end is ever kept. */
export type Instrument =
  | { kind: "card"; network: CardNetwork; lastFour: string }
  | { kind: "bank"; accountType: BankAccountType; lastFour: string }
  | { kind: "applePay" | "clickToPay"; lastFour: string }
  | { kind: "points" };

export interface StoredCard extends Extract<Instrument, { kind: "card" }> {
  id: string;
  name: string;
  /** The last month in which it pays: "2029-08". */
  lastMonth: string;
  zipCode: string;
  /** What its reward points are worth; absent where the card has none. */
  pointsCents?: number;
}

interface StoredBankAccount extends Extract<Instrument, { kind: "bank" }> {
  id: string;
  name: string;
  routingLastFour: string;
}

export type StoredMethod = StoredCard | StoredBankAccount;

/** Days are calendar days, "2027-03-10". */
export interface Payment {
  confirmationNumber: string;
  day: string;
  cents: number;
  paidWith: Instrument;
  status: "POSTED" | "SCHEDULED" | "FAILED" | "RETURNED" | "CANCELED";
  isAutopay?: boolean;
  /** A scheduled payment that takes the place of the next automatic one. */
  pausesAutopay?: boolean;
  /** The line whose owner paid their share of the bill. */
  splitBy?: string;
}

export interface BilledCharge {
  group: "lines" | "internet" | "tv" | "taxes" | "credits" | "oneTime";
  ctn?: string;
  name: Localized;
  /** Below zero for a discount or credit. */
  cents: number;
  /** An add-on or a protection. */
  isExtra?: boolean;
  /** Of a device's installments: how many were paid, so that no older bill has one. */
  timesPaid?: number;
  /** The bill before did not have it. */
  isNew?: boolean;
}

export interface Bill {
  statementId: string;
  day: string;
  /** Of the first bill: the day on which service began. Any other is for the month before it. */
  since?: string;
  /** What its charges come to. */
  cents: number;
  charges: BilledCharge[];
}

export interface Ledger {
  /** Below zero it is a credit. */
  balanceCents: number;
  pastDueCents: number;
  /** Absent before the first bill. While something is late, the day on which that was due. */
  dueDay?: string;
  /** The stored method that autopay charges; absent while autopay is off. */
  autopayMethodId?: string;
  /** The account's prices were agreed on with AutoPay: its discount is in them. */
  isPricedWithAutopay: boolean;
  methods: StoredMethod[];
  /** Apple Pay and click-to-pay are offered. */
  hasWallets: boolean;
  cardOnFile?: { lastFour: string };
  /** One-time charges that come with the next bill. */
  unbilled: BilledCharge[];
  /** Both newest first. */
  payments: Payment[];
  bills: Bill[];
}
