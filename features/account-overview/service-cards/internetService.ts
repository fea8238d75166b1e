import type { InternetService, ServiceStatusDetails } from "@quarvel/features/internet/details";

export function canBeOpened({ internetType, statusDetails }: InternetService): boolean {
  if (internetType === "BB" || internetType === "DSL") return true;
  return (
    internetType === "WBB" && (statusDetails?.status === "ACTIVE" || statusDetails?.status === "SUSPENDED")
  );
}

/** The customer can end a suspension that they asked for, or one whose remedy the server names. */
export const isReactiveServiceEnabled = ({ isVoluntary, ctaLink, ctaNativeFlowId }: ServiceStatusDetails) =>
  Boolean(isVoluntary || ctaLink || ctaNativeFlowId);

/** So that a screen reader says the digits and not a sum. */
export const textWithSpacedNumbers = (text = "") => text.replace(/\d(?=\d)/g, "$& ");
