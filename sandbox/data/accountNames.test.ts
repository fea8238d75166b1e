/*
 * Checks the name that tells a customer's first account from the others, using the sandbox's own
 * customers as data.
 */
import { expect, it } from "vitest";
import { distinctName } from "./accountNames";
import { customers } from "./customers";

it.each([
  { userId: "jane", name: "Wireless" },
  { userId: "wes", name: "Velora, 310 Mesa Drive" },
])("$userId's first account is told from the others as “$name”", ({ userId, name }) => {
  // The `!` only quiets the compiler: an unknown `userId` would make this line throw and the test
  // fail.
  const { accounts } = customers.find((customer) => customer.userId === userId)!;
  expect(distinctName(accounts, accounts[0]!, "en")).toBe(name);
});
