/*
 * Runs an activation of backup through `useSend` and turns its result into page callbacks,
 * messages and analytics. `enable` starts `activateBackup` with a fresh abort signal; success
 * invokes the device refresh and then `onEnabled`, while a failure is told to the customer before
 * `onFailed`. Unmounting aborts the attempt that is still running.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { NotMade } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { type ActivationContent, type ActivationCta, text } from "@quarvel/features/internet/backup/content";
import type { InternetBackupState } from "@quarvel/features/internet/backup/phone";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { openAppSettings } from "@quarvel/platform/links";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect, useRef } from "react";
import { type ActivationFailure, activateBackup } from "./activateBackup";

interface Enabling {
  ban: string;
  cta: ActivationCta | undefined;
  permissionsErrorToast: ActivationContent["permissionsErrorToast"];
  onEnabled: (state: InternetBackupState) => void;
  onFailed?: () => void;
}

/** Turns backup on for the pages of both generations, and tells the customer when it has not worked. */
export function useIBEnable({ ban, cta, permissionsErrorToast, onEnabled, onFailed }: Enabling) {
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const leaving = useRef<AbortController>(undefined);
  // The ref is read at unmount, not at mount, so it is the latest attempt that gets aborted.
  useEffect(() => () => leaving.current?.abort(), []);

  // A failure with the reason `left` matches neither branch: the page has gone, so nothing is
  // shown.
  function tell(failure: ActivationFailure) {
    if ("error" in failure) {
      // `noLine`, `terms` and `silence` each need a text under this key.
      const why = text(`internetBackup.failed.${failure.reason}`);
      const words = { title: text("internetBackup.failed.title"), text: why };
      // Whatever the back end has heard: the phone itself is off.
      handleTieredError(new NotMade(failure.error), false, why, words);
    } else if (failure.reason === "refused") {
      showToast({
        iconType: ToastIconType.INFO,
        text: permissionsErrorToast?.message ?? "",
        linkText: permissionsErrorToast?.cta?.label ?? "",
        onLinkPress: openAppSettings,
        linkTextBottomPosition: true,
        showCloseButton: true,
      });
    }
  }

  const { send, isSending } = useSend<[], InternetBackupState, ActivationFailure>(
    () => {
      // An aborted signal stays aborted, so each attempt needs its own controller.
      leaving.current = new AbortController();
      return activateBackup(ban, leaving.current.signal);
    },
    {
      isFinal: true,
      onSent(state) {
        handleApiSuccess();
        reportOutcome(cta, true, state);
        realTimeUpdateService.invokeRefresh(UpdateTriggers.DEVICE_AND_PROFILE_UPDATE_EVENT);
        onEnabled(state);
      },
      onFailed(failure) {
        // Only `silence` comes with a state of the phone to report; the other failures send no
        // analytics from here.
        if (failure.reason === "silence") reportOutcome(cta, false, failure.error);
        tell(failure);
        onFailed?.();
      },
    },
  );
  return { enable: () => void send(), isEnabling: isSending };
}

/**
 * Sends the click together with the outcome, not at the swipe itself. Without `swipeSubmit` the
 * click is all that goes out.
 */
function reportOutcome(
  cta: ActivationCta | undefined,
  isActive: boolean,
  statusMessage: InternetBackupState,
) {
  const { swipeClick, swipeSubmit } = cta?.analytics ?? {};
  reportClick(swipeClick);
  if (!swipeSubmit) return;
  AnalyticsManager.sendRNFormResponse({
    ...swipeSubmit.data,
    statusCode: isActive ? "0" : "-1",
    successFlag: isActive ? 1 : 0,
    optionalData: { statusMessage },
  });
}
