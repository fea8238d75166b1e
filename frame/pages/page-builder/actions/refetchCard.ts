import { sessionDelay, sessionValue } from "@quarvel/core/session";
import { type AppDispatch, getAppDispatch } from "@quarvel/core/store";
import { changePage, pageBuilderApi } from "@quarvel/frame/pages/page-builder/api";
import type { CardActionContext, PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import { createAction } from "./actionCreators";
import { replaceCardInSections } from "./replaceCard";

/** The server writes milliseconds as numbers or as text. */
export function parseWaitTimeOption(value: unknown): number | undefined {
  if (typeof value !== "number" && typeof value !== "string") return undefined;
  const waitTimeMs = Number(value);
  return Number.isNaN(waitTimeMs) ? undefined : waitTimeMs;
}

function setCardLoading(
  sliceName: string | undefined,
  dispatch: AppDispatch,
  cardId: string,
  isLoading: boolean,
) {
  if (sliceName) dispatch(createAction(`${sliceName}/setCardLoading`, { cardId, isLoading }, sliceName));
}

/** Refreshes of one card that overlap. */
interface Refreshes {
  running: number;
  /** Those during which the card shows as loading. */
  awaited: number;
  /** Requests are counted in the order in which they leave. */
  lastAsked: number;
  lastShown: number;
}

const refreshesByCard = sessionValue(() => new Map<string, Refreshes>());

/**
 * Fetches a card's data again and puts it into the page. After a failure the card shows what it had; of two answers
 * the one that was asked for later stays. Nobody waits for a change that was told of before: the card is not taken away.
 */
export async function refetchCard({ isRepeated }: PageEvent, context: CardActionContext): Promise<void> {
  const { cardId, sliceName, options, apiParams, request } = context;
  const dispatch = getAppDispatch();

  const key = JSON.stringify([sliceName, cardId, request]);
  const refreshes = refreshesByCard.value.get(key) ?? { running: 0, awaited: 0, lastAsked: 0, lastShown: 0 };
  refreshesByCard.value.set(key, refreshes);
  refreshes.running += 1;
  if (!isRepeated) {
    refreshes.awaited += 1;
    setCardLoading(sliceName, dispatch, cardId, true);
  }
  try {
    const waitTimeMs = parseWaitTimeOption(options?.waitTime);
    if (waitTimeMs) await sessionDelay(waitTimeMs);

    const turn = ++refreshes.lastAsked;
    const args = { ...request, cardId, apiParams, clearCache: options?.clearCache };
    const { data } = await dispatch(pageBuilderApi.endpoints.getCard.initiate(args, { track: false }));
    const card = data?.card;
    if (!card) return;
    await changePage(request, (sections) => {
      if (turn < refreshes.lastShown) return;
      refreshes.lastShown = turn;
      replaceCardInSections(sections, context, card);
    });
  } finally {
    refreshes.running -= 1;
    if (refreshes.running === 0) refreshesByCard.value.delete(key);
    if (!isRepeated) {
      refreshes.awaited -= 1;
      if (refreshes.awaited === 0) setCardLoading(sliceName, dispatch, cardId, false);
    }
  }
}
