/*
 * Lays out pressable tiles, each with a picture, a title and a subtitle, in rows that wrap. A
 * single tile goes through the same list as an array of one, so both forms share their spacing and
 * press handling. Pressing a tile hands the whole tile to openShopLink as the link.
 */
import { openShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import type { ShopTile } from "../shopCards";
import { shopMakeoverTestIds } from "../testIds";

/** Two in a row. */
export function ActionButtonsCard({ data = [] }: { data?: ShopTile[] }) {
  // Missing data becomes an empty list, which leaves an empty container. The title is the React
  // key, so titles have to differ within one list.
  return (
    <View style={styles.buttons}>
      {data.map((tile) => (
        <ShopWirelessActionButtonCard key={tile.title} tile={tile} />
      ))}
    </View>
  );
}

/** One that the page lists as a card of its own. */
export const SingleActionButtonCard = ({ data }: { data?: ShopTile }) => (
  <ActionButtonsCard data={data && [data]} />
);

function ShopWirelessActionButtonCard({ tile }: { tile: ShopTile }) {
  const card = useCardStyles();
  const isTextLarge = useIsTextLarge();
  // Later styles win: `wide` has to follow `button` to replace its basis, and the pressed style
  // comes last to show over both.
  return (
    <PressableSurface
      testID={shopMakeoverTestIds.ShopWirelessActionButtonCard}
      onPress={() => openShopLink(tile)}
      style={(pressed) => [card.surface, styles.button, isTextLarge && styles.wide, pressed && card.pressed]}
    >
      <View style={card.tint}>
        <ShopPicture url={tile.image} height={104} />
      </View>
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={tile.title} customStyle={card.heading} />
        <Text styleName="bodySmRegular" text={tile.subTitle} customStyle={card.subtle} />
      </View>
    </PressableSurface>
  );
}

/**
 * A basis of 40% lets two tiles share a row, while a third would need 120% and wraps. Growing then
 * fills the row, so the last of three tiles takes the full width. With large text the basis is
 * 100%, one tile to a row.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Space.sm,
    marginTop: Space.lg,
    marginHorizontal: Space.lg,
  },
  button: { flexGrow: 1, flexBasis: "40%", minHeight: 180 },
  wide: { flexBasis: "100%" },
  words: { gap: Space._3Xs, padding: Space.sm },
});
