import { TimeInMs } from "@quarvel/core/utils/pure";
import { useEffect, useState } from "react";

/** The ring is never quite empty: the wait has begun. */
const LEAST_PROGRESS = 0.05;

interface Wait {
  active: boolean;
  totalSeconds?: number;
  /** When the total was told. The count follows the clock, so a row that was scrolled away loses none of it. */
  since: number;
}

export function useProgress({ active, totalSeconds = 0, since }: Wait) {
  const isRunning = active && totalSeconds > 0;
  const [now, setNow] = useState(Date.now);
  // A new estimate changes what remains, not what the ring stands for.
  const [firstTotal, setFirstTotal] = useState<number>();
  if (isRunning !== (firstTotal !== undefined)) setFirstTotal(isRunning ? totalSeconds : undefined);

  const elapsedSeconds = Math.max(Math.floor((now - since) / TimeInMs.SECOND), 0);
  const remainingSeconds = Math.max(totalSeconds - elapsedSeconds, 0);
  const isCounting = isRunning && remainingSeconds > 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setInterval(() => setNow(Date.now()), TimeInMs.SECOND);
    return () => clearInterval(timer);
  }, [isCounting]);

  if (!isRunning) return { progress: 0 };
  const total = firstTotal ?? totalSeconds;
  return {
    progress: Math.max((total - remainingSeconds) / total, LEAST_PROGRESS),
    remainingSeconds,
    remainingMinutes: Math.ceil(remainingSeconds / 60),
  };
}
