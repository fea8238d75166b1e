import type { InternetService, ServiceStatusDetails } from "./internetService";

type ServiceNotice = "canceled" | "suspended" | "scheduled";

/** What the status box has to say; only fixed wireless has one. */
export function noticeOf({ internetType, statusDetails }: InternetService): ServiceNotice | undefined {
  if (internetType !== "WBB") return undefined;
  if (statusDetails?.status === "CANCELLED") return "canceled";
  if (statusDetails?.status === "SUSPENDED") return "suspended";
  return statusDetails?.status === "ACTIVE" && statusDetails.isSuspensionScheduled ? "scheduled" : undefined;
}

/** Each kind of notice spells its placeholders in a way of its own. */
export function replaceDates(details: ServiceStatusDetails): string {
  const { description = "", status, startDate, endDate, isVoluntary, isSuspensionScheduled } = details;
  if (status === "SUSPENDED" && endDate) return description.replace("[[date]]", endDate);
  if (!startDate || !endDate) return description;
  if (status === "ACTIVE" && isVoluntary && isSuspensionScheduled) {
    return description.replace("[[endDate]]", endDate).replace("[[startDate]]", startDate);
  }
  return description.replace("[[start_date]]", startDate).replace("[[end_date]]", endDate);
}
