import { LoadingIndicator, spinner } from "@quarvel/ui/design-system/animation";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";

/** Turns in the colour of the label whose place it takes. */
export function ButtonSpinner({ color }: { color: string }) {
  const source = useMemo(() => spinner(color), [color]);
  return <LoadingIndicator source={source} size={IconSize._MD} />;
}
