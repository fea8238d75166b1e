/*
 * Builds the starting ledger of an account from its status, type and charges. seedLedger picks the
 * stored methods, sets a due day relative to the world's clock, derives the monthly bills
 * backwards from it and then lays payments over them. Bills stand newest first, so the index of a
 * bill is its age in months, and paymentsOf looks bills up by it. An account whose service has not
 * begun gets no bills, payments or due day.
 */
import { DAY_MS, dayOf } from "../../frame/clock";
import type { Localized } from "../../frame/language";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { billWith, chargesOf, totalOf } from "./charges";
import type { Bill, BilledCharge, Instrument, Ledger, Payment, StoredMethod } from "./types";

const BILL_COUNT = 18;
export const DAYS_TO_PAY = 21;
/** Every month has it. */
export const LAST_BILLING_DAY = 28;

/** Before the newest bills there was an offer. */
const MONTHS_SINCE_OFFER = 5;
const OFFER: BilledCharge = {
  group: "credits",
  name: { en: "Promotional credit", es: "Crédito promocional" },
  cents: -1_000,
};

const ABROAD: Localized = { en: "Calls and data abroad", es: "Llamadas y datos en el extranjero" };
/** By the age of the bill that has them, in months. */
const ABROAD_CENTS: Record<number, number> = { 3: 2_042, 7: 3_815, 10: 1_120 };

/**
 * By ban, in cents above zero; seedLedger turns the sign, so 1250 becomes a balance of -1250.
 */
const CREDIT_CENTS: Record<string, number> = { "004431117": 1_250 };

export function seedLedger(world: World, account: Account): Ledger {
  const methods = methodsOf(world, account);
  const hasWallets = world.customer.userId === "jane";
  const ledger = {
    methods,
    hasWallets,
    balanceCents: 0,
    pastDueCents: 0,
    unbilled: [],
    isPricedWithAutopay: false,
  };
  if (["new", "awaitsInstallation"].includes(account.status)) return { ...ledger, payments: [], bills: [] };

  // A suspended account with a hold does not count as late: nothing is past due and its due day
  // lies ahead.
  const isLate = account.status === "pastDue" || (account.status === "suspended" && !account.hold);
  // Late, but before the day of the next bill.
  const dueDay = dayOf(world, isLate ? -6 : 12);
  const charges = chargesOf(world, account);
  const cents = totalOf(charges);
  const bills = billsUpTo(dueDay, charges, account);
  // Autopay charges the first stored method, so methodsOf has to list one that still pays in first
  // place.
  const hasAutopay = !isLate && account.type === "wireless" && methods.length > 0;
  const credit = CREDIT_CENTS[account.ban];
  return {
    ...ledger,
    balanceCents: credit ? -credit : account.status === "cancelled" ? 0 : cents,
    pastDueCents: isLate ? cents : 0,
    dueDay,
    autopayMethodId: hasAutopay ? methods[0]?.id : undefined,
    isPricedWithAutopay: hasAutopay,
    bills,
    payments: paymentsOf(bills, methods, account, hasAutopay),
  };
}

function methodsOf(world: World, { ban }: Account): StoredMethod[] {
  // Card dates count from the year of the world's clock, so the everyday card ends years ahead and
  // the travel card ended last October, whatever the day.
  const year = Number(dayOf(world).slice(0, 4));
  const card = { kind: "card", zipCode: "78704" } as const;
  const everyday = {
    ...card,
    id: `${ban}-1`,
    name: "Everyday card",
    network: "VISA",
    lastFour: "4821",
    lastMonth: `${year + 3}-08`,
  } as const;

  if (world.customer.userId === "ravi") return [];
  if (world.customer.userId !== "jane") return [{ ...everyday, name: "My Visa", lastFour: ban.slice(-4) }];
  return [
    { ...everyday, pointsCents: 2_500 },
    {
      kind: "bank",
      id: `${ban}-2`,
      name: "Household checking",
      accountType: "Checking",
      lastFour: "7730",
      routingLastFour: "0025",
    },
    {
      ...card,
      id: `${ban}-3`,
      name: "Travel card",
      network: "MASTERCARD",
      lastFour: "1186",
      lastMonth: `${year - 1}-10`,
    },
  ];
}

function billsUpTo(dueDay: string, charges: BilledCharge[], account: Account): Bill[] {
  const newest = new Date(Date.parse(dueDay) - DAYS_TO_PAY * DAY_MS);
  // Day 28 exists in February too. With a 31st, Date.UTC would roll over into the next month and a
  // month would lose its bill.
  const dayOfMonth = Math.min(newest.getUTCDate(), LAST_BILLING_DAY);
  const bills: Bill[] = [];
  // Runs from the oldest bill to the newest because billWith is given the bill before as bills[0],
  // which is undefined the first time. For a newest bill in March 2027, age 17 makes the month 2 -
  // 17 = -15, which Date.UTC carries back to October 2025.
  for (let age = BILL_COUNT - 1; age >= 0; age--) {
    const day = new Date(Date.UTC(newest.getUTCFullYear(), newest.getUTCMonth() - age, dayOfMonth))
      .toISOString()
      .slice(0, 10);
    bills.unshift(billWith(chargesAtAge(age, charges, account), account, day, bills[0]));
  }
  return bills;
}

/** The last extra came with the newest bill, and no phone was paid before it was bought. A prepaid plan costs the same every month. */
function chargesAtAge(age: number, newest: BilledCharge[], { type, internet }: Account): BilledCharge[] {
  if (age === 0 || type === "prepaid") return newest;
  const newExtra = newest.findLast(({ isExtra }) => isExtra);
  // The filter makes a new array, so the pushes below do not reach the charges of the newest bill.
  // With timesPaid at 3, an installment is on the bills of ages 0 to 2. Without an extra, newExtra
  // is undefined and no charge is dropped for it.
  const charges = newest.filter(
    (charge) => charge !== newExtra && age < (charge.timesPaid ?? Number.POSITIVE_INFINITY),
  );
  const abroadCents = internet ? undefined : ABROAD_CENTS[age];
  if (abroadCents) charges.push({ group: "oneTime", name: ABROAD, cents: abroadCents });
  if (age >= MONTHS_SINCE_OFFER) charges.push(OFFER);
  return charges;
}

/** Nine payments for the bills before the newest: one of them came back and was made again, one was split. */
function paymentsOf(bills: Bill[], methods: StoredMethod[], account: Account, isAutopay: boolean): Payment[] {
  // A customer with fewer methods falls back to the first one, and a customer with none to a fixed
  // card.
  const paidWith = (index: number): Instrument =>
    instrumentOf(methods[index] ?? methods[0] ?? { kind: "card", network: "VISA", lastFour: "3309" });
  const paying = (age: number, more?: Partial<Payment>, daysLater = 0): Payment => {
    const bill = bills[age]!;
    const day = new Date(Date.parse(bill.day) + (DAYS_TO_PAY + daysLater) * DAY_MS)
      .toISOString()
      .slice(0, 10);
    // A ban ending in 1117 and the day 2027-03-22 give "Q1117270322". Two payments of one account
    // therefore need different days to have different numbers.
    const confirmationNumber = `Q${account.ban.slice(-4)}${day.replaceAll("-", "").slice(2)}`;
    return {
      confirmationNumber,
      day,
      cents: bill.cents,
      paidWith: paidWith(0),
      status: "POSTED",
      isAutopay,
      ...more,
    };
  };
  const byHand = { isAutopay: false };
  const share = { ...byHand, cents: 2_500, splitBy: account.lines[1]?.ctn };

  // Listed newest first by hand, so a changed daysLater must still fit the order. The two payments
  // for the bill of age 2 add up to it: 9000 cents would split into 6500 and 2500.
  return [
    paying(1),
    paying(2, { cents: bills[2]!.cents - share.cents }),
    paying(2, share, -4),
    paying(3, byHand, 3),
    paying(3, { ...byHand, paidWith: paidWith(1), status: "RETURNED" }),
    paying(4),
    paying(5, { ...byHand, paidWith: paidWith(1) }),
    paying(5, { ...byHand, paidWith: paidWith(2), status: "FAILED" }, -1),
    paying(6),
  ];
}

/** What a payment remembers of a method, which may be changed or deleted afterwards. */
export function instrumentOf(method: StoredMethod | Extract<Instrument, { kind: "card" }>): Instrument {
  const { lastFour } = method;
  return method.kind === "card"
    ? { kind: "card", network: method.network, lastFour }
    : { kind: "bank", accountType: method.accountType, lastFour };
}
