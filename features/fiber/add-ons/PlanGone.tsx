import { reloadRefusedPages } from "@quarvel/core/store";
import { FiberAddonsSkeletonCards, FiberStackScreenName } from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { text } from "./texts";

const hasNoTotal = ({ emptyCards = [] }: { emptyCards?: string[] }) =>
  emptyCards.includes(FiberAddonsSkeletonCards.FIBER_ADDONS_COST_SUMMARY_CARD);

/** Nothing goes with a plan that was taken out of the shop since it was chosen: the page would be blank. */
export function PlanGone() {
  if (!useSkeletonSelector(hasNoTotal)) return null;
  function seePlans() {
    // They may still show it.
    reloadRefusedPages();
    rootNavigation.navigate(FiberStackScreenName.FIBER_PDP);
  }
  return (
    <Notice
      isCentred
      pictogram="Router"
      title={text("fiberAddOns.planGone")}
      description={text("fiberAddOns.planGoneText")}
    >
      <Button label={text("fiberAddOns.seePlans")} onPress={seePlans} />
    </Notice>
  );
}
