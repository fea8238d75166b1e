/*
 * Gives a press handler for a link from the server, which reports the click and then dials a
 * number or opens a screen.
 */
import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { openPhone } from "@quarvel/core/utils/urls";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { useCallback } from "react";

interface ServerLink {
  /** "nativeRefId" for a screen, "phoneDialer" for a number. */
  type?: string;
  path?: string;
  analytics?: { linkClick?: ImpressionClick };
}

/**
 * `accountNumber` overrides one in `extraParams`, unless it is empty. A new `link` or
 * `extraParams` object at each render makes a new callback.
 */
export const useHandleLinking = (link?: ServerLink, accountNumber?: string, extraParams?: object) =>
  useCallback(() => {
    if (link?.analytics?.linkClick) AnalyticsManager.sendRNImpressionClick(link.analytics.linkClick);
    // Comes after the report, so a press on a link without a path is still counted.
    if (!link?.path) return;
    if (link.type === "phoneDialer") openPhone(link.path);
    if (link.type === "nativeRefId") {
      rootNavigation.navigate(screenFromServer(link.path), {
        ...extraParams,
        ...(accountNumber && { accountNumber }),
      });
    }
  }, [link, accountNumber, extraParams]);
