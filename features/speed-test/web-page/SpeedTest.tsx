/*
 * Runs the web speed test on a page that shows its progress, then hands the figures to the results
 * page. useWebRun supplies the state of the run and, at times, a web page to load, which is
 * mounted out of sight. The dial follows the gateway first and moves to the device once that has a
 * download speed. A finished run is saved at once and shown after a short pause, while a failed
 * one leads back to the start. Leaving early goes through a question that the close button and the
 * back guard share.
 */
import { LinkPosition, useReportPageOnFocus } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { saveDeviceSpeedTest } from "@quarvel/features/home-network/gateway";
import { DomivoStack, DomivoSpeedTestStatus as Status } from "@quarvel/features/home-network/names";
import { DIAL_SIZE, Gauge } from "@quarvel/features/speed-test/dial";
import { refreshSpeedTests } from "@quarvel/features/speed-test/state";
import { selectSupportSpeedTestLabelsData } from "@quarvel/features/support/state";
import { HeaderCloseButton, leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBackGuard } from "@quarvel/frame/navigation/stack";
import { WebView } from "@quarvel/platform/web-view";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { reportClick, reportPage, sendTrackSubmitEvent } from "./analytics";
import { DigitalSpeedIndicator } from "./DigitalSpeedIndicator";
import { Page } from "./Page";
import { text } from "./texts";
import { useWebRun } from "./useWebRun";

const { SPEED_TEST, SPEED_TEST_RESULTS } = DomivoStack;
const { STOP_SPEED_TEST, SPEED_TEST_ERROR } = domivoAnalytics;

const NAVIGATION_DELAY = 3 * TimeInMs.SECOND;
/**
 * The speed at which the dial is full, 1,048,576: a speed of 524,288 fills half of it, and
 * anything above the limit is held at 1.
 */
const FULL_SCALE_KBPS = 1024 ** 2;

export function SpeedTest({ route, navigation }: ScreenProps<"domivoSpeedTest">) {
  const styles = useStyles();
  // isGatewayOnly is taken out here, so params holds just what the results page is given along
  // with the speeds.
  const { isGatewayOnly = false, ...params } = route.params ?? {};
  const words = labelsOver(text, "webSpeedTest.labels", useAppSelector(selectSupportSpeedTestLabelsData));
  const { toggleErrorModal, closePopupModal } = useContext(PopupModalContext);
  const { run, isComplete, page } = useWebRun(params.ban, isGatewayOnly);
  const hasFailed = run.status === Status.ERROR;
  const { goOn, goOnInFront } = useOwnPage();
  const goToStartSpeedTestScreen = () => navigation.popToTop();
  useReportPageOnFocus(() => reportPage(SPEED_TEST));

  // The header button reads the current question at the moment it is pressed, so the header
  // needn't be set again whenever the question's labels change.
  const askToLeave = useNewest(useQuestionToLeave());
  // A layout effect puts the close button in the header before the page is painted.
  useLayoutEffect(
    () =>
      navigation.setOptions({ headerLeft: () => <HeaderCloseButton onPress={() => askToLeave.current()} /> }),
    [navigation, askToLeave],
  );

  // As an effect event it sees the latest props and state without being a dependency, so a new
  // render alone can't report the failure twice.
  const tellFailure = useEffectEvent(() => {
    sendTrackSubmitEvent(false);
    reportPage(SPEED_TEST_ERROR);
    toggleErrorModal({
      titleText: text("webSpeedTest.error.heading"),
      descriptionText: text("webSpeedTest.error.desc"),
      btnText: text("webSpeedTest.error.btnText"),
      onBtnPress: goToStartSpeedTestScreen,
    });
  });
  useEffect(() => {
    // What goOnInFront returns serves as the effect's cleanup, so it has to be a function or
    // undefined.
    return hasFailed ? goOnInFront(() => tellFailure()) : undefined;
  }, [hasFailed, goOnInFront]);

  const keepResult = useEffectEvent(() => {
    sendTrackSubmitEvent(true);
    const { download, upload } = run.device;
    // Saving needs both device speeds, and neither may be 0; a run that measured the gateway alone
    // is reported as done but not saved. The list of tests is refreshed only after the save has
    // succeeded, or it would be read without the new result.
    if (download && upload)
      void saveDeviceSpeedTest(download, upload, run.rgSpeedTestId, params.ban, run.latency ?? 0).then(
        refreshSpeedTests,
      );
  });
  const showResults = useEffectEvent(() => {
    // Elsewhere it is another page's popup.
    goOn(closePopupModal);
    // Leaving the device out makes the results page show a message in place of the device's
    // figures.
    const device = isGatewayOnly ? undefined : run.device;
    // Replacing takes the finished test off the stack, so going back from the results doesn't land
    // on it.
    navigation.replace(SPEED_TEST_RESULTS, { ...params, gateway: run.gateway, device });
  });
  useEffect(() => {
    if (!isComplete) return;
    // The result is kept before the pause starts. If the page goes away within those three
    // seconds, the timer is cleared and no results open, but the save is already under way.
    keepResult();
    const timer = setTimeout(() => showResults(), NAVIGATION_DELAY);
    return () => clearTimeout(timer);
  }, [isComplete]);

  // One value steers the figures, the picture and the spoken line, so they change over together.
  // It is also part of a text key, so the texts under webSpeedTest.run need an entry for both
  // "gateway" and "device".
  const side = run.device.download === undefined ? "gateway" : "device";
  const { download, upload } = run[side];
  const Picture = side === "gateway" ? MyQuarvelPictograms.Router : MyQuarvelPictograms.Smartphone;
  // The dial prefers the upload speed as soon as there is one, even 0, then the download, then 0.
  // The hidden WebView is squeezed to no height rather than left out, because it has to stay
  // mounted to do its work, and aria-hidden keeps screen readers away from it.
  return (
    <Page>
      <View style={styles.words}>
        <Text
          styleName="headingLgBold"
          role="heading"
          text={isComplete ? text("webSpeedTest.run.complete") : words("speedTestPageHeader")}
          customStyle={[styles.centred, styles.strong]}
        />
        <Text styleName="bodyBaseRegular" text={words("speedTestPageContent")} customStyle={styles.centred} />
      </View>
      <View style={styles.dial}>
        <Gauge
          fraction={Math.min((upload ?? download ?? 0) / FULL_SCALE_KBPS, 1)}
          isPulsing={page !== undefined}
          isWaiting={side === "gateway" && !isComplete && !hasFailed}
        />
        <Picture size={IconSize._5XL} />
        <SpokenText
          isStatus
          styleName="bodyBaseMedium"
          maxFontSizeMultiplier={1.5}
          text={text(`webSpeedTest.run.${side}`)}
        />
      </View>
      <DigitalSpeedIndicator download={download} upload={upload} />
      {hasFailed && <Button label={text("webSpeedTest.error.btnText")} onPress={goToStartSpeedTestScreen} />}
      {page && (
        <View aria-hidden style={styles.hidden}>
          <WebView {...page} />
        </View>
      )}
    </Page>
  );
}

/** Asks before a running test is given up, by the cross or the phone's own way back. */
function useQuestionToLeave() {
  const labels = useAppSelector(selectSupportSpeedTestLabelsData);
  const words = labelsOver(text, "webSpeedTest.labels", labels);
  const { toggleWarningModal } = useContext(PopupModalContext);
  const { closeFlow, goOn } = useOwnPage();
  // A ref and not state, because the guard may have to read the new value in the same call, before
  // another render.
  const hasChosenToLeave = useRef(false);
  const reportAnswer = (label?: string) => reportClick(LinkPosition.BODY, label, SPEED_TEST, STOP_SPEED_TEST);

  function ask() {
    reportClick(LinkPosition.HEADER, "X", STOP_SPEED_TEST, SPEED_TEST);
    reportPage(STOP_SPEED_TEST);
    toggleWarningModal({
      titleText: words("exitAttemptPromptHeader"),
      descriptionText: words("exitAttemptPromptContent"),
      btnText: labels?.exitAttemptStayButton,
      secondBtnText: labels?.exitAttemptExitButton,
      onBtnPress: () => reportAnswer(labels?.exitAttemptStayButton),
      onSecondBtnPress() {
        reportAnswer(labels?.exitAttemptExitButton);
        // Has to be set before the flow is left: leaving can meet the guard below, which would
        // otherwise ask the same question again.
        hasChosenToLeave.current = true;
        // The question may lie over a page that a message has opened meanwhile.
        if (!goOn(leaveFlow)) closeFlow();
      },
    });
  }

  // The first attempt opens the question and is held back with false. Once leaving has been chosen
  // the guard answers true and asks nothing.
  useBackGuard(() => {
    if (!hasChosenToLeave.current) ask();
    return hasChosenToLeave.current;
  });
  // Handed to the page for its close button, so both ways out open the same question.
  return ask;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  words: { gap: Space._2Xs },
  centred: { textAlign: "center" },
  strong: { color: colors.textHeading },
  dial: {
    width: DIAL_SIZE,
    height: DIAL_SIZE,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: Space.xs,
  },
  hidden: { height: 0, overflow: "hidden" },
}));
