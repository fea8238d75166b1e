/*
 * Requests the file first and mounts the player only when the answer has a payload. The player is
 * then given the address as its source, not the payload. A missing or failed file draws nothing
 * and leaves a line in the log.
 */
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { AppAnimationPlayer, type AppLottiePlayerProps } from "@quarvel/ui/design-system/animation";
import { useEffect, useState } from "react";

type DynamicLottieViewProps = Omit<AppLottiePlayerProps, "source"> & {
  baseUrl: string;
  /** Follows the base address as it is. */
  path: string;
};

/** Plays an animation from an address, once it is known to be there. */
export function DynamicLottieView({ baseUrl, path, ...player }: DynamicLottieViewProps) {
  const [isThere, setIsThere] = useState(false);
  const address = baseUrl + path;

  useEffect(() => {
    // The cleanup clears this when the address changes or the view unmounts, so a late answer
    // cannot set the state on behalf of an address no longer asked for.
    let isLatest = true;
    isAvailable(baseUrl, path).then((answer) => {
      if (isLatest) setIsThere(answer);
    });
    return () => {
      isLatest = false;
    };
  }, [baseUrl, path]);

  if (!isThere) return null;
  return <AppAnimationPlayer {...player} type="lottie" source={{ uri: address }} />;
}

/**
 * Turns a failed request into false instead of rejecting, so the effect can do without a catch.
 */
async function isAvailable(baseUrl: string, path: string): Promise<boolean> {
  const failure = `Failed to fetch content from ${baseUrl}${path}`;
  try {
    const answer = await network.sendRequest(baseUrl, path, { outlivesSession: true });
    if (!answer?.payload) logger.info(failure);
    return !!answer?.payload;
  } catch (error) {
    logger.info(`${failure}$: ${getErrorMessage(error)}`);
    return false;
  }
}
