import { useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { watchView } from "./watchView";

type InViewProps = ViewProps & {
  /** Told when any part of the content comes into sight, and when all of it has gone. */
  onChange?: (isInView: boolean) => void;
};

/** Knows whether the customer can see what it holds. Layouts from the server place it, too. */
export function InView({ onChange, ...rest }: InViewProps) {
  const view = useRef<View>(null);
  const latest = useRef(onChange);
  latest.current = onChange;
  useEffect(
    () =>
      watchView(view, (isInView) => {
        if (typeof latest.current === "function") latest.current(isInView);
      }),
    [],
  );
  // Android drops views that only hold others, and those cannot be measured.
  return <View {...rest} ref={view} collapsable={false} />;
}
