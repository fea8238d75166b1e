import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { showToast, type ToastRecord } from "@quarvel/ui/library/toast";
import { useCallback, useRef } from "react";

/**
 * Runs a task that fails by rejecting. The first failure shows the retry toast, whose link runs the task again unless
 * it has a press of its own; every further failure in a row shows the final one. A screen that was left shows neither.
 */
export function useTieredSnackbarErrors(
  task: () => Promise<unknown>,
  retryToast: ToastRecord,
  finalToast: ToastRecord,
) {
  const latest = useRef({ task, retryToast, finalToast });
  latest.current = { task, retryToast, finalToast };
  const hasFailed = useRef(false);
  const isMounted = useIsMounted();

  const runWithTieredErrors = useCallback(
    async function run() {
      try {
        await latest.current.task();
        hasFailed.current = false;
      } catch (error) {
        logger.warn("runWithTieredErrors failed", getErrorCode(error, "TASK"));
        if (!isMounted.current) return;
        const { retryToast, finalToast } = latest.current;
        showToast(hasFailed.current ? finalToast : { onLinkPress: run, ...retryToast });
        hasFailed.current = true;
      }
    },
    [isMounted],
  );

  return { runWithTieredErrors };
}
