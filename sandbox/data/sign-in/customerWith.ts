/*
 * Finds the customer for a typed user ID and password; the ID is compared without outer spaces and
 * in lower case, while the password must match exactly.
 */
import { timingSafeEqual } from "node:crypto";
import { type Customer, customerPassword, customers } from "../customers";

/** Whose user ID and password were typed, if they fit. */
export function customerWith(
  typed: { userId?: unknown; password?: unknown } | undefined,
): Customer | undefined {
  const userId = String(typed?.userId ?? "")
    .trim()
    .toLowerCase();
  const customer = customers.find((known) => known.userId === userId);
  return isPassword(String(typed?.password ?? "")) ? customer : undefined;
}

function isPassword(given: string): boolean {
  const [left, right] = [Buffer.from(given), Buffer.from(customerPassword())];
  // timingSafeEqual throws on buffers of unequal byte length, so the lengths are compared first.
  return left.length === right.length && timingSafeEqual(left, right);
}
