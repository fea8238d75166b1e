/*
 * Draws the launch offer with its picture, texts, buttons, optional legal link and a close button.
 * The launch status is turned into flags, and a button appears only when its flag is set and the
 * data it needs is there. Closing dispatches to the store, and the selector then makes the card
 * render nothing, also when it is mounted again.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { openWebView } from "@quarvel/features/cart";
import { openShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { OfferLegal } from "../legal/OfferLegal";
import type { DeviceLaunchData } from "../shopCards";
import { text } from "../texts";
import { getDeviceLaunchStateButtonMapping } from "./deviceLaunch";
import { selectDisplayCard, setDisplayCard } from "./state";

/** The newest device. Closed once, it stays away until the app starts again. */
export default function DeviceLaunchCard({ data }: { data?: DeviceLaunchData }) {
  // All hooks come before the early return: closing the card changes its result while it is
  // mounted, and the hook order must not change with it.
  const card = useCardStyles();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectDisplayCard);
  if (!data || !isShown) return null;

  // For PRE_LAUNCH_NOT_IN_CART the card offers both buying and learning more, for
  // PRE_PRE_LAUNCH_NOT_IN_CART only learning more. Each of the in-cart statuses leaves just the
  // cart button.
  const shows = getDeviceLaunchStateButtonMapping(data.status);
  // `buy` and `learnMore` are links with a title, and either may be missing, which drops its
  // button. `goToCart` is only a label: without it the cart button still shows, with the
  // translated text.
  const { buy, learnMore, goToCart } = data.buttons ?? {};
  // The close button is drawn last and placed absolutely, so it lies over the picture's corner and
  // takes no room in the layout.
  return (
    <View style={[card.surface, card.inset]}>
      <View style={[card.tint, styles.picture]}>
        <ShopPicture url={data.image} height={180} />
      </View>
      <View style={[styles.body, !!data.legalContainerUrl && styles.aboveLegal]}>
        <Text styleName="bodySmMedium" text={data.eyebrow} customStyle={card.subtle} />
        <Text
          styleName="headingLgBold"
          text={data.title}
          accessibilityRole="header"
          customStyle={card.heading}
        />
        <Text styleName="bodyBaseRegular" text={data.subTitle} />
        <View style={styles.buttons}>
          {shows.postLaunchNotInCart && buy && <Button label={buy.title} onPress={() => openShopLink(buy)} />}
          {(shows.postLaunchInCart || shows.prePreLaunchInCart) && (
            <Button label={goToCart || text("shopPages.goToCart")} onPress={() => openWebView()} />
          )}
          {shows.default && learnMore && (
            <Button variant="secondary" label={learnMore.title} onPress={() => openShopLink(learnMore)} />
          )}
        </View>
        {!!data.legalContainerUrl && <OfferLegal containerUrl={data.legalContainerUrl} />}
      </View>
      <View style={styles.close}>
        <Button
          type="icon"
          variant="frameless"
          icon={MyQuarvelIcons.Close}
          accessibilityLabel={text("shopPages.hideOffer")}
          onPress={() => dispatch(setDisplayCard({ displayCard: false }))}
        />
      </View>
    </View>
  );
}

/**
 * `aboveLegal` has to come after `body` in the style list, as it replaces only the bottom padding.
 */
const styles = StyleSheet.create({
  picture: { paddingVertical: Space.md },
  body: { gap: Space._2Xs, padding: Space.md },
  /** The link to the terms brings a margin of its own. */
  aboveLegal: { paddingBottom: Space.xs },
  buttons: { gap: Space.sm, marginTop: Space.sm },
  close: { position: "absolute", top: Space._2Xs, right: Space._2Xs },
});
