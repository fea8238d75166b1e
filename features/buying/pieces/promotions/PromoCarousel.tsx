import { useWindowSize } from "@quarvel/platform/appearance";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { PromoType } from "@quarvel/ui/library/promo";
import { Words } from "@quarvel/ui/page-pieces";
import { useMemo } from "react";
import { View } from "react-native";
import { PromoDetails } from "./PromoDetails";
import {
  MIN_PROMO_CARD_HEIGHT,
  MULTI_PROMO_CARD_WIDTH,
  type Promotion,
  promoCarouselTestIds,
  SINGLE_PROMO_CARD_WIDTH,
} from "./promotion";
import { usePromotion } from "./usePromotion";

/** A product's offers side by side. */
export function PromoCarousel({ data }: { data: Promotion[] }) {
  const { width } = useWindowSize();
  const isSinglePromoCard = data.length === 1;
  const itemData = useMemo(
    () => data.map((promotion) => ({ ...promotion, isSinglePromoCard })),
    [data, isSinglePromoCard],
  );
  if (data.length === 0) return null;
  return (
    <Carousel
      testID={promoCarouselTestIds.PromotionCard}
      item={PromoCarouselItem}
      itemData={itemData}
      pageWidth={width * (isSinglePromoCard ? SINGLE_PROMO_CARD_WIDTH : MULTI_PROMO_CARD_WIDTH)}
    />
  );
}

const ICONS = {
  [PromoType.KINDREL]: "SavingsKindrel",
  [PromoType.BILL_CREDITS]: "Offer",
  [PromoType.REWARD]: "Gift",
  [PromoType.APPRECIATION]: "SavingsAppreciation",
} as const satisfies Record<PromoType, keyof typeof MyQuarvelIcons>;

export function PromoCarouselItem(promotion: Promotion & { isSinglePromoCard?: boolean }) {
  const styles = useStyles();
  const { onPress, areDetailsOpen, closeDetails } = usePromotion(promotion);
  const { eyebrow, description, promoType, details } = promotion;
  const Icon = MyQuarvelIcons[ICONS[promoType ?? PromoType.BILL_CREDITS] ?? "Offer"];
  return (
    <View style={styles.place}>
      <PressableSurface
        testID={promoCarouselTestIds.PromoCarouselItem}
        onPress={onPress}
        style={(pressed) => [styles.card, pressed && styles.pressed]}
      >
        <Icon size={IconSize._LG} colorKey="iconActive" />
        <View style={styles.words}>
          <Words styleName="headingXsMedium" text={eyebrow} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
        </View>
        {onPress && <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />}
      </PressableSurface>
      <PromoDetails details={details} isOpen={areDetailsOpen} onClose={closeDetails} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  place: { flexGrow: 1, paddingRight: Space.sm, paddingVertical: Space._3Xs },
  card: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: MIN_PROMO_CARD_HEIGHT,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiFlagBackplate,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
}));
