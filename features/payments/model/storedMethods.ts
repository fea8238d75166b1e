import type { AddOption, AddPaymentData, AddPaymentLabels } from "./addPayment";
import type { Labels } from "./labels";
import type { PaymentProfile } from "./paymentMethods";

export type StoredMethodLabels = Labels<"editLabel" | "deleteLabel", "paymentMethodDeletedToastZidarudu">;

export interface PaymentMethodsAnswer extends AddPaymentData {
  /** The stored methods and the ways to add one, in one list. */
  paymentMethods?: (PaymentProfile | AddOption)[];
  labels?: AddPaymentLabels & StoredMethodLabels;
  securityCardOnFileData?: object;
}

export interface PaymentMethodsData {
  paymentMethods: PaymentProfile[];
  labels?: StoredMethodLabels;
}
