/*
 * Gathers pausing, blocking and the priority check for one device into a single object for its
 * pages. The state comes from the device's `status` and from its profile in the store, and a
 * refused action shows a toast instead of running. Pausing goes through `usePause`. Blocking
 * checks the limit, asks for confirmation and then sends, while unblocking is sent at once; both
 * use the same `block` request, and `status` tells them apart.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { useSend } from "@quarvel/core/sending";
import { getAppSelector, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import {
  blockedDevice,
  type PauseOptions,
  sendBlockFormResponse,
  showBlockToast,
  showInfoToast,
  showLimitToast,
  usePause,
  useTieredErrors,
} from "@quarvel/features/home-network/controls";
import {
  isOverPriorityLimit,
  pauseAndBlockLimits,
  pdNetworkDevicesByBanSelector,
  pdProfilesSelector,
  refreshDeviceAndProfileData,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, type NetworkDevice, PauseType } from "@quarvel/features/home-network/names";
import { useState } from "react";
import { text } from "./texts";

/** What the two pages of a device report differently. */
interface Reports {
  /**
   * The omitted fields are filled in by the hook itself, so a page cannot set them.
   */
  pause: Omit<PauseOptions, "pauseType" | "id" | "ban" | "status">;
  /** The link name of a block or an unblock. */
  blockName: string;
  onPriorityLimit?: () => void;
}

export type DeviceActions = ReturnType<typeof useDeviceActions>;

/** What a customer can do to a device, with the reasons for which it is refused. No limit refuses an undoing. */
export function useDeviceActions(device: NetworkDevice, ban: string, reports: Reports) {
  const { macId, status } = device;
  const dispatch = useAppDispatch();
  const labels = useDeviceLabels();
  const refusal = labelsOver(text, "homeDevices.refusals", labels);
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const [isConfirmingBlock, setIsConfirmingBlock] = useState(false);
  // Undefined when no profile has the device's `profileId`; the device then counts as neither held
  // by a paused profile nor in downtime.
  const profile = useAppSelector((state) =>
    pdProfilesSelector(state).find(({ id }) => id === device.profileId),
  );
  const isBlocked = status === ConnectedDeviceStatus.BLOCKED;
  const pausedProfile = profile?.status === ConnectedDeviceStatus.PAUSED ? profile : undefined;
  const isInDowntime = profile?.status === ConnectedDeviceStatus.SCHEDULED_PAUSE;
  // The page's options are spread first so that the hook's own fields win. That replaces the
  // page's `onAnswer`, which is why it is called by hand below.
  const pause = usePause({
    ...reports.pause,
    pauseType: PauseType.DEVICE,
    id: macId,
    ban,
    status,
    onAnswer(answer) {
      reports.pause.onAnswer?.(answer);
      // Only the answer to an unpause needs explaining. If it is refused while the profile is
      // paused, the toast names the profile as the cause; if it is accepted during a scheduled
      // pause, the toast tells of the downtime.
      if (answer.isPause) return;
      if (pausedProfile && !answer.isAccepted) sayIsHeldBy("pausedByProfile", pausedProfile.name);
      else if (isInDowntime && answer.isAccepted) sayIsHeldBy("inDowntime", profile.name);
    },
  });
  // A function, so that the limits are counted on the devices at the moment of the press and not
  // on those of the last render.
  const devicesOfHome = () => getAppSelector(pdNetworkDevicesByBanSelector(ban));
  const sayIsBlocked = () =>
    showInfoToast(refusal("controlCenterDeviceBlocked"), refusal("controlCenterUnblockDevice"));

  const sayIsHeldBy = (reason: "pausedByProfile" | "inDowntime", name: string) =>
    showInfoToast(text(`homeDevices.${reason}.title`, { name }), text(`homeDevices.${reason}.text`));

  // A blocked device gets the explanation instead of a pause request.
  const togglePause = () => (isBlocked ? sayIsBlocked() : pause.toggle());

  /** Says why, if not. */
  function mayChangePriority(): boolean {
    if (isBlocked) {
      sayIsBlocked();
      return false;
    }
    // The blocked state is checked before the limit, so a blocked device over the limit gives one
    // toast, and `onPriorityLimit` is not called for it.
    if (!isOverPriorityLimit(devicesOfHome(), device)) return true;
    reports.onPriorityLimit?.();
    showInfoToast(refusal("controlCenterMaxDevicesReached"));
    return false;
  }

  // `status` keeps its value from before the request throughout this run, so the report and the
  // toast can tell a block from an unblock. An error returns early: no refresh, no report and no
  // success toast.
  const block = useSend(async () => {
    const result = await until(blockedDevice(status, macId, dispatch, ban));
    const [error, isDone] = result;
    if (error) {
      handleTieredError(
        error,
        isBlocked,
        isBlocked ? labels.unblockToastTier2Message : labels.blockToastTier2Message,
      );
      return result;
    }
    handleApiSuccess();
    refreshDeviceAndProfileData();
    sendBlockFormResponse(isDone, status, reports.blockName);
    showBlockToast(isDone, status, device.name, labels);
    return result;
  });

  function toggleBlock() {
    // A second press during a request is dropped; otherwise it could send the same change twice.
    if (block.isSending) return;
    if (isBlocked) return void block.send();
    // Reached only when blocking, so a home at its limit can still unblock. Below the limit
    // nothing is sent yet: the confirmation sheet opens, and `onConfirm` sends.
    const { isMaxBlockedReached, maxBlocked } = pauseAndBlockLimits(devicesOfHome());
    if (isMaxBlockedReached) showLimitToast("block", labels.toastMsgMaxBlockDevices, maxBlocked);
    else setIsConfirmingBlock(true);
  }

  return {
    /** The home's own equipment and a suspended account's devices can be neither paused nor blocked. */
    hasControls: !device.isRG && !device.isAirTiesExtender && status !== ConnectedDeviceStatus.SUSPENDED,
    pausedProfile,
    isPaused: pause.isPaused,
    isPausing: pause.isBusy,
    togglePause,
    pauseModal: pause.modal,
    mayChangePriority,
    isBlocked,
    isBlocking: block.isSending,
    toggleBlock,
    blockConfirmation: {
      deviceName: device.name,
      isVisible: isConfirmingBlock,
      onClose: () => setIsConfirmingBlock(false),
      onConfirm() {
        setIsConfirmingBlock(false);
        // The sheet can still be pressed while it slides away, and by then this would be the unblock.
        if (!isBlocked) block.send();
      },
    },
  };
}
