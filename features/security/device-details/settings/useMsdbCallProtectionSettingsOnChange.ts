/*
 * Decides what a press on a segment does. Without an opted-out title or message it sends the
 * change through ringmoatSettingsUpdate and passes on its result; with either of them it changes
 * nothing and shows a toast with a button instead.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { ringmoatSettingsUpdate } from "@quarvel/features/security/call-blocking";
import {
  type RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
} from "@quarvel/features/security/names";
import { handleWebViewUrl } from "@quarvel/features/security/pieces";
import { noteSpamSettingsVisited } from "@quarvel/features/security/state";
import { ToastIconType, useToastMessage } from "@quarvel/ui/library/toast";
import type { CallSetting, CallSettingsData } from "../cardData";

type ChangeInputs = Pick<CallSetting, "id"> &
  Pick<CallSettingsData, "lineNumber" | "analyticsData" | "messageTexts" | "optedOutData">;

/** Turns a press on a segment into a change, or, for a line that nobody has enrolled, into the way to do so. */
export function useMsdbCallProtectionSettingsOnChange(inputs: ChangeInputs) {
  const { id, lineNumber = "", analyticsData, messageTexts, optedOutData } = inputs;
  const { showToastGeneralMessage, showToastWithButton } = useToastMessage();

  async function onSettingsChange(segment: { id: string }): Promise<boolean> {
    if (!optedOutData?.title && !optedOutData?.message) {
      // Noted before the update is sent, so the visit counts even if the change fails.
      if (id === RingmoatSettingsToggleId.SPAM) noteSpamSettingsVisited();
      // The cast holds because both settings cards use an option's action as the id of its
      // segment.
      const toggle = { id, action: segment.id as RingmoatSettingsToggleAction };
      return ringmoatSettingsUpdate(
        { ctn: lineNumber, toggle },
        showToastGeneralMessage,
        analyticsData,
        messageTexts,
      );
    }

    // The press is reported with the id of the segment as link name, although no setting changes.
    if (analyticsData) AnalyticsManager.sendRNFormResponse({ ...analyticsData, linkName: segment.id });
    const { title, message, getStartedButton, analytics } = optedOutData;
    showToastWithButton({
      iconType: ToastIconType.WARNING,
      title,
      text: message,
      linkText: getStartedButton?.label,
      linkTextBottomPosition: true,
      showChevron: true,
      showCloseButton: true,
      onLinkPress() {
        handleWebViewUrl(getStartedButton?.handoffUrl);
        if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
      },
    });
    // Tells the caller that the choice wasn't taken over.
    return false;
  }

  return { onSettingsChange };
}
