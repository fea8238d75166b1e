import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GradientListItem } from "./GradientListItem";
import {
  BroadbandOfferMediaFeatureListVariantType,
  type GetFallbackSvgXml,
  type OfferMediaFeature,
} from "./offerMediaFeature";
import { PolaroidListItem } from "./PolaroidListItem";

interface BroadbandOfferMediaFeatureListProps {
  itemsData: OfferMediaFeature[];
  getItemFallbackSvgXml: GetFallbackSvgXml;
  variantType: BroadbandOfferMediaFeatureListVariantType;
  style?: StyleProp<ViewStyle>;
}

/**
 * Each variant needs an entry here, because a missing one would leave Row undefined, which React
 * cannot render.
 */
const ROWS = {
  [BroadbandOfferMediaFeatureListVariantType.GRADIENT]: GradientListItem,
  [BroadbandOfferMediaFeatureListVariantType.POLAROID]: PolaroidListItem,
};

/** What an offer or an add-on brings, a card for each feature. */
export function BroadbandOfferMediaFeatureList(props: BroadbandOfferMediaFeatureListProps) {
  const { itemsData, getItemFallbackSvgXml, variantType, style } = props;
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Row = ROWS[variantType];
  return (
    <View style={[styles.list, style]}>
      {itemsData.map((item) => (
        <Row key={item.data.title} data={item} getFallbackSvgXml={getItemFallbackSvgXml} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacing.L, padding: Spacing.M } });
