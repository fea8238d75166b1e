import type { InternetService, ServiceStatusDetails } from "@quarvel/features/internet/details";

export type ServiceNotice = "canceled" | "suspended" | "scheduled";

/** What the status box has to say; only fixed wireless has one. */
export function noticeOf({ internetType, statusDetails }: InternetService): ServiceNotice | undefined {
  if (internetType !== "WBB") return undefined;
  if (statusDetails?.status === "CANCELLED") return "canceled";
  if (statusDetails?.status === "SUSPENDED") return "suspended";
  return statusDetails?.status === "ACTIVE" && statusDetails.isSuspensionScheduled ? "scheduled" : undefined;
}

export function canBeOpened({ internetType, statusDetails }: InternetService): boolean {
  if (internetType === "BB" || internetType === "DSL") return true;
  return (
    internetType === "WBB" && (statusDetails?.status === "ACTIVE" || statusDetails?.status === "SUSPENDED")
  );
}

/** The customer can end a suspension that they asked for, or one whose remedy the server names. */
export const isReactiveServiceEnabled = ({ isVoluntary, ctaLink, ctaNativeFlowId }: ServiceStatusDetails) =>
  Boolean(isVoluntary || ctaLink || ctaNativeFlowId);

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

/** So that a screen reader says the digits and not a sum. */
export const textWithSpacedNumbers = (text = "") => text.replace(/\d(?=\d)/g, "$& ");
