/*
 * Draws the name, price and picture of a chosen plan for the classic look. PlanAndPriceBanner
 * takes the plan apart and hands its price, with the discount props, to PlanPrice, which is
 * exported and can also stand alone. PlanBannerImage is a separate layer that covers its parent,
 * so the caller has to stack it with the text. Nothing here holds state: whether discounts show
 * and what a press does come from the caller.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { PricePerMonthLabel } from "@quarvel/ui/library/text-price";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getImageUrlByPixelDensity, gradientColors, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { wirelessPlanConfTestIds } from "../names";
import type { PlanPrice as PlanPriceRecord, SelectedPlan } from "../plans";

/** More where large text needs it. */
export const IMAGE_SIZE = { HEIGHT: 208 };

/**
 * PlanAndPriceBanner passes these on by rest spread, so a prop added here reaches PlanPrice
 * without a further edit there.
 */
interface DiscountsLinkProps {
  onDiscountsModalClick: () => void;
  isShowDiscounts: boolean;
}

interface PlanAndPriceBannerProps extends DiscountsLinkProps {
  selectedPlan: SelectedPlan;
  labels?: { seeDiscountsLabel?: string };
  customStyle?: StyleProp<ViewStyle>;
}

/** The chosen plan's name and price, which stand on its picture. */
export const PlanAndPriceBanner = ({
  selectedPlan,
  labels,
  customStyle,
  ...discounts
}: PlanAndPriceBannerProps) => (
  <View style={[styles.banner, customStyle]}>
    <TextWithStyle styleName="headingMdBold" text={selectedPlan.planName} customStyle={styles.black} />
    <PlanPrice price={selectedPlan.price} discountsModalText={labels?.seeDiscountsLabel} {...discounts} />
  </View>
);

interface PlanPriceProps extends DiscountsLinkProps {
  price?: PlanPriceRecord;
  discountsModalText?: string;
}

/**
 * A plan without a price still renders, because the whole price and its currency and period have
 * fallbacks. The former price reuses that currency and period: dollar $, strikedAmount 50 and mo
 * /mo give a struck $50/mo. The discounts link sits inside the same row, so isShowDiscounts has no
 * effect when strikedAmount is empty.
 */
export function PlanPrice({
  price: { dollar = "", monthlyAmount, mo = "", strikedAmount } = {},
  discountsModalText,
  onDiscountsModalClick,
  isShowDiscounts,
}: PlanPriceProps) {
  return (
    <>
      <PricePerMonthLabel
        currency={dollar}
        price={monthlyAmount}
        perMonth={mo}
        customStyleCurrency={styles.black}
        customStylePrice={styles.black}
        customStylePerMonth={styles.quiet}
      />
      {!!strikedAmount && (
        <View style={styles.former}>
          <TextWithStyle
            styleName="bodySmRegular"
            text={`${dollar}${strikedAmount}${mo}`}
            customStyle={[styles.quiet, styles.struck]}
          />
          {isShowDiscounts && (
            <Touchable
              role="button"
              testID={wirelessPlanConfTestIds.discountsModalBtn}
              onPress={onDiscountsModalClick}
              hitSlop={Spacing.S}
            >
              <TextWithStyle styleName="bodySmMedium" text={discountsModalText} customStyle={styles.link} />
            </Touchable>
          )}
        </View>
      )}
    </>
  );
}

/**
 * Absolute fill takes the size of the parent, and the hidden overflow cuts off what cover scaling
 * pushes past the edges. FILLING and styles are declared further down, which works because they
 * are read only when the component renders.
 */
export const PlanBannerImage = ({ imageUrl, testId }: { imageUrl: string; testId?: string }) => (
  <View testID={testId} style={[StyleSheet.absoluteFill, styles.picture]}>
    <RemoteImage uri={getImageUrlByPixelDensity(imageUrl)} resizeMode="cover" style={FILLING} />
  </View>
);

/** A drawing fills only a size that it is told. */
export const FILLING = { position: "absolute", width: "100%", height: "100%" } as const;

const styles = StyleSheet.create({
  banner: { gap: Spacing["2XS"], paddingLeft: Spacing.M },
  // The picture below is light in either scheme.
  black: { color: "black" },
  quiet: { color: "rgba(0, 0, 0, 0.6)" },
  picture: { overflow: "hidden" },
  link: { color: gradientColors.ALWAYS_QUARVEL_BLUE_GRADIENT[0] },
  struck: { textDecorationLine: "line-through" },
  former: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Spacing.S },
});
