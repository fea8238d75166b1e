import { useAfterReturn } from "@quarvel/core/store";
import { loadMsdbData } from "@quarvel/features/security/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { useCallback, useEffect, useState } from "react";
import { fetchRingmoatSettings } from "./fetchRingmoatSettings";

/**
 * Loads the dashboard, and again whenever a phone's protection has changed, or may have while the customer was away:
 * quietly, what is shown stays.
 */
export function useMsdbData() {
  const [state, setState] = useState<"loading" | "failed" | "loaded">("loading");

  const load = useCallback(async () => {
    const isLoaded = await loadMsdbData();
    setState((last) => (isLoaded || last === "loaded" ? "loaded" : "failed"));
    if (isLoaded) await fetchRingmoatSettings();
  }, []);

  useEffect(() => {
    void load();
    return realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
      if (trigger === UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) void load();
    });
  }, [load]);
  useAfterReturn(load);

  return {
    state,
    retry() {
      setState("loading");
      void load();
    },
  };
}
