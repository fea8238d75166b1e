import type { HookRecord } from "@quarvel/frame/pages/server-driven-ui/format";
import { useLayoutEffect } from "react";
import { type ActionContext, invokeAction } from "./handleActions";
import { defaultFunction } from "./layoutFunctions";
import { preDefinedHooksMap } from "./preDefinedHooks";

/** Each hook has a component of its own: a layout may have any number of them. */
export const ServerDrivenHooks = ({ hooks, ...context }: ActionContext & { hooks: HookRecord[] }) =>
  hooks.map((action, index) => (
    <ServerDrivenHook key={`${index} ${action.hook}`} action={action} {...context} />
  ));

function ServerDrivenHook(props: ActionContext & { action: HookRecord }) {
  useHook(props);
  return null;
}

/** Runs a hook and makes its value part of the node's data. */
export function useHook({ action, ...context }: ActionContext & { action: HookRecord }): void {
  const { hook, keyName = hook } = action;
  const functionToInvoke = preDefinedHooksMap.get(hook) ?? defaultFunction;
  const value = invokeAction({ functionToInvoke, action, ...context });
  const setComponentData = context.componentFunctionMap?.setComponentData;
  useLayoutEffect(() => {
    setComponentData?.({ [keyName]: value });
  }, [value, keyName, setComponentData]);
}
