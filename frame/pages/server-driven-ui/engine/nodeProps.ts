import type { LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import type { ComponentType } from "react";
import type { ActionContext } from "./handleActions";

export interface NodeProps<Node extends LayoutNode> extends ActionContext {
  node: Node;
  passDataToChildren?: boolean;
}

/** Nodes hold nodes: whoever draws one is handed what draws those inside. */
export interface NodePropsWithRenderer<Node extends LayoutNode> extends NodeProps<Node> {
  ServerDrivenUI: ComponentType<NodeProps<LayoutNode>>;
}
