import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import {
  AGENT_CONNECTION_PLACEHOLDER_MESSAGE,
  ConversationReqType,
  checkChatSessionTimeout,
  fetchStaticCMSData,
  isAgentSessionActive,
  isChatOpen$,
  isUnreadMessage$,
  postMessageToLiveAgent,
} from "@quarvel/features/assistant/conversation";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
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

let isStarted = false;

export const vozidiModule = {
  /** Waits for the assistant's first opening: before that no chat can be open, and none of this code is loaded. */
  init(): void {
    if (isStarted) return;
    isStarted = true;
    webService.attachChatObservers({ isChatOpen$, isUnreadMessage$ });
    onAppState(handleAppStateChange);
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOZIDI_STATIC_DATA")) void fetchStaticCMSData();
  },

  onUrlNavigate(link: LinkDescriptor): void {
    vozidiModule.init();
    onUrlNavigate(link);
  },
};
