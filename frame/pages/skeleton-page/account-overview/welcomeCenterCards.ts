import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import type { AppDispatch } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { setWelcomeCenterCards, setWelcomeCenterCardsLoading } from "./actions";

interface WelcomeCenterAnswer {
  wcCards?: CmsCard[];
}

export async function fetchWelcomeCenterCards(): Promise<WelcomeCenterAnswer | undefined> {
  if (!loginModule.isLoggedIn()) {
    logger.warn("cannot get feed - user not logged in!");
    return undefined;
  }
  logger.info("loading wccards");
  try {
    const path = `${API_ROUTES.SKELETON_PAGE.feed}/wccards`;
    const { payload } = await network.sendRequest<WelcomeCenterAnswer>(appConfig.brenlowBaseUrl, path);
    return payload;
  } catch (error) {
    logger.error("failed to load wccards", getErrorMessage(error));
    return undefined;
  }
}

let latestRequest = 0;

/** Loads the welcome centre's cards into the store, and says whether they came: there a failure looks like none. */
export const getWelcomeCenterCards =
  () =>
  async (dispatch: AppDispatch): Promise<boolean> => {
    const request = ++latestRequest;
    dispatch(setWelcomeCenterCardsLoading());
    const answer = await fetchWelcomeCenterCards();
    // A late answer would bring back the bill that has been paid meanwhile.
    if (request === latestRequest) {
      dispatch(setWelcomeCenterCards(answer?.wcCards?.length ? answer.wcCards : undefined));
    }
    return Boolean(answer);
  };
