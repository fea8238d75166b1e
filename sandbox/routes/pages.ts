/*
 * Serves the skeletons of pages and the cards that fill them, with two switches for tests. A page
 * comes from pageFor and may get a section of fillers below; cards are asked for by name, checked
 * against those set to fail, and joined with fillers. The switches are objects kept in state under
 * their own keys, and the sandbox routes change them in place, so that later calls find them
 * changed.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { fillerCards, fillerSection } from "../data/fillers/fillerCards";
import { cardsFor } from "../frame/cards";
import { pageFor } from "../frame/pages";
import { defineGuestRoutes, fail, type GuestCall, text } from "../frame/routes";

const { feed, cardsV2 } = API_ROUTES.SKELETON_PAGE;

/** Cards that a test wants to fail, with the status they fail with. */
const failingCards = ({ state }: GuestCall) =>
  state<Record<string, number>>("pages/failingCards", () => ({}));

/** How many cards a test wants below those that a page has anyway. */
const fillers = ({ state }: GuestCall) => state("pages/fillers", () => ({ count: 0 }));

function page(call: GuestCall) {
  const { skeletonId = "" } = call.query;
  const skeleton = pageFor(skeletonId, call);
  if (!skeleton) {
    return fail(404, { message: `The sandbox has no page ${skeletonId}` });
  }
  const { count } = fillers(call);
  // The extra section goes into a copy, so the skeleton that pageFor returned keeps its own
  // sections.
  return count ? { ...skeleton, sections: [...skeleton.sections, fillerSection(count)] } : skeleton;
}

function cards(call: GuestCall) {
  // Splitting an empty text gives one empty name, which the filter drops; "A,,B" likewise leaves A
  // and B.
  const names = (call.query.cardNames ?? "").split(",").filter(Boolean);
  // One failing card fails the whole answer, with the status of the first such name asked for:
  // with B set to 503 and C to 500, "A,B,C" gives 503.
  const status = names.map((name) => failingCards(call)[name]).find(Boolean);
  if (status) return fail(status);
  return { cards: [...cardsFor(names, call), ...fillerCards(names)] };
}

const bannerPicture = (words: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="100" viewBox="0 0 320 100"><rect width="320" height="100" fill="#dff1fa"/><path d="M220 0h100v100h-70c-20 0-30-12-30-30Z" fill="#009fdb"/><text x="20" y="56" font-family="sans-serif" font-size="16" fill="#13232d">${words}</text></svg>`;

/** Each page and card says for itself whether guests may see it. */
const guestRoutes = defineGuestRoutes({
  [`GET ${feed}/page`]: page,
  [`GET ${feed}/v2/page`]: page,
  [`GET ${feed}/cards`]: cards,
  [`GET ${feed}/${cardsV2}`]: cards,

  "GET /sandbox/banners/:name": ({ params }) =>
    text(
      bannerPicture(params.name === "cases.svg" ? "A case for every phone" : "A case for your Lumo 12"),
      "image/svg+xml",
    ),

  /** { count: 200 } */
  "POST /sandbox/filler-cards": (call) => Object.assign(fillers(call), call.body),

  /** { "BILL_AND_PAYMENT_CARD": 503 } */
  "POST /sandbox/failing-cards": (call) => {
    const failing = failingCards(call);
    // The old entries go first, so that the body replaces them instead of adding to them, and
    // posting an empty object lets the cards work again. The object is emptied rather than swapped
    // because state holds on to it.
    for (const name of Object.keys(failing)) delete failing[name];
    return Object.assign(failing, call.body);
  },
});

export default guestRoutes;
