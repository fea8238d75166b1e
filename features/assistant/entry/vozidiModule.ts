import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import {
  AGENT_CONNECTION_PLACEHOLDER_MESSAGE,
  ConversationReqType,
  checkChatSessionTimeout,
  draft,
  fetchStaticCMSData,
  forgetChat,
  isAgentSessionActive,
  isChatOpen$,
  isUnreadMessage$,
  postMessageToLiveAgent,
} from "@quarvel/features/assistant/conversation";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { checkNotificationPermissionStatus } from "@quarvel/frame/prompts/permissions";
import { webService } from "@quarvel/frame/web/service";
import { type AppState, onAppState } from "@quarvel/platform/app-state";
import { isChatSessionActive, onUrlNavigate } from "./openAssistant";

/** The agent learns whether the customer is looking, and whether a notification would reach them. */
async function sendAppStateToAgent(appState: AppState): Promise<void> {
  const [error, permission] = await until(checkNotificationPermissionStatus());
  if (error) return logger.error("VozidiModule::sendAppStateToAgent failed:", error);
  if (!isAgentSessionActive()) return;
  await postMessageToLiveAgent({
    searchTerm: AGENT_CONNECTION_PLACEHOLDER_MESSAGE,
    requestType: ConversationReqType.APP_STATE_CHANGE,
    additionalParams: { appState, notificationSettingsState: permission.status },
  });
}

function handleAppStateChange(appState: AppState): void {
  if (appState === "active" && isChatSessionActive()) checkChatSessionTimeout();
  if (isAgentSessionActive()) void sendAppStateToAgent(appState);
}

const screens: readonly (string | undefined)[] = Object.values(VozidiStackScreenName);

/**
 * Whoever signs in may not be the guest who asked before. Only a sign-in that begins in the conversation goes on with
 * it. It is dropped without a word to the service, which would put it among the customer's threads.
 */
function endGuestsChatAtSignIn(): void {
  let isGuest = false;
  let beginsHere = false;
  loginModule.loginState$.subscribe((state) => {
    if (state === LoginState.LOGGING_IN) beginsHere = screens.includes(rootNavigation.getCurrentRouteName());
    if (state === LoginState.LOGGED_IN && isGuest && !beginsHere && !isAgentSessionActive()) {
      forgetChat();
      draft.value = "";
    }
    if (state === LoginState.LOGGED_IN || state === LoginState.LOGGED_OUT)
      isGuest = state === LoginState.LOGGED_OUT;
  });
}

let isStarted = false;

export const vozidiModule = {
  /** Waits for the assistant's first opening: before that no chat can be open, and none of this code is loaded. */
  init(): void {
    if (isStarted) return;
    isStarted = true;
    webService.attachChatObservers({ isChatOpen$, isUnreadMessage$ });
    onAppState(handleAppStateChange);
    endGuestsChatAtSignIn();
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOZIDI_STATIC_DATA")) void fetchStaticCMSData();
  },

  onUrlNavigate(link: LinkDescriptor): void {
    vozidiModule.init();
    onUrlNavigate(link);
  },
};
