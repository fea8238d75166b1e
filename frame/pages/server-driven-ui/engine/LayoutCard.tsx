/*
 * Draws a page card with a heading above whatever the layout nests in it; the press handler and
 * test id go to the card as a whole.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface LayoutCardProps {
  title?: string;
  /**
   * Applied after the card's own gap, so a gap given here replaces it, while other styles add to
   * it.
   */
  cardContentCustomStyle?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** A card like its neighbours on the page. */
export function LayoutCard({ title, cardContentCustomStyle, children, ...rest }: LayoutCardProps) {
  const { textHeading } = useColors();
  return (
    <PageCard {...rest} style={[{ gap: Space.sm }, cardContentCustomStyle]}>
      <Text
        styleName="headingSmMedium"
        accessibilityRole="header"
        text={title}
        customStyle={{ color: textHeading }}
      />
      {children}
    </PageCard>
  );
}
