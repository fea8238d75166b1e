/*
 * Shows the page's promotions in a carousel, one component for each design kit. Both render
 * nothing when there are no promotions, so no empty gap or divider is left behind.
 */
import { PromoCarousel, PromoCarouselBanner } from "@quarvel/features/buying/pieces";
import { Space } from "@quarvel/ui/design-system/tokens";
import { LineDivider } from "@quarvel/ui/library/layout";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { PromoCardData } from "../devicePage";

interface PromoCardProps {
  data?: PromoCardData;
}

/**
 * The comparison matters: a bare data.length would yield 0 for an empty list, which React Native
 * would try to render as text.
 */
export const AgnosticPromoCarouselFSCard = ({ data = [] }: PromoCardProps) =>
  data.length > 0 && (
    <View style={styles.card}>
      <PromoCarousel data={data} />
    </View>
  );

/** The same in the older kit. */
export const AgnosticPromoCarouselCard = ({ data = [] }: PromoCardProps) =>
  data.length > 0 && (
    <>
      <View style={[styles.strip, data.length === 1 && styles.alone]}>
        <PromoCarouselBanner promoBannerData={data} />
      </View>
      <LineDivider width="100%" />
    </>
  );

/**
 * The strip has no right margin; a lone banner gets one equal to the left, so it sits evenly.
 */
const styles = StyleSheet.create({
  card: { marginLeft: Space.lg, paddingVertical: Space.sm },
  // The banners bring the rest of the page's inset.
  strip: { marginVertical: Spacing.M, marginLeft: Spacing.XS },
  alone: { marginRight: Spacing.XS },
});
