/*
 * Shows the chosen payment method, or an invitation to select one, as a PaymentRow that can be
 * pressed to change it. The method comes from the parent, while the error code and the applied
 * reward amount come from the store. These decide whether an error icon replaces the method's
 * picture and whether a line about points appears.
 */
import { useAppSelector } from "@quarvel/core/store";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { displayErrorIcon } from "@quarvel/features/payments/parts";
import {
  paymentMethodErrorCodeSelector,
  rewardAmountAppliedSelector,
} from "@quarvel/features/payments/state";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { ExpiredNote } from "./ExpiredNote";
import { MethodPicture } from "./MethodPicture";
import { formatPaymentMethod } from "./methodChoice";
import { PaymentRow } from "./PaymentRow";
import { paymentsTestIds as ids } from "./testIds";
import { text } from "./texts";

interface PaymentMethodSelectionProps {
  /**
   * Undefined until something is chosen; the row then has no icon and a different test ID on its
   * value.
   */
  method: PaymentProfile | undefined;
  onPress: () => void;
  label?: string;
  disabled?: boolean;
  isLoading?: boolean;
}

/** The row that tells what pays. */
export function PaymentMethodSelection({ method, label, ...row }: PaymentMethodSelectionProps) {
  const color = useColors("textBodySubtle");
  const isRefused = useAppSelector(paymentMethodErrorCodeSelector) !== "";
  // Points applied to the payment aren't enough: the method itself must be eligible, so changing
  // to one that isn't removes the line while the amount in the store stays.
  const hasPoints = useAppSelector(rewardAmountAppliedSelector) > 0 && method?.rewardsInfo?.rewardsEligible;

  // The spread hands onPress, disabled and isLoading to PaymentRow untouched, which alone decides
  // how they look and when a press counts.
  return (
    <PaymentRow
      {...row}
      icon={method && (isRefused ? displayErrorIcon(true) : <MethodPicture icon={method.methodIcon} />)}
      label={label || text("methodChoice.payWith")}
      labelTestID={ids.paymentMethodLabelTestID}
      testID={ids.paymentMethodLinkTestID}
      value={method ? formatPaymentMethod(method) : text("methodChoice.select")}
      valueTestID={method ? ids.paymentMethodNameTestID : ids.selectPaymentMethodLabelTestID}
    >
      {method?.expired && <ExpiredNote testID={ids.expiredCardTextTestID} />}
      {hasPoints && (
        <Text
          customStyle={{ color }}
          styleName="bodySmRegular"
          testID={ids.withPointsSubtextTestID}
          text={text("methodChoice.pointsApplied")}
        />
      )}
    </PaymentRow>
  );
}
