import { API_ROUTES } from "@quarvel/core/config/routes";
import { cardsFor, pageFor } from "../frame/pages";
import { type Call, defineRoutes, fail } from "../frame/routes";

const { feed, cardsV2 } = API_ROUTES.SKELETON_PAGE;

/** Cards that a test wants to fail, with the status they fail with. */
const failingCards = ({ state }: Call) => state<Record<string, number>>("pages/failingCards", () => ({}));

const page = (call: Call) =>
  pageFor(call.query.skeletonId ?? "", call) ??
  fail(404, { errorTitle: "Not found", errorMessage: `The sandbox has no page ${call.query.skeletonId}` });

function cards(call: Call) {
  const names = (call.query.cardNames ?? "").split(",").filter(Boolean);
  const status = names.map((name) => failingCards(call)[name]).find(Boolean);
  return status ? fail(status) : { cards: cardsFor(names, call) };
}

export default defineRoutes({
  [`GET ${feed}/page`]: page,
  [`GET ${feed}/v2/page`]: page,
  [`GET ${feed}/cards`]: cards,
  [`GET ${feed}/${cardsV2}`]: cards,
  [`GET ${feed}/wccards`]: ({ customer }) => (customer ? { wcCards: [] } : fail(401)),

  /** { "BILL_SUMMARY_CARD": 503 } */
  "POST /sandbox/failing-cards": (call) => {
    const failing = failingCards(call);
    for (const name of Object.keys(failing)) delete failing[name];
    return Object.assign(failing, call.body);
  },
});
