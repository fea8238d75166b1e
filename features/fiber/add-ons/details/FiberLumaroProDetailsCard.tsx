/*
 * Draws the details page of one extra from a single record: picture, heading, list of offers,
 * further information and disclaimer. The picture and the offers' icons each remember the address
 * that failed to load and show a drawing in its place. All parts take their styles from the same
 * themed hook, which also supplies the colour for the drawings.
 */
import { BuyflowImage, ListItemFallbackIcon } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  fiberLumaroProDetailsDefaultOfferIconItemFallbackSvgXml,
  fiberLumaroProDetailsDefaultWifiSvgXml,
} from "./drawings";

interface TitleAndDescription {
  title?: string;
  description?: string;
}

/**
 * Each field may be missing. Without an image a drawing is shown, without offers the list stays
 * empty, and without `moreInfo` its section is left out.
 */
export interface FiberLumaroProDetailsRecord extends TitleAndDescription {
  image?: { imageUrl: string; accessibilityLabel?: string };
  /**
   * The title also serves as the React key of its row, so titles should differ within the list.
   */
  offers?: (TitleAndDescription & { iconUrl?: string })[];
  moreInfo?: TitleAndDescription;
  disclaimer?: string;
}

/**
 * Used for the remote icon and for its fallback, so the words beside it don't shift when an icon
 * breaks.
 */
const ICON_SIZE = 32;

/** All about the whole-home Wi-Fi. */
export function FiberLumaroProDetailsCard(record: FiberLumaroProDetailsRecord) {
  const { image, title, description, offers = [], moreInfo, disclaimer } = record;
  const styles = useStyles();
  // Added to the page's padding, so that the disclaimer at the end stays clear of the system's bar
  // at the bottom of the screen.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + Spacing["2XL"] }]}>
      <Picture {...image} />
      <FiberLumaroProDetailsHeader title={title} description={description} />
      <View style={styles.offers}>
        {offers.map((offer) => (
          <View key={offer.title} style={styles.offer}>
            <OfferIcon url={offer.iconUrl} />
            <View style={styles.words}>
              <TextWithStyle styleName="subtitleMedium" text={offer.title} customStyle={styles.text} />
              <TextWithStyle styleName="bodySmRegular" text={offer.description} customStyle={styles.quiet} />
            </View>
          </View>
        ))}
      </View>
      {moreInfo && <FiberLumaroProDetailsMoreInfo {...moreInfo} />}
      <TextWithStyle styleName="legalRegular" text={disclaimer} customStyle={styles.disclaimer} />
    </View>
  );
}

/** Reaches under the close button. */
function Picture({
  imageUrl,
  accessibilityLabel,
}: Partial<NonNullable<FiberLumaroProDetailsRecord["image"]>>) {
  const styles = useStyles();
  // Keeps the failed address instead of a plain flag. If "a" fails, the drawing appears; if the
  // record later brings "b", the two differ and the new picture gets its chance without any reset.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  // A record without an image ends up at the drawing too, since spreading undefined passes no
  // props.
  if (imageUrl && imageUrl !== brokenUrl) {
    return (
      <BuyflowImage
        remoteImageUrl={imageUrl}
        accessibilityLabel={accessibilityLabel}
        aspectRatio={4 / 3}
        resizeMode="cover"
        onError={() => setBrokenUrl(imageUrl)}
      />
    );
  }
  // Has the same 4 to 3 shape as the picture, so what follows keeps its place when one replaces
  // the other.
  return (
    <View style={styles.drawing}>
      <ListItemFallbackIcon
        xml={fiberLumaroProDetailsDefaultWifiSvgXml}
        fillColor={styles.accent.color}
        style={styles.wifi}
      />
    </View>
  );
}

/**
 * A component of its own because each row needs its own state, and hooks can't be called inside
 * the loop over the offers.
 */
function OfferIcon({ url }: { url: string | undefined }) {
  const styles = useStyles();
  const [brokenUrl, setBrokenUrl] = useState<string>();
  // The same rule as in `Picture`, turned round: a missing address or the one that failed leads to
  // the fallback, any other is tried.
  if (!url || url === brokenUrl) {
    return (
      <ListItemFallbackIcon
        xml={fiberLumaroProDetailsDefaultOfferIconItemFallbackSvgXml}
        fillColor={styles.accent.color}
        style={styles.icon}
      />
    );
  }
  return (
    <BuyflowImage
      remoteImageUrl={url}
      width={ICON_SIZE}
      height={ICON_SIZE}
      onError={() => setBrokenUrl(url)}
    />
  );
}

/**
 * The title is marked as a header, which lets screen readers announce it as one and jump to it.
 */
export function FiberLumaroProDetailsHeader({ title, description }: TitleAndDescription) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <TextWithStyle
        styleName="heading2XlBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.text}
      />
      <TextWithStyle styleName="heading3XlMedium" text={description} customStyle={styles.text} />
    </View>
  );
}

/**
 * Like the page's header, but centred. The page draws it only if the record has `moreInfo`; either
 * text inside may still be missing.
 */
export function FiberLumaroProDetailsMoreInfo({ title, description }: TitleAndDescription) {
  const styles = useStyles();
  return (
    <View style={styles.moreInfo}>
      <TextWithStyle
        styleName="headingXlBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.centred}
      />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.centred} />
    </View>
  );
}

/**
 * `accent` is never applied as a style: the drawings take a colour, not a style, so only its
 * `color` is read. In `words`, `flex: 1` makes long texts wrap beside the icon instead of running
 * out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.FULL_WIDTH_CARD },
  drawing: {
    aspectRatio: 4 / 3,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.UTILITY_BLUE,
  },
  wifi: { width: 160, height: 160 },
  accent: { color: colors.BLUE },
  header: { gap: Spacing.S, padding: Spacing.M, paddingTop: Spacing.L },
  offers: {
    gap: Spacing.L,
    margin: Spacing.M,
    padding: Spacing.L,
    borderRadius: BorderRadius["2XL"],
    backgroundColor: colors.UTILITY_BLUE,
  },
  offer: { flexDirection: "row", gap: Spacing.M },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  words: { flex: 1, gap: Spacing["2XS"] },
  text: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  moreInfo: { gap: Spacing.S, padding: Spacing.M, paddingTop: Spacing.L },
  centred: { textAlign: "center", color: colors.HIGH_EMPHASIS },
  disclaimer: { margin: Spacing.M, color: colors.MEDIUM_EMPHASIS },
}));
