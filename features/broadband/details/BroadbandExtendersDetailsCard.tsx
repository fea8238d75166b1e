/*
 * Lays out what there is to say about Wi-Fi extenders: picture, heading texts, a list of features
 * and numbered steps for setting one up. The record first goes through the logic hook, which gives
 * the features their colours and hands over the lookup for fallback drawings. The frame and its
 * sections come from DetailsFrame, so this card decides only on their content and on which parts
 * are left out.
 */
import {
  BroadbandOfferMediaFeatureList,
  BroadbandOfferMediaFeatureListVariantType,
  DetailsHeaderAndDisclaimer,
} from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DetailsFrame, DetailsSection } from "./DetailsFrame";
import type { BroadbandExtendersDetailsCardProps } from "./records";
import { useBroadbandExtendersDetailsCardLogic } from "./useBroadbandExtendersDetailsCardLogic";

export function BroadbandExtendersDetailsCard(record: BroadbandExtendersDetailsCardProps) {
  // `state.extenderCoverageList` is a plain array of list items, while the record's field of that
  // name is an object with a title. That is why the section's title is read from `record`. The
  // hook turns missing features into an empty array, so `.length` needs no check before it.
  const { state, actions } = useBroadbandExtendersDetailsCardLogic(record);
  return (
    <DetailsFrame image={state.image}>
      <DetailsHeaderAndDisclaimer
        title={state.title}
        description={state.description}
        disclaimer={state.disclaimer}
      />
      {state.extenderCoverageList.length > 0 && (
        <DetailsSection title={record.extenderCoverageList?.title}>
          <BroadbandOfferMediaFeatureList
            itemsData={state.extenderCoverageList}
            getItemFallbackSvgXml={actions.resolveOfferMediaItemFallbackSvgXml}
            variantType={BroadbandOfferMediaFeatureListVariantType.GRADIENT}
          />
        </DetailsSection>
      )}
      {state.easySetup && <EasySetup {...state.easySetup} />}
    </DetailsFrame>
  );
}

/**
 * `steps` may be left out, and then only the texts are drawn. A step's text is also its React key,
 * so the texts within one list have to differ. The discs count from one: the step at index 0 shows
 * 1. They are hidden from screen readers, which still get the step's words.
 */
function EasySetup({
  title,
  description,
  steps = [],
}: NonNullable<BroadbandExtendersDetailsCardProps["easySetup"]>) {
  const styles = useStyles();
  return (
    <View style={styles.setup}>
      <TextWithStyle
        styleName="headingLgBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.text}
      />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.text} />
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View aria-hidden style={styles.disc}>
            <TextWithStyle styleName="bodyMedium" text={index + 1} customStyle={styles.number} />
          </View>
          <View style={styles.words}>
            <TextWithStyle styleName="bodyRegular" text={step} customStyle={styles.text} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` on `words` gives the text the width that the disc leaves in the row, so a long step
 * wraps beside it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  setup: {
    gap: Spacing.M,
    margin: Spacing.M,
    padding: Spacing.L,
    borderRadius: BorderRadius["2XL"],
    backgroundColor: colors.UTILITY_BLUE,
  },
  text: { color: colors.HIGH_EMPHASIS },
  step: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  disc: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.L,
    backgroundColor: colors.FLOATING_CARD,
  },
  number: { color: colors.BLUE },
  words: { flex: 1 },
}));
