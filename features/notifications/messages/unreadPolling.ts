import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { createPoller } from "@quarvel/core/polling";
import { sessionValue } from "@quarvel/core/session";
import { askAnew, getAppDispatch } from "@quarvel/core/store";
import { isFetchBaseQueryError, TimeInMs } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { type AppState, appState } from "@quarvel/platform/app-state";
import { distinctUntilChanged, map, type Subscription, skip } from "rxjs";
import { outdatePrefetch, prefetchInbox } from "./loading";
import { messageCenterApi, setHasUnreadMessages } from "./state";

export const pollingConfig = {
  /** Zero or less switches the polling off. */
  INTERVAL_MS: TimeInMs.MINUTE,
  APP_STATE_ACTIVE_DEBOUNCE_MS: TimeInMs.SECOND,
};

const lastUnreadFetchAt = sessionValue<number | undefined>(() => undefined);
let screensInFront = 0;
let debouncedStart: ReturnType<typeof setTimeout> | undefined;
let flagChanges: Subscription | undefined;

const isEnabled = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_MESSAGE_CENTER");

const isStartPollingLoop = () =>
  isEnabled() &&
  pollingConfig.INTERVAL_MS > 0 &&
  loginModule.isLoggedIn() &&
  appState() === "active" &&
  screensInFront === 0;

const poller = createPoller({
  intervalMs: () => pollingConfig.INTERVAL_MS,
  ask: fetchUnreadStatus,
  onAnswer(hasUnread) {
    if (hasUnread !== undefined) getAppDispatch()(setHasUnreadMessages(hasUnread));
  },
});

/** Nothing when it is not known: the dot then stays as it is. */
async function fetchUnreadStatus(): Promise<boolean | undefined> {
  // A session is being restored; its sign-in starts the polling again.
  if (!loginModule.isLoggedIn()) return void stopPolling();
  const isFirst = lastUnreadFetchAt.value === undefined;
  lastUnreadFetchAt.value = Date.now();
  const [error, answer] = await askAnew(messageCenterApi.endpoints.hasUnreadMessages, undefined);
  if (error) {
    const status = isFetchBaseQueryError(error) ? error.status : error.name;
    return void logger.warn(`MessageCenterModule: Error fetching unread messages: ${status}`);
  }
  if (answer.hasUnreadMessage === undefined) {
    return void logger.warn("MessageCenterModule: No data returned from API for unread messages");
  }
  // The answer does not say which messages: they may have come since the sign-in.
  if (answer.hasUnreadMessage && !isFirst) outdatePrefetch();
  return answer.hasUnreadMessage;
}

// Each order is confirmed by a message.
realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  if (trigger !== UpdateTriggers.ORDER_OCCURRED) return;
  outdatePrefetch();
  if (isStartPollingLoop()) poller.askNow();
});

function stopPolling(): void {
  clearTimeout(debouncedStart);
  debouncedStart = undefined;
  poller.stop();
}

/** A short absence costs no request: the poll comes at once only when one is overdue. */
function startUnreadMessagesPollingLoopDebounced(): void {
  debouncedStart ??= setTimeout(() => {
    debouncedStart = undefined;
    if (poller.isRunning || !isStartPollingLoop()) return;
    if (Date.now() - (lastUnreadFetchAt.value ?? 0) >= pollingConfig.INTERVAL_MS) poller.askNow();
    else poller.start();
  }, pollingConfig.APP_STATE_ACTIVE_DEBOUNCE_MS);
}

function handleFeatureFlagChange(isOn: boolean): void {
  logger.info(
    `MessageCenterModule::Feature flag changed: SVC_ENABLE_MESSAGE_CENTER from ${!isOn} to ${isOn}`,
  );
  if (isOn) startUnreadMessagesPollingLoopDebounced();
  else stopPolling();
}

export function handleSignIn(): void {
  flagChanges?.unsubscribe();
  flagChanges = featureFlagsManager.featureFlags$
    .pipe(map(isEnabled), distinctUntilChanged(), skip(1))
    .subscribe(handleFeatureFlagChange);
  if (isEnabled()) prefetchInbox();
  if (isStartPollingLoop()) poller.askNow();
}

export async function handleAppState(state: AppState): Promise<void> {
  // The session check is pending for as long as the app is away, so only a start waits for it.
  if (state !== "active") return stopPolling();
  try {
    await loginModule.sessionExpirationHandler.sessionCheckPromise;
    if (isStartPollingLoop()) startUnreadMessagesPollingLoopDebounced();
  } catch (error) {
    logger.error("MessageCenterModule::appStateHandler exception - ", error);
    stopPolling();
  }
}

/** For `useFocusEffect`: the polling rests while a message screen is in front, which keeps the dot by itself. */
export function handlePollingLoopByScreenFocus(): () => void {
  screensInFront++;
  stopPolling();
  return () => {
    screensInFront--;
    if (isStartPollingLoop()) poller.start();
  };
}
