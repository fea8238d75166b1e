/*
 * Shows the classic installation card: a title and subtitle above the list of items, with the
 * legal text handed to that list. The card maps each item to a row and asks for its fallback
 * picture, passing the flow's own resolver along.
 */
import { BuyflowItemList } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { resolveFallbackImage } from "./assets";
import { toBuyflowItem } from "./buyflowItem";
import type { CartItem, ItemFallbackImageResolver } from "./records";

export interface BroadbandCartInstallationItemsCardProps {
  title: string;
  subtitle?: string;
  items?: CartItem[];
  legal?: string;
  itemFallbackImageResolver?: ItemFallbackImageResolver;
}

/** What a technician brings and does. */
export function BroadbandCartInstallationItemsCard(props: BroadbandCartInstallationItemsCardProps) {
  // Missing items become an empty list, so the mapping below still works and the heading is drawn
  // all the same.
  const { title, subtitle, items = [], legal, itemFallbackImageResolver } = props;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <ServiceInstallation title={title} subtitle={subtitle} />
      <BuyflowItemList
        itemList={items.map((item) =>
          toBuyflowItem(item, resolveFallbackImage(item.itemType, itemFallbackImageResolver)),
        )}
        subItemsText={legal}
      />
    </View>
  );
}

/**
 * The props are picked from the card's own, so a change to their types there reaches the heading
 * too.
 */
function ServiceInstallation({
  title,
  subtitle,
}: Pick<BroadbandCartInstallationItemsCardProps, "title" | "subtitle">) {
  const { text } = useStyles();
  return (
    <View>
      <TextWithStyle
        styleName="headingBold"
        accessibilityRole="header"
        text={title}
        accessibilityLabel={title}
        customStyle={text}
      />
      <TextWithStyle
        styleName="bodySmRegular"
        text={subtitle}
        accessibilityLabel={subtitle}
        customStyle={text}
      />
    </View>
  );
}

/**
 * The gap parts the heading from the list; title and subtitle share one View, so it doesn't come
 * between them.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M, backgroundColor: colors.BACKGROUND },
  text: { color: colors.HIGH_EMPHASIS },
}));
