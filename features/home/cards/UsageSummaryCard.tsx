/*
 * Hands the usages to a carousel that draws a UsageGraphCard for each, and draws nothing at all
 * without usages.
 */
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { type Usage, UsageGraphCard } from "./UsageGraphCard";

/** What the customer's services were used for lately, one service at a time. */
export default function UsageSummaryCard({ data }: { data?: { usages: Usage[] } }) {
  // Stops both missing data and an empty list, as a length of 0 is falsy too; below it `data` is
  // known to be defined.
  if (!data?.usages.length) return null;
  return (
    <Carousel
      item={UsageGraphCard}
      itemData={data.usages}
      containerStyle={styles.card}
      pageControlOptions={data.usages.length > 1 ? { containerStyle: styles.dots } : undefined}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: Space.lg, paddingBottom: Space.sm },
  dots: { marginTop: Space.sm },
});
