import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";

const HeldContext = createContext<[isHeld: boolean, hold: (isHeld: boolean) => void]>([false, () => {}]);

/**
 * Surrounds what a form or a page sends. Until the answer nothing in it can be changed, as the answer is about what
 * stands there: while `isSending`, or while a piece inside says so by `useHoldWhileSent`.
 */
export function HeldWhileSent({ isSending = false, children }: { isSending?: boolean; children: ReactNode }) {
  const isHeldAround = useIsHeld();
  const [isHeldInside, hold] = useState(false);
  return <HeldContext value={[isSending || isHeldInside || isHeldAround, hold]}>{children}</HeldContext>;
}

/** For a piece that sends what stands around it. */
export function useHoldWhileSent(isSending: boolean): void {
  const [, hold] = useContext(HeldContext);
  useLayoutEffect(() => {
    hold(isSending);
    return () => hold(false);
  }, [hold, isSending]);
}

export const useIsHeld = (): boolean => useContext(HeldContext)[0];

/** For any other press that changes what is sent, or leads to more of it: until the answer it does nothing. */
export function useUnlessHeld<Args extends unknown[]>(act: (...args: Args) => void): (...args: Args) => void {
  const isHeld = useIsHeld();
  return (...args) => {
    if (!isHeld) act(...args);
  };
}
