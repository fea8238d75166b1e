/*
 * Lists the payments of the call's account, latest day first, along with a link for creating a
 * case. They come from the ledger, and activityOf turns each into the app's form, leaving the
 * wording of the instrument to methodOf.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { PaymentActivity, PaymentHistoryAnswer } from "@quarvel/features/payments/model";
import { ledgerOf } from "../data/ledger/ledger";
import type { Instrument, Payment } from "../data/ledger/types";
import { decimalOf, utcMidnight } from "../data/ledger/wire";
import { type Call, defineRoutes } from "../frame/routes";

type Method = Pick<
  PaymentActivity,
  "paymentMethod" | "paymentDetailMethodType" | "paymentDetailMethodLastFour"
>;

/**
 * Points return first because they have no last four digits; after that, lastFour can be read for
 * the other kinds. The default branch takes what the cases leave, so a new kind would go out as
 * "CLICKTOPAY" until it gets a case of its own.
 */
function methodOf(instrument: Instrument): Method {
  if (instrument.kind === "points") return { paymentMethod: "REWARDS" };
  const digits = { paymentDetailMethodLastFour: instrument.lastFour };
  switch (instrument.kind) {
    case "card":
      return { paymentMethod: "CREDITCARD", paymentDetailMethodType: instrument.network, ...digits };
    case "bank": {
      const paymentDetailMethodType = instrument.accountType === "Savings" ? "SAVINGS" : "CHECKING";
      return { paymentMethod: "ACH", paymentDetailMethodType, ...digits };
    }
    default:
      return { paymentMethod: instrument.kind === "applePay" ? "APPLEPAY" : "CLICKTOPAY", ...digits };
  }
}

/**
 * A payment with a splitBy goes out as "SPLITPAY" and carries that value as its handle.
 */
const activityOf = (payment: Payment): PaymentActivity => ({
  paymentDate: utcMidnight(payment.day),
  paymentAmount: decimalOf(payment.cents),
  ...methodOf(payment.paidWith),
  paymentStatus: payment.status,
  autopay: Boolean(payment.isAutopay),
  confirmationNumber: payment.confirmationNumber,
  paymentSourceCode: payment.splitBy ? "SPLITPAY" : "APP",
  preAssignedServiceHandle: payment.splitBy,
});

function historyOf(call: Call): PaymentHistoryAnswer {
  const { payments } = ledgerOf(call, call.account);
  const linkClick = {
    linkName: "Create a case",
    linkPosition: "Body",
    linkDestinationUrl: "/myquarvelapp/virtual/case",
  };
  // toSorted leaves the ledger's own list in its order, which sort would change. Payments of the
  // same day stay in the order the ledger has them.
  return {
    paymentActivityList: payments.toSorted((a, b) => b.day.localeCompare(a.day)).map(activityOf),
    labels: { paymentHistoryCreateCaseLink: { pageId: "CaseCreation", analytics: { linkClick } } },
  };
}

export default defineRoutes({ [`GET ${API_ROUTES.PAYMENTS.paymentHistory}`]: historyOf });
