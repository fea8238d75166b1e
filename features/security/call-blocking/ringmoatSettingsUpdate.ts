/*
 * Carries one changed setting from the press to its toast. The change is sent and settled first,
 * then its error is sorted by what may have become of the request, reported if analytics were
 * given, and told to the customer. Another try from the toast runs the same function again with
 * the same arguments. Failures are counted for each line across these runs.
 */
import type { FormResponse } from "@quarvel/core/analytics";
import { failureFate } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { sendFormResponse } from "@quarvel/features/security/state";
import { failureWords } from "@quarvel/frame/failure-words";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { changeSetting } from "./changeSetting";
import { handleSaveSettings } from "./handleSaveSettings";
import type { RingmoatSettingsTexts, RingmoatToggleChange } from "./ringmoat";
import { text } from "./texts";
import { updateRingmoatToggle } from "./updateRingmoatToggle";

const failuresOfLines = sessionValue(() => new Map<string, { count: number }>());

/**
 * Hands out the one counter of a line and stores it at first use. `handleSaveSettings` changes it
 * in place, so a copy would lose the count between tries.
 */
function failuresOf(ctn: string) {
  const failures = failuresOfLines.value.get(ctn) ?? { count: 0 };
  failuresOfLines.value.set(ctn, failures);
  return failures;
}

/** Changes one setting of a line, tells the customer how that went, and answers whether it took effect. */
export async function ringmoatSettingsUpdate(
  change: RingmoatToggleChange,
  showToast: (toast: ToastRecord) => void,
  analyticsData?: FormResponse,
  messageTexts: RingmoatSettingsTexts = {},
): Promise<boolean> {
  const [error] = await changeSetting(change, () => updateRingmoatToggle(change));
  // Without an error there is no fate, and a success goes to the last branch below together with
  // the failures that are certain.
  const fate = error && failureFate(error);
  if (analyticsData) {
    const { linkDestinationUrl = "" } = analyticsData;
    const report = fate === "unknown" ? { message: "unknown" } : error;
    sendFormResponse(analyticsData, change.toggle.action, linkDestinationUrl, report);
  }

  // These two warnings bypass the counter and offer no second try. In the last branch the first
  // two failures that may be retried raise the count to 1 and 2 and show the link; a third in a
  // row gets the final message, and a success sets the count back to 0.
  if (fate === "unknown")
    showToast(
      warning({ title: text("callBlocking.unknown.title"), text: text("callBlocking.unknown.text") }),
    );
  else if (fate === "unsent") showToast(warning(failureWords(fate)));
  else
    handleSaveSettings({
      results: [error],
      requests: [change],
      ringmoatSettings: withOwnWords(messageTexts),
      failures: failuresOf(change.ctn),
      showToastGeneralMessage: showToast,
      showToastWithButton: showToast,
      // One function shows all three kinds of toast, so the icon is added here; the other two
      // kinds bring their own.
      showToastSuccess: (toast) => showToast({ ...toast, iconType: ToastIconType.SUCCESS }),
      onRetryPress: ([again]) =>
        again && void ringmoatSettingsUpdate(again, showToast, analyticsData, messageTexts),
    });
  // False also covers an unknown outcome, so it means "not confirmed" and not "surely unchanged".
  return !error;
}

const warning = (words: ToastRecord): ToastRecord => ({
  ...words,
  iconType: ToastIconType.WARNING,
  showCloseButton: true,
});

/** A toast without a title, or a link without words, would help nobody. */
const withOwnWords = (texts: RingmoatSettingsTexts): RingmoatSettingsTexts => ({
  ...texts,
  successMessage: texts.successMessage || text("callBlocking.saved"),
  errorTitle: texts.errorTitle || text("callBlocking.notSaved"),
  tryAgainErrorTitle: texts.tryAgainErrorTitle || text("callBlocking.notSaved"),
  tryAgainAction: texts.tryAgainAction || text("callBlocking.tryAgain"),
});
