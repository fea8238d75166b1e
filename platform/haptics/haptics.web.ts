import type { HapticKind } from "./types";

const LENGTHS_MS: Record<HapticKind, number> = {
  impactMedium: 20,
  impactHeavy: 30,
  notificationSuccess: 20,
};

export async function haptic(kind: HapticKind): Promise<void> {
  if (!navigator.vibrate) throw new Error("This browser cannot vibrate");
  navigator.vibrate(LENGTHS_MS[kind]);
}

/** Browsers begin with a vibration, phones with a wait. */
export function vibrate(pattern: number[]): void {
  navigator.vibrate?.([0, ...pattern]);
}
