import { type RiveHandle, RiveView, type RiveViewProps } from "@quarvel/platform/animation";
import { type Ref, useRef } from "react";

export type AppRivePlayerProps = RiveViewProps & { ref?: Ref<RiveHandle> };

export const useRivePlayerRef = () => useRef<RiveHandle>(null);

/** A Rive animation; it fills its container unless the caller sizes it. */
export function AppRivePlayer({ style, ...rest }: AppRivePlayerProps) {
  return <RiveView {...rest} style={[{ width: "100%", height: "100%" }, style]} />;
}
