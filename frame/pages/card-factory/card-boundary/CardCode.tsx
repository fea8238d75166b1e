import { type ReactNode, Suspense, useEffect, useReducer } from "react";

interface CardCodeProps {
  /** Settles when the code is there, or cannot be had. */
  prepare: () => Promise<unknown>;
  placeholder: ReactNode;
  children: ReactNode;
}

/** Waits for a card's code. Left to itself, React would keep the placeholder up to 0.3 seconds longer than it takes. */
export function CardCode({ prepare, placeholder, children }: CardCodeProps) {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const waiting = <Waiting onShown={() => prepare().then(drawAgain)}>{placeholder}</Waiting>;
  return <Suspense fallback={waiting}>{children}</Suspense>;
}

function Waiting({ onShown, children }: { onShown: () => unknown; children: ReactNode }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each wait
  useEffect(() => void onShown(), []);
  return children;
}
