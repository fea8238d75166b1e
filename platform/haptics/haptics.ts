import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from "expo-haptics";
import { Vibration } from "react-native";
import type { HapticKind } from "./types";

const FEEL: Record<HapticKind, () => Promise<void>> = {
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
};

/** Rejects where the device has no haptics. */
export function haptic(kind: HapticKind): Promise<void> {
  return FEEL[kind]();
}

/** Waits and vibrations in turn, in milliseconds, beginning with a wait. */
export function vibrate(pattern: number[]): void {
  Vibration.vibrate(pattern);
}
