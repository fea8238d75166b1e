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

/** Loads the welcome centre's cards into the store; no cards and a failure look the same there. */
export const getWelcomeCenterCards =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch(setWelcomeCenterCardsLoading());
    const answer = await fetchWelcomeCenterCards();
    dispatch(setWelcomeCenterCards(answer?.wcCards?.length ? answer.wcCards : undefined));
  };
