/*
 * Draws a card of blocked calls: title and subtitle, then a pie with a legend that gives the count
 * of each kind. The counts are made numeric first, and the outcome decides between the graph, a
 * line saying that none were blocked, and neither. Pie and legend read one colour map, so a slice
 * and its dot match. With large text the head and the graph stack in a column. Children come last
 * inside the card.
 */
import { GraphLabel } from "@quarvel/features/security/pieces";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { BlockedCallsData, KindOfCalls } from "../cardData";
import { text } from "../texts";
import { PieGraph } from "./PieGraph";

interface BlockedCallsProps extends BlockedCallsData {
  pieSize?: number;
  children?: ReactNode;
}

/** What the phone was spared, by kind. */
export function BlockedCalls({ title, subtitle, kinds = [], pieSize = 92, children }: BlockedCallsProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  const colorOf = useKindColors();
  if (!title) return null;
  // "12" becomes 12 and stays; "abc" or a missing count becomes NaN, and that kind is dropped from
  // both pie and legend.
  const counted = kinds
    .map((kind) => ({ ...kind, count: Number(kind.count) }))
    .filter(({ count }) => !Number.isNaN(count));
  // every also holds for an empty list, so a card with no usable kinds gets no graph, and the
  // length check below withholds the line about none blocked as well. Counts of 0, 0 and 0 show
  // that line; 0, 3 and 0 show the graph, with the zeros still in the legend.
  const isEmpty = counted.every(({ count }) => !count);
  // A caller that leaves its row out passes false, which is falsy here, so the card keeps its
  // bottom padding.
  return (
    <PageCard style={children ? styles.endsInRow : undefined}>
      <View style={[styles.head, isTextLarge && styles.stacked]}>
        <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={subtitle} customStyle={styles.subtitle} />
      </View>
      {isEmpty && counted.length > 0 && (
        <Text
          styleName="bodySmRegular"
          text={text("phoneProtection.noneBlocked")}
          customStyle={[styles.subtitle, styles.empty]}
        />
      )}
      {!isEmpty && (
        <View style={[styles.graph, isTextLarge && styles.stacked]}>
          <PieGraph
            size={pieSize}
            slices={counted.map(({ kind, count }) => ({ count, color: colorOf[kind] }))}
          />
          <View style={[styles.legend, isTextLarge && styles.wide]}>
            {counted.map(({ kind, label, count }) => (
              <View key={kind} accessible style={styles.kind}>
                <GraphLabel text={label} dotStyle={{ fill: colorOf[kind] }} />
                <Text styleName="bodySmMedium" text={String(count)} customStyle={styles.title} />
              </View>
            ))}
          </View>
        </View>
      )}
      {children}
    </PageCard>
  );
}

function useKindColors(): Record<KindOfCalls["kind"], string> {
  // The colours come back in the order of the names asked for, so the two lists must stay aligned.
  const [spam, fraud, sales] = useColors("fixedBrandBlue", "uiButtonsPrimaryBg", "iconNeutralSubtle");
  return { spam, fraud, sales };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  endsInRow: { paddingBottom: 0 },
  head: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "baseline",
    gap: Space.xs,
    marginBottom: Space.sm,
  },
  stacked: { flexDirection: "column", alignItems: "flex-start" },
  title: { color: colors.textHeading, flexShrink: 1 },
  subtitle: { color: colors.textBodySubtle },
  empty: { marginBottom: Space.sm },
  graph: { flexDirection: "row", alignItems: "center", gap: Space.lg, marginBottom: Space.sm },
  legend: { flex: 1, gap: Space.sm },
  wide: { alignSelf: "stretch" },
  kind: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Space.xs },
}));
