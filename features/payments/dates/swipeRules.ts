/*
 * Tells when swiping to pay must be off: without a usable method, without an amount above zero, or
 * when the caller blocks it.
 */
import { toCents } from "@quarvel/core/utils/pure";
import type { PaymentProfile } from "@quarvel/features/payments/model";

type DisplayedMethod = Partial<PaymentProfile> | undefined;

/**
 * An empty object counts as no method, just as undefined does.
 */
const isNoPaymentMethodSelected = (method: DisplayedMethod): boolean =>
  Object.keys(method ?? {}).length === 0;

export const shouldDisableSwipeToPay = (
  method: DisplayedMethod,
  amount: string,
  isBlocked = false,
): boolean =>
  isNoPaymentMethodSelected(method) || Boolean(method?.expired) || (toCents(amount) ?? 0) <= 0 || isBlocked;
