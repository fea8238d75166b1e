import { isRecord, until } from "@quarvel/core/utils/pure";
import type { ActionRecord, HookRecord, LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";
import { isTrue } from "./expressions";
import { getEvaluatedProps, isEvent } from "./getEvaluatedProps";
import { type ComponentFunctionMap, functionNamed, type LayoutFunction } from "./layoutFunctions";

/** What an action can see and call. */
export interface ActionContext {
  data?: LayoutData;
  componentFunctionMap?: ComponentFunctionMap;
}

/** Runs a layout's actions one after the other. Each sees what came of those before it, be it a failure. */
export async function handleActions({
  actions,
  data,
  componentFunctionMap,
}: ActionContext & { actions: ActionRecord[] }): Promise<void> {
  let results: LayoutData = {};
  for (const action of actions) {
    const stepData = { ...data, ...results };
    if (action.condition !== undefined && !isTrue(action.condition, stepData)) continue;
    const functionToInvoke = functionNamed(action.action, componentFunctionMap);
    const call = async () => invokeAction({ functionToInvoke, action, data: stepData, componentFunctionMap });
    const [error, result] = await until(call());
    results = { ...results, [action.keyName ?? action.action]: error ?? result };
  }
}

/** Turns an action list into the callback that runs it. */
export const callbackIn =
  ({ data, componentFunctionMap }: ActionContext) =>
  (actions: ActionRecord[]) =>
  (told?: unknown): Promise<void> =>
    handleActions({
      actions,
      data: { ...data, eventCallbackData: isPlain(told) ? told : undefined },
      componentFunctionMap,
    });

/** A press event leads to the whole page: of what a component tells, layouts see plain values only. */
const isPlain = (value: unknown) =>
  isRecord(value) || Array.isArray(value) || !["object", "function"].includes(typeof value);

/** Calls one function with the arguments that the layout gives. */
export function invokeAction({
  functionToInvoke,
  action,
  data,
  componentFunctionMap,
}: ActionContext & { functionToInvoke: LayoutFunction; action: ActionRecord | HookRecord }): unknown {
  const given = action.args ?? {};
  const toCallback = callbackIn({ data, componentFunctionMap });
  const args = getEvaluatedProps({ props: given, selectedData: data ?? {} });
  // Only an argument itself is a callback: further inside, a request may well order something with "action".
  for (const [name, value] of Object.entries(given)) {
    if (isEvent(value)) args[name] = toCallback(value);
  }
  // The calendar's event may stand in the layout or in the card's data.
  const isForCalendar = "action" in action && action.action === "onPressAddToCalendar";
  return functionToInvoke(isForCalendar ? { ...args, ...data } : args);
}
