import { logger } from "@quarvel/core/logger";
import { onAppState } from "@quarvel/platform/app-state";
import type { PermissionStatus } from "@quarvel/platform/permissions";
import { checkNotificationPermissionStatus, notificationAnswers$ } from "./notificationPermission";

export interface StatusChange {
  previous?: PermissionStatus;
  current: PermissionStatus;
}

/** Notices an answer to the system's question, and a change in its settings when the customer comes back. */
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
  // A browser asks without sending the app to the background.
  const answers = notificationAnswers$.subscribe(check);
  return () => {
    isStopped = true;
    answers.unsubscribe();
    stopListening();
  };
}

type Decision = "granted" | "blocked" | "unavailable";

const isDecision = (status: PermissionStatus): status is Decision =>
  status === "granted" || status === "blocked" || status === "unavailable";

/** Waits, for as long as it takes, until the customer has allowed or refused notifications, if they can. */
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
