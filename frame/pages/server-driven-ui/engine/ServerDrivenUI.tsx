import type { LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { Collection } from "./Collection";
import { Component } from "./Component";
import { Condition } from "./Condition";
import type { NodeProps } from "./nodeProps";

/** Draws one node of a layout and all that is inside. */
export function ServerDrivenUI({ node, ...rest }: NodeProps<LayoutNode>) {
  // A node's own word counts over that of the node around it.
  const passDataToChildren = node.passDataToChildren ?? rest.passDataToChildren;
  const props = { ...rest, passDataToChildren, ServerDrivenUI };
  if ("forEachItemIn" in node) return <Collection node={node} {...props} />;
  if ("ifTrue" in node || "ifFalse" in node) return <Condition node={node} {...props} />;
  return <Component node={node as Exclude<typeof node, { condition: string }>} {...props} />;
}
