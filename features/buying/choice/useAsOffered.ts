import { isEqual } from "@quarvel/core/utils/pure";
import { useLayoutEffect } from "react";

/**
 * Keeps what the customer has chosen as the newest answer has it. A card finds the same thing by its id among what it
 * offers now: what has changed is stored anew, and nothing in the place of what is no longer offered. A card that didn't
 * load doesn't call this, and so takes nothing back.
 */
export function useAsOffered<Chosen>(
  chosen: Chosen | undefined,
  offered: NoInfer<Chosen> | undefined,
  store: (offered: Chosen | undefined) => void,
): void {
  useLayoutEffect(() => {
    if (!isEqual(chosen, offered)) store(offered);
  });
}
