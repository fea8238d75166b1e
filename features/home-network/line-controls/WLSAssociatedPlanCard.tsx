/*
 * Draws the shared plan card from the card's `data`, or from its own fields when they lie flat.
 */
import { AssociatedPlanCard, type AssociatedPlanCardProps } from "@quarvel/features/home-network/cards";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";

export default function WLSAssociatedPlanCard(
  card: CmsCard<AssociatedPlanCardProps> & AssociatedPlanCardProps,
) {
  return <AssociatedPlanCard {...(card.data ?? card)} />;
}
