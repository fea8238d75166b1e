import { selectSkeletonData, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Free space below the home page's last card. */
export const PAGE_END = Space.md;

interface UsageBandProps {
  positionIndex: number;
  children: ReactNode;
}

/** The white band of the home page, on which usage stands. As the last one it reaches down to the tabs. */
export function UsageBand({ positionIndex, children }: UsageBandProps) {
  const { uiRibbonBackgroundWhite } = useColors();
  const isLast = useSkeletonSelector((state) => {
    const cards = selectSkeletonData(state)?.sections.flatMap((section) => section.cards) ?? [];
    return cards.length <= positionIndex;
  });
  return (
    <RibbonContainer
      type="solid"
      backgroundColor={uiRibbonBackgroundWhite}
      hasBottomCap={!isLast}
      bottomLeftRadius={isLast ? 0 : undefined}
      style={[styles.band, isLast && styles.last]}
    >
      <View style={styles.content}>{children}</View>
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  // The band's edge runs through the space below the card before it.
  band: { marginTop: Space.lg - Space.sm / 2 - CAP_HEIGHT },
  last: { flexGrow: 1, marginBottom: -PAGE_END },
  content: { paddingVertical: Space.lg },
});
