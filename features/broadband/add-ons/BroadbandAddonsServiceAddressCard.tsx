/*
 * Draws a picture beside two lines of words, with a divider beneath. The picture is asked for by
 * its remote address, and a bundled one goes along as the fallback, chosen by the item type. Plan
 * name and address are limited to one line each, so long ones do not push the row taller.
 */
import { BroadbandAddonsInternetItemType } from "@quarvel/features/broadband/names";
import { BuyflowImage, requireBuyflowDefaultAsset } from "@quarvel/features/broadband/pieces";
import { Divider } from "@quarvel/ui/library/accordion";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, type ThemeColorKey } from "@quarvel/ui/theme";
import { View } from "react-native";
import { requireBroadbandDefaultRouterAsset } from "./assets";

export interface BroadbandAddonsServiceAddressCardProps {
  planName?: string;
  address?: string;
  imageUrl?: string;
  imageBackgroundColor?: ThemeColorKey;
  itemType?: BroadbandAddonsInternetItemType;
}

/**
 * Used for both width and height, which keeps the picture square.
 */
const PICTURE_SIZE = 48;

/** The plan that the add-ons belong to, and where it is ordered for. */
export function BroadbandAddonsServiceAddressCard(record: BroadbandAddonsServiceAddressCardProps) {
  const { planName, address, imageUrl, imageBackgroundColor, itemType } = record;
  // The hook is a const declared further down. That works because it is read when the component
  // renders, after the module has run to its end.
  const styles = useStyles();
  // Any other item type, and none at all, gets the general default picture.
  const isRouter = itemType === BroadbandAddonsInternetItemType.ROUTER;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <BuyflowImage
          remoteImageUrl={imageUrl}
          remoteImageBackgroundColor={imageBackgroundColor}
          width={PICTURE_SIZE}
          height={PICTURE_SIZE}
          customStyle={styles.picture}
          fallbackLocalSource={isRouter ? requireBroadbandDefaultRouterAsset() : requireBuyflowDefaultAsset()}
        />
        <View style={styles.words}>
          <TextWithStyle
            styleName="subtitleMedium"
            numberOfLines={1}
            text={planName}
            customStyle={styles.name}
          />
          <TextWithStyle
            styleName="bodySmRegular"
            numberOfLines={1}
            text={address}
            customStyle={styles.address}
          />
        </View>
      </View>
      <Divider customStyle={styles.line} />
    </View>
  );
}

/**
 * With flex: 1 the words take the width that the picture and the gap leave, which gives a long
 * address an edge to be cut at. The divider has its margins set on all sides but keeps room just
 * below.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { backgroundColor: colors.FULL_WIDTH_CARD },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.M, padding: Spacing.M },
  picture: { borderRadius: BorderRadius.S },
  words: { flex: 1 },
  name: { color: colors.HIGH_EMPHASIS },
  address: { color: colors.MEDIUM_EMPHASIS },
  line: { marginTop: 0, marginHorizontal: 0, marginBottom: 6 },
}));
