/*
 * Turns the properties that the server wrote for a node into those its component is drawn with, by
 * evaluating them against the node's data and colours and then checking the styles.
 */
import type { ComponentNode, LayoutData, LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { useColors } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { getEvaluatedProps } from "./getEvaluatedProps";
import { callbackIn } from "./handleActions";
import { withHarmlessStyles } from "./harmlessStyles";
import type { NodePropsWithRenderer } from "./nodeProps";

/** A node's properties as its component takes them. */
export function useConvertedProps({
  node: { props },
  data,
  componentFunctionMap,
  ServerDrivenUI,
}: NodePropsWithRenderer<ComponentNode>): LayoutData {
  const colors = useColors();
  return useMemo(() => {
    // A node without properties gets an empty record, so the result can always be spread.
    if (!props) return {};
    const context = { data, componentFunctionMap };
    const evaluated = getEvaluatedProps({
      props,
      selectedData: data ?? {},
      colors,
      toCallback: callbackIn(context),
      draw: (node: LayoutNode, key?: number) => <ServerDrivenUI key={key} node={node} {...context} />,
    });
    // Comes after the evaluation, because an expression can bring text from the data into a style.
    return withHarmlessStyles(evaluated) as LayoutData;
  }, [props, data, componentFunctionMap, colors, ServerDrivenUI]);
}
