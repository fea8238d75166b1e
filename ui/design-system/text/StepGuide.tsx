import { setAccessibilityFocus } from "@quarvel/core/utils/hooks";
import {
  createContext,
  type ReactNode,
  type RefCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from "react";
import type { Text } from "react-native";

export const FirstWords = createContext<RefCallback<Text> | undefined>(undefined);

/** The reference that every text takes, so that a step knows its first one. */
export const useFirstWords = (): RefCallback<Text> | undefined => useContext(FirstWords);

/** The first text within, and the claim that each text makes to be it. */
export function useFirstText() {
  // The page around a step wants to know, too.
  const outerClaim = useFirstWords();
  const first = useRef<Text>(null);
  const [claim] = useState(() => (words: Text | null) => {
    const release = outerClaim?.(words);
    if (first.current || !words) return release;
    first.current = words;
    return () => {
      first.current = null;
      release?.();
    };
  });
  return [first, claim] as const;
}

/** What is said of the press comes first. */
const DELAY_MS = 500;

interface StepGuideProps {
  /** Tells one step from the next. */
  step: unknown;
  children: ReactNode;
}

/**
 * Leads a screen reader to the first words of a step that takes the place of the one before, whose buttons are gone. To
 * the first step it was led with the page.
 */
export function StepGuide({ step, children }: StepGuideProps) {
  const [first, claim] = useFirstText();
  const led = useRef(step);

  useEffect(() => {
    if (led.current === step) return;
    const timer = setTimeout(() => {
      led.current = step;
      setAccessibilityFocus(first);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [step, first]);

  return <FirstWords value={claim}>{children}</FirstWords>;
}
