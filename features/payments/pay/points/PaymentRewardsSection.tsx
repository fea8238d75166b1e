import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppDispatch } from "@quarvel/core/store";
import { formatMoney } from "@quarvel/core/utils/pure";
import { PaymentRow } from "@quarvel/features/payments/methods";
import { setRewardAmountApplied } from "@quarvel/features/payments/state";
import { useState } from "react";
import { useLabel } from "../labels";
import type { PaymentPage } from "../page/usePaymentPage";
import { paymentRewardsSection } from "../testIds";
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
  if (!points) return null;

  const row = { testID: paymentRewardsSection, label: label("rewardPoints") };
  if (day) return <PaymentRow {...row} value={label("pointsOnlyToday")} disabled />;
  if (points.most <= 0) return <PaymentRow {...row} value={label("pointsNotForAmount")} disabled />;

  function onApply(dollars: number) {
    AnalyticsManager.sendRNLinkClick(data.analytics?.saveRewardsModalFlowLinkClick);
    dispatch(setRewardAmountApplied(dollars));
    setIsOpen(false);
  }

  const Wizard = isNewer ? RewardPointsWizardModalZidarudu : RewardPointsWizardModal;
  const value =
    points.applied > 0
      ? label("pointsApplied", formatMoney(points.applied))
      : label("pointsAvailable", formatMoney(points.most));
  return (
    <>
      <PaymentRow {...row} value={value} disabled={isLocked} onPress={() => setIsOpen(true)} />
      <Wizard {...points} isVisible={isOpen} onClose={() => setIsOpen(false)} onApply={onApply} />
    </>
  );
}
