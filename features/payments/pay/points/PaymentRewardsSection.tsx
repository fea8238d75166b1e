/*
 * Shows the points of the chosen card as one row of the payment page and opens the wizard in which
 * they are applied. The page supplies what is applied and the most that fits; the wizard hands
 * back dollars, which go into the store. From there they return through the page's points, so the
 * row keeps no amount of its own.
 */
import { useAppDispatch } from "@quarvel/core/store";
import { formatMoney } from "@quarvel/core/utils/pure";
import { PaymentRow } from "@quarvel/features/payments/methods";
import { setRewardAmountApplied } from "@quarvel/features/payments/state";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { useLabel } from "../labels";
import type { PaymentPage } from "../page/usePaymentPage";
import { rewardsTestIds as ids } from "../testIds";
import { RewardPointsWizardModal, RewardPointsWizardModalZidarudu } from "./RewardPointsWizard";

/** The row of a card that has points, and the wizard behind it. */
export function PaymentRewardsSection({
  page: { points, day, data, isLocked },
  isNewer,
}: {
  page: PaymentPage;
  isNewer: boolean;
}) {
  const label = useLabel();
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  // Stands after the hooks, which have to run in the same order on every render.
  if (!points) return null;

  const row = {
    testID: ids.paymentRewardsSection,
    labelTestID: ids.paymentRewardsTitle,
    label: label("rewardPoints"),
  };
  const unavailable = { ...row, valueTestID: ids.paymentRewardsDisabled, disabled: true };
  if (day) return <PaymentRow {...unavailable} value={label("pointsOnlyToday")} />;
  // Zero or less means that the card has to pay everything: with $5.00 due and $10.00 mandatory on
  // the card, the most is -5.
  if (points.most <= 0) return <PaymentRow {...unavailable} value={label("pointsNotForAmount")} />;

  // Zero dollars is a valid value and removes the points.
  function onApply(dollars: number) {
    reportClick(data.analytics?.saveRewardsModalFlowLinkClick);
    dispatch(setRewardAmountApplied(dollars));
    setIsOpen(false);
  }

  const Wizard = isNewer ? RewardPointsWizardModalZidarudu : RewardPointsWizardModal;
  // An applied sum takes precedence over the available one, and the test ID below follows the same
  // condition.
  const value =
    points.applied > 0
      ? label("pointsApplied", formatMoney(points.applied))
      : label("pointsAvailable", formatMoney(points.most));
  return (
    <>
      <PaymentRow
        {...row}
        value={value}
        valueTestID={points.applied > 0 ? ids.paymentRewardsAmount : ids.paymentRewardsApply}
        disabled={isLocked}
        onPress={() => setIsOpen(true)}
      />
      <Wizard
        applied={points.applied}
        most={points.most}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        onApply={onApply}
      />
    </>
  );
}
