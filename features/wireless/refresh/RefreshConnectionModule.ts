/*
 * Runs a refresh and writes its course to the store, where the window reads it. A start moves the
 * stage to progress, waits for the request and ends in confirmation or error; reset returns to the
 * initial state. The time of the last success comes from the device's key-value storage instead,
 * so a reset doesn't erase it.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { kv } from "@quarvel/platform/key-value";
import {
  isRefreshLikely,
  LAST_REFRESH_CONNECTION_TIME,
  postWirelessRefresh,
  RefreshStatus,
  refreshStatusOf,
} from "./postWirelessRefresh";
import { RefreshStage } from "./refreshStages";
import {
  refreshFailed,
  refreshStarted,
  resetRefreshConnectionSlice,
  selectIsAnyRefreshing,
  setRefreshStage,
} from "./state";

export const RefreshConnectionModule = {
  /** Goes on when its window closes. Does nothing while a refresh runs. */
  async start(ctn: string, click?: LinkClick): Promise<void> {
    // Nothing is awaited between this check and refreshStarted, so two quick presses can't both
    // get through: the second finds the stage in progress. Its click isn't reported either.
    if (getAppSelector(selectIsAnyRefreshing)) return;
    reportClick(click);
    const dispatch = getAppDispatch();
    dispatch(refreshStarted(ctn));
    const result = await postWirelessRefresh(ctn);
    if (refreshStatusOf(result) !== RefreshStatus.REFRESH_SUCCESS) {
      dispatch(refreshFailed(isRefreshLikely(result)));
      return;
    }
    dispatch(setRefreshStage(RefreshStage.CONFIRMATION));
  },

  // Compares calendar days, not a span of 24 hours: a refresh shortly before midnight no longer
  // counts shortly after it. With nothing stored the answer is false.
  isSameDayRefresh(): boolean {
    const time = kv.get(LAST_REFRESH_CONNECTION_TIME);
    return typeof time === "string" && Tempo.localDay(new Date(time)) === Tempo.today();
  },

  reset(): void {
    getAppDispatch()(resetRefreshConnectionSlice());
  },
};
