import type { Localized } from "../../frame/language";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { extrasAt, planAt } from "../shop/catalogue/internet";
import { AUTOPAY_CENTS } from "../shop/catalogue/plans";
import { isOnItsWay, linesOf, monthlyCharges } from "../wireless/lines";
import type { Bill, BilledCharge, Ledger } from "./types";

/** The television that a linked combined bill carries beside its lines. */
export const COMBINED_TV_CENTS = 7_200;

const INTERNET: Localized = {
  en: "Internet plan, with equipment and taxes",
  es: "Plan de internet, con equipos e impuestos",
};
const TV: Localized = {
  en: "TV plan, with equipment and taxes",
  es: "Plan de TV, con equipos e impuestos",
};

/** What an account pays each month, row by row. A line that is not active yet costs nothing. */
export function chargesOf(world: World, account: Account): BilledCharge[] {
  const lines = linesOf(world, account).filter((line) => !isOnItsWay(world, line));
  const charges: BilledCharge[] = lines.flatMap((line) =>
    monthlyCharges(line).map(({ kind, name, cents, timesPaid }) => ({
      group: kind === "taxes" ? "taxes" : "lines",
      ctn: line.ctn,
      name: { en: `${line.name}: ${name.en}`, es: `${line.name}: ${name.es}` },
      cents,
      isExtra: kind === "addOn" || kind === "protection",
      timesPaid,
    })),
  );
  if (account.internet) {
    charges.push({ group: "internet", name: INTERNET, cents: planAt(account.internet).monthlyCents });
    for (const { name, cents } of extrasAt(account.internet))
      charges.push({ group: "internet", name, cents });
  }
  if (account.combinedBill === "linked") charges.push({ group: "tv", name: TV, cents: COMBINED_TV_CENTS });
  return charges;
}

/** What AutoPay takes off these charges each month: the same for every line, and for a home. */
export function autopayCents(charges: BilledCharge[]): number {
  const plans = charges.flatMap(({ group, ctn }) =>
    group === "internet" ? "home" : group === "lines" && ctn ? ctn : [],
  );
  return new Set(plans).size * AUTOPAY_CENTS;
}

/** The row for an account that has turned AutoPay on or off since its prices were agreed on. */
export function autopayChange(
  { autopayMethodId, isPricedWithAutopay }: Pick<Ledger, "autopayMethodId" | "isPricedWithAutopay">,
  charges: BilledCharge[],
): BilledCharge[] {
  const cents = autopayCents(charges);
  const isOn = autopayMethodId !== undefined;
  if (isOn === isPricedWithAutopay || cents === 0) return [];
  const group = charges.some((charge) => charge.group === "internet") ? "internet" : "lines";
  return isOn
    ? [{ group, name: { en: "AutoPay discount", es: "Descuento por AutoPay" }, cents: -cents }]
    : [{ group, name: { en: "Price without AutoPay", es: "Precio sin AutoPay" }, cents }];
}

export const totalOf = (charges: { cents: number }[]) => charges.reduce((sum, { cents }) => sum + cents, 0);

export const isOnBill = ({ charges }: Bill, { ctn, name }: BilledCharge) =>
  charges.some((charge) => charge.ctn === ctn && charge.name.en === name.en);

/** The bill of that day, with a mark on what the one before did not have. */
export function billWith(charges: BilledCharge[], { ban }: Account, day: string, before?: Bill): Bill {
  return {
    statementId: `${day.replaceAll("-", "")}-${ban}`,
    day,
    cents: totalOf(charges),
    charges: charges.map((charge) => ({ ...charge, isNew: !!before && !isOnBill(before, charge) })),
  };
}
