import { AnalyticsManager } from "@quarvel/core/analytics";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { useEffect } from "react";
import { personalAssistantSystemEventData } from "./analytics";

/** Reports that a page of the assistant could not be loaded, anew for each failure. */
export function useFailureReport(isFailed: boolean, error?: unknown): void {
  useEffect(() => {
    if (!isFailed) return;
    AnalyticsManager.sendRNSystemEvent(personalAssistantSystemEventData(getErrorStatus(error)?.toString()));
  }, [isFailed, error]);
}
