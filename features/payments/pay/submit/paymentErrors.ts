import { PaymentErrorCode as Code } from "@quarvel/features/payments/model";
import type { LabelKey } from "../labels";

interface ErrorGroup {
  codes: string[];
  title: LabelKey;
  text: LabelKey;
}

const GROUPS: ErrorGroup[] = [
  {
    codes: [Code.CARD_EXPIRATION_INVALID],
    title: "invalidExpirationDate",
    text: "paymentMethodWillExpireBeforePaymentDate",
  },
  {
    codes: [Code.CARD_TYPE_INVALID, Code.PAYMENT_METHOD_NOT_ALLOWED],
    title: "paymentMethodNotAccepted",
    text: "chooseAnotherPaymentMethod",
  },
  {
    codes: [
      Code.REQUEST_INFO_ALREADY_EXISTS,
      Code.MAX_SAME_PAYMENT_AMOUNT_REACHED,
      Code.MAX_DIFFERENT_PAYMENT_AMOUNT_REACHED,
      Code.PAYMENT_METHOD_EXCEEDS_VELOCITY_COUNT,
    ],
    title: "tooManyPaymentsTryLater",
    text: "tryAgainLater",
  },
  {
    codes: [
      Code.CARD_NUMBER_INVALID,
      Code.SECURITY_CODE_INVALID,
      Code.PAYMENT_INFO_NOT_ALLOWED,
      Code.BACKEND_INVALID_DATA,
      Code.PAYMENT_PROFILE_NOT_FOUND,
      Code.CREDIT_CARD_ADDRESS_INVALID,
      Code.BANK_ROUTING_NUMBER_INVALID,
      Code.BANK_ACCOUNT_NUMBER_INVALID,
      Code.INPUT_DATA_INVALID,
      Code.REQUEST_MISSING_REQUIRED_ATTRIBUTE,
      Code.REQUEST_CONFLICTING_WITH_EXISITING_REQUEST,
      Code.CARD_DECLINED,
    ],
    title: "paymentDeclined",
    text: "reviewPaymentInfoOrTryAnotherPaymentMethod",
  },
];

/** How a refusal is explained; nothing for a code that says nothing to a customer. */
export const errorGroupOf = (code = ""): ErrorGroup | undefined =>
  GROUPS.find(({ codes }) => codes.includes(code));
