import { AnalyticsManager } from "@quarvel/core/analytics";
import type { RestartAnalytics } from "./analytics";
import { RestartPrompt } from "./RestartPrompt";
import { restartNetwork } from "./restartNetwork";
import { restartExtender, restartRouter } from "./restartUnit";
import type { Unit } from "./state";

export interface RestartNetworkModalProps {
  isVisible: boolean;
  onClose(): void;
  ban: string;
  /** Restarts this unit alone. */
  unit?: Unit;
  /** Some seconds after the whole network is back. */
  onSuccess?(): void;
  analytics?: RestartAnalytics;
}

/** The restart goes on when the sheet has closed, and tells its outcome in a toast. */
export function RestartNetworkModal({ ban, unit, onSuccess, analytics, ...sheet }: RestartNetworkModalProps) {
  function restart() {
    if (analytics?.restartNowClick) AnalyticsManager.sendRNLinkClick(analytics.restartNowClick);
    if (!unit) return restartNetwork(ban, onSuccess, analytics);
    return unit.isRG ? restartRouter(ban) : restartExtender(ban, unit.serialNo);
  }

  const unitKind = unit?.isRG ? "gateway" : "extender";
  return <RestartPrompt {...sheet} what={unit ? unitKind : "network"} onRestart={restart} />;
}
