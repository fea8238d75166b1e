/*
 * Puts the banners, a flag and the four pictures on one card-coloured ground so that they can be
 * compared by eye. The pictures are made by plain function calls, so the hook they depend on runs
 * inside the component they return and not in this one.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { PromoBanner, PromoFlag } from "./PromoBanner";
import { AppreciationShieldSVG, KindrelRibbonSVG, OfferSVG, RewardCardSVG } from "./promoPictures";

export default function PromoSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <PromoBanner description="Save 25% on a case when you upgrade today" />
      <PromoBanner description="Without an icon" shouldDisplayIcon={false} isStandalone={false} />
      <PromoFlag heading="Free with your plan" shouldDisplayIcon />
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        {AppreciationShieldSVG()}
        {KindrelRibbonSVG()}
        {RewardCardSVG()}
        {OfferSVG()}
      </View>
    </View>
  );
}
