import { useState } from "react";

/** Who wants to hear of an animation's inputs. */
export function useInputListeners() {
  return useState(() => {
    const listeners = new Set<() => void>();
    return {
      add(listener: () => void) {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
      tell() {
        for (const listener of [...listeners]) listener();
      },
    };
  })[0];
}
