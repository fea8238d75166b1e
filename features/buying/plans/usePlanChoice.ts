import { useAsOffered } from "@quarvel/features/buying/choice";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import {
  type PlansOffersCardAnalytics,
  type PlansOffersCardData,
  type PlanToChoose,
  selectPlan,
  toSelectedPlan,
} from "./plans";

/** The plans of an offers card, and the one that the customer has taken. */
export function usePlanChoice(data: PlansOffersCardData = {}, analytics?: PlansOffersCardAnalytics) {
  const { planGroupData = {} } = data;
  const plans = (data.plans ?? []).filter((plan): plan is PlanToChoose => !!plan.planDetails?.planOfferId);
  const share = useUpdateSkeletonState();
  const selected = useSkeletonSelector(selectPlan);
  const chosenIndex = plans.findIndex(({ planDetails }) => planDetails.planOfferId === selected?.planOfferId);
  const chosen = plans[chosenIndex];
  useAsOffered(selected, chosen && toSelectedPlan(chosen), (selectedPlan) => share({ selectedPlan }));

  function choose(index: number) {
    const plan = plans[index];
    if (!plan) return;
    reportClick(
      analytics?.planSelectLinkClick && {
        ...analytics.planSelectLinkClick,
        linkName: plan.planDetails.planName,
      },
    );
    share({ selectedPlan: toSelectedPlan(plan), planGroupData });
  }

  return { plans, chosenIndex, chosen, choose };
}
