import type { Account, Customer, Line } from "../data/customers";
import { type Call, type GuestCall, isBeforePasscode, isForGuests, refuse } from "./routes";
import { awaitsPasscode } from "./session";

/** What the carrier's services call an account and a line, in paths, queries, headers and bodies. */
const ACCOUNT_FIELD =
  /^(ban|bans|accountNumber|accountId(entifier)?|selectedAcct|(account|wireless|internet|selected)Ban)$/i;
const LINE_FIELD = /^(ctn|ctns|lineNumber|subscriberNumber|selectedCtn|mobilityDevices)$/i;

/** Lets a route, page or card answer: only a customer, and only about what is theirs, unless it is for guests. */
export function guarded<Result>(answer: (call: Call) => Result, given: GuestCall): Result {
  const isHeldBack = awaitsPasscode(given) && !isBeforePasscode(answer);
  const call = isHeldBack ? { ...given, customer: undefined } : given;
  return answer(isForGuests(answer) ? (call as Call) : customerCall(call));
}

/** What was looked for in the customer's own world, such as a case by its number. Anything else is not theirs. */
export function own<Thing>(found: Thing | undefined): Thing {
  return found ?? refuse(403, { message: "This belongs to another customer" });
}

export const ownAccount = ({ accounts }: Customer, ban: string): Account =>
  own(accounts.find((account) => account.ban === ban));

export const ownLine = ({ accounts }: Customer, ctn: string): Line =>
  own(accounts.flatMap(({ lines }) => lines).find((line) => line.ctn === ctn));

export const accountOfLine = ({ accounts }: Customer, ctn: string): Account =>
  own(accounts.find(({ lines }) => lines.some((line) => line.ctn === ctn)));

/** The line of a card or route that makes no sense without one. */
export const askedLine = ({ line }: Call): Line =>
  line ?? refuse(400, { message: "The request names no line" });

function customerCall(call: GuestCall): Call {
  const { customer, params, query, body, headers } = call;
  if (!customer) return refuse(401, { message: "There is no session" });

  const request = [params, query, body, headers];
  // Internet pages give their account's number as the line.
  const isBan = (number: string) => customer.accounts.some(({ ban }) => ban === number);
  const numbers = valuesOf(LINE_FIELD, request);
  const bans = [...valuesOf(ACCOUNT_FIELD, request), ...numbers.filter(isBan)];
  const [account] = bans.map((ban) => ownAccount(customer, ban));
  const [line] = numbers.filter((number) => !isBan(number)).map((ctn) => ownLine(customer, ctn));
  const primary = own(customer.accounts.find(({ isPrimary }) => isPrimary));
  return {
    ...call,
    customer,
    line,
    account: account ?? (line ? accountOfLine(customer, line.ctn) : primary),
  };
}

/** The app sends an empty text where it knows no account or line, and numbers as it shows them: "555.010.0142". */
function valuesOf(field: RegExp, within: unknown, name = ""): string[] {
  if (Array.isArray(within)) return within.flatMap((entry) => valuesOf(field, entry, name));
  if (within && typeof within === "object") {
    return Object.entries(within).flatMap(([key, value]) => valuesOf(field, value, key));
  }
  return field.test(name) && within
    ? String(within)
        .replace(/[\s().-]/g, "")
        .split(",")
    : [];
}
