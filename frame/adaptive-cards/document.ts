/**
 * A card, or anything in one: an element, a column, an action. The fields named here have been looked at; a dialect
 * reads its own through `textOf`, `numberOf` and `recordOf`.
 */
export interface CardNode extends Partial<Record<TextField, string>>, Partial<Record<ChildList, CardNode[]>> {
  type: string;
  /** What an action shows. */
  card?: CardNode;
  [field: string]: unknown;
}

const TEXT_FIELDS = ["id", "text", "title", "label", "url", "style", "errorMessage", "regex"] as const;
type TextField = (typeof TEXT_FIELDS)[number];

export const CHILD_LISTS = ["body", "items", "columns", "actions", "cards"] as const;
type ChildList = (typeof CHILD_LISTS)[number];

export const recordOf = (value: unknown): Record<string, unknown> | undefined =>
  typeof value === "object" && value !== null && !Array.isArray(value) ? { ...value } : undefined;

export const textOf = (value: unknown): string | undefined =>
  typeof value === "string" || typeof value === "number" ? String(value) : undefined;

export const numberOf = (value: unknown): number | undefined =>
  typeof value === "number" && Number.isFinite(value) ? value : undefined;

/** Makes a node of whatever a server sent, down to its leaves. What is no record becomes a node without a type. */
function readNode(value: unknown): CardNode {
  const sent = recordOf(value) ?? {};
  const node: CardNode = { ...sent, type: typeof sent.type === "string" ? sent.type : "" };
  for (const field of TEXT_FIELDS) if (field in sent) node[field] = textOf(sent[field]);
  for (const list of CHILD_LISTS) if (list in sent) node[list] = readNodes(sent[list]);
  if ("card" in sent) node.card = readCard(sent.card);
  return node;
}

/** Holes in a list are closed, and a lone record counts as a list of one. */
function readNodes(value: unknown): CardNode[] {
  if (Array.isArray(value)) return value.filter((entry) => entry != null).map(readNode);
  return recordOf(value) ? [readNode(value)] : [];
}

/** Nothing where no card was sent. */
export function readCard(value: unknown): CardNode | undefined {
  return Object.keys(recordOf(value) ?? {}).length > 0 ? readNode(value) : undefined;
}

/** The node and all that is drawn with it, in reading order. The card that an action shows is not among them. */
export function nodesOf(node: CardNode | undefined): CardNode[] {
  return node ? [node, ...CHILD_LISTS.flatMap((list) => node[list] ?? []).flatMap(nodesOf)] : [];
}

export const hasInputs = (node: CardNode | undefined) =>
  nodesOf(node).some(({ type }) => type.startsWith("Input."));
