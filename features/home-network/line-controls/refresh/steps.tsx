/*
 * Holds the three steps of a refresh: start, running request and result. Each step replaces itself
 * with the next and hands the line on in the route's params, and the result also gets the outcome
 * and whether a refresh is likely. The request lives outside the screens, so leaving the running
 * step does not stop it or its report. Every step reports its page on focus and its presses before
 * it moves on.
 */
import { LinkPosition, PageName, useReportPageOnFocus } from "@quarvel/core/analytics";
import { oneAtATime } from "@quarvel/core/sending";
import {
  isRefreshLikely,
  postWirelessRefresh,
  RefreshStatus,
  refreshStatusOf,
} from "@quarvel/features/wireless/refresh";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBackGuard } from "@quarvel/frame/navigation/stack";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { useContext, useEffect, useRef } from "react";
import { WirelessRefreshStackScreenName as Screens } from "../names";
import {
  WirelessStackScreenName as Keys,
  type RefreshPage,
  sendRefreshSubmit,
  sendWirelessAnalytics,
  wirelessRefreshButtonAnalytics,
} from "./analytics";
import { RefreshView } from "./RefreshView";
import { TroubleshootingRows } from "./TroubleshootingRows";
import { getRefreshWords, useRefreshWords } from "./words";

const { BODY, HEADER } = LinkPosition;
const PICTURE_SIZE = 96;

/**
 * Anything that is neither success nor failure, a missing outcome included, counts as an error.
 */
function pageOf(outcome: string | undefined): RefreshPage {
  if (outcome === RefreshStatus.REFRESH_SUCCESS) return Keys.REFRESH_CONNECTION_RESULT;
  return outcome === RefreshStatus.REFRESH_FAILURE
    ? Keys.REFRESH_CONNECTION_RESULT_FAIL
    : Keys.REFRESH_CONNECTION_ERROR;
}

/** Goes on, and is reported, when the customer leaves. Whoever comes back meanwhile waits for the same one. */
const startRefreshProcess = oneAtATime(
  async (ctn: string) => {
    const result = await postWirelessRefresh(ctn);
    const outcome = refreshStatusOf(result);
    // Sent here and not by the screen, so that the submit is reported once even if the customer
    // has left or come back. No hook can run at this point, hence the plain getter for the
    // button's words.
    sendRefreshSubmit(pageOf(outcome), getRefreshWords()("landingPageButton"));
    return { outcome, isLikely: isRefreshLikely(result) };
  },
  (ctn) => ctn,
);

export function WirelessRefreshStart({ route, navigation }: ScreenProps<"startWirelessRefresh">) {
  const words = useRefreshWords();
  const page = Keys.REFRESH_CONNECTION_START;
  useReportPageOnFocus(() => sendWirelessAnalytics(page));

  function start() {
    wirelessRefreshButtonAnalytics(Keys.REFRESH_CONNECTION_PROCESS, page, BODY, words("landingPageButton"));
    // Spreading missing params gives an empty object, so the next step always gets params but
    // perhaps no line.
    navigation.replace(Screens.WIRELESS_REFRESH, { ...route.params });
  }

  function close() {
    wirelessRefreshButtonAnalytics(PageName.DEVICE_DETAILS_PAGE, page, HEADER);
    // Goes back on the parent, which closes the whole stack and not just this screen.
    navigation.getParent()?.goBack();
  }

  return (
    <RefreshView
      picture={<MyQuarvelPictograms.Smartphone size={PICTURE_SIZE} />}
      title={words("landingPageHeader")}
      content={words("landingPageContent")}
      onClose={close}
    >
      <Button testID="refreshNowButton" label={words("landingPageButton")} onPress={start} />
    </RefreshView>
  );
}

export function WirelessRefreshProcess({ route, navigation }: ScreenProps<"wirelessRefresh">) {
  const ctn = route.params?.ctn;
  const words = useRefreshWords();
  const popups = useContext(PopupModalContext);
  const { closeFlow } = useOwnPage();
  // A ref and not state, because the back guard must see the choice at once, before any new
  // render.
  const hasChosenToLeave = useRef(false);
  const page = Keys.REFRESH_CONNECTION_PROCESS;
  useReportPageOnFocus(() => sendWirelessAnalytics(page));

  // Returning true lets the customer go; false holds the page while the question is asked. Without
  // a line nothing is running, so there is nothing to ask about. Once "Leave" is pressed, the
  // guard must let the closing pass, or the question would come up again.
  useBackGuard(() => {
    if (!ctn || hasChosenToLeave.current) return true;
    onCloseModalBtnPress();
    return false;
  });

  function handleRetryWirelessRefresh() {
    wirelessRefreshButtonAnalytics(
      Keys.REFRESH_CONNECTION_START,
      Keys.REFRESH_CONNECTION_ERROR,
      BODY,
      words("retryButtonLabel"),
    );
    navigation.replace(Screens.START_WIRELESS_REFRESH, route.params);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each opening of the screen.
  useEffect(() => {
    // No request can be made without a line, so the customer gets an error whose button leads back
    // to the start.
    if (!ctn) {
      return popups.toggleErrorModal({
        titleText: words("errorHeader"),
        descriptionText: words("errorContent"),
        btnText: words("retryButtonLabel"),
        onBtnPress: handleRetryWirelessRefresh,
      });
    }
    // Belongs to this opening of the screen alone. The request may end after the screen has
    // closed, and a late answer must then neither close a popup nor navigate.
    let isOpen = true;
    startRefreshProcess(ctn).then((end) => {
      if (!isOpen) return;
      // Whether to leave before the result is no question any more.
      popups.closePopupModal();
      navigation.replace(Screens.WIRELESS_REFRESH_RESULT, { ctn, ...end });
    });
    return () => {
      isOpen = false;
    };
  }, [ctn]);

  // Shared by the close button and the back guard, so both ways out ask the same question. The
  // refresh runs on behind it: "Stay" only reports the press, and if the result arrives first, the
  // question is taken away.
  function onCloseModalBtnPress() {
    const prompt = Keys.REFRESH_CONNECTION_EXIT_ATTEMPT;
    wirelessRefreshButtonAnalytics(prompt, page, HEADER);
    sendWirelessAnalytics(prompt);
    popups.toggleWarningModal({
      titleText: words("exitAttemptPromptHeader"),
      descriptionText: words("exitAttemptPromptContent"),
      btnText: words("exitAttemptStayButton"),
      secondBtnText: words("exitAttemptExitButton"),
      onBtnPress: () =>
        wirelessRefreshButtonAnalytics(
          PageName.DEVICE_DETAILS_PAGE,
          prompt,
          BODY,
          words("exitAttemptStayButton"),
        ),
      onSecondBtnPress() {
        wirelessRefreshButtonAnalytics(page, prompt, BODY, words("exitAttemptExitButton"));
        // Must be set before closeFlow, which would otherwise run into the back guard.
        hasChosenToLeave.current = true;
        // The question may lie over a page that a message has opened meanwhile.
        closeFlow();
      },
    });
  }

  return (
    <RefreshView
      picture={<LoadingIndicator variation="spinner" size={IconSize._4XL} />}
      title={words("processHeader")}
      content={words("processContent")}
      onClose={onCloseModalBtnPress}
    />
  );
}

export function WirelessRefreshResult({ route, navigation }: ScreenProps<"wirelessRefreshResult">) {
  const words = useRefreshWords();
  // Names the page for the reports and also steers the choice of picture, words and buttons below.
  const page = pageOf(route.params?.outcome);
  useReportPageOnFocus(() => sendWirelessAnalytics(page));

  function leave(position: LinkPosition, linkName?: string) {
    wirelessRefreshButtonAnalytics(PageName.DEVICE_DETAILS_PAGE, page, position, linkName);
    navigation.getParent()?.goBack();
  }

  const ctn = route.params?.ctn;
  // Passes on the line alone, so the old outcome does not travel into the new round. It reports
  // nothing itself, because the retry button and the row each send their own click.
  const startAgain = () => navigation.replace(Screens.START_WIRELESS_REFRESH, { ctn });

  function retry() {
    wirelessRefreshButtonAnalytics(Keys.REFRESH_CONNECTION_START, page, BODY, words("retryButtonLabel"));
    startAgain();
  }

  const isDone = page === Keys.REFRESH_CONNECTION_RESULT;
  const Picture = isDone ? MyQuarvelPictograms.CheckCircle : MyQuarvelPictograms.ExclamationTriangle;
  // Only a real true counts; a result opened without the param is treated as not likely.
  const isLikely = route.params?.isLikely === true;
  const failure = page === Keys.REFRESH_CONNECTION_ERROR ? "error" : "failure";
  // Becomes the first part of the word keys. Success is checked first, then likely, then the kind
  // of failure. With REFRESH_ERROR and isLikely true, the page stays the error page for the
  // reports, but the customer reads likelyHeader and likelyContent, and "Done" is the one button
  // at the foot.
  const outcome = isDone ? "success" : isLikely ? "likely" : failure;
  // Another one would cut the line again, so it waits among the steps for those who still need it.
  const isRetryDue = !isDone && !isLikely;

  return (
    <RefreshView
      picture={<Picture size={PICTURE_SIZE} />}
      title={words(`${outcome}Header`)}
      content={words(`${outcome}Content`)}
      more={
        <TroubleshootingRows
          ctn={ctn}
          onPress={(title) => wirelessRefreshButtonAnalytics(page, page, BODY, title)}
          onRefreshAgain={startAgain}
          onLeave={() => navigation.getParent()?.goBack()}
        />
      }
      onClose={() => leave(HEADER)}
    >
      {isRetryDue && <Button label={words("retryButtonLabel")} onPress={retry} />}
      <Button
        variant={isRetryDue ? "secondary" : "primary"}
        label={words("doneButton")}
        onPress={() => leave(BODY, words("doneButton"))}
      />
    </RefreshView>
  );
}
