import { sessionValue } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { PaymentProfile } from "@quarvel/features/payments/model";

/** Methods that the customer has deleted, while the back end still has them: a deletion waits for an undo. */
export const leavingMethodIds = sessionValue<string[]>(() => []);

/** A page that opens meanwhile must not offer to pay with one of them. */
export function withoutLeavingMethods<Answer extends { paymentMethods?: PaymentProfile[] }>(
  result: ServiceResult<Answer>,
): ServiceResult<Answer> {
  const [, answer] = result;
  if (!answer?.paymentMethods) return result;
  const isStaying = ({ paymentMethodId = "" }: PaymentProfile) =>
    !leavingMethodIds.value.includes(paymentMethodId);
  return [undefined, { ...answer, paymentMethods: answer.paymentMethods.filter(isStaying) }];
}
