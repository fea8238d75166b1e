/*
 * Decides which address the flow is for and mounts the rest under that address's id as key, so
 * another id throws away the state below, the loaded offer included. When drawing fails, the
 * boundary's fallback calls endFlow through the context and the error page replaces the screens.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useCallback, useState } from "react";
import { EndFlowContext, FlowBoundary } from "./endFlow";
import { FlowHeader } from "./FlowHeader";
import { WbbFatalError } from "./WbbFatalError";
import { WbbStackScreen } from "./WbbStackScreen";

/** The whole flow. Opened for another address, it begins anew. */
export default function WbbStackScreenWithErrorBoundary({ route }: ScreenProps<"VeloraBuyFlow">) {
  const { params } = route;
  const [address, setAddress] = useState(params?.address);
  // Other flows lead back to a step without naming the address again.
  const asked = params && "screen" in params && !params.address ? address : params?.address;
  // Setting state during render makes React render again at once; comparing the ids keeps that
  // from looping.
  if (asked?.addressId !== address?.addressId) setAddress(asked);
  return <Flow key={asked?.addressId} address={asked} />;
}

function Flow({ address }: Parameters<typeof WbbStackScreen>[0]) {
  // Nothing here sets this back to false: only a new key, which remounts Flow, clears it.
  const [hasEnded, setHasEnded] = useState(false);
  const endFlow = useCallback(() => setHasEnded(true), []);
  if (hasEnded) {
    return (
      <>
        <FlowHeader />
        <WbbFatalError />
      </>
    );
  }
  return (
    <EndFlowContext value={endFlow}>
      <FlowBoundary>
        <WbbStackScreen address={address} />
      </FlowBoundary>
    </EndFlowContext>
  );
}
