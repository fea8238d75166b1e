import type { AddOption, AddPaymentData, AddPaymentLabels } from "./addPayment";
import type { Labels } from "./labels";
import type { PaymentMethodInfo, PaymentMethodType, PaymentProfile, TypedCard } from "./paymentMethods";
import type { Agreement, Terms } from "./terms";

type StoredMethodLabels = Labels<"editLabel" | "deleteLabel", "paymentMethodDeletedToastZidarudu">;

export interface PaymentMethodsAnswer extends AddPaymentData {
  /** The stored methods and the ways to add one, in one list. */
  paymentMethods?: (PaymentProfile | AddOption)[];
  labels?: AddPaymentLabels & StoredMethodLabels;
  securityCardOnFileData?: object;
}

/** The stored methods of one account, with what editing them needs. */
export interface PaymentMethodsData {
  accountNumber: string;
  paymentMethods: PaymentProfile[];
  labels?: StoredMethodLabels;
  termsAndConditions?: Terms[];
  /** There when the account has a card on file. */
  securityCardOnFileData?: object;
}

export interface MethodUpdate extends Partial<Agreement> {
  selectedAcct: string;
  paymentMethodName: string;
  oldPaymentMethodInfo?: PaymentMethodInfo;
  newPaymentMethodInfo: { methodType: PaymentMethodType; ccInfo?: Omit<TypedCard, "cardNumber"> };
  paymentMethodId?: string;
  enrollAutopay?: true;
  newPaymentMethodName?: string;
  termsAndConditionsCof?: Agreement;
}
