import type { LayoutData, LayoutNode, ServerDrivenCard } from "@quarvel/frame/pages/server-driven-ui/format";
import { useLayoutEffect, useState } from "react";
import { registerReducer } from "./storeAccess";

interface RootNode {
  layout: LayoutNode;
  data?: LayoutData;
  /** Another layout remembers nothing of the one before. */
  version: number;
}

/** A card's outermost node, made anew for another layout. New data alone leaves the card as the customer has it. */
export function useRootNode(card: ServerDrivenCard): RootNode | undefined {
  const { name, layout, data, dataStorageLocation } = card;
  const [root, setRoot] = useState<RootNode>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    registerReducer(name, (dataStorageLocation === "GLOBAL" && data) || {});
    setRoot(
      (before) =>
        layout && {
          layout: getLayoutAfterDataUpdate(layout, data, dataStorageLocation),
          data: layout.data ?? data,
          version: (before?.version ?? 0) + 1,
        },
    );
  }, [name, layout]);
  return root;
}

/** A card that keeps its data with itself remembers them from the start. */
export function getLayoutAfterDataUpdate(
  layout: LayoutNode,
  data: LayoutData | undefined,
  location: ServerDrivenCard["dataStorageLocation"],
): LayoutNode {
  if (location !== "LOCAL") return layout;
  return { ...layout, initialStateData: { ...layout.initialStateData, ...data } };
}
