import {
  AnalyticsManager,
  type FormResponse,
  type LinkClick,
  LinkPosition,
  type PageLoad,
} from "@quarvel/core/analytics";
import { NotMade } from "@quarvel/core/network";
import { getAppSelector, type RootState, useAppSelector } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import {
  formResponseStatus,
  getPageUrl,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import {
  dispatchProfileDeviceStateInfo,
  pauseAndBlockLimits,
  pdNetworkDevicesByBanSelector,
  refreshDeviceAndProfileData,
  selectBanOfDevice,
  selectProfileDeviceState,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, PauseType } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useState } from "react";
import { showLimitToast } from "./feedback";
import type { PauseChoice, PauseDurationModalProps } from "./PauseDurationModal";
import { PAUSE_KINDS } from "./pauseKinds";
import { type PauseDuration, standingAfter } from "./pauseService";
import { useTieredErrors } from "./useTieredErrors";

export interface PauseOptions {
  pauseType: PauseType;
  /** A profile's id, a MAC address, or a line's number however it is written. */
  id: string;
  /** By which other pages know that it is under way; the `id` when left out. */
  statusKey?: string;
  /** The home of a device or a profile, which need not be the one that is chosen in the switcher. */
  ban?: string;
  status?: string;
  /** Reported when the sheet opens, while it shows, and when it is closed without a choice. */
  openClick?: LinkClick;
  pageLoad?: PageLoad;
  closeClick?: LinkClick;
  /** Laid over the link fields of the pause's form response. */
  pauseAnalytics?: FormResponse;
  /** Without it a resume reports nothing. */
  resumeAnalytics?: FormResponse;
  /** A "no" of the back end is told like a failure. */
  tellsOfRefusal?: boolean;
  onChoose?: (choice: PauseChoice) => void;
  /** The back end has answered, with a yes or a no. */
  onAnswer?: (answer: { isPause: boolean; isAccepted: boolean }) => void;
  /** The request has failed; the customer has been told. */
  onFailed?: (isPause: boolean) => void;
  /** For what has a route of its own, such as a group. */
  request?: (isPause: boolean, duration: PauseDuration) => Promise<boolean>;
}

const selectIsBusy = (key: string) => (state: RootState) =>
  Boolean(selectProfileDeviceState(state)?.[key]?.isLoading);

/** Each home has its own limit. That of a home whose devices are not known is left to the back end. */
const selectLimitsAround = (macId: string, ban?: string) => (state: RootState) =>
  pauseAndBlockLimits(pdNetworkDevicesByBanSelector(ban || (selectBanOfDevice(macId)(state) ?? ""))(state));

/** Pauses and resumes one device, line or profile. Its caller draws `<PauseDurationModal {...modal} />`. */
export function usePause(options: PauseOptions) {
  const { pauseType, status } = options;
  const id = pauseType === PauseType.CELLULAR ? options.id.replace(/\D/g, "") : options.id;
  const statusKey = options.statusKey ?? id;
  const kind = PAUSE_KINDS[pauseType];
  const labels = useDeviceLabels();
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const [isChoosing, setIsChoosing] = useState(false);
  const isBusy = useAppSelector(selectIsBusy(statusKey));
  const isPaused = status === ConnectedDeviceStatus.PAUSED;

  /** Tells whether the back end accepted it; nothing when it gave no answer. */
  async function change(duration: PauseDuration): Promise<boolean | undefined> {
    const isPause = duration !== "";
    dispatchProfileDeviceStateInfo(statusKey, { pauseDuration: String(duration), isLoading: true });
    const [error, isAccepted] = await until(
      options.request?.(isPause, duration) ?? kind.send(isPause, id, duration, options.ban),
    );
    dispatchProfileDeviceStateInfo(statusKey, { pauseDuration: "", isLoading: false });
    if (error) {
      handleTieredError(
        error,
        !isPause,
        isPause ? labels.pauseToastTier2Message : labels.unPauseToastTier2Message,
      );
      options.onFailed?.(isPause);
      return undefined;
    }
    if (isAccepted) {
      handleApiSuccess();
      kind.store(id, standingAfter(duration), options.ban);
      // Only the back end knows what follows for a profile's members, or for a member of a paused profile.
      refreshDeviceAndProfileData();
    } else if (options.tellsOfRefusal) handleTieredError(new NotMade("refused"), !isPause);
    options.onAnswer?.({ isPause, isAccepted });
    return isAccepted;
  }

  // Asked of the store: two presses can come before the next drawing, also on two screens.
  const isUnderWay = () => getAppSelector(selectIsBusy(statusKey));

  function open() {
    if (isUnderWay()) return;
    const { isMaxPausedReached, maxPaused } = getAppSelector(selectLimitsAround(id, options.ban));
    if (pauseType === PauseType.DEVICE && isMaxPausedReached)
      return showLimitToast("pause", labels.toastMsgMaxPausedDevices, maxPaused);
    if (options.openClick) AnalyticsManager.sendRNLinkClick(options.openClick);
    setIsChoosing(true);
  }

  async function pause(choice: PauseChoice) {
    if (isUnderWay()) return;
    setIsChoosing(false);
    options.onChoose?.(choice);
    const link = {
      linkDestinationUrl: kind.pageUrl(),
      linkName: choice.label,
      linkPosition: LinkPosition.BODY,
    };
    const isAccepted = await change(choice.duration);
    AnalyticsManager.sendRNFormResponse({
      ...link,
      ...options.pauseAnalytics,
      ...formResponseStatus(Boolean(isAccepted)),
      eventCode: kind.pauseEventCode,
    });
  }

  async function resume() {
    if (isUnderWay()) return;
    const isAccepted = await change("");
    if (isAccepted === undefined || !options.resumeAnalytics) return;
    AnalyticsManager.sendRNFormResponse({
      ...options.resumeAnalytics,
      ...formResponseStatus(isAccepted),
      eventCode: kind.resumeEventCode,
    });
  }

  function dismiss() {
    setIsChoosing(false);
    if (options.closeClick) return AnalyticsManager.sendRNLinkClick(options.closeClick);
    const page = rootNavigation.getCurrentRouteName() ?? "";
    sendLinkClickAnalytics("Close_X", getPageUrl(page));
    if (pauseType === PauseType.CELLULAR) sendPageLoadAnalytics(page);
  }

  const modal: PauseDurationModalProps = {
    pauseType,
    isVisible: isChoosing,
    onChoose: pause,
    onClose: dismiss,
    pageLoad: options.pageLoad,
  };
  return { isPaused, isBusy, toggle: isPaused ? resume : open, open, resume, modal };
}
