/*
 * Shows up to two cards above each other, a discount and a banner that opens a sheet with the
 * promotion's details. Both come from the store's offers for the account, and each is filtered on
 * its own: the discount by enrolment, the promotion by the service type derived from the account.
 * The sheet's visibility is held here, and the sheet asks for its own closing through a callback.
 */
import { useAppSelector } from "@quarvel/core/store";
import { shouldShowTenderTypePromotion } from "@quarvel/features/payments/openers";
import { autopayOffersSelector } from "@quarvel/features/payments/state";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { getPromoServiceType } from "../autopay";
import type { AutoPayProps } from "../sections";
import { AutoPayDiscountTile } from "./discount";
import { PromoBannerOfferModal } from "./PromoBannerOfferModal";

/** The discount that enrolling earns, and the offer for a certain kind of method. */
export function Offers({ data, autopay: { label, isEnrolled } }: AutoPayProps) {
  const styles = useStyles();
  const [showsOffer, setShowsOffer] = useState(false);
  const offers = useAppSelector(autopayOffersSelector(data.accountNumber));
  // Worked out at the first render and kept while the component stays mounted, so a later change
  // of account number or service icon doesn't alter it. If the first check yields false, that
  // false is the value, and no service type equals it.
  const [promoType] = useState(
    () => shouldShowTenderTypePromotion(data.serviceIcon) && getPromoServiceType(data.accountNumber),
  );
  // Enrolment hides the discount alone; an enrolled account can still be offered a promotion for
  // another kind of method.
  const discount = isEnrolled ? undefined : offers.discount;
  const promotion = offers.promotions?.find(({ serviceType }) => serviceType === promoType);
  // Null rather than an empty view, which would still take part in the parent's layout.
  if (!discount && !promotion) return null;

  return (
    <View style={styles.offers}>
      {discount && (
        <View style={[styles.card, styles.nested]}>
          <AutoPayDiscountTile titleText={discount.title} descriptionText={discount.description} />
        </View>
      )}
      {promotion && (
        <>
          <Pressable
            accessibilityRole="button"
            onPress={() => setShowsOffer(true)}
            style={({ pressed }) => [styles.card, styles.banner, pressed && styles.pressed]}
          >
            <MyQuarvelIcons.Bank size={IconSize._MD} />
            <View style={styles.words}>
              <Text styleName="bodyBaseMedium" text={promotion.banner} />
              <Text styleName="bodySmMedium" text={label("seeOffer")} customStyle={styles.link} />
            </View>
          </Pressable>
          <PromoBannerOfferModal
            promotion={promotion}
            isVisible={showsOffer}
            onClose={() => setShowsOffer(false)}
          />
        </>
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  offers: { gap: Space.sm },
  card: { borderRadius: BorderRadius._16 },
  nested: { backgroundColor: colors.uiContainersNestedGray },
  banner: {
    flexDirection: "row",
    gap: Space.sm,
    padding: Space.md,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  link: { color: colors.textLink },
}));
