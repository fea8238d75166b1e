/*
 * Checks in tables how an account is picked from a customer's record and how two records are told
 * apart. The first two tables share one list of four accounts, while the others build their own
 * from bare account numbers. Rows that leave out an expected account expect `undefined`.
 */
import type { UserAccount, UserAccountsInfo } from "@quarvel/frame/login/types";
import { expect, it } from "vitest";
import {
  accountLike,
  accountOfTypeAndStatus,
  banOfLine,
  isAnotherCustomers,
  primaryAccountOf,
} from "./userAccounts";

const account = (ban: string, change: Partial<UserAccount> = {}): UserAccount => ({
  ban,
  type: "wireless",
  status: "A",
  ...change,
});
/**
 * The order matters: when the primary account doesn't fit, the search for an active wireless one
 * passes over 1 because of its status and stops at 2.
 */
const accounts = [
  account("1", { status: "S", subscribers: [{ ctn: "555-010-0141" }] }),
  account("2", { subscribers: [{ ctn: "5550100142_1" }] }),
  account("3", { isPrimary: true }),
  account("4", { type: "wireline" }),
];

it.each([
  { when: "none is named", info: { accounts }, primary: "3", wireless: "3" },
  { when: "it is named", info: { accounts, primaryAccountId: "2" }, primary: "2", wireless: "2" },
  { when: "it has another type", info: { accounts, primaryAccountId: "4" }, primary: "4", wireless: "2" },
  { when: "the named one is missing", info: { accounts, primaryAccountId: "9" }, wireless: "2" },
  { when: "nobody is signed in", info: undefined },
])("the primary account is $primary and the active wireless one $wireless when $when", (row) => {
  const info: UserAccountsInfo | undefined = row.info;
  // A named primary that isn't in the list, such as "9", gives nothing; the flagged account 3
  // doesn't step in for it.
  expect(primaryAccountOf(info)?.ban).toBe(row.primary);
  expect(accountOfTypeAndStatus(info, "wireless", "A")?.ban).toBe(row.wireless);
});

// "(555) 010-0142" and the stored "5550100142_1" both come down to 5550100142, since the part
// after the underscore is cut off before the other signs are dropped. An input without digits must
// match no line.
it.each([
  { ctn: "5550100141", ban: "1" },
  { ctn: "(555) 010-0142", ban: "2" },
  { ctn: "5550100149", ban: undefined },
  { ctn: "", ban: undefined },
])("the line $ctn belongs to $ban", ({ ctn, ban }) => {
  expect(banOfLine({ accounts }, ctn)).toBe(ban);
});

// "****1157" fits one account by its ending, but "****57" fits both and so means none. A code such
// as "q7Rk2" has no ending to compare and is accepted just where there is a single account. A name
// made of digits alone has to match exactly, even then.
it.each([
  { named: "318851157", bans: ["004433208", "318851157"], means: "318851157" },
  { named: "****1157", bans: ["004433208", "318851157"], means: "318851157" },
  { named: "****57", bans: ["004433257", "318851157"], means: undefined },
  { named: "q7Rk2", bans: ["004433208", "318851157"], means: undefined },
  { named: "q7Rk2", bans: ["004433208"], means: "004433208" },
  { named: "318851157", bans: ["004433208"], means: undefined },
  { named: undefined, bans: ["004433208"], means: undefined },
])("a letter about $named means $means of $bans", ({ named, bans, means }) => {
  expect(accountLike({ accounts: bans.map((ban) => account(ban)) }, named)?.ban).toBe(means);
});

// Where both records have accounts, one shared number is enough: 7 and 1 against 1 is the same
// customer. Where either has none, the names decide, and an empty name proves nothing.
it.each([
  { whose: "somebody else's", known: ["1", "2"], bans: ["7"], isAnothers: true },
  { whose: "of who has just opened an account", known: ["1"], bans: ["7", "1"], isAnothers: false },
  { whose: "of who has closed their only account", known: ["1"], bans: [], isAnothers: false },
  { whose: "of who has opened their first account", known: [], bans: ["7"], isAnothers: false },
  { whose: "somebody else's without accounts", known: ["1"], bans: [], name: "Cole", isAnothers: true },
  { whose: "without accounts and a name", known: ["1"], bans: [], name: "", isAnothers: false },
  { whose: "of who has another name now", known: ["1"], bans: ["1"], name: "Janet", isAnothers: false },
])("a record is $whose: another customer's is $isAnothers", ({ known, bans, name = "Jane", isAnothers }) => {
  const record = (numbers: string[], firstName: string): UserAccountsInfo => ({
    firstName,
    accounts: numbers.map((ban) => account(ban)),
  });
  // The known name is in capitals, so the rows with the default "Jane" also show that case is
  // ignored.
  expect(isAnotherCustomers(record(bans, name), record(known, "JANE"))).toBe(isAnothers);
});
