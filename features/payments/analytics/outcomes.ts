/*
 * Reports how payment actions ended: a payment, an AutoPay change, a saved or chosen method, a
 * bank sign-in or a generic error. Apart from the AutoPay report, which derives its flags from a
 * boolean, the senders turn a PaymentStatus into a code and a flag through outcomeOf. The payment
 * report also reads the page parameters from the store, so those must be stored before it is sent.
 * Where a template is passed in, the order of the spreads decides which fields survive.
 */
import {
  AnalyticsManager,
  analyticsHandler,
  type FormResponse,
  LinkPosition,
  type PageModel,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { toCents } from "@quarvel/core/utils/pure";
import {
  type MakePaymentAnalyticsParams,
  PaymentCategory,
  type PaymentProfile,
  PaymentStatus,
  statusCodes,
  successFlags,
} from "@quarvel/features/payments/model";
import { billAndPaymentAnalyticsMakePaymentPageParamsSelector } from "@quarvel/features/payments/state";
import { asFlag } from "./asFlag";
import { LinkName, manageAutoPayModalPage, PaymentPageDestinationUrl, PaymentPageName } from "./vocabulary";

/** A specific error code takes the place of the status's own; the flag stays the status's. */
export const outcomeOf = (status: PaymentStatus, errorCode?: string) => ({
  statusCode: errorCode || statusCodes[status],
  successFlag: successFlags[status],
});

/**
 * What the caller knows about one submitted payment; the due amounts and the AutoPay and past-due
 * flags come from the store instead.
 */
interface PaymentSubmit {
  paymentAmount: string;
  /** The method's name for analytics. */
  paymentMethod: string;
  accountInFocus: string;
  usedStoredProfile: boolean;
  isScheduled: boolean;
  category: PaymentCategory;
  template?: FormResponse;
  status: PaymentStatus;
  errorCode?: string;
  /**
   * When present, the report gets a second payment entry with this amount, beside the one for
   * paymentMethod.
   */
  rewards?: { amount: string };
}

/**
 * The outcome is spread after the template, so it replaces the template's code and flag, and it is
 * repeated inside optionalData. The template's own optionalData is replaced whole, not merged. The
 * scheduledPayByDueDateFlag key is absent, not "0", for a PAY_ARRANGED payment.
 */
export function sendMakePaymentSubmitEvent(submit: PaymentSubmit): void {
  const { paymentAmount, paymentMethod, accountInFocus, rewards } = submit;
  const params = getAppSelector(billAndPaymentAnalyticsMakePaymentPageParamsSelector);
  const outcome = outcomeOf(submit.status, submit.errorCode);
  const payment = {
    paymentAmount,
    paymentMethod,
    paymentScheduledFlag: asFlag(submit.isScheduled),
    profileStoredFlag: asFlag(params.profileStoredFlag),
    usedStoredProfileFlag: asFlag(submit.usedStoredProfile),
  };
  AnalyticsManager.sendRNFormResponse({
    ...submit.template,
    ...outcome,
    optionalData: {
      paymentDetails: rewards
        ? [payment, { paymentAmount: rewards.amount, paymentMethod: "Rewards_Points" }]
        : [payment],
      paymentAmountTypePaid: amountTypePaid(paymentAmount, params),
      paymentPastDueFlag: asFlag(params.paymentPastDueFlag),
      autoPayFlag: asFlag(params.autoPayFlag),
      ...outcome,
      "user.account.accountInFocusIdentifier": accountInFocus,
      "user.account.acctInFcous": accountInFocus,
      "page.location.url": PaymentPageDestinationUrl.MAKE_PAYMENT,
      ...(submit.category !== PaymentCategory.PAY_ARRANGED && { scheduledPayByDueDateFlag: "1" }),
    },
  });
}

/**
 * Amounts are compared in cents, not as text. With 80.00 due in total and 30.00 past due, paying
 * 30.00 gives "Past Due" and paying 45.00 gives "Other".
 */
function amountTypePaid(amount: string, params: MakePaymentAnalyticsParams): string {
  const paid = toCents(amount);
  // The total is tested first, so when the whole balance is past due and both amounts are equal,
  // the answer is "Total Due".
  if (paid === toCents(params.paymentAmountTotalCurrentDue)) return "Total Due";
  return paid === toCents(params.paymentAmountPastDue) ? "Past Due" : "Other";
}

export function sendManageAutoPaySubmitEvent(
  isSuccess: boolean,
  eventCode: string,
  paymentMethod: string | undefined,
  isInstantAutoPay: boolean,
): void {
  // The status code is the reverse of the success flag: a success sends statusCode "0" with
  // successFlag "1", a failure "1" with "0".
  const data = {
    linkDestinationUrl: isInstantAutoPay
      ? PageUrl[PageName.HOME_PAGE]
      : PaymentPageDestinationUrl.INSTANT_AUTOPAY_CONFIRMATION_MODAL,
    eventCode,
    statusCode: asFlag(!isSuccess),
    successFlag: asFlag(isSuccess),
    paymentMethod,
    instantAutoPay: isInstantAutoPay ? "CAPM" : "MyQuarvel",
  };
  const link = { linkName: LinkName.SAVE, linkPosition: LinkPosition.BODY };
  analyticsHandler.trackSubmitEvent(
    link,
    data,
    PaymentPageName.MANAGE_AUTOPAY,
    undefined,
    undefined,
    eventCode,
    manageAutoPayModalPage,
  );
}

interface MethodSave {
  status: PaymentStatus;
  linkName?: string;
  paymentMethod: string;
  isStored: boolean;
  linkDestinationUrl?: string;
  page: PageModel;
  isRewardsEligible?: boolean;
  template?: FormResponse;
}

/**
 * Takes one of two routes. Without a template the event goes through trackSubmitEvent with the
 * page model; with one it goes out as a form response, and save.page is not used.
 */
export function sendAddPaymentMethodSaveSubmitEvent(save: MethodSave): void {
  const eventCode = "myQuarvel_PMT_PaymentMethod_Save_Submit";
  const link = { linkName: save.linkName, linkPosition: LinkPosition.BODY };
  const event = {
    linkDestinationUrl: save.linkDestinationUrl,
    ...link,
    eventCode,
    ...outcomeOf(save.status),
  };
  // Built before any template is applied, so the copy of the event nested in optionalData keeps
  // the values of this save.
  const data = {
    ...event,
    paymentDetails: [{ paymentMethod: save.paymentMethod, profileStoredFlag: asFlag(save.isStored) }],
  };
  if (!save.template) {
    analyticsHandler.trackSubmitEvent(link, data, undefined, undefined, undefined, eventCode, save.page);
    return;
  }
  // Only the template route carries the rewards flag; an undefined isRewardsEligible is sent as
  // "0".
  const optionalData = { ...data, rewardsPointsEligibleFlag: asFlag(save.isRewardsEligible) };
  // The template may override the link and event code, but the outcome is spread again after it so
  // that the real status stands.
  AnalyticsManager.sendRNFormResponse({
    ...event,
    ...save.template,
    ...outcomeOf(save.status),
    optionalData,
  });
}

/** Only the choice of a card that can pay with points is reported. */
export function onSelectPaymentMethodWithRewardsEvent(
  { rewardsInfo }: PaymentProfile,
  index: number,
  arePointsOn: boolean,
  template: FormResponse,
): void {
  // Stops before sending if points are off, or if the profile has no rewards information or is not
  // eligible.
  if (!arePointsOn || !rewardsInfo?.rewardsEligible) return;
  // The index counts from zero and the link name from one, so index 0 ends in _1. The flag here is
  // a number, 1 if the token is a string and 0 otherwise, unlike the texts that asFlag gives.
  AnalyticsManager.sendRNFormResponse({
    ...template,
    ...outcomeOf(PaymentStatus.SUCCESSFUL),
    linkName: `CreditCard_WithRewardsPoints_${index + 1}`,
    optionalData: { rewardsPointsEligibleFlag: typeof rewardsInfo.rewardsToken === "string" ? 1 : 0 },
  });
}

export function sendSignIntoBankSubmitEvent(
  status: PaymentStatus,
  error?: { message?: string; data?: { message?: string } },
): void {
  // The first non-empty message wins: the error's own, then the one in its data, then the status
  // itself, so an empty message falls through too.
  AnalyticsManager.sendRNSystemEvent({
    ...outcomeOf(status),
    eventCode: "myQuarvel_PMT_System_PWMB_Account_Info_Capture",
    optionalData: { statusMessage: error?.message || error?.data?.message || status },
  });
}

export function sendSystemEventOnGenericErrorDisplayOnAccountOverview(): void {
  AnalyticsManager.sendRNSystemEvent({
    ...outcomeOf(PaymentStatus.ERROR),
    eventCode: "myQuarvel_PMT_System_Generic_Error_Display",
  });
}
