import { ribbonMarginOffset } from "@quarvel/features/internet/names";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

interface BandProps {
  color: ColorKey;
  title?: string;
  mirror?: boolean;
  /** It begins the page, and has no edge of its own. */
  isFirst?: boolean;
  children: ReactNode;
}

/** A band of a page. It runs on under the next one, so that any two fit, whichever is missing between them. */
export function Band({ color, title, mirror, isFirst, children }: BandProps) {
  return (
    <RibbonContainer
      type="solid"
      backgroundColor={useColors(color)}
      mirror={mirror}
      hasTopCap={!isFirst}
      topLeftRadius={isFirst ? 0 : undefined}
      hasBottomCap={false}
      bottomLeftRadius={0}
      style={!isFirst && styles.overlapping}
      contentStyle={[styles.content, isFirst && styles.first]}
    >
      <Words isTitle styleName="headingSmBold" text={title} />
      {children}
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  overlapping: { marginTop: ribbonMarginOffset },
  content: {
    gap: Space.sm,
    paddingHorizontal: Space.lg,
    paddingTop: Space.xl + Space.lg,
    paddingBottom: Space.xl + Space.lg,
  },
  first: { paddingTop: Space.lg },
});
