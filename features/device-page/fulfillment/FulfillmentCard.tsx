/*
 * Shows how a phone can be had, by delivery and by pickup, under a title and its small print.
 * `FulfillmentCard` splits the card's data and hands the same labels to both ways; these get their
 * sentences from `getDeliveryText` and `getPickupText` and draw them through the shared `Line`.
 * What has no text gets no row.
 */
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { FulfillmentHeaderProps, FulfillmentLineProps } from "./FulfillmentFSCard";
import { type FulfillmentCardData, getDeliveryText, getPickupText } from "./fulfillment";

/** Delivery and pickup in the older kit. */
export function FulfillmentCard({ data }: { data: FulfillmentCardData }) {
  const styles = useStyles();
  // Either part may be missing from the data. The empty defaults let the rows below read their
  // fields without a check.
  const { title, subtitle, disclaimer, fulfillment = {}, labels = {}, ...rest } = data;
  return (
    <View style={styles.card}>
      <FulfillmentHeaderAndDisclaimer title={title} subtitle={subtitle} disclaimer={disclaimer} />
      <FulfillmentDelivery {...rest} labels={labels} data={fulfillment} />
      <FulfillmentPickup {...rest} labels={labels} data={fulfillment} />
    </View>
  );
}

function FulfillmentHeaderAndDisclaimer({ title, subtitle, disclaimer }: FulfillmentHeaderProps) {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={title}
        customStyle={styles.ink}
      />
      <TextWithStyle styleName="bodySmRegular" text={subtitle} customStyle={styles.ink} />
      <TextWithStyle styleName="legalRegular" text={disclaimer} customStyle={styles.quiet} />
    </View>
  );
}

/**
 * The legal line about arrival is left out for same-day delivery.
 */
const FulfillmentDelivery = ({ data, labels, address, ...offer }: FulfillmentLineProps) => (
  <Line
    icon="truck"
    text={getDeliveryText(data, labels, address)}
    legal={offer.isFulfillmentSameDayDelivery ? undefined : labels.legalForArrival}
  />
);

/**
 * Without a store there is no row at all, so `getPickupText` isn't called.
 */
const FulfillmentPickup = ({ data, labels, isFulfillmentSameDayDelivery }: FulfillmentLineProps) =>
  data.pickupStore && (
    <Line
      icon="storefront"
      text={getPickupText(data, labels)}
      legal={isFulfillmentSameDayDelivery ? undefined : labels.legalForPickup}
    />
  );

/**
 * Used for both the canvas and the placing of the glyph; the two have to agree for it to fill its
 * picture.
 */
const ICON = 32;

function Line({ icon, text, legal }: { icon: "truck" | "storefront"; text: string; legal?: string }) {
  const styles = useStyles();
  const { HIGH_EMPHASIS } = useColors();
  // Stands after the hooks, which React needs to run in the same order on each render, also when
  // the text comes or goes.
  if (!text) return null;
  return (
    <View accessible style={styles.row}>
      <Picture canvas={ICON}>
        <GlyphShapes glyph={outlines[icon]} place={placeOn(ICON)} color={HIGH_EMPHASIS} />
      </Picture>
      <View style={[styles.words, styles.sentence]}>
        <TextWithStyle styleName="subtitleMedium" text={text} customStyle={styles.ink} />
        <TextWithStyle styleName="legalRegular" text={legal} customStyle={styles.quiet} />
      </View>
    </View>
  );
}

/**
 * Gives a hook and not a plain object, since the inks depend on the theme's colors. Each component
 * that draws calls it for itself.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  words: { gap: Spacing.XS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  sentence: { flex: 1 },
  ink: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));
