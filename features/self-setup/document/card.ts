import { type CardNode, CHILD_LISTS, hasInputs, nodesOf } from "@quarvel/frame/adaptive-cards";
import { actionDataOf } from "./activationResponse";
import {
  ActionSubmitType,
  EVENT_CODE_DONE,
  MetadataButtonType,
  ProgressBarType,
  TextBlockType,
} from "./vocabulary";

export const cardOf = (body: CardNode[], id?: string): CardNode => ({ type: "AdaptiveCard", id, body });

/** The parts that the newer screen lays out one by one. Other top-level elements belong to none. */
export function splitAdaptiveCard(card: CardNode | undefined) {
  const elementOf = (partId: string) => card?.body?.find(({ id }) => id === partId);
  function part(partId: string) {
    const element = elementOf(partId);
    return card && cardOf(element ? [{ ...element, id: undefined }] : []);
  }
  return {
    banner: part("banner"),
    header: part("header"),
    body: part("body"),
    footer: part("footer"),
    headerHasProgress: elementOf("header")?.items?.some(({ type }) => type === ProgressBarType) ?? false,
  };
}

/** A copy in which texts and submit titles that are keys of the map are its labels. Without a label the key stays. */
export function replacePlaceholders(node: CardNode, labels: Record<string, string | undefined>): CardNode {
  const filled = (key?: string) => (key && Object.hasOwn(labels, key) && labels[key]) || key;
  const copy = { ...node };
  if (node.type === TextBlockType) copy.text = filled(node.text);
  if (node.type === ActionSubmitType) copy.title = filled(node.title);
  for (const list of CHILD_LISTS) {
    if (node[list]) copy[list] = node[list].map((child) => replacePlaceholders(child, labels));
  }
  return copy;
}

/** Neither a call to support nor a way out of the flow tells the service anything. */
function isAnswer(action: CardNode): boolean {
  const { event, uiData } = actionDataOf(action);
  const isWayOut = event === EVENT_CODE_DONE || (!uiData.buttonType && !uiData.callAction);
  return !isWayOut && uiData.buttonType !== MetadataButtonType.call;
}

/** The customer has nothing to answer, so it is the service's turn; one that is complete has no more to say. */
export function isWaitingCard(card: CardNode | undefined, isComplete = false): boolean {
  const actions = nodesOf(card).filter(({ type }) => type === ActionSubmitType);
  if (isComplete && actions.length > 0) return false;
  const withTrays = [card, ...nodesOf(card).map((node) => node.card)];
  return !withTrays.some(hasInputs) && !actions.some(isAnswer);
}

export interface SpeedMeasurement {
  label?: string;
  value?: string;
  unit?: string;
}

/** Two columns, each with a row of icon and label over a row of value and unit, are the result of a speed test. */
export function readSpeedInfo(columns: CardNode[] = []) {
  const [download, upload] = columns.slice(0, 2).map(readMeasurement);
  return download && upload && { download, upload };
}

function readMeasurement({ items = [] }: CardNode): SpeedMeasurement | undefined {
  const cell = (row: number, column: number) => items[row]?.columns?.[column]?.items?.[0];
  const [label, value, unit] = [cell(0, 1), cell(1, 0), cell(1, 1)].map((one) => one?.text?.trim());
  const icon = cell(0, 0)?.url?.trim();
  return icon || label || value || unit ? { label, value, unit } : undefined;
}
