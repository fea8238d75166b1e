/*
 * Lets the customer read and accept the terms, then activate backup by a swipe. The terms load
 * beside the page, and the box can't be ticked until they are there; the box in turn unlocks the
 * swipe. The swipe runs enable, whose success fetches the confirmation content and ends the flow
 * on the confirmation page, and whose failure puts the handle back. Ban, terms and agreement live
 * in this one component, and the part below it only draws content.
 */
import { logger } from "@quarvel/core/logger";
import { NotMade } from "@quarvel/core/network";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { useIBEnable } from "@quarvel/features/internet/backup/activation";
import {
  type ActivationContent,
  getIBActivationConfirmation,
  getInternetBackupAgreement,
  IBFaqModal,
  IBTNCModal,
  text,
} from "@quarvel/features/internet/backup/content";
import type { InternetBackupState } from "@quarvel/features/internet/backup/phone";
import { IB_ACTIVATION_PAGE } from "@quarvel/features/internet/names";
import { finishFlow, LinkedText, SwipeToSend, useHomeBan } from "@quarvel/features/internet/page";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, reportClick, useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import type { SwipeToHandle } from "@quarvel/ui/design-system/button";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { BorderRadius, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { getStylesWithColorsHook } from "@quarvel/ui/theme";
import { useRef, useState } from "react";
import { View } from "react-native";
import { IBActivationTestIds as ids } from "../testIds";

const { IB_DETAILS_PAGE, IB_MANAGE_SETTINGS, IB_ACTIVATION_CONFIRMATION } = InternetStackScreenName;

export default function IBActivationPage({ route, navigation }: ScreenProps<"internetBackupActivation">) {
  const { header, content, footer, permissionsErrorToast, faq, analytics } = route.params?.content ?? {};
  // The calls to action are told apart by position: first the terms link, then the swipe. Swapped
  // content would swap their labels and reports.
  const [termsCta, swipeCta] = footer?.ctas ?? [];
  const ban = useHomeBan(route.params);
  const styles = useStyles();
  const swipe = useRef<SwipeToHandle>(null);
  // One value for both sheets, so FAQ and terms can't be open together.
  const [sheet, setSheet] = useState<"faq" | "terms">();
  const [hasAgreed, setHasAgreed] = useState(false);
  const terms = useFetchAll([() => getInternetBackupAgreement({ ban })], [ban]);
  const { handleTieredError } = useTieredErrors();
  // Set when backup is on but the page has to stay, because the confirmation could not be fetched.
  // It ends the "activating" display even if isEnabling is still true.
  const [isDone, setIsDone] = useState(false);
  const isMounted = useIsMounted();
  usePageLoad(analytics?.pageLoad);

  const { enable, isEnabling } = useIBEnable({
    ban,
    cta: swipeCta,
    permissionsErrorToast,
    onEnabled: fetchIBActivationConfirmation,
    // After a failure the handle would stay at its far end; putting it back allows another swipe.
    // The ref is empty once the page is gone, hence the optional call.
    onFailed: () => swipe.current?.resetButton(),
  });

  // Gets the state backup has reached and passes it on, since the confirmation page chooses its
  // items by it. A failure here concerns the text of the next page, not the activation.
  async function fetchIBActivationConfirmation(ibState: InternetBackupState) {
    const [error, ibActivationConfirmationInfo] = await until(getIBActivationConfirmation({ ban }));
    // The customer may have left during the fetch. Without this check the page would still show
    // its toast, or pull them into the confirmation from wherever they are.
    if (!isMounted.current) return;
    if (error) {
      logger.error("Error occurred while getting IB Activation Confirmation data:", getErrorMessage(error));
      // Backup is on all the same.
      showToast({ iconType: ToastIconType.SUCCESS, title: text("internetBackup.isOn.title") });
      // Stays on this page, as there is nothing to show on the next one.
      return setIsDone(true);
    }
    // The FAQ and the account travel along, so the confirmation page can open both the FAQ and the
    // right settings without fetching.
    const params = { ibActivationConfirmationInfo, ibState, faqContent: faq, accountNumber: ban };
    finishFlow(
      navigation,
      [IB_MANAGE_SETTINGS, IB_DETAILS_PAGE, IB_ACTIVATION_PAGE],
      IB_ACTIVATION_CONFIRMATION,
      params,
    );
  }

  // Serves the terms link, and the box while there are no terms. If loading failed, it says so and
  // starts another try, so a later press may find them. If loading is still under way, the sheet
  // is marked as wanted and appears by itself once the terms arrive, because the modal also waits
  // for terms.data.
  function handleTnC() {
    if (terms.hasError) {
      logger.error("TnC content is empty");
      const title = text("internetBackup.termsNotLoaded");
      // The page's own title goes in with the error, so the customer reads that the terms are
      // missing. No request is made here, which is why the error is a NotMade.
      handleTieredError(new NotMade("no terms"), false, undefined, { title });
      return terms.retry();
    }
    reportClick(termsCta?.analytics?.linkClick);
    setSheet("terms");
  }

  // Locked until the box is ticked; a touch before that explains what is missing instead of doing
  // nothing. The box is disabled while enabling runs, so the agreement can't be withdrawn under a
  // request already on its way.
  const swipeToActivate = (
    <View testID={ids.swipeButton} style={styles.words}>
      <SwipeToSend
        ref={swipe}
        text={swipeCta?.label || text("internetBackup.swipe")}
        disabled={!hasAgreed}
        onDisabledTouch={() =>
          showToast({ iconType: ToastIconType.INFO, title: text("internetBackup.acceptFirst") })
        }
        onSwipeComplete={enable}
        isSending={isEnabling && !isDone}
        sendingText={text("internetBackup.activating")}
      />
    </View>
  );
  return (
    <Page footer={swipeToActivate}>
      <View style={styles.words}>
        <TextWithStyle
          testID={ids.headerTitle}
          accessibilityRole="header"
          styleName="headingXlBold"
          text={header?.title}
        />
        <View testID={ids.headerDescription}>
          <LinkedText styleName="bodyBaseRegular" text={header?.description} />
        </View>
      </View>
      <IBActivationContentComponent content={content} handleFAQClick={() => setSheet("faq")} />
      <View style={styles.words}>
        <TextWithStyle
          testID={ids.footerTitle}
          accessibilityRole="header"
          styleName="headingBold"
          text={footer?.title}
        />
        <TextWithStyle testID={ids.footerDescription} styleName="bodySmRegular" text={footer?.description} />
        <View style={styles.row}>
          <CheckBox
            testID={ids.checkbox}
            accessibilityLabel={footer?.checkboxLabel}
            selected={hasAgreed}
            disabled={isEnabling}
            // Nobody agrees to what they can't read.
            onPress={() => (terms.data ? setHasAgreed(!hasAgreed) : handleTnC())}
          />
          <View style={styles.column}>
            <LinkedText text={termsCta?.label || text("internetBackup.agree")} onLinkPress={handleTnC} />
          </View>
        </View>
      </View>
      <IBFaqModal faq={faq} isVisible={sheet === "faq"} onClose={() => setSheet(undefined)} />
      <IBTNCModal
        terms={terms.data?.[0]}
        isVisible={sheet === "terms" && !!terms.data}
        onClose={() => setSheet(undefined)}
      />
    </Page>
  );
}

/**
 * Draws the middle part from content alone and leaves opening the FAQ to the page, which owns the
 * sheet. Missing content leaves the texts empty, but the card and its pictogram remain.
 */
function IBActivationContentComponent({
  content,
  handleFAQClick,
}: Pick<ActivationContent, "content"> & { handleFAQClick: () => void }) {
  const styles = useStyles();
  const { title, cta, activationCard: card } = content ?? {};
  return (
    <View style={styles.words}>
      <TextWithStyle
        testID={ids.contentTitle}
        accessibilityRole="header"
        styleName="headingBold"
        text={title}
      />
      <View testID={ids.contentCTA}>
        <LinkedText text={cta?.label} onLinkPress={handleFAQClick} />
      </View>
      <View testID={ids.cardContainer} style={[styles.row, styles.card]}>
        <MyQuarvelPictograms.MobileTower size={IconSize._2XL} />
        <View testID={ids.textContainer} style={styles.column}>
          <TextWithStyle testID={ids.cardTitle} styleName="bodyMedium" text={card?.title} />
          <TextWithStyle testID={ids.cardDescription} styleName="bodySmRegular" text={card?.description} />
        </View>
      </View>
    </View>
  );
}

/**
 * Both components call this hook for themselves. The styles come from a function of the colours
 * because the card's background is taken from the theme.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  words: { gap: Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, marginTop: Space.xs },
  column: { flex: 1 },
  card: { padding: Space.md, borderRadius: BorderRadius._16, backgroundColor: colors.NESTED_CARD_FW },
}));
