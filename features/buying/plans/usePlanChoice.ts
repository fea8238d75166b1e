/*
 * Finds which of a card's plans is the chosen one and lets the customer take another. The choice
 * is kept in the page's shared state: `choose` writes it there, and a later render finds it again
 * among the card's plans by its offer id. The chosen plan as the card now has it goes to
 * `useAsOffered`, whose callback writes to the same state.
 */
import { wordsOver } from "@quarvel/core/i18n";
import { useAsOffered } from "@quarvel/features/buying/choice";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonMultiSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import {
  type PlanPageState,
  type PlansOffersCardAnalytics,
  type PlansOffersCardData,
  type PlanToChoose,
  selectPlan,
  toSelectedPlan,
} from "./plans";
import { text } from "./texts";

/** The plans of an offers card, and the one that the customer has taken. */
export function usePlanChoice(data: PlansOffersCardData = {}, analytics?: PlansOffersCardAnalytics) {
  const { planGroupData = {} } = data;
  // `chosenIndex` and the argument of `choose` count in this filtered list, not in `data.plans`.
  const plans = (data.plans ?? []).filter((plan): plan is PlanToChoose => !!plan.planDetails?.planOfferId);
  const share = useUpdateSkeletonState();
  const known = useSkeletonMultiSelector((page: PlanPageState) => ({
    selectedPlan: selectPlan(page),
    planGroupData: page.planGroupData,
  }));
  const chosenId = known.selectedPlan?.planOfferId;
  // Plans without an offer id are gone by now, so an undefined `chosenId` matches none: the index
  // is -1 and `chosen` is undefined.
  const chosenIndex = plans.findIndex(({ planDetails }) => planDetails.planOfferId === chosenId);
  const chosen = plans[chosenIndex];
  useAsOffered(
    chosenId ? known : undefined,
    chosen && { selectedPlan: toSelectedPlan(chosen), planGroupData },
    (offered) => share(offered ?? { selectedPlan: undefined }),
  );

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

  const labels = wordsOver(ownLabels(), data.labels);
  return { plans, chosenIndex, chosen, choose, labels };
}

const ownLabels = () => ({
  seeDiscountsLabel: text("buyingPlans.discounts"),
  seeOfferDetailsLabel: text("buyingPlans.offerDetails"),
  discountsTitle: text("buyingPlans.discounts"),
});

export type PlanLabels = ReturnType<typeof ownLabels>;
