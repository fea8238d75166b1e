import type { ComponentNode, LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { useLayoutEffect, useState } from "react";
import { Collection } from "./Collection";
import { Component } from "./Component";
import { Condition } from "./Condition";
import type { NodeProps } from "./nodeProps";
import { ServerDrivenEffects } from "./ServerDrivenEffects";
import { ServerDrivenHooks } from "./ServerDrivenHooks";
import { useNodeState } from "./useNodeState";

/** Draws one node of a layout and all that is inside, with what it remembers, asks and does by itself. */
export function ServerDrivenUI(props: NodeProps<LayoutNode>) {
  const { node } = props;
  const { nodeData, selectedData, hasData, componentFunctionMap } = useNodeState(props);
  // Before its hooks have told, a node would choose the wrong branch, whose actions would run. They tell at once.
  const [haveHooksTold, setHaveHooksTold] = useState(!node.hooks?.length);
  useLayoutEffect(() => setHaveHooksTold(true), []);
  // A node's own word counts over that of the node around it.
  const passDataToChildren = node.passDataToChildren ?? props.passDataToChildren;
  const inside = { componentFunctionMap, passDataToChildren, ServerDrivenUI };

  const draw = () => {
    const data = hasData ? selectedData : undefined;
    if ("forEachItemIn" in node) return <Collection node={node} data={data} {...inside} />;
    if ("ifTrue" in node || "ifFalse" in node) return <Condition node={node} data={data} {...inside} />;
    return <Component node={node as ComponentNode} data={selectedData} nodeData={nodeData} {...inside} />;
  };

  const context = { data: selectedData, componentFunctionMap };
  return (
    <>
      <ServerDrivenHooks hooks={node.hooks ?? []} {...context} />
      {haveHooksTold && (
        <>
          <ServerDrivenEffects sideEffects={node.sideEffects ?? []} {...context} />
          {draw()}
        </>
      )}
    </>
  );
}
