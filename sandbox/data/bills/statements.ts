/*
 * Turns bills from the ledger into what the bill pages show: a list of entries, each compared with
 * the bill before it, and a breakdown of one bill into named sections with its period. Sums stay
 * in whole cents until they are formatted.
 */
import type { BillBreakdownData, BillChange, BillEntry } from "@quarvel/features/bills/model";
import { DAY_MS } from "../../frame/clock";
import type { Language } from "../../frame/language";
import { totalOf } from "../ledger/charges";
import type { Bill, BilledCharge } from "../ledger/types";
import { decimalOf, utcMidnight } from "../ledger/wire";
import { dayText, dollars } from "./words";

const texts = {
  en: {
    lines: (count: number) => `Monthly charges for ${count} ${count === 1 ? "line" : "lines"}`,
    internet: "Monthly charges for internet",
    tv: "Monthly charges for TV",
    taxes: "Surcharges, taxes and fees",
    credits: "Credits",
    oneTime: "One-time charges",
  },
  es: {
    lines: (count: number) => `Cargos mensuales de ${count} ${count === 1 ? "línea" : "líneas"}`,
    internet: "Cargos mensuales de internet",
    tv: "Cargos mensuales de TV",
    taxes: "Recargos, impuestos y cargos",
    credits: "Créditos",
    oneTime: "Cargos únicos",
  },
};

/**
 * The oldest bill has nothing to compare with and gets no fields at all. The variance has no sign,
 * as the indicator tells the direction: 399 cents more gives 3.99 and "increased".
 */
export function changeOf(bill: Bill, before: Bill | undefined): BillChange {
  if (!before) return {};
  const cents = Math.abs(bill.cents - before.cents);
  return {
    billVariance: cents / 100,
    billVarianceDisplay: dollars(cents),
    billVarianceIndicator: bill.cents > before.cents ? "increased" : "decreased",
  };
}

/**
 * Expects the newest bill first, since the bill before is looked up at the next index.
 */
export const entriesOf = (bills: Bill[]): BillEntry[] =>
  bills.map((bill, age) => ({
    statementId: bill.statementId,
    billDate: utcMidnight(bill.day),
    totalAmountDue: decimalOf(bill.cents),
    ...changeOf(bill, bills[age + 1]),
  }));

/** The bill's charges, by what they are for. */
export function breakdownOf({ language }: { language: Language }, bill: Bill): BillBreakdownData {
  const text = texts[language];
  const of = (group: BilledCharge["group"]) => bill.charges.filter((charge) => charge.group === group);
  // A line with several charges counts once, and charges without a ctn are dropped by the empty
  // array.
  const lineCount = new Set(bill.charges.flatMap(({ ctn }) => ctn ?? [])).size;

  // This order is the order shown. Groups without charges are filtered out below.
  const sections: [string, BilledCharge[]][] = [
    [text.lines(lineCount), of("lines")],
    [text.internet, of("internet")],
    [text.tv, of("tv")],
    [text.taxes, of("taxes")],
    [text.credits, of("credits")],
    [text.oneTime, of("oneTime")],
  ];

  return {
    statementId: bill.statementId,
    period: periodOf(bill, language),
    sections: sections
      .filter(([, charges]) => charges.length > 0)
      .map(([description, charges]) => ({
        description,
        amount: decimalOf(totalOf(charges)),
        items: charges.map(({ name, cents, isNew }) => ({
          description: name[language],
          amount: decimalOf(cents),
          isNew,
        })),
      })),
  };
}

/** The month up to the day before the bill was written. */
function periodOf({ day, since }: Bill, language: Language): string {
  const start = new Date(since ?? day);
  // Without a start of its own, a bill dated August 16 covers Jul 16 – Aug 15. UTC is used
  // throughout so that the server's time zone can't shift a day.
  if (!since) start.setUTCMonth(start.getUTCMonth() - 1);
  const end = new Date(Date.parse(day) - DAY_MS);
  return [start, end].map((date) => dayText(date.toISOString(), language)).join(" – ");
}
