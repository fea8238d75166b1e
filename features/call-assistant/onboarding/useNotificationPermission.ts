import { logger } from "@quarvel/core/logger";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { until } from "@quarvel/core/utils/pure";
import type { ButtonRecord } from "@quarvel/features/call-assistant/common";
import { usePageLoad } from "@quarvel/frame/pages/plain-page";
import { notificationPermissionRequest } from "@quarvel/frame/prompts/permissions";
import { useCallback, useEffect, useState } from "react";
import type { NotificationPage } from "./records";

/** Asks for the permission when the page comes, looks again after each return to the app, and gives the button. */
export function useNotificationPermission(page: NotificationPage): ButtonRecord {
  const [isGranted, setIsGranted] = useState(false);
  usePageLoad(page.analyticsPageLoad);

  const check = useCallback(async () => {
    const [failure, result] = await until(notificationPermissionRequest());
    if (failure) return;
    logger.info("notificationPermissionRequest result", result);
    setIsGranted(result === "granted");
  }, []);
  useEffect(() => void check(), [check]);
  useAppStateListener((state) => {
    if (state === "active") void check();
  });

  return isGranted ? page.continueCta : page.turnOnNotificationsCta;
}
