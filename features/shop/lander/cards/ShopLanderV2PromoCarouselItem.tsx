/*
 * Draws one offer of the promo carousel: a picture, a title, a subtitle and, if there is legal
 * text, a link that opens it in a sheet. A press on the card starts the navigation at once, and
 * the click is reported from the callback, because the report needs the link that was opened. The
 * sheet isn't drawn here; the carousel that shows these items holds it.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { LegalLink, ShopPicture, ShopPromoCarouselLegalHTML } from "@quarvel/features/shop/pieces";
import { getAnalyticsDestinationUrl, type LinkDescriptor } from "@quarvel/frame/navigation/links";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { PromoItem } from "../landerCards";
import { promoCardTestIds, promoCarouselTestIds } from "../testIds";

/**
 * The item's LegalLink and the carousel's LegalSheet find each other by this id, so both have to
 * use it.
 */
export const SHOP_LANDER_V2_PROMO_CAROUSEL_ACTION_SHEET = "SHOP_LANDER_V2_PROMO_CAROUSEL_ACTION_SHEET";

const CAROUSEL_PROMO_IMAGE_HEIGHT = 260;
/**
 * Room is kept for two title lines and four subtitle lines: 2 * 24 + 4 * 21 = 132. Short texts
 * then don't make a card lower than that.
 */
const CAROUSEL_TITLE_MIN_LINES = 2;
const CAROUSEL_SUB_TITLE_MIN_LINES = 4;
const TITLE_LINE_HEIGHT = 24;
const SUB_TITLE_LINE_HEIGHT = 21;

/**
 * An offer without click analytics still opens; it just isn't reported.
 */
function openOffer(item: PromoItem) {
  const click = item.cardImpressionAnalytics?.linkClickImpression;

  function navigatedCallback(opened: LinkDescriptor) {
    if (!click) return;
    // The reported address is worked out from the link that was opened, and replaces the one in
    // the click data.
    const linkDestinationUrl = getAnalyticsDestinationUrl(click.linkDestinationUrl ?? "", opened);
    AnalyticsManager.sendRNImpressionClick({ ...click, linkDestinationUrl });
  }

  // The item is spread first, so its link becomes the url and requiresAuth is false whatever the
  // item says.
  const request = { ...item, url: item.linkDestinationUrl, requiresAuth: false };
  nativeFlowNavigationHandler.navigate(request, undefined, { navigatedCallback });
}

/**
 * The gap between offers is padding inside cardWidth, not a margin. One item thus takes up exactly
 * the page width that the carousel is given.
 */
export function ShopLanderV2PromoCarouselItem({ item, cardWidth }: { item: PromoItem; cardWidth: number }) {
  const styles = useStyles();
  return (
    <View style={[styles.place, { width: cardWidth }]}>
      <PressableSurface
        testID={promoCarouselTestIds.PromoCard}
        ownButtonLabel={item.title}
        onPress={() => openOffer(item)}
        style={(pressed) => [styles.card, pressed && styles.pressed]}
      >
        <View style={styles.picture}>
          <ShopPicture url={item.imageUrl} height={CAROUSEL_PROMO_IMAGE_HEIGHT} resizeMode="cover" />
        </View>
        <ShopLanderV2PromoCarouselText item={item} />
      </PressableSurface>
    </View>
  );
}

function ShopLanderV2PromoCarouselText({ item }: { item: PromoItem }) {
  const styles = useStyles();
  return (
    <View style={styles.texts}>
      <View style={styles.words}>
        <Text styleName="headingMdBold" text={item.title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={item.subTitle} customStyle={styles.subTitle} />
      </View>
      {!!item.legalHtml && (
        <LegalLink
          sheetId={SHOP_LANDER_V2_PROMO_CAROUSEL_ACTION_SHEET}
          label={item.legalLinkText}
          testID={promoCardTestIds.LegalLink}
        >
          <ShopPromoCarouselLegalHTML html={item.legalHtml} />
        </LegalLink>
      )}
    </View>
  );
}

/**
 * The picture and the words take no touches, and texts lets them through itself but not through
 * its children. LegalLink can therefore be pressed on its own while the rest leaves the press to
 * the card. The growing styles stretch a card with little text to the height it is given.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { flexGrow: 1, paddingRight: Space.md },
  card: {
    flexGrow: 1,
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  pressed: { opacity: Opacity._80 },
  picture: { backgroundColor: colors.colorGray200, pointerEvents: "none" },
  texts: {
    flexGrow: 1,
    minHeight:
      CAROUSEL_TITLE_MIN_LINES * TITLE_LINE_HEIGHT + CAROUSEL_SUB_TITLE_MIN_LINES * SUB_TITLE_LINE_HEIGHT,
    padding: Space.md,
    paddingBottom: Space._2Xs,
    pointerEvents: "box-none",
  },
  words: { flexGrow: 1, gap: Space._2Xs, pointerEvents: "none" },
  title: { color: colors.textHeading },
  subTitle: { color: colors.textBodySubtle },
}));
