/*
 * Lists a customer's payment methods, adds new ones and works out how much of a purchase points
 * may pay. An added card or bank account goes from the request body through storedFrom into a
 * StoredMethod, then through keep into the buyer's list or the account's ledger, and comes back as
 * a profile. Both lists are changed in place. The points route looks through the ledgers again by
 * rewards token and shares offerOf with addMethod, so the two give the same offer for the same
 * method and total.
 */
import { randomUUID } from "node:crypto";
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { isEqual } from "@quarvel/core/utils/pure";
import {
  ADD_OPTION_TYPE,
  type AddMethodAnswer,
  type AddMethodRequest,
  type PaymentMethodsAnswer,
  type RewardOffer,
} from "@quarvel/features/payments/model";
import { addPaymentDataOf } from "../data/ledger/addOptions";
import { ledgerOf } from "../data/ledger/ledger";
import { profileOf, rewardsTokenOf, storedProfilesOf } from "../data/ledger/profiles";
import { declineFor, networkOf, TEST_CARDS } from "../data/ledger/testCards";
import type { StoredMethod } from "../data/ledger/types";
import { centsOf, decimalOf } from "../data/ledger/wire";
import { buyersMethodsOf } from "../data/wbb/buyersMethods";
import { type Call, defineRoutes, fail } from "../frame/routes";

const { PAYMENTS } = API_ROUTES;
const { PAYMENT } = QUERY_API_ROUTES;

/** Points never pay all: the card is charged at least this. */
const CARD_SHARE_CENTS = 100;

function listMethods(call: Call): PaymentMethodsAnswer {
  // The page list is taken out of the data here, so that it goes out once, merged into
  // paymentMethods, and not again under its own name.
  const { paymentMethodPageList, ...data } = addPaymentDataOf(
    call,
    call.flags.SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY,
  );
  // Query values are texts, so just the word "true" leaves out the stored profiles.
  const stored = call.query.skipStoredProfiles === "true" ? [] : storedProfilesOf(call, call.account);
  const options = paymentMethodPageList.map((option) => ({ ...option, type: ADD_OPTION_TYPE }) as const);
  const securityCardOnFileData = ledgerOf(call, call.account).cardOnFile;
  return { ...data, paymentMethods: [...stored, ...options], securityCardOnFileData };
}

function addMethod(call: Call) {
  const request: AddMethodRequest = call.body;
  if (
    "creditOrDebitCard" in request &&
    request.creditOrDebitCard.cardNumber === TEST_CARDS.wrongSecurityCode
  ) {
    // This test card is declined before storePayment is looked at, so it fails even when nothing
    // is to be kept.
    return fail(400, declineFor(call, "wrongSecurityCode"));
  }
  // A method that is not to be stored needs no name and gets an empty answer, without a profile or
  // an offer.
  if (!request.storePayment) return {};
  if (!request.paymentMethodName) return fail(400);

  // A purchase names no account, but its buyer.
  const isPurchase = !request.accountNumber && call.headers.individualid;
  // keep may hand back an older object than the one built here, so the profile and the offer below
  // must come from its result.
  const method = keep(
    isPurchase ? buyersMethodsOf(call) : ledgerOf(call, call.account).methods,
    storedFrom(request, { id: randomUUID(), name: request.paymentMethodName }),
  );
  const rewardsPointsDetails = { content: offerOf(method, request.totalAmount) };
  return {
    profile: profileOf(call, method),
    rewardsPointsDetails,
  } satisfies AddMethodAnswer;
}

/** The same card or bank account is kept once, under its last name: who got no answer sends it again. */
function keep(methods: StoredMethod[], method: StoredMethod): StoredMethod {
  // The new id and name are laid over each stored method before the comparison, so that just the
  // card or bank data can tell the two apart.
  const same = methods.find((each) => isEqual({ ...each, id: method.id, name: method.name }, method));
  // The stored object is changed in place and keeps its old id, so an id held elsewhere, such as
  // the ledger's autopayMethodId, still finds it.
  if (same) return Object.assign(same, { name: method.name });
  methods.push(method);
  return method;
}

function storedFrom(request: AddMethodRequest, named: { id: string; name: string }): StoredMethod {
  if ("bankAccount" in request) {
    const { accountType, bankAccountNumber, routingNumber } = request.bankAccount;
    // Four digits of each number go into the stored method; the full numbers are not part of it.
    const ends = { lastFour: bankAccountNumber.slice(-4), routingLastFour: routingNumber.slice(-4) };
    return { kind: "bank", ...named, accountType, ...ends };
  }
  const { cardNumber, expires, zipCode } = request.creditOrDebitCard;
  // The month is read from the front of expires and the year from its end, whatever stands
  // between: "08/29" becomes "2029-08".
  return {
    kind: "card",
    ...named,
    network: networkOf(cardNumber),
    lastFour: cardNumber.slice(-4),
    lastMonth: `20${expires.slice(-2)}-${expires.slice(0, 2)}`,
    zipCode,
    pointsCents: cardNumber === TEST_CARDS.withPoints ? 1_000 : undefined,
  };
}

/**
 * Works in cents: a card with 1,000 in points and a total of 600 gets an offer of 500, since 100
 * stay with the card. With a total of 2,500 the points are the limit and the offer is 1,000.
 */
function offerOf(method: StoredMethod | undefined, totalAmount: string | undefined): RewardOffer | undefined {
  const pointsCents = method?.kind === "card" ? (method.pointsCents ?? 0) : 0;
  const cents = Math.min(pointsCents, centsOf(totalAmount) - CARD_SHARE_CENTS);
  // The negated test also catches NaN, which a plain "cents <= 0" would let through.
  if (!(cents > 0)) return undefined;
  return { mandatoryCardAmount: decimalOf(CARD_SHARE_CENTS), maxRedemptionMonetary: decimalOf(cents) };
}

export default defineRoutes({
  [`GET ${PAYMENTS.getPaymentMethods}`]: listMethods,
  [`GET ${PAYMENTS.addPaymentMethod}`]: (call) =>
    addPaymentDataOf(call, call.query.useNewStructure === "true"),
  [`POST ${PAYMENTS.addPaymentMethod}`]: addMethod,

  // The token names no account, so the ledgers of all the customer's accounts are searched. A
  // method without points still answers, with an undefined content, while an unknown token gets
  // 403.
  [`POST ${PAYMENTS.retrieveRewardsPoints}`]: (call) => {
    const card = call.customer.accounts
      .flatMap((account) => ledgerOf(call, account).methods)
      .find((method) => rewardsTokenOf(method) === call.body.rewardsToken);
    return card ? { content: offerOf(card, call.body.totalAmount) } : fail(403);
  },

  [`GET ${PAYMENT.paymentBaseUrl}/${PAYMENT.retrieveDravielPaymentMethods}`]: (call) => ({
    paymentMethods: buyersMethodsOf(call).map((method) => profileOf(call, method)),
  }),
});
