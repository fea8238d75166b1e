/*
 * Lays out the security add-on's details in the shared frame: logo, heading texts and a list of
 * features. It works straight from the record without a logic hook, and takes the fallback
 * drawings from the same lookup as the extenders' card.
 */
import {
  BroadbandOfferMediaFeatureList,
  BroadbandOfferMediaFeatureListVariantType,
  DetailsHeaderAndDisclaimer,
  VexlonLogo,
} from "@quarvel/features/broadband/pieces";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { DetailsFrame, DetailsSection } from "./DetailsFrame";
import { resolveOfferMediaItemFallbackSvgXml } from "./featureDrawings";
import type { BroadbandVexlonDetailsCardProps } from "./records";

/** What the security add-on does; both internet flows show it. */
export function BroadbandVexlonDetailsCard(record: BroadbandVexlonDetailsCardProps) {
  // `featureList` and its `features` may each be missing, and either case leaves the whole section
  // out. A feature is wrapped as `{ data }` because the list takes items that can also hold colour
  // keys; none are set for this variant.
  const { image, title, description, disclaimer, featureList } = record;
  return (
    <DetailsFrame image={image}>
      <View style={styles.logo}>
        <VexlonLogo />
      </View>
      <DetailsHeaderAndDisclaimer title={title} description={description} disclaimer={disclaimer} />
      {featureList?.features && (
        <DetailsSection title={featureList.title}>
          <BroadbandOfferMediaFeatureList
            itemsData={featureList.features.map((data) => ({ data }))}
            getItemFallbackSvgXml={resolveOfferMediaItemFallbackSvgXml}
            variantType={BroadbandOfferMediaFeatureListVariantType.POLAROID}
          />
        </DetailsSection>
      )}
    </DetailsFrame>
  );
}

const styles = StyleSheet.create({ logo: { marginTop: Spacing.L, marginHorizontal: Spacing.M } });
