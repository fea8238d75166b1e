/*
 * Turns a customer record into the account data that is given out at sign-in, in a full shape and
 * in a smaller one keyed by account number. Both take isDigitalCustomer from the same fixed
 * wireless test, so they agree on it. A separate function wraps a record in a signed token, with a
 * key that lives as long as the loaded module.
 */
import { createHmac, randomUUID } from "node:crypto";
import type { Account, AccountStatus, Customer } from "../customers";

/**
 * A status without a letter here becomes "A" in accountOf.
 */
const STATUS_LETTERS: Partial<Record<AccountStatus, string>> = { suspended: "S", cancelled: "C" };

/** Fixed wireless is kept in a billing system of its own. */
const isFixedWireless = ({ internet }: Account) => internet?.kind === "fixedWireless";

/** What the app learns of a customer right after the sign-in. */
export function accountsInfoOf(customer: Customer, isPasscodeRequired: boolean) {
  const { accounts, firstName, userType } = customer;
  // Without a primary account this is undefined; the id is then undefined too, and isDraviel
  // false.
  const primary = accounts.find(({ isPrimary }) => isPrimary);
  return {
    firstName,
    userType,
    primaryAccountId: primary?.ban,
    isDraviel: Boolean(primary && isFixedWireless(primary)),
    serviceTypes: [...new Set(accounts.map(typeOf))],
    isPasscodeRequired,
    accounts: accounts.map(accountOf),
  };
}

/**
 * The type is passed on raw here: a fixed wireless account is "broadband" in this shape and "wbb"
 * in accountsInfoOf.
 */
export const profileAccountsOf = ({ firstName, accounts }: Customer) => ({
  profile: { firstName },
  accountAssociations: Object.fromEntries(
    accounts.map((account) => [
      account.ban,
      { type: account.type, isDigitalCustomer: isFixedWireless(account) },
    ]),
  ),
});

function accountOf(account: Account) {
  const { ban, status, isPrimary = false, lines, membership, internet } = account;
  return {
    ban,
    type: typeOf(account),
    status: STATUS_LETTERS[status] ?? "A",
    isPrimary,
    isDigitalCustomer: isFixedWireless(account),
    productTypes: productTypesOf(account),
    kindrelType: membership,
    serviceAddress: internet && `${internet.address.street}, ${internet.address.city}`,
    subscribers: lines.map(({ ctn, isPrimary = false }) => ({ ctn, isPrimary })),
  };
}

function typeOf(account: Account) {
  if (account.type === "broadband") return isFixedWireless(account) ? "wbb" : "wireline";
  return account.type === "bapwireless" ? "bapwireless" : "wireless";
}

function productTypesOf({ type, combinedBill }: Account) {
  if (type === "broadband") return ["UMC", "HSIA"];
  return combinedBill ? ["WSPBAN", "UMC", "VBP"] : ["WSPBAN"];
}

/**
 * Made anew on each load, so a token from an earlier run doesn't match this key.
 */
const key = randomUUID();

/** The same record in the signed form, which the app sends back as it came. */
export function signed(record: object): string {
  // The signature covers both encoded parts joined by a dot, so they must be encoded before it is
  // computed. JSON.stringify leaves out undefined fields.
  const parts = [{ alg: "HS256", typ: "JWT" }, record].map((part) =>
    Buffer.from(JSON.stringify(part)).toString("base64url"),
  );
  return [...parts, createHmac("sha256", key).update(parts.join(".")).digest("base64url")].join(".");
}
