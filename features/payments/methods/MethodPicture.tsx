/*
 * Picks between two components that draw a method's icon, by the same flag that gives MethodRow
 * its card look, so both change together.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { MethodIcon } from "@quarvel/features/payments/model";
import { ManagePaymentMethodIconMapper, PaymentMethodImages } from "@quarvel/features/payments/parts";

export function MethodPicture({ icon }: { icon: MethodIcon }) {
  const isNewer = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  return isNewer ? <ManagePaymentMethodIconMapper icon={icon} /> : <PaymentMethodImages icon={icon} />;
}
