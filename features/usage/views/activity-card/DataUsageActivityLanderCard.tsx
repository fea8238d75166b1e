import type { LinkClick } from "@quarvel/core/analytics";
import { useRibbonMirror } from "@quarvel/features/activity/state";
import { ACTIVITY_DATA_USAGE_CARD, type DataUsageType } from "@quarvel/features/usage/names";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { openAccountUsage, openUsageLander } from "../openUsage";
import { text } from "../texts";
import { CardButton, type CardButtonProps } from "./CardButton";

export interface DataUsageActivityLanderCardData {
  title: string;
  /** The home that the card is about, if the customer has one. */
  ban?: string;
  cards: (Omit<CardButtonProps, "onPress"> & { type: DataUsageType; linkClick?: LinkClick })[];
  accountUsage?: { label?: string; linkClick?: LinkClick };
}

/** The activity tab's ways to the usage screens. */
export default function DataUsageActivityLanderCard({
  data,
  positionIndex,
}: CmsCard<DataUsageActivityLanderCardData>) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // It lies on the page's own ground, between two ribbons, and takes a turn so that they bend the same way.
  useRibbonMirror(ACTIVITY_DATA_USAGE_CARD, positionIndex);
  if (!data?.cards?.length) return null;
  const { title, ban, cards, accountUsage } = data;

  const reported = (linkClick: LinkClick | undefined, open: () => void) => () => {
    reportClick(linkClick);
    open();
  };

  return (
    <View style={styles.section}>
      <Text styleName="headingSmBold" accessibilityRole="header" text={title} customStyle={styles.title} />
      <View style={isTextLarge ? styles.stacked : styles.row}>
        {cards.map(({ linkClick, ...card }) => (
          <View key={card.type} style={!isTextLarge && styles.share}>
            <CardButton {...card} onPress={reported(linkClick, () => openUsageLander(card.type, ban))} />
          </View>
        ))}
      </View>
      <Button
        variant="secondary"
        label={accountUsage?.label || text("dataUsage.accountUsage")}
        onPress={reported(accountUsage?.linkClick, () => openAccountUsage(ban))}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  // The next ribbon reaches up over this card by a cap.
  section: { padding: Space.lg, paddingBottom: Space.lg + CAP_HEIGHT, gap: Space.md },
  title: { color: colors.textHeading },
  row: { flexDirection: "row", gap: Space.sm },
  stacked: { gap: Space.md },
  share: { flex: 1 },
}));
