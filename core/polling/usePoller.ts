import { useEffect, useRef, useState } from "react";
import { createPoller, type Poller, type PollerOptions } from "./poller";

/** Polls while the component is there and `isActive` holds, always with the options of the latest drawing. */
export function usePoller<Answer>(options: PollerOptions<Answer>, isActive = true): Poller {
  const latest = useRef({ ...options });
  useEffect(() => {
    Object.assign(latest.current, options);
  });
  const isShown = useRef(true);
  const [poller] = useState(() => {
    const poller = createPoller(latest.current);
    const { start, askNow } = poller;
    // A change that is answered after its screen has gone would wake a poller that nobody stops.
    return Object.assign(poller, {
      start: () => void (isShown.current && start()),
      askNow: () => void (isShown.current && askNow()),
    });
  });

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  useEffect(() => {
    if (isActive) poller.start();
    return poller.stop;
  }, [poller, isActive]);

  return poller;
}
