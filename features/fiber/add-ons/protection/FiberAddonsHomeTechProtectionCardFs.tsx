/*
 * Draws the protection offer in the newer design, with a button for its questions where the record
 * has them. This component owns the open flag: the button sets it, and the modal asks for it to be
 * cleared through its callback.
 */
import { useState } from "react";
import { AddonOfferFs } from "../offer/AddonOfferFs";
import { FiberAddonDescriptionButton } from "../pieces/FiberAddonDescriptionButton";
import type { FiberHomeTechProtectionRecord } from "../records";
import { text } from "../texts";
import { FiberAddonsFaqModal } from "./FiberAddonsFaqModal";

export function FiberAddonsHomeTechProtectionCardFs({ faq, ...record }: FiberHomeTechProtectionRecord) {
  // Starts closed, and is kept even if the record has no `faq`, since hooks must run on every
  // render.
  const [isFaqOpen, setIsFaqOpen] = useState(false);
  return (
    <AddonOfferFs record={record} iconName="Devices2">
      {faq && (
        <>
          <FiberAddonDescriptionButton
            text={faq.lineText || text("fiberAddOns.questions")}
            onPress={() => setIsFaqOpen(true)}
          />
          <FiberAddonsFaqModal
            shouldOpenFaqModal={isFaqOpen}
            faqTitle={faq.title}
            faqItems={faq.items}
            cta={faq.cta}
            analytics={faq.analytics}
            onCloseModalRequest={() => setIsFaqOpen(false)}
          />
        </>
      )}
    </AddonOfferFs>
  );
}
