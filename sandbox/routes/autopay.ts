/*
 * Shows and changes autopay for the account of the call. The ledger's autopayMethodId is the state
 * that ties the handlers together: changeAutopay writes it, autopayOf reports it, and promotionsOf
 * looks at the method behind it to decide whether there is anything to promote. The discount comes
 * from the account's charges, and eligibility from its kind of internet and its status.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { ManageAutoPayAnswer, PromoServiceType } from "@quarvel/features/payments/model";
import type { Account } from "../data/customers";
import { discountOf, PAST_DUE, PROMOTION } from "../data/ledger/autopayOffers";
import { billingServiceOf } from "../data/ledger/billingService";
import { autopayCents, chargesOf } from "../data/ledger/charges";
import { isExpired, isLateOpen, ledgerOf, storedMethod } from "../data/ledger/ledger";
import { paymentLimitsOf } from "../data/ledger/paymentPage";
import { storedProfilesOf } from "../data/ledger/profiles";
import { refusal } from "../data/ledger/refusals";
import { termsOf } from "../data/ledger/terms";
import { amountOf } from "../data/ledger/wire";
import { type Call, defineRoutes } from "../frame/routes";

const { PAYMENTS } = API_ROUTES;

/** The oldest billing system takes changes of autopay on the web site alone. */
const isManagedInApp = ({ internet }: Account) => internet?.kind !== "dsl";

function autopayOf(call: Call): ManageAutoPayAnswer {
  const { account, language } = call;
  const ledger = ledgerOf(call, account);
  const { serviceName, serviceIcon, autoPayDetails, accountBalanceSummaryDetails, scheduledPayment } =
    billingServiceOf(call, account, language);
  // The action text is split off because it becomes the button's title, while the other words are
  // spread into the message itself.
  const { action, ...message } = PAST_DUE[language];
  // The message about a late bill, with its button for paying, is there just while isLateOpen
  // holds for the ledger.
  return {
    accountNumber: account.ban,
    hasSystemAndDivisionId: isManagedInApp(account),
    serviceName,
    serviceIcon,
    autoPayDetails,
    autoPayMethodId: ledger.autopayMethodId,
    paymentMethods: storedProfilesOf(call, account),
    currentBill: {
      amount: amountOf(paymentLimitsOf(call, account).toPayCents),
      billDueDate: accountBalanceSummaryDetails?.billDueDate,
    },
    scheduledPayment,
    contextualMessage: isLateOpen(ledger)
      ? { ...message, cta: { title: action, nativeFlowId: "oneClickPayment" } }
      : undefined,
    termsAndConditions: termsOf(language, "AP"),
  };
}

/**
 * All the checks come before the one write, so a refused request leaves the current autopay method
 * in place.
 */
function changeAutopay(call: Call) {
  const ledger = ledgerOf(call, call.account);
  const { toggle, paymentMethod, termsAndConditions } = call.body;
  // Turning autopay off needs no method, so whatever the body names is ignored then.
  const method = toggle ? storedMethod(ledger, paymentMethod?.profile?.paymentMethodId) : undefined;
  if (toggle) {
    if (!method) return refusal(call, "unknownMethod");
    if (isExpired(call, method)) return refusal(call, "declined");
    // Agreement to the terms is asked for when autopay starts. Changing the method while it is on
    // goes through without a tncId.
    if (!ledger.autopayMethodId && !termsAndConditions?.tncId) return refusal(call, "noAgreement");
  }
  // With the toggle off the method is undefined, and this same line ends autopay by clearing the
  // id.
  ledger.autopayMethodId = method?.id;
  return {};
}

function promotionsOf(call: Call) {
  const ledger = ledgerOf(call, call.account);
  // False for a card and also when no autopay method is found, so both cases get the promotions.
  const paysFromBank = storedMethod(ledger, ledger.autopayMethodId)?.kind === "bank";
  const serviceTypes: PromoServiceType[] = paysFromBank ? [] : ["WIRELESS", "BROADBAND", "DRAVIEL"];
  return { promotions: serviceTypes.map((serviceType) => ({ serviceType, ...PROMOTION[call.language] })) };
}

export default defineRoutes({
  [`GET ${PAYMENTS.manageAutoPayData}`]: autopayOf,
  [`POST ${PAYMENTS.manageAutoPayData}`]: changeAutopay,
  [`POST ${PAYMENTS.autopayDiscount}`]: (call) => {
    // Charges that give no autopay cents lead to an answer without a discount, not to a discount
    // of zero.
    const cents = autopayCents(chargesOf(call, call.account));
    return { discount: cents ? discountOf(call, cents) : undefined };
  },
  [`POST ${PAYMENTS.getProductAvailability}`]: promotionsOf,
  // Both conditions count: an account on "dsl" is not eligible even when active, nor is a
  // cancelled one of another kind.
  [`POST ${PAYMENTS.retrieveAutopayEligibility}`]: ({ account }) => ({
    isEligible: isManagedInApp(account) && account.status !== "cancelled",
  }),
});
