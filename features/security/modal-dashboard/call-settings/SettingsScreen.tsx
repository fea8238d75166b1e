/*
 * Shows the sheet's content for one kind of calls, spam or fraud, and lets the customer choose
 * what happens to them. useSettingsSheet does the reading, choosing and saving and gives back one
 * state; this screen uses that state to pick the button, the error text and whether the choices
 * are shown. Labels come from settingsContent, several of them with the dashboard's own texts as
 * fallback. Closing goes through handleModalClose, and the parent learns through onSaving when it
 * must keep the sheet open.
 */
import {
  analyticsHandler,
  assignOptionalExtraData,
  createOptionalExtraDataForImpressionClick,
  getFriendlyName,
  LinkPosition,
  PageName,
  sendAnalytics,
} from "@quarvel/core/analytics";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { impressionViewData, ModalStates } from "@quarvel/features/security/call-blocking";
import { RingmoatSettingsToggleId } from "@quarvel/features/security/names";
import { handleWebViewUrl } from "@quarvel/features/security/pieces";
import {
  manageSecurityRingmoatSettingsModal,
  msdbModel,
  type RingmoatSettingsContent,
  selectCurrentMsdbDevice,
  selectMsdbDevices,
  selectSecurityDashboardIndex,
} from "@quarvel/features/security/state";
import { Button } from "@quarvel/ui/design-system/button";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { text } from "../texts";
import { OptIn } from "./OptIn";
import { RadioList } from "./RadioList";
import { RefreshIcon, settingsRefreshIcon } from "./refreshIcons";
import { useSettingsSheet } from "./useSettingsSheet";

export interface SettingsScreenProps {
  handleModalClose?: () => void;
  /** Nobody has enrolled the line yet. */
  isOptIn?: boolean;
  settingsContent?: RingmoatSettingsContent;
  ringmoatSettingsToggleId: RingmoatSettingsToggleId;
  /**
   * Reads the line's settings anew. Saving waits for this promise and then takes the settings from
   * the store, so it must not resolve before they are there.
   */
  reFetchCallSettingsToggles: () => Promise<void>;
  /** The sheet stays open meanwhile. */
  onSaving: (isSaving: boolean) => void;
}

/** What happens to one kind of calls. */
export default function SettingsScreen(props: SettingsScreenProps) {
  const { handleModalClose, settingsContent: words = {}, ringmoatSettingsToggleId, onSaving } = props;
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, RED } = useColors();
  const line = useAppSelector(selectCurrentMsdbDevice)?.ctn;
  // Takes the whole props, because the hook also needs the refetch, the opt-in flag and the way to
  // close. It starts a reading when the screen mounts, unless the line still has to be enrolled.
  const sheet = useSettingsSheet(props);
  const { state, isSaving } = sheet;
  // The arrow passes on what onSaving returns, and React would take a returned function for a
  // cleanup, so onSaving must return nothing. It runs in an effect because setting the parent's
  // state during this render is not allowed.
  useEffect(() => onSaving(isSaving), [onSaving, isSaving]);
  const isSpam = ringmoatSettingsToggleId === RingmoatSettingsToggleId.SPAM;
  // With || an empty label falls back to the own text too, which ?? would not do.
  const cancelText = words.cancelText || text("callSettings.cancel");
  const tryAgain = words.refreshText || text("callSettings.tryAgain");

  // The click is reported under the label that was shown, so the name in analytics follows the
  // content's wording.
  function cancel() {
    handleModalClose?.();
    reportCancel(cancelText);
  }

  // Enrolling happens on a web page: the sheet is told to close, then the page opens with the
  // line's ctn put into the bracketed place of its URL.
  function enroll() {
    handleModalClose?.();
    handleWebViewUrl(replaceBracketsWithValue(words.optInUrl, line));
  }

  // One button for each state; the lookup at the end of the content renders just the matching one.
  // After a failed reading the button reads again. After a failed save it calls save(true), which
  // reads the settings anew before sending, since all settings of the line go out together and may
  // have changed. The first save passes false and relies on the reading begun at opening.
  const buttons = {
    [ModalStates.OPT_IN]: (
      <Button label={words.optInLinkText || text("callSettings.start")} onPress={enroll} />
    ),
    [ModalStates.ERROR]: (
      <Button label={tryAgain} icon={<RefreshIcon style={REFRESH} />} onPress={sheet.read} />
    ),
    [ModalStates.ERROR_SUBMIT]: (
      <Button
        label={tryAgain}
        icon={settingsRefreshIcon()}
        showSpinner={isSaving}
        onPress={() => sheet.save(true)}
      />
    ),
    [ModalStates.ENABLED]: (
      <Button
        label={words.saveText || text("callSettings.save")}
        showSpinner={isSaving}
        onPress={() => sheet.save(false)}
      />
    ),
    [ModalStates.DISABLED]: null,
  };
  // States without an entry give undefined, and then no message is shown; the cast to string lets
  // every state be looked up. When a save failed but may have reached the service, the text says
  // that the outcome is unknown, because "not saved" could be untrue.
  const problem = {
    [ModalStates.ERROR as string]: words.errorText || text("callSettings.notLoaded"),
    [ModalStates.ERROR_SUBMIT]: sheet.isOutcomeOpen
      ? text("callSettings.unknown")
      : words.errorSubmitText || text("callSettings.notSaved"),
  }[state];
  // The choices stay after a failed save, so the customer can see or change the choice before
  // trying again.
  const hasChoices = state === ModalStates.ENABLED || state === ModalStates.ERROR_SUBMIT;

  // The spinner replaces only the middle part. The title and the cancel button stay, so a slow
  // reading can be left at any time, while a save under way disables cancel.
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <TextWithStyle
        accessibilityRole="header"
        text={
          (isSpam ? words.spamTitle : words.fraudTitle) || text(`callSettings.${isSpam ? "spam" : "fraud"}`)
        }
        styleName="headingLgBold"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <TextWithStyle
        text={isSpam ? words.spamDescription : words.fraudDescription}
        styleName="bodyRegular"
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
      {sheet.isLoading ? (
        <View style={styles.reading}>
          <LoadingSpinner />
        </View>
      ) : (
        <>
          <OptIn isVisible={state === ModalStates.OPT_IN} settingsContent={words} />
          {hasChoices && <RadioList entries={sheet.entries} onChoose={sheet.choose} isDisabled={isSaving} />}
          {problem && (
            <Spoken words={problem}>
              <TextWithStyle text={problem} styleName="bodySmMedium" customStyle={{ color: RED }} />
            </Spoken>
          )}
          {buttons[state]}
        </>
      )}
      <Button variant="frameless" label={cancelText} disabled={isSaving} onPress={cancel} />
      <TextWithStyle
        text={words.smallPrint}
        styleName="bodyXsRegular"
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </ScrollView>
  );
}

/**
 * Runs outside React, so it reads the store at the moment of the press. The index is found by
 * identity: the second phone of the list gives 1, and with no current phone the new empty object
 * matches nothing and gives -1. The click is sent first, then the dashboard is reported as loaded,
 * because it is in view again without any navigation.
 */
function reportCancel(linkName: string): void {
  const index = getAppSelector(selectMsdbDevices).indexOf(getAppSelector(selectCurrentMsdbDevice) ?? {});
  const page = getFriendlyName(PageName.MSDB_RINGMOAT_MODAL) ?? "";
  sendAnalytics(manageSecurityRingmoatSettingsModal(), {
    linkClick: { linkPosition: LinkPosition.BODY, linkName },
    optionalData: assignOptionalExtraData(
      createOptionalExtraDataForImpressionClick(0, page, linkName, index),
    ),
  });
  const position = getAppSelector(selectSecurityDashboardIndex);
  analyticsHandler.pageLoad(
    impressionViewData(0, position, { "page.category.pageFunction": "Service" }),
    PageName.MSDB_PAGE,
    undefined,
    undefined,
    msdbModel({ pageName: PageName.MSDB_PAGE }),
  );
}

/**
 * RefreshIcon takes its fill from tintColor, so this replaces its usual colour.
 */
const REFRESH = { tintColor: "white" };

/**
 * Without growing, the scroll view is only as tall as its content; with shrinking, it gives way
 * when the sheet runs out of height and scrolls instead. The fixed height of the reading box keeps
 * room for the spinner.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: Spacing.S, paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  reading: { height: 200 },
});
