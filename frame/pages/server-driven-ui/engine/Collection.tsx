/*
 * Repeats one layout node over a list found in the data, and draws nothing without data.
 */
import type { CollectionNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { listIn } from "./expressions";
import type { NodePropsWithRenderer } from "./nodeProps";

/** Draws a node for each item of a list. */
export function Collection({ node, data, ServerDrivenUI, ...rest }: NodePropsWithRenderer<CollectionNode>) {
  const { forEachItemIn, layout, itemKeyName = "item", indexKeyName = "i" } = node;
  const items = data && listIn(data, forEachItemIn);
  // Keys are positions, so after a reordering a node's state stays with the place, not the item.
  return items?.map((item, index) => (
    <ServerDrivenUI
      key={index}
      {...rest}
      node={layout}
      data={{ ...data, [itemKeyName]: item, [indexKeyName]: index }}
    />
  ));
}
