import type { ConditionNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { isTrue } from "./expressions";
import type { NodePropsWithRenderer } from "./nodeProps";

/** Draws one of two nodes. */
export function Condition({ node, ServerDrivenUI, ...rest }: NodePropsWithRenderer<ConditionNode>) {
  const holds = rest.data !== undefined && isTrue(node.condition, rest.data);
  const chosen = holds ? node.ifTrue : node.ifFalse;
  // The two have nothing in common, so neither takes over what the other remembers.
  return chosen ? <ServerDrivenUI key={String(holds)} {...rest} node={chosen} /> : null;
}
