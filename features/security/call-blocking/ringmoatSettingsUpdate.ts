import type { FormResponse } from "@quarvel/core/analytics";
import { getStatusCode, mayHaveArrived, NotConfirmed, NotSent } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { sendFormResponse } from "@quarvel/features/security/state";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { announceChange } from "./announceChange";
import { handleSaveSettings } from "./handleSaveSettings";
import { getToggleById, type RingmoatSettingsTexts, type RingmoatToggleChange } from "./ringmoat";
import { getRingmoatSettingsOf } from "./settingsService";
import { text } from "./texts";
import { updateRingmoatToggle } from "./updateRingmoatToggle";

type Outcome = { kind: "done" | "unknown" } | { kind: "failed"; error: Error };

const keyOf = ({ ctn, toggle }: RingmoatToggleChange) => `${ctn} ${toggle.id} ${toggle.action}`;

/** Makes the change, and after a lost answer looks what has become of it. */
const makeChange = oneAtATime(async (change: RingmoatToggleChange): Promise<Outcome> => {
  const [error] = await updateRingmoatToggle(change);
  if (!error) return { kind: "done" };
  if (!mayHaveArrived(error)) return { kind: "failed", error };

  const settings = await getRingmoatSettingsOf(change.ctn);
  if (!settings) return { kind: "unknown" };
  const isMade = getToggleById(change.toggle.id, settings)?.action === change.toggle.action;
  if (isMade) return { kind: "done" };
  // Without an answer it was nobody's refusal: another try may help.
  return { kind: "failed", error: getStatusCode(error) ? error : new NotConfirmed() };
}, keyOf);

const failuresOfLines = sessionValue(() => new Map<string, { count: number }>());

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
  const outcome = await makeChange(change);
  const error = outcome.kind === "failed" ? outcome.error : undefined;
  if (analyticsData) {
    const { linkDestinationUrl = "" } = analyticsData;
    const report = outcome.kind === "unknown" ? { message: "unknown" } : error;
    sendFormResponse(analyticsData, change.toggle.action, linkDestinationUrl, report);
  }
  // The cards that show the setting follow the service, not the press.
  if (!error) announceChange();

  if (outcome.kind === "unknown") showToast(warning("unknown"));
  else if (error instanceof NotSent) showToast(warning("offline"));
  else
    handleSaveSettings({
      results: [error],
      requests: [change],
      ringmoatSettings: withOwnWords(messageTexts),
      failures: failuresOf(change.ctn),
      showToastGeneralMessage: showToast,
      showToastWithButton: showToast,
      showToastSuccess: (toast) => showToast({ ...toast, iconType: ToastIconType.SUCCESS }),
      onRetryPress: ([again]) =>
        again && void ringmoatSettingsUpdate(again, showToast, analyticsData, messageTexts),
    });
  return outcome.kind === "done";
}

const warning = (kind: "offline" | "unknown"): ToastRecord => ({
  title: text(`callBlocking.${kind}.title`),
  text: text(`callBlocking.${kind}.text`),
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
