/*
 * Builds the analytics that go with the settings sheet. A submit event is put together from the
 * toggle that was changed, the outcome of the request and the protection flags of the line; page
 * and link names come from the same lookups that the pages use.
 */
import { analyticsHandler, LinkPosition, type OptionalData } from "@quarvel/core/analytics";
import type { RingmoatSettingsToggleId, RingmoatToggle } from "@quarvel/features/security/names";
import { manageSecurityRingmoatSettingsModal, msdbModel } from "@quarvel/features/security/state";
import { generateSettingsLinkName, getSettingsPageName } from "./pages";
import { getToggleById, getToggleState, StatusCode, SuccessFlag } from "./ringmoat";

/** Reports a change of a line's settings. Without a status the request had no answer. */
export function sendResponseAnalytics(
  successFlag: SuccessFlag,
  { toggles }: { toggles: RingmoatToggle[] },
  id?: RingmoatSettingsToggleId,
  status?: number,
): void {
  // The lookup reads only the toggles, so the line's number plays no part here. Either result is
  // undefined if the line lacks that setting.
  const [fraud, spam] = (["Fraud", "Spam"] as const).map((each) => getToggleById(each, { ctn: "", toggles }));
  const chosen = id === "Spam" ? spam : id === "Fraud" ? fraud : undefined;
  // Status 200 is reported as "0" and 409 as "409". Without a status the outcome is a failure with
  // "-1", whatever flag the caller passed.
  const outcome = status
    ? { successFlag, statusCode: status === 200 ? StatusCode.Success : String(status) }
    : { successFlag: SuccessFlag.Failure, statusCode: StatusCode.Error };
  // A report on one kind leaves out the flag of the other; without an id both flags are sent.
  const pageName = getSettingsPageName(id);
  analyticsHandler.trackSubmitEvent(
    { linkPosition: LinkPosition.BODY, linkName: generateSettingsLinkName(chosen, "Save") },
    {
      ...manageSecurityRingmoatSettingsModal(chosen, id).optionalData,
      ...outcome,
      ...(id !== "Fraud" && { spamRiskBlockingFlag: getToggleState(spam) }),
      ...(id !== "Spam" && { fraudRiskBlockingFlag: getToggleState(fraud) }),
    },
    pageName,
    "",
    "",
    `myQuarvel_Ringmoat_${id === "Spam" ? "SpamRisk" : "FraudRisk"}_Submit`,
    msdbModel({ pageName }),
  );
}

/** Goes along when the dashboard shows again behind a closed sheet. */
export const impressionViewData = (position = 0, index = 0, extra: OptionalData = {}): OptionalData => ({
  "&&products": `${position + 1}~1~~${index}~1~AEM~Mobile Security Card~InitialFeed~~`,
  ...extra,
});
