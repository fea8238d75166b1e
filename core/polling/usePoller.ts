import { useIsMounted } from "@quarvel/core/utils/hooks";
import { useEffect, useRef, useState } from "react";
import { createPoller, type Poller, type PollerOptions } from "./poller";

/** Polls while the component is there and `isActive` holds, always with the options of the latest drawing. */
export function usePoller<Answer>(options: PollerOptions<Answer>, isActive = true): Poller {
  const latest = useRef({ ...options });
  useEffect(() => {
    Object.assign(latest.current, options);
  });
  const isMounted = useIsMounted();
  const [poller] = useState(() => {
    const poller = createPoller(latest.current);
    const { start, askNow } = poller;
    // A change that is answered after its screen has gone would wake a poller that nobody stops.
    return Object.assign(poller, {
      start: () => void (isMounted.current && start()),
      askNow: () => void (isMounted.current && askNow()),
    });
  });

  useEffect(() => {
    if (isActive) poller.start();
    return poller.stop;
  }, [poller, isActive]);

  return poller;
}
