import { logger } from "@quarvel/core/logger";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { until } from "@quarvel/core/utils/pure";
import type { ButtonRecord } from "@quarvel/features/call-assistant/common";
import { usePageLoad } from "@quarvel/frame/pages/plain-page";
import {
  checkNotificationPermissionStatus,
  notificationPermissionRequest,
} from "@quarvel/frame/prompts/permissions";
import { useEffect, useState } from "react";
import type { NotificationPage } from "./records";

/** Asks for the permission when the page comes, looks again after each return to the app, and gives the button. */
export function useNotificationPermission(page: NotificationPage): ButtonRecord {
  const [isGranted, setIsGranted] = useState(false);
  usePageLoad(page.analyticsPageLoad);

  useEffect(() => {
    void until(notificationPermissionRequest()).then(([failure, status]) => {
      if (failure) return;
      logger.info("notificationPermissionRequest result", status);
      setIsGranted(status === "granted");
    });
  }, []);
  useAppStateListener(async (state) => {
    // The answer to the question is a return as well: whoever has just said no isn't asked again.
    const [, look] = state === "active" ? await until(checkNotificationPermissionStatus()) : [];
    if (look) setIsGranted(look.status === "granted");
  });

  return isGranted ? page.continueCta : page.turnOnNotificationsCta;
}
