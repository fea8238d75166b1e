import type { Chip } from "@quarvel/features/chat/bubbles";
import type { CardContents, ModalContent } from "@quarvel/features/chat/cards";

type CardName = keyof CardContents;

export interface Card {
  name: CardName;
  content: unknown;
  /** By which a group names it as its child. */
  slot?: string;
}

/** A kind that is not named here is the card's own name. */
const KINDS: Partial<Record<CardName, string>> = {
  Button: "button",
  ListCard: "list",
  TipMessage: "Tip",
  SelectionCard: "ChoiceList",
  SingleForm: "Form",
};

/** These have a newer card of the same name. */
const TWICE_DRAWN: CardName[] = ["ListCard", "TipMessage", "SelectionCard"];

export const card = <Name extends CardName>(
  name: Name,
  content: CardContents[Name],
  slot?: string,
): Card => ({
  name,
  content,
  slot,
});

export const chips = (values: Chip[]) => card("Button", { values });

/** The fields of an answer that carry these cards, in the generation that this browser draws. */
export function withCards({ isOlder }: { isOlder: boolean }, ...cards: Card[]) {
  const slotted = cards.map(({ slot, ...rest }, place) => ({ ...rest, slot: slot ?? `slot${place}` }));
  const components: Record<string, unknown>[] = slotted.map(({ name, slot }) => ({
    componentType: KINDS[name] ?? name,
    _key: slot,
    [slot]: !isOlder && TWICE_DRAWN.includes(name) ? `${name}V2` : name,
  }));
  const values = slotted.map(({ slot, content }) => ({
    [slot]: { type: "json", value: JSON.stringify(content) },
  }));
  return { ...(!isOlder && { isSanity: true }), components, values };
}

/** An answer about one item holds each content as the first of a list. */
export const withItemCards = (turn: { isOlder: boolean }, ...cards: Card[]) => ({
  ...withCards(turn, ...cards),
  values: cards.map(({ slot, content }, place) => ({ [slot ?? `slot${place}`]: [content] })),
});

/** What the links of the answer's list card open. */
export const modalComponent = (values: (ModalContent & { id: string })[]) => ({
  componentType: "Modal",
  _key: "modals",
  Modal: { values },
});
