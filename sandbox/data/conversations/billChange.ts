import { dollars } from "../bills/words";
import { isOnBill } from "../ledger/charges";
import { ledgerOf } from "../ledger/ledger";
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

/** How the newest bill differs from the one before, and which charges make the difference. */
export function billChange({ call, say }: Turn): string {
  const [bill, before] = ledgerOf(call, billedAccountOf(call)).bills;
  if (!bill || !before)
    return say("There is no earlier bill to compare with.", "No hay una factura anterior para comparar.");
  const change = bill.cents - before.cents;
  const by = dollars(Math.abs(change));
  /** "Call Blocker Plus for Jane ($3.99)" */
  function nameOf({ name, cents }: (typeof bill.charges)[number]): string {
    const [owner, what] = name[call.language].split(": ");
    return `${what ? `${what} ${say("for", "para")} ${owner}` : owner} (${dollars(cents)})`;
  }
  const begun = bill.charges.filter(({ isNew }) => isNew).map(nameOf);
  const ended = before.charges.filter((charge) => !isOnBill(bill, charge)).map(nameOf);
  return [
    change > 0 && say(`Your bill went up by ${by}.`, `Tu factura subió ${by}.`),
    change < 0 && say(`Your bill went down by ${by}.`, `Tu factura bajó ${by}.`),
    change === 0 && say("Your bill is the same as the one before.", "Tu factura es igual que la anterior."),
    begun.length > 0 && say(`New: ${begun.join(", ")}.`, `Nuevo: ${begun.join(", ")}.`),
    ended.length > 0 && say(`No longer there: ${ended.join(", ")}.`, `Ya no está: ${ended.join(", ")}.`),
  ]
    .filter(Boolean)
    .join(" ");
}
