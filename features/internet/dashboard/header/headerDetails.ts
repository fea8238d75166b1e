import type { Cta, HeaderDetails } from "../cardData";

/** The header's words and its way to backup. A restart comes before all else. */
export function extraHeaderDetails(
  details: HeaderDetails,
  { isRestarting, isEnrolled }: { isRestarting: boolean; isEnrolled: boolean },
): { header?: string; backupCta?: Cta } {
  if (isRestarting || details.rgState === "RESTART") return { header: details.rebootingHeader };
  if (!details.activateIBCta && !details.manageIBCta) return { header: details.header };
  return isEnrolled
    ? { header: details.ibManageHeader, backupCta: details.manageIBCta }
    : { header: details.ibActivateHeader, backupCta: details.activateIBCta };
}
