/*
 * Shows the basic features as a plain list and the advanced ones in a tinted box with a centred
 * title and subtitle. It reads the same labels as MobileSecurityFeatures and shares its frame and
 * list renderer, but has no button to the legal text.
 */
import { useAppSelector } from "@quarvel/core/store";
import { BulletPointIcon } from "@quarvel/features/security/pieces";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { checkmarkIcon } from "@quarvel/ui/library/choice/marks";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { FeaturesFrame } from "./FeaturesFrame";
import { FeaturesText, FeaturesTitle } from "./FeaturesTexts";
import { renderFeatureList } from "./renderFeatureList";

/** The same features, with what the advanced protection adds in a box of its own. */
export function MobileSecurityFeaturesRedesign() {
  const labels = useAppSelector(selectMsdbLabels);
  // The box's tint comes from the theme hook, which can be called only while rendering; that is
  // why it is joined to the style there and does not stand in the static sheet.
  const { BLUE, ALWAYS_TRANSP_QUARVEL_BLUE_10: backgroundColor } = useColors();
  return (
    <FeaturesFrame>
      <FeaturesTitle text={labels.featuresTitle} />
      <View>{renderFeatureList(labels.basicFeatures, labels.basicFeaturesLegal, <BulletPointIcon />)}</View>
      <View style={[styles.box, { backgroundColor }]}>
        <FeaturesTitle isCentered text={labels.advancedFeaturesTitle} />
        <FeaturesText isCentered text={labels.advancedFeaturesSubtitle} />
        <View>
          {renderFeatureList(labels.advancedFeatures, labels.advancedFeaturesLegal, checkmarkIcon(BLUE))}
        </View>
      </View>
    </FeaturesFrame>
  );
}

const styles = StyleSheet.create({
  box: { gap: Spacing.XS, padding: Spacing.M, borderRadius: BorderRadius.XL },
});
