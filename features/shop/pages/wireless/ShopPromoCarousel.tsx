/*
 * Shows promotions in a carousel with a page indicator and one legal sheet that they all share.
 * The carousel reports which item is in view; that index is kept here and handed back to each
 * promotion, which compares it with its own to start or reset its text animation. A promotion's
 * legal link opens the shared sheet by its id and brings its own content along.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import {
  LegalLink,
  LegalSheet,
  openShopLink,
  ShopPicture,
  ShopPromoCarouselLegalHTML,
} from "@quarvel/features/shop/pieces";
import { Carousel, type CarouselItemProps, PageControl } from "@quarvel/ui/design-system/carousel";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { customEasing, Durations, launchTimingAnimation, Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { useCardStyles } from "../cardStyles";
import type { ShopPromoItem } from "../shopCards";
import {
  getCarouselItemImageTestID,
  getCarouselItemTextTestID,
  shopPromoCarouselIds as ids,
} from "../testIds";
import { text } from "../texts";

/**
 * Links and sheet find each other by this id alone, so both sides must use the same constant.
 */
const LEGAL_SHEET = "SHOP_PROMO_CAROUSEL_ACTION_SHEET";

export default function ShopPromoCarousel({ data = [] }: { data?: ShopPromoItem[] }) {
  // Starting at 0 marks the first promotion as current on the first render, before the carousel
  // has reported anything.
  const [currentIndex, setCurrentIndex] = useState(0);
  // This return has to stay below useState, since the list may go from empty to filled while the
  // component is mounted.
  if (data.length === 0) return null;
  return (
    <View style={styles.carousel}>
      <Carousel
        testID={ids.shopItemCarousel}
        item={Promo}
        itemData={data.map((item) => ({ item, currentIndex }))}
        onSingleItemVisible={setCurrentIndex}
      />
      <PageControl testID={ids.carouselIndicator} size={data.length} selected={currentIndex} />
      <LegalSheet
        id={LEGAL_SHEET}
        testIds={{ modalHeader: ids.carouselLegalModalHeader, legalTextWrapper: ids.carouselLegalModalLegal }}
      />
    </View>
  );
}

/**
 * The carousel draws the items itself, so `currentIndex` travels inside the item data.
 * `carouselItemIndex` is the item's own position and comes from the carousel's props.
 */
type PromoProps = CarouselItemProps & { item: ShopPromoItem; currentIndex: number };

/**
 * The legal link sits outside the pressable surface, so a tap on it opens the sheet and not the
 * offer. An offer without a link gets no press handler. Without legal text, a small spacer closes
 * the item at the bottom.
 */
function Promo({ item, currentIndex, carouselItemIndex: index }: PromoProps) {
  const card = useCardStyles();
  const isAnimated = !useReducedMotion();
  return (
    <View testID={ids.carouselItem}>
      <PressableSurface
        onPress={item.link && (() => openShopLink(item.link))}
        style={(pressed) => pressed && card.pressed}
      >
        <CarouselImage item={item} testID={getCarouselItemImageTestID(index)} />
        <PromoTextAnimation
          {...{ index, currentIndex }}
          enabled={isAnimated}
          testID={getCarouselItemTextTestID(index)}
        >
          <PromoTextBody item={item} index={index} />
        </PromoTextAnimation>
      </PressableSurface>
      {item.legalHtml ? (
        <LegalLink
          sheetId={LEGAL_SHEET}
          isCentred
          testID={ids.legalLinkTitleWrapper}
          textTestID={ids.legalLinkTitleText}
        >
          <ShopPromoCarouselLegalHTML html={item.legalHtml} />
        </LegalLink>
      ) : (
        <View style={styles.end} />
      )}
    </View>
  );
}

/**
 * The label is the same general word for each picture; what the offer says is left to the text
 * below it.
 */
function CarouselImage({ item, testID }: { item: ShopPromoItem; testID: string }) {
  const card = useCardStyles();
  return (
    <View style={[card.surface, card.tint, styles.picture]}>
      <ShopPicture
        testID={testID}
        url={item.image}
        height={250}
        accessibilityLabel={text("shopPages.picture")}
      />
    </View>
  );
}

/**
 * `index` is the item's own place and `currentIndex` the one in view; the text animates when they
 * are equal. `enabled` is false when the system asks for reduced motion.
 */
interface PromoTextAnimationProps {
  index: number;
  currentIndex: number;
  enabled: boolean;
  testID: string;
  children: ReactNode;
}

/** The text of the offer in view fades in and rises a little; the others' is gone at once. */
function PromoTextAnimation({ index, currentIndex, enabled, testID, children }: PromoTextAnimationProps) {
  // The animated values have to outlive each render, or a new render in the middle of a fade would
  // start from fresh ones.
  const opacity = useConst(() => new Animated.Value(0));
  const rise = useConst(() => new Animated.Value(0));
  // The effect depends on this boolean and not on the index itself. Going from item 1 to item 2
  // runs the effects of these two only, while item 0 stays as it was.
  const isCurrent = index === currentIndex;
  useEffect(() => {
    if (!isCurrent) return;
    launchTimingAnimation(opacity, Durations.M, customEasing.cubicInOutApp);
    launchTimingAnimation(rise, Durations["3XL"], customEasing.cubicOutApp);
    // The cleanup runs when the item leaves the view or unmounts. setValue also stops a running
    // animation, so a quick swipe can't leave the text half faded, and the next visit starts from
    // 0.
    return () => {
      opacity.setValue(0);
      rise.setValue(0);
    };
  }, [isCurrent, opacity, rise]);

  // With reduced motion the text is returned bare, at full opacity and in its place. The wrapper's
  // test ID is then absent too. The hooks above still run, which keeps their order when the
  // setting changes.
  if (!enabled) return children;
  // Maps progress to an offset downwards: 0 gives 5, 0.5 gives 3 and 1 gives 1, so the text moves
  // up by 4 in all.
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [5, 1] });
  return (
    <Animated.View testID={testID} style={{ opacity, transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
}

/**
 * Without an eyebrow the block below gets a larger top margin. The index in the eyebrow's test ID
 * tells the promotions apart.
 */
function PromoTextBody({ item, index }: { item: ShopPromoItem; index: number }) {
  // The eyebrow and the legal line share this muted colour, which is read on each render and so
  // can't live in the static styles.
  const quiet = [styles.line, { color: useColors().MEDIUM_EMPHASIS }];
  return (
    <View style={styles.words}>
      <TextWithStyle
        testID={`${ids.eyebrowHeader}_${index}`}
        styleName="eyebrowMedium"
        text={item.eyebrowHeader?.toUpperCase()}
        customStyle={quiet}
      />
      <View style={[styles.block, !item.eyebrowHeader && styles.withoutEyebrow]}>
        <TextWithStyle styleName="headingMdBold" text={item.title} customStyle={styles.line} />
        <TextWithStyle styleName="bodySmRegular" text={item.subTitle} customStyle={styles.line} />
        <TextWithStyle styleName="bodyXxsRegular" text={item.legalLinkText} customStyle={quiet} />
      </View>
    </View>
  );
}

/**
 * The side margins sit on the picture and the text and not on the carousel, so the items
 * themselves can span its full width.
 */
const styles = StyleSheet.create({
  carousel: { marginTop: Spacing.L },
  picture: { marginHorizontal: Spacing.L },
  words: { gap: Spacing["2XS"], paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  block: { gap: Spacing["2XS"] },
  withoutEyebrow: { marginTop: Spacing.L },
  line: { textAlign: "center" },
  end: { height: Spacing.S },
});
