/*
 * Draws a picture, a heading, a line of text and a button that opens the link which came with the
 * data. Every word on it comes from that data, so without data there is nothing to draw.
 */
import { openShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import type { StoreLinkData } from "../shopCards";

/** Leads to the site's list of stores. */
export default function StoreLinkCard({ data }: { data?: StoreLinkData }) {
  // The hook runs before the early return, because React needs the same hooks in the same order on
  // each render, also when data arrives later.
  const card = useCardStyles();
  if (!data) return null;
  return (
    <View style={[card.surface, styles.card]}>
      <View style={card.tint}>
        <ShopPicture url={data.image} height={200} />
      </View>
      <View style={styles.body}>
        <Text
          styleName="headingMdBold"
          text={data.title}
          accessibilityRole="header"
          customStyle={card.heading}
        />
        <Text styleName="bodyBaseRegular" text={data.text} />
        <Button label={data.button.title} onPress={() => openShopLink(data.button)} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: Space.lg },
  body: { gap: Space._2Xs, padding: Space.md },
  button: { marginTop: Space.sm },
});
