/*
 * Asks whether the waiting room is open and builds the address of its page. Both send the same
 * queue configuration, so the page belongs to the room that was asked.
 */
import { appConfig } from "@quarvel/core/config";
import { WAITING_ROOM_ROUTES } from "@quarvel/core/config/routes";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, network } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";

/**
 * With no retries, a silent room delays the customer by about five seconds at most.
 */
const TIMEOUT_MS = 5000;

export interface WaitingRoomStatus {
  isOpen: boolean;
}

/** A room that can't be reached holds nobody back. */
export async function mustWait(): Promise<boolean> {
  const [error, answer] = await until(
    network.sendRequest<WaitingRoomStatus | undefined>(appConfig.brenlowBaseUrl, WAITING_ROOM_ROUTES.status, {
      queryParams: { ...appConfig.queueItConfig },
      timeout: TIMEOUT_MS,
      retryCount: 0,
    }),
  );
  if (error) logger.warn("The waiting room could not be asked", getErrorCode(error, "QUEUE"));
  // Compared with true itself, so a failed request, an empty payload and a missing isOpen all mean
  // no waiting.
  return answer?.payload?.isOpen === true;
}

export function waitingRoomUrl(): string {
  const query = new URLSearchParams({ ...appConfig.queueItConfig, lang: getCurrentLanguage() });
  return `${appConfig.brenlowBaseUrl}${WAITING_ROOM_ROUTES.page}?${query}`;
}

/** What the room's page sends when it is the customer's turn. */
export const TURN_MESSAGE = "queuePassed";
