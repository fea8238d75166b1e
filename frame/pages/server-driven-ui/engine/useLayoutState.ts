/*
 * Joins a node's store values with its own record; on the same key the node's own value wins.
 */
import { useScopedSelector } from "@quarvel/core/store";
import { isEqual } from "@quarvel/core/utils/pure";
import type { LayoutData, LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { useMemo } from "react";
import { selectData } from "./storeAccess";
import { useRecord } from "./useRecord";

/** What a node remembers, over what it reads from the store. */
export function useLayoutState(node: LayoutNode): [LayoutData, (values: LayoutData) => void] {
  // selectData builds a new record at each call, so without isEqual any change of the store would
  // look like new data.
  const global = useScopedSelector((state) => selectData(state, node.selectors), isEqual);
  const [local, setLayoutData] = useRecord(node.initialStateData);
  const layoutData = useMemo(() => ({ ...global, ...local }), [global, local]);
  return [layoutData, setLayoutData];
}
