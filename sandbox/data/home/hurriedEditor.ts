import type { PageTreeCard, PageTreeSection, SkeletonSection } from "@quarvel/core/types";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";

/** For a browser that asks for it, two home pages are edited in a hurry: the legacy and the newest one. */
export const editorOf = ({ state }: GuestCall) => state("home/editor", () => ({ isInHurry: false }));

/** Meant for a later version of the app. */
const newerCard: PageTreeCard = { id: 2, name: "HOLIDAY_GAME_CARD", data: { rounds: 3 } };

export const goneAddress = ({ site }: GuestCall) => `${site}/pictures/last-summer.png?width=300`;

const titlesFor = (call: GuestCall) => {
  const say = speaking(call);
  return {
    deals: say("Summer deals", "Ofertas de verano"),
    travel: say("For your travels", "Para tus viajes"),
    rewards: say("Your rewards", "Tus recompensas"),
    game: say("Play and win", "Juega y gana"),
  };
};

export function slipsOnSkeleton(call: GuestCall): SkeletonSection[] {
  if (!editorOf(call).isInHurry) return [];
  const { deals, travel, rewards } = titlesFor(call);
  const cards = ["SLIM_TRAVEL_CARD", "SLIM_TRAVEL_CARD", newerCard.name].map((name) => ({ name }));
  return [
    { id: "deals", title: deals, cards: [] },
    { id: "travel", title: travel, cards },
    // There are none: the card has nothing to show.
    { id: "rewards", title: rewards, cards: [{ name: "SLIM_REWARDS_CARD" }] },
  ];
}

export function slipsOnTree(call: GuestCall): PageTreeSection[] {
  if (!editorOf(call).isInHurry) return [];
  const say = speaking(call);
  const { deals, travel, game } = titlesFor(call);
  const travelCard: PageTreeCard = {
    id: 1,
    name: "IMAGE_WITH_CONTENT_CARD",
    data: {
      title: say("Plan your trip", "Planea tu viaje"),
      description: say("See what your plan costs abroad.", "Mira cuánto cuesta tu plan en el extranjero."),
      imageUrl: goneAddress(call),
      // Its flow is newer than the app, and there is no address beside it.
      cta: { title: say("Choose a country", "Elegir un país"), nativeFlowId: "travelPlanner" },
    },
  };
  const band = (id: string, color: string, title: string, cards: PageTreeCard[]): PageTreeSection => ({
    id,
    layoutType: "COLOR",
    backgroundColor: `uiRibbonBackground${color}`,
    subSections: [{ id: 1, title, cards }],
  });
  return [
    band("deals", "Blue", deals, []),
    band("travel", "White", travel, [travelCard, travelCard, newerCard]),
    band("game", "Blue", game, [newerCard]),
  ];
}
