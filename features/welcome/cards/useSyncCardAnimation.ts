import { useAppSelector } from "@quarvel/core/store";
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { customEasing, launchTimingAnimationWithDelay, SCREEN_HEIGHT } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { syncWelcomePageAnimationSelector } from "../state";

const DELAY_MS = IS_ANDROID ? 750 : 0;
const SLIDE_MS = 650;

/** A style that slides a card's picture up from below the screen, once the page's cards have begun to enter. */
export function useSyncCardAnimation() {
  const [translateY] = useState(() => new Animated.Value(SCREEN_HEIGHT));
  const hasBegun = useAppSelector(syncWelcomePageAnimationSelector);
  useEffect(() => {
    if (hasBegun)
      launchTimingAnimationWithDelay(translateY, DELAY_MS, SLIDE_MS, customEasing.efficientOutApp, 0);
    return () => translateY.stopAnimation();
  }, [hasBegun, translateY]);
  return { transform: [{ translateY }] };
}
