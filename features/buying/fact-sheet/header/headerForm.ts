import { text } from "../texts";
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

/** What the header says; the back end may leave all but the address to us. */
export function headerWordsOf({
  shouldShowAlertIcon,
  sfsHeaderLabel,
  sfsHeaderButtonLabel,
}: ServiceFactSheetHeaderProps) {
  return shouldShowAlertIcon
    ? {
        label: sfsHeaderLabel || text("buyingFactSheet.header.noAddress"),
        link: sfsHeaderButtonLabel || text("buyingFactSheet.header.noAddressLink"),
      }
    : { label: sfsHeaderLabel || text("buyingFactSheet.header.address"), link: sfsHeaderButtonLabel ?? "" };
}
