import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Children, type ReactNode } from "react";
import { View } from "react-native";

export function SectionTitle({ title }: { title?: string }) {
  const styles = useStyles();
  if (!title) return null;
  return (
    <Text styleName="headingSmBold" text={title} accessibilityRole="header" customStyle={styles.title} />
  );
}

/** A title over one card, whose rows are parted by hairlines. */
export function TitledCard({ title, children }: { title?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View>
      <SectionTitle title={title} />
      <CommonCardContainer customContainerStyle={styles.card}>
        {Children.toArray(children).flatMap((row, index) =>
          index === 0 ? row : [<Hairline key={`line ${index}`} />, row],
        )}
      </CommonCardContainer>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { marginHorizontal: Space.lg, marginBottom: Space.sm, color: colors.textHeading },
  card: { paddingVertical: Space.none },
}));
