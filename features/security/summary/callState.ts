import type { MsdbData } from "@quarvel/features/security/state";
import { text } from "./texts";

/** How call blocking stands on the customer's lines, in one sentence; nothing where no line is known. */
export function callState(overview: MsdbData["securityDashboardOverview"]) {
  const total = overview?.totalDevices;
  if (!total) return undefined;
  const lines = total - (overview.ringmoat?.activeDevices ?? 0);
  if (lines > 1) return { isWarning: true, words: text("securitySummary.notBlocking", { lines }) };
  if (lines === 1) return { isWarning: true, words: text("securitySummary.oneNotBlocking") };
  return {
    isWarning: false,
    words: text(total > 1 ? "securitySummary.allBlocking" : "securitySummary.oneLineBlocking"),
  };
}
