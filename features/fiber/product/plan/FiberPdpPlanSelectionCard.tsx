/*
 * Puts the plan section together in two looks. Both get one plan object from usePlanSelection and
 * hand it to the ring, the benefits and the terms, so these cannot disagree. A move on the ring
 * goes through selectStation into the store, and the next render brings the new plan to all of
 * them. The classic look also has the included services and the local price, while the other sits
 * in a ribbon container.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import type { PlanSelectionCard } from "../records";
import { FiberPdpPlanSelectionHyperLocalPricingDisclaimer, PlanSelectionDisclaimer } from "./disclaimers";
import { FiberPdpPlanSelectionBenefits } from "./FiberPdpPlanSelectionBenefits";
import { FiberTcsShort } from "./FiberTcsShort";
import { IncludedServicesBanner } from "./IncludedServicesBanner";
import { PlanRing } from "./PlanRing";
import { usePlanSelection } from "./usePlanSelection";

export const fiberPdpPlanSelectionCardTestID = getGeneratedTestID(
  "fiber",
  "pdp",
  "planSelectionCardSeparator",
);

/** The plans of the address, and what the chosen one brings. */
export function FiberPdpPlanSelectionCard(card: PlanSelectionCard) {
  const { cardLabels = {}, cardAnalytics = {} } = card;
  const styles = useStyles();
  // What remains in selection is plans, station and selectStation, just what PlanRing needs
  // besides the plan. With the second of three plans chosen, station is 2.
  const { plan, ...selection } = usePlanSelection(card);
  // The stored id may fit none of the card's plans. The station would then be 0, which stands for
  // no plan, so the ring must not be drawn. Meanwhile usePlanSelection stores the default or first
  // plan, or leaves the page if there are no plans.
  if (!plan) return null;
  // Where this is absent the disclaimer is not mounted, and so its impression is not sent either.
  const { hyperLocalPricing } = plan;
  return (
    <View testID={fiberPdpPlanSelectionCardTestID} style={[styles.card, styles.classic]}>
      <Words isTitle isCentered styleName="headingLgBold" text={cardLabels.headerTitle} />
      <PlanRing {...selection} plan={plan} labels={cardLabels} isClassic />
      <FiberPdpPlanSelectionBenefits benefits={plan.benefits} isClassic />
      <IncludedServicesBanner services={plan.includedServices} analytics={cardAnalytics.includedServices} />
      <FiberTcsShort plan={plan} analytics={cardAnalytics} />
      {hyperLocalPricing && (
        <FiberPdpPlanSelectionHyperLocalPricingDisclaimer
          planId={plan.id}
          disclaimer={hyperLocalPricing.disclaimer}
          impression={cardAnalytics.hyperLocalPricing?.impression}
        />
      )}
      <PlanSelectionDisclaimer disclaimer={cardLabels.disclaimer} />
    </View>
  );
}

/** The same in the newer look. What is included has a card of its own there. */
export function FiberPdpPlanSelectionCardFs({ index = 0, ...card }: PlanSelectionCard) {
  // No default for cardAnalytics is needed here, because usePlanSelection and FiberTcsShort set
  // their own. The classic card reads fields of it directly and does need one.
  const { cardLabels = {}, cardAnalytics } = card;
  const styles = useStyles();
  const color = useColors("uiRibbonBackgroundWhite");
  const { plan, ...selection } = usePlanSelection(card);
  // Returning before the container is drawn keeps an empty ribbon off the page.
  if (!plan) return null;
  return (
    <FiberCardFsRibbonContainer background={{ color }} cardSkeletonIndex={index}>
      <View testID={fiberPdpPlanSelectionCardTestID} style={styles.card}>
        <Words isTitle isCentered styleName="headingLgBold" text={cardLabels.headerTitle} />
        <PlanRing {...selection} plan={plan} labels={cardLabels} />
        <FiberPdpPlanSelectionBenefits benefits={plan.benefits} />
        <FiberTcsShort plan={plan} analytics={cardAnalytics} />
        <PlanSelectionDisclaimer disclaimer={cardLabels.disclaimer} />
      </View>
    </FiberCardFsRibbonContainer>
  );
}

/**
 * The classic card paints its own background and pads its top; in the newer look the background
 * colour goes to the ribbon container instead.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  classic: { paddingTop: Space.lg, backgroundColor: colors.uiRibbonBackgroundWhite },
}));
