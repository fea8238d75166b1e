import { useEffect, useState } from "react";

interface Typing {
  text: string;
  speedMs?: number;
  start?: boolean;
}

/** As much of the text as has been typed. A text that changes meanwhile is typed on from the same place. */
export function useTypingText({ text, speedMs = 20, start = false }: Typing) {
  const [count, setCount] = useState(0);
  const isRunning = start && count < text.length;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setCount(count + 1), speedMs);
    return () => clearTimeout(timer);
  }, [isRunning, count, speedMs]);

  return text.slice(0, count);
}
