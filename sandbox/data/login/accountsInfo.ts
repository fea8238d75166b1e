import { createHmac, randomUUID } from "node:crypto";
import type { Account, Customer } from "../customers";

const TYPES = { wireless: "wireless", prepaid: "wireless", business: "wireless", broadband: "wireline" };
const PRODUCT_TYPES = {
  wireless: ["WSPBAN"],
  prepaid: ["WSPBAN"],
  business: ["WSPBAN"],
  broadband: ["UMC", "HSIA"],
};

/** What the app learns of a customer right after the sign-in. */
export function accountsInfoOf(customer: Customer, hasPasscode: boolean) {
  const { accounts, firstName, userType, passcode } = customer;
  return {
    firstName,
    userType,
    primaryAccountId: accounts.find(({ isPrimary }) => isPrimary)?.ban,
    isDraviel: false,
    serviceTypes: [...new Set(accounts.map(({ type }) => TYPES[type]))],
    isPasscodeRequired: Boolean(passcode) && !hasPasscode,
    accounts: accounts.map(accountOf),
  };
}

function accountOf({ ban, type, status, isPrimary = false, lines }: Account) {
  return {
    ban,
    type: TYPES[type],
    status: status === "suspended" ? "S" : "A",
    isPrimary,
    isDigitalCustomer: true,
    productTypes: PRODUCT_TYPES[type],
    subscribers: lines.map(({ ctn, isPrimary = false }) => ({ ctn, isPrimary })),
  };
}

const key = randomUUID();

/** The same record in the signed form, which the app sends back as it came. */
export function signed(record: object): string {
  const parts = [{ alg: "HS256", typ: "JWT" }, record].map((part) =>
    Buffer.from(JSON.stringify(part)).toString("base64url"),
  );
  return [...parts, createHmac("sha256", key).update(parts.join(".")).digest("base64url")].join(".");
}
