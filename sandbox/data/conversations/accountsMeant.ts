import type { Call } from "../../frame/routes";
import { accountName } from "../accountNames";
import type { Account } from "../customers";
import { mentions, plain } from "./subjects";

const FOR_HOME = ["internet", "wifi", "fiber", "home", "fibra", "hogar", "casa"];
const FOR_LINES = ["phone", "wireless", "mobile", "cell", "line", "telefono", "celular", "movil", "linea"];

/** A text's letters and digits alone. */
const bare = (text: string) =>
  plain(text)
    .replace(/[^a-z\d]+/g, " ")
    .trim();

/** Whole numbers or their last digits. "The bill of March 2027" names no account. */
const numbersIn = (text: string) =>
  (text.match(/\d[\d .()-]*\d/g) ?? [])
    .map((number) => number.replace(/\D/g, ""))
    .filter((digits) => digits.length >= 4 && !/^20\d\d$/.test(digits));

/** From the plainest way to name an account to the vaguest. */
const WAYS_TO_NAME: ((text: string, account: Account) => boolean)[] = [
  (text, { ban, lines }) =>
    numbersIn(text).some((digits) => [ban, ...lines.map(({ ctn }) => ctn)].some((id) => id.endsWith(digits))),
  (text, { internet }) => !!internet && bare(text).includes(bare(internet.address.street)),
  (text, { internet }) =>
    !!internet && bare(text).includes(bare(internet.address.street.replace(/^\d+/, ""))),
  (text, { lines }) =>
    lines.some(({ name }) => mentions(text, `(for|de) ${bare(name)}`, `${bare(name)}['’]s`)),
  (text, account) => mentions(text, bare(accountName(account, "en")), bare(accountName(account, "es"))),
  (text, { internet }) => !!internet && mentions(text, ...FOR_HOME),
  (text, { lines }) => lines.length > 0 && mentions(text, ...FOR_LINES),
];

/** Those of the customer's accounts that a text may mean: all of them, if it names none. */
export function accountsMeant({ customer }: Pick<Call, "customer">, text: string): Account[] {
  for (const isNamed of WAYS_TO_NAME) {
    const named = customer.accounts.filter((account) => isNamed(text, account));
    if (named.length > 0) return named;
  }
  return customer.accounts;
}
