/*
 * Shows one account's terms line, the swipe that changes its lock, and a sheet with the full
 * terms. `offeredChange` derives the opposite of the present state, the swipe hands that to
 * `changeLock` through `useSend`, and the outcome settles when the knob goes back: after `refetch`
 * has resolved if the change was sent, at once if it failed. The terms line and its sheet depend
 * on what the server sent, the swipe is there in either case.
 */
import { useSend } from "@quarvel/core/sending";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button, SwipeTo, type SwipeToHandle } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { clickTo } from "../analytics";
import { changeLock } from "../changeLock";
import { type AccountLock, type LockStatusAnswer, offeredChange, verbOf } from "../lock";
import { TextLink } from "../TextLink";
import { text } from "../texts";
import type { SwipeCardData } from "./cardData";
import { wirelessAccountLockTestIds } from "./testIds";

const testIds = wirelessAccountLockTestIds.WAL_CONFIRMATION_SWIPE_TO_CARD;

export interface LockUnlockCardProps
  extends SwipeCardData,
    AccountLock,
    Pick<LockStatusAnswer, "terms" | "labels"> {
  deviceCTN: string;
  /**
   * Its promise is waited for after a change was sent, so the knob stays at its end until then.
   */
  refetch: () => PromiseLike<unknown>;
  /**
   * Disables the swipe while true, so that no change is started from data about to be replaced.
   */
  isFetching: boolean;
}

/** What is agreed to, and the swipe that turns the lock. */
export function LockUnlockCard(props: LockUnlockCardProps) {
  const { ban, termsAndCondition, terms, labels, deviceCTN, refetch, isFetching } = props;
  // Status `Y` offers `N` and `N` offers `Y`. `UNKNOWN` offers undefined, which disables the swipe
  // and puts the unknown text on it.
  const change = offeredChange(props);
  const swipe = useRef<SwipeToHandle>(null);
  // A ref and not state, since nothing drawn depends on it: a new layout needs no new render. It
  // is 0 until the first layout.
  const height = useRef(0);
  const [areTermsOpen, setAreTermsOpen] = useState(false);

  const putKnobBack = () => swipe.current?.resetButton();
  // The change comes in as an argument, so what is sent is what was swiped. The height is read at
  // that moment, too, which places the toast by the latest layout.
  const { send } = useSend(
    (swiped: AccountLock) =>
      changeLock(swiped, {
        labels,
        deviceCTN,
        toastPlace: { bottomTabBarHeight: 0, toastPosition: height.current },
      }),
    // After a failure the same swipe stays: the advice is to try again, and the opposite one would undo a change
    // whose answer was lost.
    { onSent: () => refetch().then(putKnobBack), onFailed: putKnobBack },
  );

  function openTerms() {
    reportClick(clickTo("terms", "Terms and conditions"));
    setAreTermsOpen(true);
  }
  const closeTerms = () => setAreTermsOpen(false);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
    >
      {!!terms?.content && (
        <TermsAndCondition termsAndCondition={termsAndCondition} onLegalPress={openTerms} />
      )}
      <SwipeTo
        ref={swipe}
        text={
          change
            ? text(`wirelessAccountLock.${verbOf(change)}.swipe`, { ban })
            : text("wirelessAccountLock.statuses.UNKNOWN")
        }
        disabled={!change || isFetching}
        onSwipeComplete={() => change && send(change)}
      />
      <Modal
        variation="bottomSheet"
        isVisible={areTermsOpen}
        onCloseModal={closeTerms}
        headerText={terms?.title}
        customContentViewStyle={styles.sheet}
      >
        <HtmlRenderContent htmlText={terms?.content} />
        <Button label={text("wirelessAccountLock.gotIt")} onPress={closeTerms} />
      </Modal>
    </View>
  );
}

interface TermsAndConditionProps extends Pick<SwipeCardData, "termsAndCondition"> {
  onLegalPress: () => void;
}

function TermsAndCondition({
  termsAndCondition: { title, linkTitle } = {},
  onLegalPress,
}: TermsAndConditionProps) {
  // An empty string counts as missing. Without this line nothing here opens the sheet.
  if (!title || !linkTitle) return null;
  return (
    <View testID={testIds.termsContainer} style={styles.terms}>
      <Text
        testID={testIds.termsText}
        styleName="legalRegular"
        text={title.replace(linkTitle, "").trim()}
        customStyle={styles.words}
      />
      <TextLink testID={testIds.termsLink} styleName="legalRegular" text={linkTitle} onPress={onLegalPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  terms: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Space._2Xs,
  },
  words: { flexShrink: 1, textAlign: "center" },
  sheet: { gap: Space.md, paddingHorizontal: Space.lg },
});
