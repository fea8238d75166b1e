import { useEffect } from "react";
import realTimeUpdateService from "./realTimeUpdateService";
import type { UpdateTriggers } from "./updateTriggers";

/** Loads a page anew when one of the changes is announced anywhere in the app. */
export function useReloadAfter(triggers: readonly UpdateTriggers[] | undefined, reload: () => unknown): void {
  useEffect(() => {
    if (!triggers) return;
    return realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
      if (triggers.some((name) => name === trigger)) reload();
    });
  }, [triggers, reload]);
}
