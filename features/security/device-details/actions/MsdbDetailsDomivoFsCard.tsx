/*
 * Shows ActionContent in the phone tab after openingApp has seen its action: a MANAGE action
 * without a handoffUrl gets the DOMIVO scheme, while an address already there is kept.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { InTab } from "../full-screen/InTab";
import { type ActionCardProps, ActionContent } from "./ActionContent";
import { openingApp } from "./openingApp";
import { MsdbApplicationsSchemes } from "./schemes";

/** The way to the app that watches over the home network. */
const MsdbDetailsDomivoFsCard = (card: ActionCardProps) => (
  <InTab id="phone">
    <PageCard>
      <ActionContent
        card={{ ...card, action: openingApp(card.action, MsdbApplicationsSchemes.DOMIVO) }}
        pictogram="ConnectedHome"
        variant="secondary"
      />
    </PageCard>
  </InTab>
);
export default MsdbDetailsDomivoFsCard;
