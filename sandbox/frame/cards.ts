import { loadFolder } from "./folders";
import { guarded } from "./guards";
import type { Call, GuestCall } from "./routes";

const cards = await loadFolder<(call: Call) => object | object[] | undefined>("data/cards");

/** The records of the named cards. One without a file, or with nothing to show, is not among them. */
export function cardsFor(names: string[], call: GuestCall): object[] {
  return names.flatMap((name) => {
    const card = cards.get(name);
    const found = (card && guarded(card, call)) ?? [];
    return [found].flat().map((fields) => ({ name, ...fields }));
  });
}
