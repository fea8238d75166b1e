/*
 * Asks the service whether the customer may have the chat and keeps the answer in the app's store.
 * A failed request is logged and becomes null.
 */
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { getAppDispatch } from "@quarvel/core/store";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import type { ChatEligibility } from "@quarvel/features/chat/wire";
import { setZelvoChatData } from "./state";

async function getChatFeed<Feed>(name: string): Promise<Feed | null> {
  logger.info(`loading ${name}`);
  const path = `${API_ROUTES.ZELVO_CHAT_ELIGIBILITY.eligibility}/${name}`;
  const [error, answer] = await until(network.sendRequest<Feed>(appConfig.brenlowBaseUrl, path));
  if (error) logger.error(`failed to load ${name}`, getErrorMessage(error));
  return answer?.payload ?? null;
}

const getZelvoChatEligibilityResult = () => getChatFeed<ChatEligibility>("eligibility");

export async function getChatEligibility() {
  const eligibility = await getZelvoChatEligibilityResult();
  // Without an answer the state stays as it was. `selectIsChatRefused` needs a stored `isEligible`
  // of false, so a failed load does not by itself hide the chat.
  if (eligibility) getAppDispatch()(setZelvoChatData(eligibility));
}
