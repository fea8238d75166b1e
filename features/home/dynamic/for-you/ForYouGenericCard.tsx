/*
 * Draws one card of the "for you" lists and handles its two outcomes, opening and dismissal. The
 * card's id is looked up among the dismissed ones before anything is drawn, and dismissing by
 * button or by swipe goes through the same function. Urgent cards skip all of that: they have no
 * close button, no swipe, and show even if their id was dismissed. The intro card reuses this one
 * and adds its own callback and swipe hint.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { SlimCardHandleClick, sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import type { CardPageProps, CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { dismissCard, useDismissedCards } from "@quarvel/frame/pages/skeleton-page/api";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { SwipeOrTapToDismiss } from "@quarvel/ui/library/swipe";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { type ForYouToast, showForYouToast } from "./forYouToast";

const ForYouCardTestId = {
  closeButton: getGeneratedTestID("closeButton", "ForYouCard"),
  closeCircle: getGeneratedTestID("CloseCircle", "ForYouCard"),
};

/**
 * Content as it comes from the lists. The fields taken from CmsCard keep their types there, and a
 * card without a title isn't drawn.
 */
export interface ForYouCard
  extends Pick<CmsCard, "title" | "subtitle" | "iconUrl" | "destLink" | "analytics"> {
  /** One of the app's own icons, in the place of a picture. */
  iconName?: string;
  /** Asks for action, and cannot be put away. */
  isUrgent?: boolean;
  /** A flow of the app, in the place of an address. */
  cta?: NativeFlowRequest;
  /** Shown once the card is dismissed. */
  toast?: ForYouToast;
}

/**
 * Adds what the place of the card supplies: its list's name, its position, and the hooks of a
 * wrapping card.
 */
interface ForYouGenericCardProps extends ForYouCard, CardPageProps {
  name?: string;
  onClickCallback?: () => void;
  /** Both play the hint that the card can be swiped away. */
  swipeLeft?: boolean;
  swipeRight?: boolean;
}

/**
 * The position falls back to 0, so that clicks are still reported with a number when the card
 * stands alone.
 */
export default function ForYouGenericCard(props: ForYouGenericCardProps) {
  const { name, title, subtitle, iconUrl, isUrgent, destLink, cta, analytics, positionIndex = 0 } = props;
  const { BLUE, RED, MEDIUM_EMPHASIS } = useColors();
  // A list has one name for all of its cards, and next month's bill comes under the title of this one's.
  const id = [name, title, subtitle].join(" ");
  // Absent parts join as nothing but keep their spaces: a lone title "A" gives " A ". The id must
  // come out the same on every render and fetch, or a dismissed card returns. The hook stands
  // first in the condition, so it runs for urgent cards too.
  const isDismissed = useDismissedCards().includes(id) && !isUrgent;
  if (isDismissed || !title) return null;

  // Doesn't wait for the dismissal to finish, so the toast appears at once and says nothing about
  // whether the back end accepted it.
  function dismiss() {
    void dismissCard(id);
    if (props.toast) showForYouToast(props.toast);
  }
  // A flow wins over an address when a card has both. The callback runs last, after the navigation
  // has been asked for, and also on cards that lead nowhere, such as one that just starts a tour.
  function open() {
    // SlimCardHandleClick receives the analytics along with the link. The other cards, with a flow
    // or with no target, report their click in the branch below; doing both would risk counting it
    // twice.
    if (destLink && !cta) SlimCardHandleClick(false, destLink, name, analytics, positionIndex);
    else if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    if (cta) nativeFlowNavigationHandler.navigate(cta);
    props.onClickCallback?.();
  }

  // The body and the close button are siblings, not nested, so a press on one doesn't set off the
  // other.
  const card = (
    <RoundCard containerCustomStyle={styles.place} cardContentCustomStyle={styles.card}>
      <Touchable onPress={open} style={styles.body}>
        {iconUrl ? (
          <RemoteImage uri={iconUrl} resizeMode="contain" style={styles.picture} />
        ) : (
          <MyQuarvelIconByName name={props.iconName} size={Spacing.L} color={isUrgent ? RED : BLUE} />
        )}
        <View style={styles.words}>
          <TextWithStyle styleName="bodyMedium" text={title} />
          <TextWithStyle styleName="bodySmRegular" customStyle={{ color: MEDIUM_EMPHASIS }} text={subtitle} />
        </View>
        {isUrgent && <MyQuarvelIcons.ChevronRight size={Spacing.L} color={BLUE} />}
      </Touchable>
      {!isUrgent && (
        <Touchable
          testID={ForYouCardTestId.closeButton}
          accessibilityLabel={text("dynamicHome.dismiss", { title })}
          onPress={dismiss}
          style={styles.close}
        >
          <MyQuarvelIcons.CloseCircle
            testID={ForYouCardTestId.closeCircle}
            size={Spacing.L}
            color={MEDIUM_EMPHASIS}
          />
        </Touchable>
      )}
    </RoundCard>
  );
  // Returned without the swipe wrapper, which would otherwise offer a second way to put the card
  // away.
  if (isUrgent) return card;
  return (
    <SwipeOrTapToDismiss
      onDismiss={dismiss}
      cardName={title}
      swipeLeft={props.swipeLeft}
      swipeRight={props.swipeRight}
      deleteContainerStyle={[styles.place, styles.behind]}
    >
      {card}
    </SwipeOrTapToDismiss>
  );
}

/**
 * The card and the area revealed behind it share place, so their edges line up. The card has no
 * padding of its own: body and close carry it, which makes the space around their contents part of
 * the press area.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: Spacing.L, marginVertical: Spacing.S / 2 },
  behind: { borderRadius: BorderRadius.L },
  card: { flexDirection: "row", padding: 0 },
  body: { flex: 1, flexDirection: "row", alignItems: "center", gap: Spacing.S, padding: Spacing.M },
  picture: { width: Spacing.L, height: Spacing.L },
  words: { flex: 1, gap: Spacing["3XS"] },
  close: { justifyContent: "center", paddingLeft: Spacing["2XS"], paddingRight: Spacing.M },
});
