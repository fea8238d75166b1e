import { isRecord } from "@quarvel/core/utils/pure";
import type { LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { useMemo } from "react";
import type { NodeProps } from "./nodeProps";
import { useLayoutState } from "./useLayoutState";
import { useRecord } from "./useRecord";

/** What a node of any kind remembers, over the data that it is given, and the functions that change it. */
export function useNodeState({ node, data, componentFunctionMap: outerFunctions }: NodeProps<LayoutNode>) {
  const [layoutData, setLayoutData] = useLayoutState(node);
  const [componentData, setComponentData] = useRecord();

  const componentFunctionMap = useMemo(
    () => ({ ...outerFunctions, setComponentData, setLayoutData }),
    [outerFunctions, setComponentData, setLayoutData],
  );
  const nodeData = useMemo(() => {
    const outer = isRecord(data?.layoutData) ? data.layoutData : undefined;
    return { ...data, layoutData: { ...outer, ...layoutData } };
  }, [data, layoutData]);
  const selectedData = useMemo(() => ({ ...nodeData, ...componentData }), [nodeData, componentData]);

  return {
    /** Without what the node's hooks tell. */
    nodeData,
    selectedData,
    hasData: data !== undefined || Object.keys({ ...layoutData, ...componentData }).length > 0,
    componentFunctionMap,
  };
}
