import type { ServiceFactSheetHeaderProps } from "../types";

/** Fits beside its label. */
const LONGEST_SHORT_ADDRESS = 16;

export function headerFormOf({
  shouldShowAlertIcon,
  sfsHeaderButtonLabel = "",
}: ServiceFactSheetHeaderProps) {
  if (shouldShowAlertIcon) return "noAddress";
  return sfsHeaderButtonLabel.length > LONGEST_SHORT_ADDRESS ? "longAddress" : "shortAddress";
}
