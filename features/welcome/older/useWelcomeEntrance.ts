/*
 * Runs the entrance as a chain: contents, then onCardsEnter, then the card, then the notification
 * request. Each link starts from the callback of the one before.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { isNotificationPermissionRequestTimeOnboarding } from "@quarvel/frame/prompts/permissions";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { customEasing, launchTimingAnimation } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Animated } from "react-native";

const { efficientOutApp } = customEasing;

/** The older card's entrance: its contents come in, then it draws back from the whole screen and frees the cards. */
export function useWelcomeEntrance(onCardsEnter: () => void) {
  const [entrance] = useState(() => ({ contents: new Animated.Value(0), card: new Animated.Value(0) }));

  // A new onCardsEnter would stop both animations and run the chain again, so callers should pass
  // a function that stays the same between renders.
  useEffect(() => {
    const { contents, card } = entrance;
    function finishedButtonAnimation() {
      onCardsEnter();
      launchTimingAnimation(card, Motion.dur400, efficientOutApp, 1, askForNotifications);
    }
    launchTimingAnimation(contents, Motion.dur500, efficientOutApp, 1, finishedButtonAnimation);
    return () => {
      contents.stopAnimation();
      card.stopAnimation();
    };
  }, [entrance, onCardsEnter]);

  return entrance;
}

/**
 * Nobody waits for this: the push code loads on demand, and a failed load or request is only
 * logged.
 */
function askForNotifications() {
  if (!isNotificationPermissionRequestTimeOnboarding()) return;
  logger.info("Request notification permission on WelcomeUpScreen");
  import("@quarvel/features/notifications/push")
    .then((push) => push.pushNotificationRegistrationHandler.requestNotificationPermissionIfNeeded())
    .catch((error) => logger.error("askForNotifications failed", getErrorMessage(error)));
}
