import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import {
  type FulfillmentHeaderProps,
  type FulfillmentLineProps,
  FulfillmentPickup,
} from "./FulfillmentFSCard";
import { type FulfillmentCardData, getDeliveryText } from "./fulfillment";

/** Delivery and pickup in the older kit. */
export function FulfillmentCard({ data }: { data: FulfillmentCardData }) {
  const styles = useStyles();
  const { title, subtitle, disclaimer, fulfillment, ...rest } = data;
  return (
    <View style={styles.card}>
      <FulfillmentHeaderAndDisclaimer title={title} subtitle={subtitle} disclaimer={disclaimer} />
      <FulfillmentDelivery {...rest} data={fulfillment} />
      <FulfillmentPickup {...rest} data={fulfillment} />
    </View>
  );
}

function FulfillmentHeaderAndDisclaimer({ title, subtitle, disclaimer }: FulfillmentHeaderProps) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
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

const VAN = 32;

function FulfillmentDelivery({ data, labels, address, ...offer }: FulfillmentLineProps) {
  const styles = useStyles();
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View style={styles.header}>
      <View accessible style={styles.row}>
        <Picture canvas={VAN}>
          <GlyphShapes glyph={outlines.truck} place={placeOn(VAN)} color={HIGH_EMPHASIS} />
        </Picture>
        <TextWithStyle
          styleName="subtitleMedium"
          text={getDeliveryText(data, labels, address)}
          customStyle={[styles.ink, styles.sentence]}
        />
      </View>
      {!offer.isFulfillmentSameDayDelivery && (
        <TextWithStyle styleName="legalRegular" text={labels.legalForArrival} customStyle={styles.quiet} />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M },
  header: { gap: Spacing.XS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  sentence: { flex: 1 },
  ink: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));
