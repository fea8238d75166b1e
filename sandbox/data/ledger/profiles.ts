/*
 * Turns the stored methods of a ledger into the profiles that a payment page lists. Stored methods
 * pass through profileOf, which branches on bank or card, and are then sorted so that expired
 * cards come last; wallets are a fixed list, handed out when the ledger has them. The sort runs on
 * the mapped copy, so the ledger keeps its own order of methods.
 */
import { type PaymentProfile, paymentMethods } from "@quarvel/features/payments/model";
import { dayOf } from "../../frame/clock";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { isExpired, ledgerOf } from "./ledger";
import type { StoredMethod } from "./types";

const DAYS_OF_WARNING = 45;

const WALLETS: PaymentProfile[] = [
  {
    methodName: "Apple Pay",
    methodSubLabel: "",
    methodType: "APPLE_PAY",
    methodIcon: "APPLE_PAY",
    typeAdbReport: "ApplePay",
  },
  {
    methodName: "Click to Pay",
    methodSubLabel: "",
    methodType: "MASTERCARD_CLICKTOPAY",
    methodIcon: "CLICK_TO_PAY",
    typeAdbReport: "Click2Pay",
  },
];

/** Pages begin with the first one, so what has expired stands last. */
export const storedProfilesOf = (world: World, account: Account): PaymentProfile[] =>
  ledgerOf(world, account)
    .methods.map((method) => profileOf(world, method))
    .sort((one, other) => Number(Boolean(one.expired)) - Number(Boolean(other.expired)));

/** They pay once, and never on a later day. */
export const walletProfilesOf = (world: World, account: Account): PaymentProfile[] =>
  ledgerOf(world, account).hasWallets ? WALLETS : [];

export function profileOf(world: World, method: StoredMethod): PaymentProfile {
  const masked = `•••• ${method.lastFour}`;
  const profile = { paymentMethodId: method.id, methodName: method.name, shortCardNumber: method.lastFour };
  // A bank account has no last month, so it returns before the expiry check and without an expired
  // field, which the sort counts as not expired.
  if (method.kind === "bank") {
    const { accountType, routingLastFour } = method;
    const bankInfo = {
      bankAccountNumber: `XXXXXX${method.lastFour}`,
      routingNumber: `XXXXX${routingLastFour}`,
      accountType,
    };
    return {
      ...profile,
      methodType: "BANKACCOUNT",
      methodIcon: "BANK_ACCOUNT",
      methodSubLabel: masked,
      typeAdbReport: accountType,
      paymentMethodInfo: { methodType: "BANKACCOUNT", bankInfo },
    };
  }

  const expired = isExpired(world, method);
  // Months are compared as text, which works because "YYYY-MM" sorts by time. On 2027-03-10 the
  // warning day is 2027-04-24, so a card that ends in 2027-03 is about to expire and one that ends
  // in 2027-04 is not. For display "2029-08" becomes "08/2029".
  const ccInfo = {
    cardNumber: `XXXXXXXXXXXX${method.lastFour}`,
    expires: method.lastMonth.split("-").reverse().join("/"),
    zipCode: method.zipCode,
    expired,
    abouttoexpire: !expired && method.lastMonth < dayOf(world, DAYS_OF_WARNING).slice(0, 7),
  };
  // With pointsCents absent or zero, rewardsInfo is undefined.
  return {
    ...profile,
    methodType: "CARD",
    methodIcon: method.network,
    methodSubLabel: `${paymentMethods[method.network]} ${masked}`,
    typeAdbReport: "Credit_Debit_Card",
    expired,
    rewardsInfo: method.pointsCents
      ? { rewardsEligible: true, rewardsToken: rewardsTokenOf(method) }
      : undefined,
    paymentMethodInfo: { methodType: "CARD", ccInfo },
  };
}

export const rewardsTokenOf = ({ id }: StoredMethod): string => `points-${id}`;
