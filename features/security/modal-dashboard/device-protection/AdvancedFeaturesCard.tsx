/*
 * Shows a card about the advanced features, and opens a group of modals with their list when it is
 * pressed. A single flag joins the two: the card sets it, the group opens by it, and the group's
 * onClose clears it, without which a second press would change nothing. All words come from the
 * store's labels, with an own text for the link if its label is empty.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ModalGroup, type ModalsList } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { GROUP_ANIMATION } from "../groupAnimation";
import { modalNameToComponents } from "../modalNameToComponents";
import { text } from "../texts";

/**
 * With as const the animation names keep their literal types when they are spread, instead of
 * widening to string.
 */
const slides = { animationIn: "slideInUp", animationOut: "slideOutDown" } as const;

/**
 * Kept outside the component, so the group gets the same object in every render. Opening begins at
 * FEATURES, as initialActiveModal says; LEGAL belongs to the same group.
 */
const FEATURES_AND_LEGAL: ModalsList = {
  modals: [
    { modalName: Names.FEATURES, ...slides },
    { modalName: Names.LEGAL, ...slides },
  ],
};

/** What the advanced protection costs, and the list of all that it adds. */
export function AdvancedFeaturesCard() {
  const labels = useAppSelector(selectMsdbLabels);
  const [isOpen, setIsOpen] = useState(false);
  // A missing list and an empty one both hide the card together with its modals. The check follows
  // the hooks, whose order must not change between renders.
  if (!labels.advancedFeatures?.length) return null;
  return (
    <>
      <ServiceStatusCard
        icon={<MyQuarvelIcons.CheckShieldSM size={20} colorKey="iconLink" />}
        title={labels.advancedFeaturesTitle}
        description={labels.advancedFeaturesSubtitle}
        ctaText={labels.advancedFeaturesLink || text("msdbModal.allFeatures")}
        onPress={() => setIsOpen(true)}
      />
      <ModalGroup
        contents={modalNameToComponents}
        modalsList={FEATURES_AND_LEGAL}
        initialActiveModal={Names.FEATURES}
        modalGroupId="advancedFeatures"
        shouldOpenModal={isOpen}
        animation={GROUP_ANIMATION}
        swipeDirection="down"
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
