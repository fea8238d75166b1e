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

const FirstWords = createContext<RefCallback<Text> | undefined>(undefined);

/** The reference that every text takes, so that a step knows its first one. */
export const useFirstWords = (): RefCallback<Text> | undefined => useContext(FirstWords);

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
  const first = useRef<Text>(null);
  const led = useRef(step);
  const [claim] = useState(() => (words: Text | null) => {
    if (first.current || !words) return;
    first.current = words;
    return () => {
      first.current = null;
    };
  });

  useEffect(() => {
    if (led.current === step) return;
    const timer = setTimeout(() => {
      led.current = step;
      setAccessibilityFocus(first);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return <FirstWords value={claim}>{children}</FirstWords>;
}
