import type { AddOption } from "./addPayment";
import type { Labels } from "./labels";
import type { WebLink } from "./links";
import type { Amount } from "./money";
import type { PaymentMethodEligibility, PaymentProfile } from "./paymentMethods";
import type { BillingService } from "./services";
import type { Terms } from "./terms";

export type OneClickLabels = Labels<"paymentDueDateLabel" | "rewardsAmountText">;

/** All that the payment page shows and needs for one account. */
export interface OneClickPaymentData {
  /** The account as it stands now, which is fresher than what any card knows. */
  service?: BillingService;
  amountToPay?: Amount;
  paymentMethods?: PaymentProfile[];
  paymentMethodPageList?: AddOption[];
  acceptCheck?: boolean;
  acceptCreditCard?: boolean;
  paymentMethodEligibility?: PaymentMethodEligibility;
  schedulePaymentAllowed?: boolean;
  paymentOptionOne?: { futurePaymentAllowed?: boolean };
  eligibilityAmounts?: { maxAmountAllowed?: string };
  paymentRecommendationDetails?: { minimumTotalAmountByDueDate?: string };
  accountBalanceResponse?: { billDueDate?: string };
  /** There when the account has a card on file. */
  securityCardOnFileData?: object;
  termsAndConditions?: Terms[];
  payOnWebCTA?: WebLink;
  addMethodCTA?: WebLink;
  labels?: OneClickLabels;
}
