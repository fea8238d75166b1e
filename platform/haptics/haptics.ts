import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from "expo-haptics";
import { Vibration } from "react-native";
import type { HapticKind } from "./types";

const FEEL: Record<HapticKind, () => Promise<void>> = {
  selection: selectionAsync,
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

/** Rejects where the device has no haptics. */
export function haptic(kind: HapticKind): Promise<void> {
  return FEEL[kind]();
}

/** Waits and vibrations in turn, in milliseconds, beginning with a wait. */
export function vibrate(pattern: number[]): void {
  Vibration.vibrate(pattern);
}
