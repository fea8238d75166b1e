/*
 * Explains why a bill differs from the one before. It recognises the question by its words, picks
 * the account that is meant and compares that account's two newest bills. The text gives the
 * difference in total first, then the charges that are new and those that have gone.
 */
import type { Call } from "../../frame/routes";
import { accountName } from "../accountNames";
import { dollars } from "../bills/words";
import type { Account } from "../customers";
import { isOnBill } from "../ledger/charges";
import { ledgerOf } from "../ledger/ledger";
import { accountsMeant } from "./accountsMeant";
import { billedAccountOf } from "./effects";
import type { Turn } from "./script";
import { mentions } from "./subjects";

const WORDS = [
  "higher",
  "lower",
  "went up",
  "gone up",
  "go up",
  "increased?",
  "changed?",
  "mas alta",
  "mas cara",
  "subio",
  "cambio",
  "aumento",
];

/** "Why is my bill higher?" */
export const asksForChange = (text: string) => mentions(text, ...WORDS);

/** The account that such a question means, whether its bill is paid by now or not. */
export const changedAccountOf = (call: Call, text: string): Account =>
  accountsMeant(call, text).find((account) => {
    // The newest bill comes first. Among the accounts meant, the first whose last two totals
    // differ is taken; one with fewer than two bills is passed over. If none qualifies,
    // `billedAccountOf` decides.
    const [bill, before] = ledgerOf(call, account).bills;
    return bill && before && bill.cents !== before.cents;
  }) ?? billedAccountOf(call, text);

/** How the newest bill differs from the one before, and which charges make the difference. */
export function billChange({ call, say }: Turn, account: Account): string {
  const [bill, before] = ledgerOf(call, account).bills;
  if (!bill || !before)
    return say("There is no earlier bill to compare with.", "No hay una factura anterior para comparar.");
  const name = accountName(account, call.language);
  const change = bill.cents - before.cents;
  // The sentences already say "up" or "down", so the amount goes without its sign: from 7800 to
  // 7400 cents is "down" by 400.
  const by = dollars(Math.abs(change));
  /** "Call Blocker Plus for Jane ($3.99)" */
  function nameOf({ name, cents }: (typeof bill.charges)[number]): string {
    // A charge named "Jane: Call Blocker Plus" is turned round. A name without ": " leaves `what`
    // undefined and is shown whole.
    const [owner, what] = name[call.language].split(": ");
    return `${what ? `${what} ${say("for", "para")} ${owner}` : owner} (${dollars(cents)})`;
  }
  const begun = bill.charges.filter(({ isNew }) => isNew).map(nameOf);
  // These are read from the earlier bill, because a charge that has ended is missing from the
  // newest one.
  const ended = before.charges.filter((charge) => !isOnBill(bill, charge)).map(nameOf);
  // Conditions that fail leave `false` in the list, which the filter removes before joining.
  // Exactly one of the first three sentences remains.
  return [
    change > 0 && say(`Your ${name} bill went up by ${by}.`, `Tu factura de ${name} subió ${by}.`),
    change < 0 && say(`Your ${name} bill went down by ${by}.`, `Tu factura de ${name} bajó ${by}.`),
    change === 0 &&
      say(
        `Your ${name} bill is the same as the one before.`,
        `Tu factura de ${name} es igual que la anterior.`,
      ),
    begun.length > 0 && say(`New: ${begun.join(", ")}.`, `Nuevo: ${begun.join(", ")}.`),
    ended.length > 0 && say(`No longer there: ${ended.join(", ")}.`, `Ya no está: ${ended.join(", ")}.`),
  ]
    .filter(Boolean)
    .join(" ");
}
