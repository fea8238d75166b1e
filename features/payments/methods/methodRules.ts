import { featureFlagsManager } from "@quarvel/core/flags";
import {
  AddMethodId,
  type PaymentMethodEligibility,
  PaymentMethodType,
} from "@quarvel/features/payments/model";

const CARD_LIKE: string[] = [
  PaymentMethodType.CARD,
  PaymentMethodType.MASTERCARD_CLICKTOPAY,
  PaymentMethodType.APPLE_PAY,
  AddMethodId.CREDIT_OR_DEBIT_CARD,
];

const BANK_LIKE: string[] = [
  PaymentMethodType.BANKACCOUNT,
  AddMethodId.CHECKING_SAVINGS_ACCOUNT,
  AddMethodId.CHECKING_SAVINGS_ACCOUNT_MANUAL,
  AddMethodId.SIGN_INTO_BANK,
];

/** What a payment asks of its method. What it does not refuse is accepted. */
export interface MethodDemands {
  acceptCheck?: boolean;
  acceptCreditCard?: boolean;
  hasFutureDate?: boolean;
  eligibility?: PaymentMethodEligibility;
}

/** One rule for methods and for the ways to add one. */
export function isPaymentMethodEnabled(
  kind: PaymentMethodType | AddMethodId,
  acceptCheck = true,
  acceptCreditCard = true,
): boolean {
  if (!featureFlagsManager.getFeatureFlag("SVC_PAYMENT_METHOD_ELIGIBLE")) return true;
  if (CARD_LIKE.includes(kind)) return acceptCreditCard;
  return BANK_LIKE.includes(kind) ? acceptCheck : true;
}

function isPaymentMethodEligibleForFuturePaymentDate(
  type: PaymentMethodType | undefined,
  eligibility: PaymentMethodEligibility | undefined,
): boolean {
  if (type === PaymentMethodType.CARD) return Boolean(eligibility?.card);
  return type === PaymentMethodType.BANKACCOUNT && Boolean(eligibility?.bank);
}

/** Why a method cannot be chosen; nothing when it can. */
export function refusalOf(type: PaymentMethodType, demands: MethodDemands) {
  if (!isPaymentMethodEnabled(type, demands.acceptCheck, demands.acceptCreditCard)) return "notAccepted";
  if (demands.hasFutureDate && !isPaymentMethodEligibleForFuturePaymentDate(type, demands.eligibility)) {
    return "notOnThatDay";
  }
  return undefined;
}
