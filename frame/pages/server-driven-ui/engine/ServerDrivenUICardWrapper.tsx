/*
 * Draws a card's own layout once its root node is known. If the layout names a request function,
 * RtkQuery is mounted first and hands its functions and results back through state; only then is
 * ServerDrivenUI drawn, with both joined to the card's data and functions.
 */
import type { ServerDrivenCard } from "@quarvel/frame/pages/server-driven-ui/format";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useMemo, useState } from "react";
import type { ComponentFunctionMap } from "./layoutFunctions";
import { type RequestHandles, RtkQuery } from "./RtkQuery";
import { useRootNode } from "./rootNode";
import { ServerDrivenUI } from "./ServerDrivenUI";

/** A card of a page that brings its own layout. */
export default function ServerDrivenUICardWrapper(card: ServerDrivenCard) {
  const { name, setDismissibleCard } = card;
  const root = useRootNode(card);
  const updateContext = useUpdateSkeletonState();
  // The quotes make the name match as a whole text of the layout. Without a root, stringify gives
  // undefined, which does not match.
  const sendsRequests = useMemo(
    () => /"sendRtk(Get|Post)Request"/.test(JSON.stringify(root?.layout)),
    [root],
  );
  const [requests, setRequests] = useState<RequestHandles>();

  // The results are spread last, so they win over card data of the same name.
  const { data, componentFunctionMap } = useMemo(() => {
    const { getDataResult, postDataResult, ...requestFunctions } = requests ?? {};
    return {
      data: requests ? { ...root?.data, getDataResult, postDataResult } : root?.data,
      componentFunctionMap: {
        setDismissibleCard,
        updateContext,
        ...requestFunctions,
      } as ComponentFunctionMap,
    };
  }, [root, requests, setDismissibleCard, updateContext]);

  // This must stay below the hooks, which React needs in the same order at each drawing.
  if (!root) return null;
  return (
    <>
      {sendsRequests && <RtkQuery apiReducerPath={`serverDrivenUI-${name}`} setRtkHooks={setRequests} />}
      {/* What a layout does by itself may send a request from the start. */}
      {(!sendsRequests || requests) && (
        <ServerDrivenUI key={root.version} node={root.layout} {...{ data, componentFunctionMap }} />
      )}
    </>
  );
}
