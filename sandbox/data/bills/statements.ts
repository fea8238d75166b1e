import type { BillBreakdownData, BillChange, BillEntry } from "@quarvel/features/bills/model";
import { DAY_MS } from "../../frame/clock";
import type { Language } from "../../frame/language";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { COMBINED_TV_CENTS, HOME_CENTS } from "../ledger/seed";
import type { Bill } from "../ledger/types";
import { decimalOf, utcMidnight } from "../ledger/wire";
import { linesOf, monthlyCharges } from "../wireless/lines";
import { dayText, dollars } from "./words";

const texts = {
  en: {
    lines: (count: number) => `Monthly charges for ${count} ${count === 1 ? "line" : "lines"}`,
    internet: "Monthly charges for internet",
    plan: "Internet plan, with equipment and taxes",
    tv: "Monthly charges for TV",
    tvPlan: "TV plan, with equipment and taxes",
    taxes: "Surcharges, taxes and fees",
    credits: "Credits",
    offer: "Promotional credit",
    oneTime: "One-time charges",
    abroad: "Calls and data abroad",
  },
  es: {
    lines: (count: number) => `Cargos mensuales de ${count} ${count === 1 ? "línea" : "líneas"}`,
    internet: "Cargos mensuales de internet",
    plan: "Plan de internet, con equipos e impuestos",
    tv: "Cargos mensuales de TV",
    tvPlan: "Plan de TV, con equipos e impuestos",
    taxes: "Recargos, impuestos y cargos",
    credits: "Créditos",
    offer: "Crédito promocional",
    oneTime: "Cargos únicos",
    abroad: "Llamadas y datos en el extranjero",
  },
};

type Item = { description: string; cents: number };

const sumOf = (items: Item[]) => items.reduce((sum, { cents }) => sum + cents, 0);

export function changeOf(bill: Bill, before: Bill | undefined): BillChange {
  if (!before) return {};
  const cents = Math.abs(bill.cents - before.cents);
  return {
    billVariance: cents / 100,
    billVarianceDisplay: dollars(cents),
    billVarianceIndicator: bill.cents > before.cents ? "increased" : "decreased",
  };
}

export const entriesOf = (bills: Bill[]): BillEntry[] =>
  bills.map((bill, age) => ({
    statementId: bill.statementId,
    billDate: utcMidnight(bill.day),
    totalAmountDue: decimalOf(bill.cents),
    ...changeOf(bill, bills[age + 1]),
  }));

/** The charges of the account's lines and home. What a bill has more or less than they is a charge or credit of its month. */
export function breakdownOf(
  world: World & { language: Language },
  account: Account,
  bill: Bill,
): BillBreakdownData {
  const { language } = world;
  const text = texts[language];
  const lines = linesOf(world, account);
  const chargesOfLines = (areTaxes: boolean) =>
    lines.flatMap((line) =>
      monthlyCharges(line)
        .filter(({ kind }) => (kind === "taxes") === areTaxes)
        .map(({ name, cents }) => ({ description: `${line.name}: ${name[language]}`, cents })),
    );
  const internetCents = account.internet ? HOME_CENTS[account.internet.kind] : 0;
  const tvCents = account.combinedBill === "linked" ? COMBINED_TV_CENTS : 0;

  const monthly: [string, Item[]][] = [
    [text.lines(lines.length), chargesOfLines(false)],
    [text.internet, [{ description: text.plan, cents: internetCents }]],
    [text.tv, [{ description: text.tvPlan, cents: tvCents }]],
    [text.taxes, chargesOfLines(true)],
  ];
  const rest = bill.cents - sumOf(monthly.flatMap(([, items]) => items));
  const [title, description] = rest < 0 ? [text.credits, text.offer] : [text.oneTime, text.abroad];
  const sections: typeof monthly = [...monthly, [title, [{ description, cents: rest }]]];

  return {
    statementId: bill.statementId,
    period: periodOf(bill, language),
    sections: sections
      .filter(([, items]) => sumOf(items) !== 0)
      .map(([description, items]) => ({
        description,
        amount: decimalOf(sumOf(items)),
        items: items.map((item) => ({ description: item.description, amount: decimalOf(item.cents) })),
      })),
  };
}

/** The month up to the day before the bill was written. */
function periodOf({ day }: Bill, language: Language): string {
  const start = new Date(day);
  start.setUTCMonth(start.getUTCMonth() - 1);
  const end = new Date(Date.parse(day) - DAY_MS);
  return [start, end].map((date) => dayText(date.toISOString(), language)).join(" – ");
}
