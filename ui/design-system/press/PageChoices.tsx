import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";

const HeldContext = createContext<[areHeld: boolean, hold: (areHeld: boolean) => void]>([false, () => {}]);

/** Surrounds the choices of a page that sends them. */
export const PageChoices = ({ children }: { children: ReactNode }) => (
  <HeldContext value={useState(false)}>{children}</HeldContext>
);

/** While the choices around it are sent, none of them can be changed: the answer is about what stands on the page. */
export function useHoldChoices(isSending: boolean): void {
  const [, hold] = useContext(HeldContext);
  useLayoutEffect(() => {
    hold(isSending);
    return () => hold(false);
  }, [hold, isSending]);
}

export const useAreChoicesHeld = (): boolean => useContext(HeldContext)[0];

/** For a link to more choices, in a sheet or on a page of their own: until the answer it leads nowhere. */
export function useUnlessHeld(open: () => void): () => void {
  const areHeld = useAreChoicesHeld();
  return () => {
    if (!areHeld) open();
  };
}
