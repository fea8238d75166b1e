/*
 * Shows the Strivo offer on the full-screen page, its picture above the texts and the choice.
 * useStrivoChoice makes one choice object from the data: its details feed the picture and the
 * texts, and the object itself goes on to StrivoChoice, so both halves work from the same source.
 * The card title is handed over as the fallback for the title images.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { StrivoChoice } from "../strivo/StrivoChoice";
import { type StrivoCardData, strivoUpgradeTestIds } from "../strivo/strivoDetails";
import { StrivoDetailsTexts, StrivoImageRibbon } from "../strivo/strivoParts";
import { useStrivoChoice } from "../strivo/useStrivoChoice";

export function WirelessPlanFSStrivoCard({ data }: { data?: StrivoCardData }) {
  const choice = useStrivoChoice(data);
  const { imageUrl, subtitle, titleImageUrl, titleImageUrlDark, strivoCardTitle } = choice.details;
  return (
    <View testID={strivoUpgradeTestIds.container}>
      <StrivoImageRibbon heroImageUrl={imageUrl} />
      <View testID={strivoUpgradeTestIds.expandedStrivoContent} style={styles.content}>
        <StrivoDetailsTexts
          subtitle={subtitle}
          titleImageUrl={titleImageUrl}
          titleImageUrlDark={titleImageUrlDark}
          titleFallback={strivoCardTitle}
        />
        <StrivoChoice choice={choice} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ content: { padding: Space.lg } });
