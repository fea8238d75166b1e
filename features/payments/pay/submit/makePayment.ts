import type { FormResponse } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { failureFate, getErrorCode } from "@quarvel/core/network";
import { duringSession } from "@quarvel/core/session";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { sendMakePaymentSubmitEvent } from "@quarvel/features/payments/analytics";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import {
  dueDayOf,
  futurePaymentDateVerification,
  getPaymentCategory,
  isAutoPayPaused,
} from "@quarvel/features/payments/dates";
import { getAdbReportingMethodType, type MethodChoice } from "@quarvel/features/payments/methods";
import {
  type Agreement,
  type BillingService,
  type PaymentCategory,
  PaymentMethodType,
  PaymentStatus,
  type SelectedAccount,
} from "@quarvel/features/payments/model";
import { sendPayment } from "@quarvel/features/payments/service";
import {
  beginPayment,
  isPaying,
  noteRefusal,
  paymentNotice,
  paymentsBegun,
} from "@quarvel/features/payments/state";
import { uuid } from "@quarvel/platform/uuid";
import { isPosted, judged, outcomeOf, type PaymentOutcome } from "./paymentOutcome";

/** All that the customer has settled on the page. */
export interface PaymentOrder {
  account: BillingService & SelectedAccount;
  /** A decimal text, points included. */
  amountDue: string;
  /** What the carrier asks for, whatever the customer has chosen to pay. */
  amountAsked?: string;
  method: MethodChoice;
  /** Absent for a payment that is made now. */
  day?: CalendarDay;
  termsAndConditions?: Agreement;
  rewards?: { token: string; amount: string };
}

/** Answers nothing for a call that comes while another payment is under way, here or elsewhere. */
export async function makePayment(
  order: PaymentOrder,
  template?: FormResponse,
): Promise<PaymentOutcome | undefined> {
  const { accountNumber } = order.account;
  if (isPaying.value || paymentNotice(accountNumber)?.kind === "underWay") return undefined;
  isPaying.value = true;
  paymentsBegun.value += 1;
  try {
    const outcome = await duringSession(performPayment(order));
    report(order, outcome, template);
    return outcome;
  } finally {
    isPaying.value = false;
  }
}

async function performPayment(order: PaymentOrder): Promise<PaymentOutcome> {
  const { account, day, termsAndConditions, rewards } = order;
  // What is paid is no credit, though the account may have one.
  const amount = { amountDue: order.amountDue, currency: account.amount?.currency };
  let paymentMethod = order.method.selection;

  if ("profile" in paymentMethod && paymentMethod.profile.methodType === PaymentMethodType.APPLE_PAY) {
    const [error, applepay] = await authorizeApplePay(
      { ...account, amount },
      paymentMethod.profile.merchantId,
    );
    if (!applepay) return error ? { kind: "refused" } : { kind: "cancelled" };
    paymentMethod = { applepay };
  }

  const today = Tempo.today();
  const autopayDay = Tempo.serverDay(account.autoPayDetails?.paymentDate);
  const { accountNumber } = account;
  const id = uuid();
  const end = beginPayment({
    id,
    accountNumber,
    amount: order.amountDue,
    pointsAmount: rewards?.amount,
    amountAsked: order.amountAsked,
    day,
  });
  const answer = await sendPayment(
    {
      accountList: [{ ...account, amount }],
      termsAndConditions,
      paymentMethod,
      paymentDate: futurePaymentDateVerification(day, today),
      pauseAutopayIndicator: isAutoPayPaused(account, day, today),
      // The billing system looks for the automatic payment before this day.
      autopayDate: autopayDay && Tempo.addDays(autopayDay, 1),
      rewards,
    },
    (isRefused) => noteRefusal(id, isRefused),
  );
  if (answer[0]) logger.error("performPayment failed", getErrorCode(answer[0], "PMT"));
  const result = judged(answer);
  const [failure, made] = result;
  end(failure ? failureFate(failure) : "made", made && isPosted(made) ? { day: undefined } : {});
  return outcomeOf(result);
}

export const categoryOf = ({ day, account }: PaymentOrder): PaymentCategory =>
  getPaymentCategory(day, Tempo.today(), dueDayOf(account));

const STATUS = {
  accepted: PaymentStatus.SUCCESSFUL,
  cancelled: PaymentStatus.CANCELED,
  unsent: PaymentStatus.ERROR,
  refused: PaymentStatus.ERROR,
  unknown: PaymentStatus.UNKOWN,
} as const satisfies Record<PaymentOutcome["kind"], PaymentStatus>;

/** The profile of a wallet is only a way to reach its cards. */
const isStoredType = (type: PaymentMethodType) =>
  type === PaymentMethodType.CARD || type === PaymentMethodType.BANKACCOUNT;

function report(order: PaymentOrder, outcome: PaymentOutcome, template?: FormResponse): void {
  const { selection } = order.method;
  sendMakePaymentSubmitEvent({
    paymentAmount: order.amountDue,
    paymentMethod: getAdbReportingMethodType(selection),
    accountInFocus: order.account.accountNumber,
    usedStoredProfile: "profile" in selection && isStoredType(selection.profile.methodType),
    isScheduled: order.day !== undefined,
    category: categoryOf(order),
    template,
    status: STATUS[outcome.kind],
    errorCode: outcome.kind === "refused" ? outcome.code : undefined,
    rewards: order.rewards,
  });
}
