import { type AppDispatch, getScopedDispatch } from "@quarvel/core/store";
import { delay } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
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

/** Fetches a card's data again and puts it into the page. After a failure the card shows what it had. */
export async function refetchCard(_event: PageEvent, context: CardActionContext): Promise<void> {
  const { cardId, sliceName, options, apiParams, request } = context;
  const dispatch = getScopedDispatch();
  const { userId } = loginModule.getCredentials();
  const isSameCustomer = () => loginModule.getCredentials().userId === userId;

  setCardLoading(sliceName, dispatch, cardId, true);
  try {
    const waitTimeMs = parseWaitTimeOption(options?.waitTime);
    if (waitTimeMs) await delay(waitTimeMs);
    if (!isSameCustomer()) return;

    const args = { ...request, cardId, apiParams, clearCache: options?.clearCache };
    const { data } = await dispatch(
      pageBuilderApi.endpoints.getCard.initiate(args, { subscribe: false, forceRefetch: true }),
    );
    const card = data?.card;
    if (!card || !isSameCustomer()) return;
    changePage(request, (sections) => {
      replaceCardInSections(sections, context, card);
    });
  } finally {
    setCardLoading(sliceName, dispatch, cardId, false);
  }
}
