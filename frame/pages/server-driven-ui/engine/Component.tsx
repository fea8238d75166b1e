import { getFilteredDataByKeys, isRecord } from "@quarvel/core/utils/pure";
import type { ComponentNode, LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";
import { useMemo } from "react";
import type { NodePropsWithRenderer } from "./nodeProps";
import { PreDefinedComponent } from "./preDefinedComponents";
import { ServerDrivenEffects } from "./ServerDrivenEffects";
import { ServerDrivenHooks } from "./ServerDrivenHooks";
import { useConvertedProps } from "./useConvertedProps";
import { useLayoutState } from "./useLayoutState";
import { useRecord } from "./useRecord";

/** Draws a node that is a component, with what it remembers, asks and does by itself. */
export function Component(props: NodePropsWithRenderer<ComponentNode>) {
  const { node, data, passDataToChildren, ServerDrivenUI } = props;
  const { tag, children, childrenData, hooks = [], sideEffects = [] } = node;
  const [layoutData, setLayoutData] = useLayoutState(node);
  const [componentData, setComponentData] = useRecord();

  const componentFunctionMap = useMemo(
    () => ({ ...props.componentFunctionMap, setComponentData, setLayoutData }),
    [props.componentFunctionMap, setComponentData, setLayoutData],
  );
  const nodeData = useMemo(() => {
    const outer = isRecord(data?.layoutData) ? data.layoutData : undefined;
    return { ...data, layoutData: { ...outer, ...layoutData } };
  }, [data, layoutData]);
  const selectedData = useMemo(() => ({ ...nodeData, ...componentData }), [nodeData, componentData]);
  const dataInside = useMemo(() => {
    if (!passDataToChildren && !childrenData) return undefined;
    return { ...(passDataToChildren && nodeData), ...getChildData(childrenData, selectedData) };
  }, [passDataToChildren, childrenData, nodeData, selectedData]);

  const context = { data: selectedData, componentFunctionMap };
  const converted = useConvertedProps({ node, ServerDrivenUI, ...context });
  return (
    <>
      <ServerDrivenHooks hooks={hooks} {...context} />
      <ServerDrivenEffects sideEffects={sideEffects} {...context} />
      <PreDefinedComponent tag={tag} props={converted}>
        {children?.map((child, index) => (
          <ServerDrivenUI
            key={index}
            node={child}
            data={dataInside}
            passDataToChildren={passDataToChildren}
            componentFunctionMap={componentFunctionMap}
          />
        ))}
      </PreDefinedComponent>
    </>
  );
}

/** What the nodes inside see in any case, under the names that the layout gives. */
export function getChildData(childrenData: ComponentNode["childrenData"] = [], data: LayoutData): LayoutData {
  const picked = getFilteredDataByKeys(
    data,
    childrenData.map(({ key }) => key),
  );
  return Object.fromEntries(
    childrenData
      .filter(({ key }) => Object.hasOwn(picked, key))
      .map(({ key, childKey = key }) => [childKey, picked[key]]),
  );
}
