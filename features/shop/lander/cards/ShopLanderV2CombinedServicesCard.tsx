/*
 * Draws the lander's shop categories as pressable tiles in a white band. Each tile opens its
 * card's link and shows a picture above a title. The looks come from two different keys: the
 * card's name decides on a gradient behind the picture, its id on the icon that stands in for the
 * picture.
 */
import { openShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { Gradient } from "@quarvel/platform/gradient";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import type { CategoryTile } from "../landerCards";
import { combinedServicesCardTestIds as ids } from "../testIds";
import { Band } from "./Band";
import { getCombinedServicesGradientColors, getFallbackIcon } from "./tileLooks";

const PICTURE_HEIGHT = 112;

/**
 * Without data the band is still drawn, only with no tiles in it.
 */
export default function ShopLanderV2CombinedServicesCard({ data = [] }: { data?: CategoryTile[] }) {
  const styles = useStyles();
  return (
    <Band color="uiRibbonBackgroundWhite" mirror contentStyle={styles.band}>
      <View style={styles.tiles}>
        {data.map((card) => (
          <ShopLanderV2CombinedServicesCardItem key={card.id} card={card} />
        ))}
      </View>
    </Band>
  );
}

function ShopLanderV2CombinedServicesCardItem({ card }: { card: CategoryTile }) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // Undefined for most names; the blue ground of styles.picture then shows instead of a gradient.
  const gradient = getCombinedServicesGradientColors(card.name);
  return (
    <PressableSurface
      onPress={() => openShopLink(card.link)}
      style={(pressed) => [styles.tile, isTextLarge && styles.wide, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        {gradient && <Gradient colors={gradient} style={StyleSheet.absoluteFill} />}
        <ShopPicture
          testID={ids.image}
          url={card.imageUrl}
          height={PICTURE_HEIGHT}
          fallback={<View style={styles.plate}>{getFallbackIcon(card.id, IconSize._XL)}</View>}
        />
      </View>
      <Text
        testID={ids.title}
        styleName="headingXsMedium"
        text={card.title || card.name}
        customStyle={styles.title}
      />
    </PressableSurface>
  );
}

/**
 * Two tiles fit in a row, as three would need 120% of it, and flexGrow shares out what is left; a
 * single tile in the last row therefore fills it. With large text, wide comes after tile in the
 * style list and its 100% replaces the 40%, which gives every tile a row of its own.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  band: { paddingHorizontal: Space.lg },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: Space.sm, marginVertical: Space.lg },
  tile: {
    flexGrow: 1,
    flexBasis: "40%",
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  wide: { flexBasis: "100%" },
  pressed: { opacity: Opacity._80 },
  picture: { backgroundColor: colors.uiRibbonBackgroundBlue },
  plate: { padding: Space.md, borderRadius: BorderRadius.full, backgroundColor: colors.uiContainersNested },
  title: { padding: Space.sm, color: colors.textHeading },
}));
