/*
 * Renders the guarantee card from server data on a fixed brand colour: a heading with a small
 * superscript beside it, then a subheading and the content. It keeps no state and offers nothing
 * to press; the data goes straight into the texts.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { QuarvelGuaranteeCardTestId as ids } from "../testIds";
import type { QuarvelGuaranteeData } from "./cardData";

export default function QuarvelGuaranteeCard({ data }: CmsCard<QuarvelGuaranteeData>) {
  const styles = useStyles();
  // Only the heading is required: without it, or with an empty one, the card draws nothing, while
  // the other texts may be missing.
  if (!data?.heading) return null;
  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <View style={styles.row}>
        <Text
          styleName="headingLgBold"
          role="heading"
          text={data.heading}
          testID={ids.heading}
          customStyle={styles.words}
        />
        <Text
          styleName="legalRegular"
          text={data.superscript}
          testID={ids.superscript}
          customStyle={styles.quiet}
        />
      </View>
      <Text
        styleName="bodyBaseMedium"
        text={data.subHeading}
        testID={ids.subHeading}
        customStyle={styles.words}
      />
      <Text styleName="bodySmRegular" text={data.content} testID={ids.content} customStyle={styles.quiet} />
    </CommonCardContainer>
  );
}

/**
 * The heading may shrink, so a long one wraps and leaves room for the superscript, which
 * flex-start keeps at the top.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.xs, backgroundColor: colors.fixedBrandCobalt },
  row: { flexDirection: "row", alignItems: "flex-start" },
  words: { flexShrink: 1, color: colors.fixedTextInverseHeading },
  quiet: { color: colors.fixedTextInverseBody },
}));
