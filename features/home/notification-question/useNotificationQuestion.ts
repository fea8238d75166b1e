import { logger } from "@quarvel/core/logger";
import { useEffect } from "react";
import { requestNotificationPermissionIfNeeded } from "./requestNotificationPermission";

/** For each generation's home: the first run leaves the question to it in some arms of the experiment. */
export function useNotificationQuestion(): void {
  useEffect(() => {
    requestNotificationPermissionIfNeeded().then(
      (status) =>
        logger.info(
          status
            ? `notification permission requested, result is ${status}`
            : "notification permission was not requested",
        ),
      (error) => logger.error("failed to request notification permission", error),
    );
  }, []);
}
