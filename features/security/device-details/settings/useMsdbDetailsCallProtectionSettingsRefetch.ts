import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

interface RefetchOptions {
  lineNumber?: string;
  callback?: () => void;
}

/** Has the settings fetched once more when the customer moves on right after a change. */
export function useMsdbDetailsCallProtectionSettingsRefetch({ lineNumber, callback }: RefetchOptions): void {
  const isPending = useRef(false);
  const isFocused = useIsFocused();

  useEffect(
    () =>
      realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
        if (trigger === UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) isPending.current = true;
      }),
    [],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen comes or goes
  useEffect(() => {
    if (!isFocused && isPending.current) callback?.();
    isPending.current = false;
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only for another line
  useEffect(() => {
    if (isPending.current) callback?.();
    isPending.current = false;
  }, [lineNumber]);
}
