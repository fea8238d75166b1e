import { isRecord } from "@quarvel/core/utils/pure";
import type { AgentResponse, SlotValue } from "@quarvel/features/chat/wire";

export interface Slot {
  cardName?: string;
  /** The kind of component that the slot stands in. */
  componentType?: unknown;
  values?: SlotValue;
}

interface AnswerComponents {
  /** Slot to card name, for the slots that stand in no other. */
  parentComponents: Record<string, string>;
  components: Record<string, Slot>;
}

/** Parsed JSON, or the value itself when it is none. */
export function getJsonObject(value: unknown): unknown {
  try {
    return typeof value === "string" ? JSON.parse(value) : value;
  } catch {
    return value;
  }
}

export const isTrue = (value: unknown) => value === true || String(value).toLowerCase() === "true";

export const isItemDetail = ({ response }: AgentResponse = {}) =>
  typeof response === "string" && /Item Details:/i.test(response);

export const recordsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);
const membersOf = (value: unknown): unknown[] =>
  value && typeof value === "object" ? Object.values(value) : [];

/** A `Component` list names slots by texts, or by the keys of its records. */
const childrenOf = (entry: unknown): string[] =>
  isRecord(entry) && Array.isArray(entry.Component)
    ? entry.Component.flatMap((child) => (isRecord(child) ? Object.keys(child) : String(child)))
    : [];

type ReadSlot = (content: unknown) => { values: SlotValue; entries: unknown[] };

const readSlot: ReadSlot = (content) => {
  const values = isRecord(content) ? content : {};
  return { values, entries: membersOf(values.type === "json" ? getJsonObject(values.value) : values.value) };
};

const readItemDetails: ReadSlot = (content) => {
  if (!Array.isArray(content)) return readSlot(content);
  return { values: { value: content[0] }, entries: membersOf(content[0]).slice(0, 1) };
};

/** Joins each slot's card name with its content. A modal has no slot: its entries stand in its record. */
export function getAgentMessageComponents(agentResponse: AgentResponse = {}): AnswerComponents {
  const read = isItemDetail(agentResponse) ? readItemDetails : readSlot;
  const parentComponents: AnswerComponents["parentComponents"] = {};
  const components: AnswerComponents["components"] = {};

  for (const { componentType, _key, ...slots } of recordsIn(agentResponse.components))
    for (const [slot, cardName] of Object.entries(slots)) {
      if (typeof cardName !== "string") continue;
      components[slot] = { cardName, componentType };
      parentComponents[slot] = cardName;
    }

  for (const [slot, content] of recordsIn(agentResponse.values).flatMap(Object.entries)) {
    const { values, entries } = read(content);
    components[slot] = { ...components[slot], values };
    for (const child of entries.flatMap(childrenOf)) delete parentComponents[child];
  }
  return { parentComponents, components };
}

export const kindsOf = (agentResponse: AgentResponse = {}) =>
  recordsIn(agentResponse.components).map(({ componentType }) => componentType);
