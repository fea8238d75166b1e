import { withoutNulls } from "@quarvel/core/network";
import { ChipButtonsV2 } from "@quarvel/features/chat/bubbles";
import {
  type Slot as ComponentSlot,
  getAgentMessageComponents,
  getJsonObject,
  kindsOf,
  type TranscriptEntry,
} from "@quarvel/features/chat/conversation";
import type { AgentResponse, PaymentDue } from "@quarvel/features/chat/wire";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { type ComponentType, useMemo } from "react";
import { View } from "react-native";
import { AdaptiveCardRenderer } from "./adaptive/AdaptiveCardRenderer";
import { CalendarChip } from "./CalendarChip";
import type { CardPlace, CardProps } from "./CardPlace";
import type { CardContents } from "./contents";
import { MultiForm, SingleForm } from "./form/FormCards";
import { GroupImage, GroupText, groupCardOf, SelectGroupCard } from "./group/SelectGroupCard";
import { ListCard } from "./list/ListCard";
import { layout } from "./pieces";
import { SelectionCard } from "./selection/SelectionCard";
import { TipMessage } from "./tip/TipMessage";
import { UnorderedList } from "./UnorderedList";

const CARDS: { [Name in keyof CardContents]: ComponentType<CardProps<Name>> } = {
  Button: ({ content }) => <ChipButtonsV2 values={content.values} />,
  Calendar: CalendarChip,
  UnorderedList: ({ content }) => <UnorderedList texts={content.texts} />,
  ListCard,
  TipMessage,
  SelectionCard,
  SingleForm,
  MultiForm,
  AdaptiveCard: AdaptiveCardRenderer,
  GroupCard: SelectGroupCard,
  Text: GroupText,
  Image: GroupImage,
};

/** For cards that go by a name of the service's own. */
const BY_KIND = new Map<unknown, keyof CardContents>([
  ["button", "Button"],
  ["Tip", "TipMessage"],
  ["list", "ListCard"],
  ["ChoiceList", "SelectionCard"],
  ["Form", "SingleForm"],
  ["MultiForm", "MultiForm"],
]);

function nameOf({ cardName = "", componentType }: ComponentSlot, answer: AgentResponse) {
  const name = cardName.replace(/V2$/, "");
  if (Object.hasOwn(CARDS, name)) return name as keyof CardContents;
  return BY_KIND.get(componentType) ?? (groupCardOf(answer) && "GroupCard");
}

/** Whether the answer has cards, and all of them are newer than this app. A modal waits for a link that opens it. */
export function hasOnlyNewerCards(answer: AgentResponse = {}): boolean {
  const { components } = getAgentMessageComponents(answer);
  return (
    kindsOf(answer).some((kind) => kind !== "Modal") &&
    !Object.values(components).some((slot) => nameOf(slot, answer))
  );
}

/** These go away once the conversation has moved on. */
const REPLIES: unknown[] = ["Button", "Calendar"];

interface AnswerCardsProps {
  entry: Pick<TranscriptEntry, "responseId" | "agentResponse" | "askedAt"> & PaymentDue;
  /** The customer can still reply to it. */
  isCurrent: boolean;
}

/** All that an answer carries beside its text. What cannot be drawn costs its own card alone. */
export function AnswerCards({ entry, isCurrent }: AnswerCardsProps) {
  const { responseId, agentResponse: answer } = entry;
  const split = useMemo(() => answer && getAgentMessageComponents(answer), [answer]);
  if (!answer || !split) return null;

  const draw = (slot: string, around: string[]) => {
    const component = split.components[slot] ?? {};
    const name = nameOf(component, answer);
    const { values } = component;
    // A slot that names itself as its child would never end.
    if (!name || !values || around.includes(slot) || (!isCurrent && REPLIES.includes(name))) return null;
    const place: CardPlace = {
      answer,
      due: entry,
      askedAt: entry.askedAt,
      isCurrent,
      generation: answer.isSanity ? "V2" : "older",
      memoryId: `${responseId}:${slot}`,
      child: (name) => ({ cardName: split.components[name]?.cardName, card: draw(name, [...around, slot]) }),
    };
    return (
      <DrawBoundary key={slot} what={`The chat's card ${name}`} data={values}>
        <Slot name={name} value={values.value} place={place} />
      </DrawBoundary>
    );
  };

  const cards = Object.keys(split.parentComponents).flatMap((slot) => draw(slot, []) ?? []);
  return cards.length > 0 ? <View style={layout.stack}>{cards}</View> : null;
}

function Slot({ name, value, place }: { name: keyof CardContents; value: unknown; place: CardPlace }) {
  const content = useMemo(() => {
    const sent = getJsonObject(value);
    // An adaptive card passes over nulls by itself, and its actions send back what they were given.
    const read = typeof value === "string" && name !== "AdaptiveCard" ? withoutNulls(sent) : sent;
    return Array.isArray(read) && name !== "GroupCard" ? { values: read } : read;
  }, [name, value]);
  const Card = CARDS[name] as ComponentType<{ content: object; place: CardPlace }>;
  return typeof content === "object" && content ? <Card content={content} place={place} /> : null;
}
