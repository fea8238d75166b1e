/*
 * Shows the legal title and its HTML text from the labels, in a frame with a way back.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ModalGroupContext } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { useContext } from "react";
import { FeaturesFrame } from "./FeaturesFrame";
import { FeaturesTitle } from "./FeaturesTexts";

/** What the features cannot do. */
export function MobileSecurityLegal() {
  const { legalTitle, legalText } = useAppSelector(selectMsdbLabels);
  const { setActiveModal } = useContext(ModalGroupContext);
  return (
    <FeaturesFrame onBack={() => setActiveModal(Names.FEATURES)}>
      <FeaturesTitle text={legalTitle} />
      <HtmlRenderContent htmlText={legalText} />
    </FeaturesFrame>
  );
}
