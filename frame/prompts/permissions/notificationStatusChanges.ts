import { logger } from "@quarvel/core/logger";
import { onAppState } from "@quarvel/platform/app-state";
import type { PermissionStatus } from "@quarvel/platform/permissions";
import { checkNotificationPermissionStatus } from "./notificationPermission";

export interface StatusChange {
  previous?: PermissionStatus;
  current: PermissionStatus;
}

/** Notices what was changed in the system's settings when the customer comes back from there. */
export function subscribeNotificationPermissionStatusChanges(
  listener: (change: StatusChange) => void,
  { fireImmediately = false }: { fireImmediately?: boolean } = {},
): () => void {
  let recorded: PermissionStatus | undefined;
  let isStopped = false;

  async function check() {
    try {
      const { status: current } = await checkNotificationPermissionStatus();
      if (isStopped || current === recorded) return;
      const previous = recorded;
      recorded = current;
      if (previous || fireImmediately) listener({ previous, current });
    } catch (error) {
      logger.error("subscribeNotificationPermissionStatusChanges check failed", error);
    }
  }

  void check();
  const stopListening = onAppState((state) => {
    if (state === "active") void check();
  });
  return () => {
    isStopped = true;
    stopListening();
  };
}

type Decision = "granted" | "blocked";

const isDecision = (status: PermissionStatus): status is Decision =>
  status === "granted" || status === "blocked";

/** Waits, for as long as it takes, until the customer has allowed or refused notifications. */
export async function waitForNotificationPermissionResolution(): Promise<Decision> {
  logger.info("Waiting for notification permission resolution");
  const resolved = (status: Decision) => {
    logger.info(`Notification permission resolved with status=${status}.`);
    return status;
  };

  const { status } = await checkNotificationPermissionStatus();
  if (isDecision(status)) return resolved(status);

  return new Promise((resolve) => {
    // The first report counts too: the answer may have been given since the check above.
    const stop = subscribeNotificationPermissionStatusChanges(
      ({ current }) => {
        if (!isDecision(current)) return;
        stop();
        resolve(resolved(current));
      },
      { fireImmediately: true },
    );
  });
}
