import { announceShown } from "@quarvel/platform/accessibility";
import { isIos } from "@quarvel/platform/device";
import { useEffect } from "react";

/**
 * Has iPhones say what is wrong with a field; Android and browsers read the changed line themselves. The field's name
 * goes first, or of a refused form one would hear "Required" four times.
 */
export function useSpokenError(name: string | undefined, error: string | undefined): void {
  useEffect(() => {
    if (isIos && error) announceShown([name, error].filter(Boolean).join(", "));
  }, [name, error]);
}
