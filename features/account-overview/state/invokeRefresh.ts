import { logger } from "@quarvel/core/logger";
import { sessionDelay } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import {
  addCardToNeedToUpdateSlimCards,
  removeCardFromNeedToUpdateSlimCard,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { refetchSkeletonPageCards } from "@quarvel/frame/pages/skeleton-page/api";
import { getConfiguration, type RefreshConfiguration } from "./refreshService";
import { selectAccountOverviewSlimFeedNeedToUpdateCards } from "./state";

/** The same for every customer, so kept for the life of the app. */
const realtimeUpdateConfigs = new Map<string, RefreshConfiguration>();

/** Reloads the card that the back end names for a trigger, once it has had the time that it asks for. */
export async function invokeRefresh(trigger: string): Promise<void> {
  if (!realtimeUpdateConfigs.has(trigger)) {
    const [error, answer] = await getConfiguration(trigger);
    if (error) return logger.warn(`invokeRefresh received error ${error.message} from getConfiguration`);
    if (answer && !isEmpty(answer)) realtimeUpdateConfigs.set(trigger, answer);
  }
  const { value, waitingTime, killServerCache } = realtimeUpdateConfigs.get(trigger)?.refresh?.action ?? {};
  await sessionDelay(Math.max(0, Number.parseInt(String(waitingTime), 10) || 0));
  if (!value) return logger.warn("invokeRefresh has empty or invalid refresh.action.value");

  getAppDispatch()(addCardToNeedToUpdateSlimCards({ cardName: value, killServerCache }));
  await reloadMarkedCards();
}

/** A card leaves the list as its request begins, so that a mark that comes meanwhile is not lost. */
function reloadMarkedCards(): Promise<unknown> {
  const marked = getAppSelector(selectAccountOverviewSlimFeedNeedToUpdateCards) ?? [];
  return Promise.all(
    marked.map((card) => {
      getAppDispatch()(removeCardFromNeedToUpdateSlimCard(card));
      return refetchSkeletonPageCards([card.cardName], card.killServerCache);
    }),
  );
}
