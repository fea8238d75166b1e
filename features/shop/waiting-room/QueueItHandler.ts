import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { oneAtATime } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { until } from "@quarvel/core/utils/pure";
import { WAITING_ROOM_SCREEN } from "@quarvel/features/shop/names";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { jar } from "@quarvel/platform/cookies";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import {
  QueueItEvents,
  queueItCookieDomain,
  queueItCookieName,
  queueItCookieValue,
  queueItReferralFlow,
} from "./constants";
import { mustWait } from "./waitingRoomService";

type OnQueueFinish = (referralFlow?: string) => unknown;

interface Journey {
  onQueueFinish: OnQueueFinish;
  linkDestinationUrl?: string;
}

/** One customer stands in line once: a newer link takes the place of the one that waits. */
const waiting = sessionValue<Journey | undefined>(() => undefined);

export const QueueItHandler = {
  /** Calls back once, when the customer may go on, and never if they leave the line. */
  enqueue(onQueueFinish: OnQueueFinish, linkDestinationUrl?: string): void {
    void enter({ onQueueFinish, linkDestinationUrl });
  },
};

/** The screen is covered meanwhile. */
const askRoom = oneAtATime(() => FullScreenLoaderService.handleLoaderWhilePerformingAction(mustWait));

async function enter(journey: Journey) {
  await openWhenLoaded({
    isFromAnywhere: true,
    // Somebody who stands in line already keeps the place, whatever the room would answer now.
    load: async () => [undefined, Boolean(waiting.value) || (await askRoom())],
    open(isHeldUp) {
      if (!isHeldUp) return goOn(journey);
      waiting.value = journey;
      logger.info(`QueueItHandler: ${QueueItEvents.OPENING_QUEUE_VIEW}`);
      rootNavigation.navigate(WAITING_ROOM_SCREEN);
    },
  });
}

async function goOn({ onQueueFinish }: Journey, referralFlow?: string) {
  const [error] = await until((async () => onQueueFinish(referralFlow))());
  if (error) logger.error("The journey behind the waiting room failed", error);
}

/** The wait is over: it was the customer's turn, or the room's page failed. */
export async function letThrough(close: () => void, { hasWaited }: { hasWaited: boolean }) {
  const journey = waiting.value;
  if (!journey) return;
  waiting.value = undefined;
  close();
  if (!hasWaited) return goOn(journey);

  const cookie = {
    name: queueItCookieName,
    value: queueItCookieValue,
    domain: queueItCookieDomain,
    path: "/",
  };
  await until(jar.set(settings.initialCookies.url, cookie));
  const { linkDestinationUrl } = journey;
  if (linkDestinationUrl) {
    AnalyticsManager.sendRNLinkClick({
      linkName: queueItReferralFlow,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl,
    });
  }
  return goOn(journey, queueItReferralFlow);
}

export function leaveLine(): void {
  waiting.value = undefined;
  logger.info(`QueueItHandler: ${QueueItEvents.WEB_VIEW_CLOSED}`);
}
