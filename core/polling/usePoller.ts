import { useEffect, useRef, useState } from "react";
import { createPoller, type Poller, type PollerOptions } from "./poller";

/** Polls while the component is there and `isActive` holds, always with the options of the latest drawing. */
export function usePoller<Answer>(options: PollerOptions<Answer>, isActive = true): Poller {
  const latest = useRef({ ...options });
  useEffect(() => {
    Object.assign(latest.current, options);
  });
  const [poller] = useState(() => createPoller(latest.current));

  useEffect(() => {
    if (isActive) poller.start();
    return poller.stop;
  }, [poller, isActive]);

  return poller;
}
