/*
 * Reports a card as viewed after it first renders, and again only if the template changes.
 */
import { monitor } from "@quarvel/core/logger";
import type { CardNames } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { useEffect } from "react";

export function useReportViewed(template: keyof typeof CardNames): void {
  useEffect(() => monitor.appCardViewed(template), [template]);
}
