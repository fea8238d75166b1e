/*
 * Shows what the partner offers for a phone in one of three forms: an error with a retry, a price,
 * or a line that the phone is worth nothing. HylaOfferCards picks the form from its props and
 * passes the figures on to TradeInPriceFS, which draws the amount or a spinner in its place. The
 * labels, the promo type told earlier and the way to decline come from TradeInContext.
 */
import {
  getPrice,
  PromoType,
  TradeInContext,
  type TradeInLabels,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useContext } from "react";
import { View } from "react-native";

interface HylaOfferCardsProps {
  errorMessage?: Error;
  finalPromo?: PromoType;
  finalDiscount?: number;
  currency?: string;
  onRetry: () => void;
  loading: boolean;
}

/** What a phone is worth, and how that is paid; or that the partner did not answer. */
export function HylaOfferCards({
  errorMessage,
  finalPromo,
  finalDiscount,
  currency,
  onRetry,
  loading,
}: HylaOfferCardsProps) {
  const styles = useStyles();
  const { labels, tradeInInitialDeviceData, onDecline } = useContext(TradeInContext);
  // An error goes first: it replaces the price and the spinner even if loading is true or a
  // discount is still passed in.
  if (errorMessage) {
    // The labels or their error part may be absent. The empty object keeps the destructuring from
    // throwing, and title and message are then undefined.
    const { title, message, tryAgainCtaText = "" } = labels?.deviceConditionError ?? {};
    // The way on without a trade-in shows only if the context brings an onDecline.
    return (
      <View style={styles.cards}>
        <InlineMessage
          isSpoken
          showBackplate
          preset="warning"
          header={title}
          message={message}
          link={{ text: tryAgainCtaText, onPress: onRetry }}
        />
        {onDecline && (
          <Button variant="frameless" label={tradeInText("tradeInSteps.goOnWithout")} onPress={onDecline} />
        )}
      </View>
    );
  }
  const told = tradeInInitialDeviceData?.promoType;
  // The promo is news if none was told before or a different one was. With REWARD_CARD both told
  // and final this is false and the info block stays away; with nothing told it is true.
  const isNews = !told || told !== finalPromo;
  const isRewardCard = finalPromo === PromoType.REWARD_CARD;
  // Loading is looked at before the amount, so a missing discount shows a spinner while the offer
  // is being asked for. Once that is over, 0 and undefined both lead to the line that the phone is
  // worth nothing. The info block needs a discount too, so it does not appear beside that line.
  return (
    <View style={styles.cards} accessibilityLiveRegion="polite">
      {isNews && !!finalDiscount && (
        <InlineMessage
          showBackplate
          preset="informative"
          header={isRewardCard ? labels?.infoBlockPromotional : labels?.infoBlockCreditBill}
          message={isRewardCard ? labels?.infoBlockPromotionalDescription : undefined}
        />
      )}
      {loading || finalDiscount ? (
        <TradeInPriceFS
          tradeInDiscount={finalDiscount}
          labels={labels}
          promoType={finalPromo}
          currency={currency}
          loading={loading}
        />
      ) : (
        <InlineMessage showBackplate preset="informative" header={tradeInText("tradeInSteps.worthNothing")} />
      )}
    </View>
  );
}

interface TradeInPriceFSProps {
  tradeInDiscount?: number;
  labels?: TradeInLabels;
  promoType?: PromoType;
  currency?: string;
  loading: boolean;
}

/**
 * The default for currency keeps the word "undefined" out of the amount's text, which is put
 * together from a template string.
 */
export function TradeInPriceFS({
  tradeInDiscount = 0,
  labels,
  promoType,
  currency = "",
  loading,
}: TradeInPriceFSProps) {
  const styles = useStyles();
  // Every promo type but REWARD_CARD gets the trade-in title, and so does undefined.
  const title =
    promoType === PromoType.REWARD_CARD
      ? labels?.deviceConditionsEstimatedGiftCardInValue
      : labels?.deviceConditionsEstimatedTradeInValue;
  return (
    <View style={styles.price}>
      <MyQuarvelIcons.SmartphoneTradeIn size={IconSize._XL} colorKey="iconActive" />
      <View accessible style={styles.words}>
        <Text styleName="bodyBaseMedium" text={title} customStyle={styles.title} />
        {loading ? (
          <View style={styles.amount}>
            <LoadingIndicator variation="spinner" size={IconSize._MD} />
          </View>
        ) : (
          <Text
            styleName="numbers4XlMedium"
            text={`${currency}${getPrice(tradeInDiscount)}`}
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            customStyle={styles.amount}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The least height of both the spinner and the amount, so that the card does not jump when one
 * takes the other's place.
 */
const AMOUNT_HEIGHT = 48;

const useStyles = getStylesWithColorsHook((colors) => ({
  cards: { gap: Space.xl },
  price: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.md,
    padding: Space.md,
    borderWidth: 1,
    borderColor: colors.uiBorderActive,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiListBackplateActive,
  },
  words: { flex: 1 },
  title: { color: colors.textBody },
  // The spinner takes the amount's place.
  amount: { minHeight: AMOUNT_HEIGHT, justifyContent: "center", color: colors.textHeading },
}));
