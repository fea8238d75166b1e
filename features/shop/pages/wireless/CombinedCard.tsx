/*
 * Sorts the tiles of one card into columns and draws each as a pressable surface that opens its
 * own link. Groups without tiles are dropped first, so the remaining columns share the width. With
 * large text the columns stack instead of standing side by side.
 */
import { openShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import type { CombinedCardData, ShopTile } from "../shopCards";
import { wirelessCardTestIds as ids } from "../testIds";

/** Three columns: phones, small tiles one above the other, and plans. */
export default function CombinedCard({ data }: { data?: CombinedCardData }) {
  // Both hooks stay above the early return, so their order is the same with and without data.
  const card = useCardStyles();
  const isTextLarge = useIsTextLarge();
  if (!data) return null;
  const { phone, squares = [], plans } = data;
  // Each group becomes a list, so that one tile and several are drawn alike. With a phone, two
  // squares and no plans this gives [[phone], [a, b], []], and the filter leaves two columns of
  // half the width each. The filter also makes sure that `tiles[0]`, whose title is the column's
  // key, exists.
  const columns = [phone ? [phone] : [], squares, plans ? [plans] : []].filter(({ length }) => length > 0);
  return (
    <View style={[card.inset, styles.card, !isTextLarge && styles.row]}>
      {columns.map((tiles) => (
        <View key={tiles[0]?.title} style={[styles.column, !isTextLarge && styles.third]}>
          {tiles.map((tile) => (
            <Tile key={tile.title} tile={tile} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The image decides the look: with one, the tile gets a tint and the picture; without one, the
 * named icon on the plain surface. The title goes into the test IDs, so two tiles of the same
 * title can't be told apart by them.
 */
function Tile({ tile }: { tile: ShopTile }) {
  const card = useCardStyles();
  const { title, subTitle, image, icon } = tile;
  return (
    <PressableSurface
      testID={ids.card(title)}
      onPress={() => openShopLink(tile)}
      style={(pressed) => [card.surface, !!image && card.tint, styles.tile, pressed && card.pressed]}
    >
      <View style={styles.words}>
        <Text testID={ids.title(title)} styleName="bodySmMedium" text={title} customStyle={card.heading} />
        <Text
          testID={ids.subTitle(title)}
          styleName="bodyXsRegular"
          text={subTitle}
          customStyle={card.subtle}
        />
      </View>
      {image ? (
        <ShopPicture testID={ids.image(title)} url={image} height={148} />
      ) : (
        <View testID={ids.icon(title)} style={styles.icon}>
          <MyQuarvelIconByName name={icon} size={IconSize._LG} colorKey="iconLink" />
        </View>
      )}
    </PressableSurface>
  );
}

/**
 * `third` is an equal share of the row, whatever the number of columns. Tiles grow to fill their
 * column, so one tall tile ends level with two small ones beside it.
 */
const styles = StyleSheet.create({
  card: { minHeight: 148, gap: Space.xs },
  row: { flexDirection: "row" },
  column: { gap: Space.xs },
  third: { flex: 1 },
  tile: { flexGrow: 1, minHeight: 124, justifyContent: "space-between" },
  words: { gap: Space._3Xs, paddingTop: Space.sm, paddingLeft: Space.sm, paddingRight: Space._2Xs },
  icon: { padding: Space.sm },
});
