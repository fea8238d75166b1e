/*
 * Sets ActionContent on a page card of its own, with the secondary button.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { type ActionCardProps, ActionContent } from "./ActionContent";

const MsdbDetailsActionCard = (card: ActionCardProps) => (
  <PageCard>
    <ActionContent card={card} pictogram="VexlonBlueBackground" variant="secondary" />
  </PageCard>
);
export default MsdbDetailsActionCard;
