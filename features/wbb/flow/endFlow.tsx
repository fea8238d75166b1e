import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { createContext, type ReactNode, useContext, useEffect } from "react";

export const EndFlowContext = createContext(() => {});

/** Nothing of the flow can be drawn any more. */
function EndOfFlow() {
  const endFlow = useContext(EndFlowContext);
  useEffect(endFlow, [endFlow]);
  return null;
}

/** All screens draw from one feed: what one of them cannot draw, the next could not either. */
export const FlowBoundary = ({ children }: { children: ReactNode }) => (
  <DrawBoundary what="The Velora flow" data={undefined} instead={<EndOfFlow />}>
    {children}
  </DrawBoundary>
);
