/*
 * Draws tiles two to a row, each with a title and an icon chosen by its cardType. A press hands
 * the tile and the page's line to followLink, which reports the click and then navigates. With
 * large fonts each tile takes a full row.
 */
import { followLink, type HubLink, HubText } from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { deviceProtectionCardTestIds } from "./testIds";

/** The kinds of tile, as the server spells them. */
const ICONS = {
  claimStatus: "Document",
  trackReplacment: "Truck",
  activateReplacement: "Simcard",
  upgradeProtection: "MobileSecurity",
} as const;

export interface ClaimTile extends HubLink {
  /**
   * Limited to the keys of ICONS, so a new kind needs an entry there. It is also the React key,
   * which allows one tile of a kind.
   */
  cardType: keyof typeof ICONS;
}

export function ClaimTiles({ tiles }: { tiles: ClaimTile[] }) {
  const styles = useStyles();
  const line = usePageSubject();
  // A scale of exactly 1.3 still gives two tiles to a row.
  const isStacked = useFontScale() > 1.3;
  return (
    <View style={styles.tiles}>
      {tiles.map((tile) => (
        <Touchable
          key={tile.cardType}
          testID={deviceProtectionCardTestIds.subCardContainer}
          onPress={() => followLink(tile, line)}
          style={[styles.tile, isStacked && styles.stacked]}
        >
          <HubText text={tile.title} styleName="bodySmMedium" customStyle={styles.words} />
          <View style={styles.icon}>
            <MyQuarvelIconByName name={ICONS[tile.cardType]} size={24} colorKey="iconLink" />
          </View>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Two tiles of 48% leave 4% of the row, which space-between puts between them, and a third one
 * wraps. In the style array stacked comes after tile, so its width replaces the 48%.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: Spacing.M,
    marginTop: Spacing.M,
  },
  tile: {
    width: "48%",
    minHeight: 100,
    flexDirection: "row",
    alignItems: "flex-start",
    padding: Spacing.M,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.NESTED_CARD_FW_ALT,
  },
  stacked: { width: "100%", alignItems: "center" },
  words: { flex: 1 },
  icon: { width: Spacing["2XL"], alignItems: "flex-end" },
}));
