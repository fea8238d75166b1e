/*
 * Gives the names, page addresses and risk messages that belong to a kind of calls and its
 * setting. All are plain table lookups without state.
 */
import { PageUrl } from "@quarvel/core/analytics";
import type { RingmoatSettingsToggleId, RingmoatToggle } from "@quarvel/features/security/names";
import type { MsdbLabels } from "@quarvel/features/security/state";

const LINK_NAMES = { Allow: "Allow", Block: "Block", Voicemail: "Send to Voicemail" };

/**
 * Voicemail gives "Send to Voicemail"; without a toggle the caller's fallback is used.
 */
export const generateSettingsLinkName = (
  toggle: Pick<RingmoatToggle, "action"> | undefined,
  fallback: string,
): string => (toggle && LINK_NAMES[toggle.action]) || fallback;

/** The page as reporting knows it. */
export function getSettingsPageName(id?: RingmoatSettingsToggleId) {
  if (id === "Spam") return "MobileSecurityRingmoatSpamSettings";
  return id === "Fraud" ? "MobileSecurityRingmoatFraudSettings" : "MobileSecurityRingmoatSettings";
}

export const getSettingsPageUrl = (id?: RingmoatSettingsToggleId): string => PageUrl[getSettingsPageName(id)];

const RISKS: [kind: string, Partial<Record<RingmoatToggle["action"], keyof MsdbLabels>>][] = [
  ["Fraud", { Block: "fraudBlockMessage", Allow: "fraudAllowMessage" }],
  ["Spam", { Block: "spamBlockMessage", Allow: "spamAllowMessage", Voicemail: "spamVoicemailMessage" }],
];

/** What a setting means for the phone. Ids may go on after the kind of calls. */
export function getRiskStatus(
  labels: MsdbLabels,
  id: string,
  action: RingmoatToggle["action"],
): string | undefined {
  // "FraudRisk" starts with "Fraud" and finds that row. A kind without a row, or an action without
  // a message in it, such as Voicemail for Fraud, gives undefined.
  const key = RISKS.find(([kind]) => id.startsWith(kind))?.[1][action];
  return key && (labels[key] as string | undefined);
}
