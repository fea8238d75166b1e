/*
 * Turns a component node into its predefined component and draws the node's children inside, each
 * behind a boundary of its own. The node's properties are converted against the full data, while
 * its children get a narrower object made from what the layout chooses to hand down.
 */
import { getFilteredDataByKeys } from "@quarvel/core/utils/pure";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import type { ComponentNode, LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";
import { useMemo } from "react";
import type { NodePropsWithRenderer } from "./nodeProps";
import { PreDefinedComponent } from "./preDefinedComponents";
import { useConvertedProps } from "./useConvertedProps";

interface ComponentProps extends NodePropsWithRenderer<ComponentNode> {
  data: LayoutData;
  /** The node's data without what its hooks tell, which reaches the nodes inside by name only. */
  nodeData: LayoutData;
}

/** Draws a node that is a component. */
export function Component(props: ComponentProps) {
  const { node, data, nodeData, passDataToChildren, componentFunctionMap, ServerDrivenUI } = props;
  const { tag, children, childrenData } = node;
  // Memoised so that the children get the same object until an input changes. Entries picked by
  // name are spread last and win over those of nodeData.
  const dataInside = useMemo(() => {
    // Undefined differs from an empty object here: a Collection inside then draws nothing, and a
    // Condition takes its ifFalse node.
    if (!passDataToChildren && !childrenData) return undefined;
    return { ...(passDataToChildren && nodeData), ...getChildData(childrenData, data) };
  }, [passDataToChildren, childrenData, nodeData, data]);

  const converted = useConvertedProps({ node, ServerDrivenUI, data, componentFunctionMap });
  return (
    <PreDefinedComponent tag={tag} props={converted}>
      {children?.map((child, index) => (
        <DrawBoundary key={index} what={`A node inside a layout's ${tag}`} data={dataInside}>
          <ServerDrivenUI
            node={child}
            data={dataInside}
            passDataToChildren={passDataToChildren}
            componentFunctionMap={componentFunctionMap}
          />
        </DrawBoundary>
      ))}
    </PreDefinedComponent>
  );
}

/** What the nodes inside see in any case, under the names that the layout gives. */
export function getChildData(childrenData: ComponentNode["childrenData"] = [], data: LayoutData): LayoutData {
  const picked = getFilteredDataByKeys(
    data,
    childrenData.map(({ key }) => key),
  );
  // A key that was not picked is left out, so it cannot overwrite an entry of nodeData with
  // undefined. With { a: 1 } picked, the key "a" with childKey "b" gives { b: 1 }.
  return Object.fromEntries(
    childrenData
      .filter(({ key }) => Object.hasOwn(picked, key))
      .map(({ key, childKey = key }) => [childKey, picked[key]]),
  );
}
