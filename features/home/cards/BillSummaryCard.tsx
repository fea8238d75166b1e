/*
 * Draws a bill card from content data: title and amount on top, a message below, then a column of
 * buttons. Text and links arrive ready-made, and the card only picks colours, layout and button
 * variants. Each press goes to SlimCardHandleClick with the button's own link and analytics and
 * the card's name and position.
 */
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import type { CardAnalytics, CmsCard, DestLink } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { PriceLockup } from "@quarvel/ui/design-system/price";
import { FormattedText, Text } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

interface BillSummary {
  amount: number;
  /** Names the day that matters in bold, "**Jul 16**". */
  message: string;
  /**
   * Colours the message as urgent. Left out, it counts as not late and the message has the body
   * colour.
   */
  isLate?: boolean;
  /** The first one is what most customers come for. */
  buttons: { label: string; destLink: DestLink; analytics?: CardAnalytics }[];
}

/** What the customer owes, when it is paid, and the ways on from here. */
export default function BillSummaryCard({
  name,
  title,
  subtitle,
  data,
  positionIndex,
}: CmsCard<BillSummary>) {
  const { textHeading, textBodySubtle, textBody, textUrgent } = useColors();
  const isTextLarge = useIsTextLarge();
  // Must stay below the hooks: returning before them would change the number of hooks called once
  // the data arrives.
  if (!data) return null;
  return (
    <PageCard>
      <View style={[styles.top, isTextLarge && styles.stacked]}>
        <View style={styles.names}>
          <Text styleName="headingSmMedium" text={title} customStyle={{ color: textHeading }} />
          <Text styleName="bodyXsRegular" text={subtitle} customStyle={{ color: textBodySubtle }} />
        </View>
        <PriceLockup size="LG" price={data.amount} decimalPlaces={2} />
      </View>
      <FormattedText
        text={data.message}
        textStyleKey="bodySmRegular"
        parsedTextBoldStyleKey="bodySmMedium"
        textCustomStyle={[styles.message, { color: data.isLate ? textUrgent : textBody }]}
      />
      <View style={styles.buttons}>
        {data.buttons.map(({ label, destLink, analytics }, index) => (
          <Button
            key={label}
            label={label}
            variant={index === 0 ? "primary" : "secondary"}
            onPress={() => SlimCardHandleClick(false, destLink, name, analytics, positionIndex)}
          />
        ))}
      </View>
    </PageCard>
  );
}

/**
 * The stacked style follows top in the style array, so its column direction wins with large text
 * and the price moves under the names. Otherwise names may shrink, which makes a long title wrap
 * rather than push the price out.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", justifyContent: "space-between", columnGap: Space.md },
  stacked: { flexDirection: "column", rowGap: Space.xs },
  names: { flexShrink: 1, gap: Space._3Xs },
  message: { marginTop: Space.sm, marginBottom: Space.md },
  buttons: { gap: Space.xs },
});
