import { isRecord } from "@quarvel/core/utils/pure";
import type { ActionRecord, LayoutData, LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { valueOfText } from "./expressions";

interface EvaluationOptions {
  props: LayoutData;
  selectedData: LayoutData;
  /** The palette whose keys may stand for colours. */
  colors?: Readonly<Record<string, string>>;
  /** This and the next are given for a component's properties alone. */
  toCallback?: (actions: ActionRecord[]) => unknown;
  draw?: (node: LayoutNode, key?: number) => unknown;
}

/** A layout's properties with their expressions worked out, at any depth. */
export function getEvaluatedProps({ props, ...context }: EvaluationOptions): LayoutData {
  return Object.fromEntries(
    Object.entries(props).map(([name, value]) => [name, evaluate(name, value, context)]),
  );
}

type Context = Omit<EvaluationOptions, "props">;

const EVENT_NAME = /^on[A-Z]/;

function evaluate(name: string, value: unknown, context: Context, index?: number): unknown {
  const { selectedData, colors, toCallback, draw } = context;
  if (isEvent(value) && toCallback) return toCallback(value);
  // Components call what stands here: an empty list of actions would end the app at the first press.
  if (draw && EVENT_NAME.test(name)) return undefined;
  if (typeof value === "string") return colorOr(name, valueOfText(value, selectedData), colors);
  if (isNode(value) && draw) return draw(value, index);
  if (Array.isArray(value)) return value.map((item, position) => evaluate(name, item, context, position));
  return isRecord(value) ? getEvaluatedProps({ props: value, ...context }) : value;
}

function colorOr(name: string, value: unknown, colors: Context["colors"]): unknown {
  const isColor = /color$/i.test(name) || name === "fill";
  return isColor && colors && typeof value === "string" && Object.hasOwn(colors, value)
    ? colors[value]
    : value;
}

/** An action list where a value is expected stands for a callback. */
export const isEvent = (value: unknown): value is ActionRecord[] =>
  Array.isArray(value) &&
  value.length > 0 &&
  value.every((item) => isRecord(item) && typeof item.action === "string");

/** A node where a value is expected stands for what it draws. */
const isNode = (value: unknown): value is LayoutNode =>
  isRecord(value) &&
  (typeof value.tag === "string" ||
    typeof value.forEachItemIn === "string" ||
    isRecord(value.ifTrue) ||
    isRecord(value.ifFalse));
