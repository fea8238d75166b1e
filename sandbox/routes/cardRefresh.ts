import { API_ROUTES } from "@quarvel/core/config/routes";
import type { RefreshConfiguration } from "@quarvel/features/account-overview/state";
import { cardsFor } from "../frame/cards";
import { defineRoutes, forGuests } from "../frame/routes";

/** The one card that a trigger reloads wherever it stands. Other cards follow the events that their page lists. */
const CARD_OF_TRIGGER = new Map([
  ["ORDER_OCCURRED", "SLIM_ORDER_CARD"],
  ["BILL_PAY_STATUS_CHANGED", "SUSPENDED_CANCELED_CARD"],
  ["SERVICE_SUSPENDED", "WBB_CARD"],
]);

const { config, getCards } = API_ROUTES.REAL_TIME_UPDATE;

export default defineRoutes({
  [`GET ${config}`]: forGuests(
    ({ query }): RefreshConfiguration => ({
      refresh: {
        action: {
          value: CARD_OF_TRIGGER.get(query.cardName ?? "") ?? "",
          waitingTime: "1000",
          killServerCache: true,
        },
      },
    }),
  ),
  [`GET ${getCards}`]: (call) => ({ cards: cardsFor((call.query.cardNames ?? "").split(","), call) }),
});
