/*
 * Runs a node's side effects after it is drawn and shows nothing itself. Each record has a
 * component of its own, which keeps the values last seen at its dependency paths and calls
 * handleActions only when they differ.
 */
import { getFilteredDataByPaths, isEmpty, isEqual, smartMerge } from "@quarvel/core/utils/pure";
import type { LayoutData, SideEffectRecord } from "@quarvel/frame/pages/server-driven-ui/format";
import { useEffect, useRef } from "react";
import { type ActionContext, handleActions } from "./handleActions";

export const ServerDrivenEffects = ({
  sideEffects,
  ...context
}: ActionContext & { sideEffects: SideEffectRecord[] }) =>
  sideEffects.map((sideEffect, index) => (
    <ServerDrivenEffect key={index} sideEffect={sideEffect} {...context} />
  ));

/** Runs actions once, or each time that the data change on which they depend. */
export function ServerDrivenEffect({
  sideEffect: { dependencies = [], actions },
  data,
  componentFunctionMap,
}: ActionContext & { sideEffect: SideEffectRecord }) {
  const seen = useRef<LayoutData | undefined>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the data make it run
  useEffect(() => {
    const values = smartMerge(seen.current ?? {}, getFilteredDataByPaths(data ?? {}, dependencies));
    // Without dependencies, the first run compares undefined with an empty record and goes on;
    // later runs find nothing new and stop here.
    if (isEqual(seen.current, values)) return;
    seen.current = values;
    // Dependencies that have no value yet only get noted, so the actions wait for the first real
    // one.
    if (dependencies.length && isEmpty(values)) return;
    if (actions) void handleActions({ actions, data, componentFunctionMap });
  }, [data]);
  return null;
}
