/*
 * Lists the basic and the advanced features in one window, with all words taken from the
 * dashboard's labels in the store. Both lists go through renderFeatureList, which pairs each
 * feature with the legal line at the same index. The button below them switches the window group
 * to the legal text, from which MobileSecurityLegal leads back here.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ModalGroupContext } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { bulletPointIcon } from "@quarvel/features/security/pieces";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { Button } from "@quarvel/ui/design-system/button";
import { checkmarkIcon } from "@quarvel/ui/library/choice/marks";
import { useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { View } from "react-native";
import { text } from "../texts";
import { FeaturesFrame } from "./FeaturesFrame";
import { FeaturesTitle } from "./FeaturesTexts";
import { renderFeatureList } from "./renderFeatureList";

/** All that protects a phone: what everybody has, and what the advanced protection adds. */
export function MobileSecurityFeatures() {
  // The legal button appears only if there is a text to show. The double negation matters, since
  // an empty string left as a child of a View is an error in React Native. An empty legalLink
  // falls back to the app's own wording.
  const labels = useAppSelector(selectMsdbLabels);
  const { HIGH_EMPHASIS, BLUE } = useColors();
  const { setActiveModal } = useContext(ModalGroupContext);
  return (
    <FeaturesFrame>
      <FeaturesTitle text={labels.featuresTitle} />
      <View>
        {renderFeatureList(labels.basicFeatures, labels.basicFeaturesLegal, bulletPointIcon(HIGH_EMPHASIS))}
      </View>
      <FeaturesTitle text={labels.advancedFeaturesTitle} />
      <View>
        {renderFeatureList(labels.advancedFeatures, labels.advancedFeaturesLegal, checkmarkIcon(BLUE))}
      </View>
      {!!labels.legalText && (
        <Button
          variant="frameless"
          label={labels.legalLink || text("msdbModal.legal")}
          onPress={() => setActiveModal(Names.LEGAL)}
        />
      )}
    </FeaturesFrame>
  );
}
