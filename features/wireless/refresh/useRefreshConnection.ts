/*
 * Joins the stored refresh of one line with the window's texts and click data, and returns what
 * the window shows and does. Presses go to RefreshConnectionModule, whose changes come back
 * through the store selectors, so the hook has no state of its own.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { RefreshConnectionModule } from "./RefreshConnectionModule";
import { getLabelsByRefreshStage, type RefreshData, RefreshStage } from "./refreshStages";
import { selectIsAnyRefreshing, selectRefreshOf } from "./state";
import { text } from "./texts";

export function useRefreshConnection(
  modals: RefreshData["modals"],
  ctn: string,
  onClose: () => void,
  analytics: RefreshData["analytics"] = {},
) {
  const { refreshStage: stage, canRetry, isLikely } = useAppSelector((store) => selectRefreshOf(store, ctn));
  const isAnyRefreshing = useAppSelector(selectIsAnyRefreshing);
  const isAgain = RefreshConnectionModule.isSameDayRefresh();
  const isRefreshing = stage === RefreshStage.PROGRESS;
  // True only when the running refresh belongs to a different line; this line's own progress shows
  // the spinner instead.
  const isWaitingForOtherLine = isAnyRefreshing && !isRefreshing;

  function leave(click: LinkClick | undefined) {
    reportClick(click);
    onClose();
  }

  // An outcome is cleared on leaving, so the window next opens at the start. A refresh in progress
  // is left alone: a reset would hide it from selectIsAnyRefreshing, and a second one could start
  // beside it.
  function finish(click: LinkClick | undefined) {
    leave(click);
    if (stage === RefreshStage.CONFIRMATION || stage === RefreshStage.ERROR) RefreshConnectionModule.reset();
  }

  // start isn't awaited, because its progress arrives through the store. The stage decides which
  // click is reported: a retry after an error, a repeat on the same day or a first refresh.
  function handlePrimaryPress() {
    if (stage === RefreshStage.CONFIRMATION) return finish(analytics.gotItClick);
    const firstClick = isAgain ? analytics.refreshConnectionAgainClick : analytics.refreshConnectionClick;
    void RefreshConnectionModule.start(
      ctn,
      stage === RefreshStage.ERROR ? analytics.tryAgainClick : firstClick,
    );
  }

  // Later spreads win, so the likely texts also replace the message blanked for a first failure.
  // They never meet the other-line message: while another line refreshes, the one record is that
  // line's, and isLikely is unset here.
  return {
    ...getLabelsByRefreshStage(stage, modals, canRetry, isAgain),
    ...(isLikely && {
      title: text("wirelessRefresh.likelyTitle"),
      message: text("wirelessRefresh.likelyText"),
    }),
    ...(isWaitingForOtherLine && { message: text("wirelessRefresh.otherLine") }),
    isRefreshing,
    isWaitingForOtherLine,
    handlePrimaryPress,
    // Unlike handleClose it keeps the stored outcome, so after an error the window opens again at
    // that error.
    handleSecondaryPress: () => leave(analytics.cancelClick),
    handleClose: () => finish(analytics.closeClick),
  };
}
