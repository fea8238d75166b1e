import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { loginModule } from "@quarvel/frame/login/module";
import { useEffect, useState } from "react";

const getGeneratedToolTipKey = () => `ProfileHeadsUpTooltip-${loginModule.getCredentials().userId}`;

async function isFirstTime(): Promise<boolean> {
  try {
    const key = getGeneratedToolTipKey();
    if (await storage.getBoolean(key, false)) return false;
    await storage.set(key, true);
    return true;
  } catch (error) {
    logger.warn(`Failed to get or set tooltip with storage: ${error}`);
    return false;
  }
}

/** Each customer is told of the switches once, at the first downtime that they see. */
export function useHeadsUp(hasDowntimes: boolean) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (hasDowntimes) isFirstTime().then((isFirst) => isFirst && setIsShown(true));
  }, [hasDowntimes]);
  return { isShown: isShown && hasDowntimes, close: () => setIsShown(false) };
}
