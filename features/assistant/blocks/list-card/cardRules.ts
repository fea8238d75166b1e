import { getValueMapping, type ListRow, type Mappings } from "@quarvel/features/dialog";
import type { FooterLink } from "../records";

/** The line under a row: its service and number, then its description. A bill's rows never name the service. */
export function subDescriptionOf(row: ListRow, elementCase?: string, mappings?: Mappings): string {
  const serviceType = elementCase === "billView" ? undefined : (row.serviceType ?? row.ServiceType);
  return [serviceType, row.tn, getValueMapping(row, mappings, "description")].filter(Boolean).join(" ");
}

type FooterLinkKind = "download" | "hyperlink" | "selection" | "modal";

/** Until its PDF is there, a download link is whatever else it can be. */
export function footerLinkKind(link: FooterLink, hasPdf: boolean): FooterLinkKind | undefined {
  const { type, displayName, linkUrl, selectionValue, apiUrl } = link;
  if (displayName && type === "downloadBill" && hasPdf) return "download";
  if (displayName && linkUrl) return "hyperlink";
  if (displayName && selectionValue) return "selection";
  return type !== "downloadBill" && (type === "modal" || apiUrl) ? "modal" : undefined;
}
