/*
 * Shows and changes the payment methods stored in an account's ledger. Each handler fetches the
 * ledger of the call's account and alters it in place, so the next read shows the change. Requests
 * that cannot be met return a `refusal`, and the checks come before the first change, so a refused
 * request leaves the ledger as it was.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { MethodUpdate, PaymentMethodsData } from "@quarvel/features/payments/model";
import { isExpired, ledgerOf, storedMethod } from "../data/ledger/ledger";
import { storedProfilesOf } from "../data/ledger/profiles";
import { refusal } from "../data/ledger/refusals";
import { termsOf } from "../data/ledger/terms";
import { type Call, defineRoutes } from "../frame/routes";

const { PAYMENTS } = API_ROUTES;

const DONE = {};

/** The bank declines every card with this security code. */
const WRONG_SECURITY_CODE = "000";

function methodsOf(call: Call): PaymentMethodsData {
  return {
    accountNumber: call.account.ban,
    paymentMethods: storedProfilesOf(call, call.account),
    termsAndConditions: termsOf(call.language, "PP", "AP", "CF"),
    securityCardOnFileData: ledgerOf(call, call.account).cardOnFile,
  };
}

function deleteMethod(call: Call) {
  const ledger = ledgerOf(call, call.account);
  const { paymentMethodId } = call.body;
  // Autopay must not be left pointing at a method that is gone.
  if (paymentMethodId === ledger.autopayMethodId) return refusal(call, "paysAutopay");
  // One that is gone already counts as deleted: the answer to the first try may have been lost.
  ledger.methods = ledger.methods.filter(({ id }) => id !== paymentMethodId);
  return DONE;
}

function updateMethod(call: Call) {
  const ledger = ledgerOf(call, call.account);
  const update: MethodUpdate = call.body;
  const method = storedMethod(ledger, update.paymentMethodId);
  if (!method) return refusal(call, "unknownMethod");
  // Only enrolling in autopay needs the agreement; a mere renaming does not.
  if (update.enrollAutopay && !update.tncId) return refusal(call, "noAgreement");

  const card = update.newPaymentMethodInfo.ccInfo;
  if (method.kind === "card" && card) {
    // Turns the expiry around into year first: "04/2030" becomes "2030-04".
    const renewed = { lastMonth: card.expires.split("/").reverse().join("-"), zipCode: card.zipCode };
    // The expiry is tested on a merged copy, so a declined card keeps its old date and zip code.
    const isDeclined =
      card.securityCode === WRONG_SECURITY_CODE || isExpired(call, { ...method, ...renewed });
    if (isDeclined) return refusal(call, "declined");
    Object.assign(method, renewed);
  }
  // A missing name keeps the present one, whereas an empty string would replace it.
  method.name = update.newPaymentMethodName ?? method.name;
  if (update.enrollAutopay) ledger.autopayMethodId = method.id;
  return DONE;
}

function keepCardOnFile(call: Call) {
  const ledger = ledgerOf(call, call.account);
  const { tncId, paymentMethod = {} } = call.body;
  if (!tncId) return refusal(call, "noAgreement");

  // The request names a stored card by its profile name; the first card with that name wins, and
  // methods of other kinds are passed over.
  const stored = ledger.methods.find(
    ({ kind, name }) => kind === "card" && name === paymentMethod.profileName,
  );
  // A card that is not stored is known by the end of its number, and only those four characters
  // are kept: "5550001234" leaves "1234".
  const lastFour = stored?.lastFour ?? paymentMethod.cardNumber?.slice(-4);
  if (!lastFour) return refusal(call, "unknownMethod");
  ledger.cardOnFile = { lastFour };
  return DONE;
}

export default defineRoutes({
  [`GET ${PAYMENTS.paymentMethods}`]: methodsOf,
  [`POST ${PAYMENTS.deleteMethod}`]: deleteMethod,
  [`POST ${PAYMENTS.updateMethod}`]: updateMethod,
  [`POST ${PAYMENTS.addUpdateSecurityCardOnFile}`]: keepCardOnFile,
});
