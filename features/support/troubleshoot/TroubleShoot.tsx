/*
 * Shows a troubleshooting flow as a modal page, one card at a time. The outer component turns the
 * route's params into the subject of the flow and makes closing happen once. The inner one passes
 * both to `useTroubleshoot`, which returns the card, its number and the flags that decide what is
 * drawn. What the customer does in a card goes back to the hook through `handleAction`.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { IconTypes, ModalActionHeader } from "@quarvel/ui/library/modal";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TroubleshootCard } from "./card/TroubleshootCard";
import { daasCardIds } from "./card/vocabulary";
import { text } from "./texts";
import { type Subject, useTroubleshoot } from "./useTroubleshoot";

export default function TroubleShoot({ route }: ScreenProps<"supportTroubleshoot">) {
  // The defaults cover a route opened without params, so the subject has a string in all three
  // fields.
  const { flowIdentifier = "", macAddress = "", ban = "" } = route.params ?? {};
  // A ref, not state: it changes at once, so a second call sees it even before the next render.
  const isClosed = useRef(false);

  // The header's close button and the hook both hold this handler, so it can be called twice. A
  // second `goBack` would also take away the page underneath.
  function close() {
    if (!isClosed.current) rootNavigation.goBack();
    isClosed.current = true;
  }

  return <AdaptiveCardModal {...{ flowIdentifier, macAddress, ban }} handleModalCloseClick={close} />;
}

/**
 * The rest pattern gathers the subject without the handler. That makes a new object on each
 * render, so an effect that depended on `subject` itself would run each time.
 */
function AdaptiveCardModal({
  handleModalCloseClick,
  ...subject
}: Subject & { handleModalCloseClick: () => void }) {
  const { FULL_WIDTH_CARD, GRAY_300 } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  // `hasFailed` has two looks. Without a card the error fills the page; with one, a notice stands
  // above the card. `hasVisit` matters only in the second case, where the link leads to the visit
  // instead of trying again.
  const { card, cardNumber, isLoading, hasFailed, hasVisit, retry, handleAction } = useTroubleshoot(
    subject,
    handleModalCloseClick,
  );

  // Passes on the subject's `ban`, so the visit shown belongs to the same home. It doesn't go
  // through the close handler, so this page can still be closed afterwards.
  const seeVisit = () =>
    rootNavigation.navigate(SupportStackScreenName.TECH_APPT_DETAILS, { ban: subject.ban });

  // The card's number is also its `key`: a new number mounts a fresh `TroubleshootCard` without
  // the last one's state, while a retry under the same number keeps it. The safe-area insets are
  // split, the top one going to the header and the bottom one to the card.
  return (
    <KeyboardAvoider style={[styles.fill, { backgroundColor: FULL_WIDTH_CARD }]}>
      <View style={[styles.header, { paddingTop: top, borderBottomColor: GRAY_300 }]}>
        <ModalActionHeader
          title={text("troubleshoot.title")}
          leftAction={{ iconType: IconTypes.CLOSE, onPress: handleModalCloseClick }}
        />
      </View>
      {hasFailed && !card && <PageError title={text("troubleshoot.notStarted")} onRetry={retry} />}
      {hasFailed && card && (
        <View style={styles.notice}>
          {hasVisit ? (
            <InlineMessage
              isSpoken
              preset="informative"
              showBackplate
              message={text("troubleshoot.hasVisit")}
              link={{ text: text("troubleshoot.seeVisit"), onPress: seeVisit }}
            />
          ) : (
            <InlineMessage
              isSpoken
              preset="urgent"
              showBackplate
              message={text("troubleshoot.failed")}
              link={{ text: text("troubleshoot.tryAgain"), onPress: retry }}
            />
          )}
        </View>
      )}
      {isLoading && (
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={text("troubleshoot.loading")}
          style={styles.loader}
          testID={daasCardIds.loader}
        >
          <LoadingIndicator />
        </View>
      )}
      {/* Hidden, not taken away: if the next card fails, what was typed is still there. */}
      <StepGuide step={cardNumber}>
        {card && (
          <View style={[styles.fill, { paddingBottom: bottom }, isLoading && styles.hidden]}>
            <TroubleshootCard key={cardNumber} card={card} onAction={handleAction} />
          </View>
        )}
      </StepGuide>
    </KeyboardAvoider>
  );
}

/**
 * `display: "none"` takes the card out of the layout as well as out of sight, so it can't be
 * tapped during a load. An opacity of 0 would leave it in place.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { borderBottomWidth: 1 },
  hidden: { display: "none" },
  notice: { gap: Spacing.S, paddingHorizontal: Spacing.L, paddingTop: Spacing.M },
  loader: { flex: 1, alignItems: "center", justifyContent: "center" },
});
